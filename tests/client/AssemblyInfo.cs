using VeskaTcg.Tests.Client;

// A match keeps some state for the whole process: card ids, the last registry, who answers questions.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: FreshGame]
