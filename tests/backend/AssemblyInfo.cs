using VeskaTcg.Tests.Client;

// The game's side keeps who is signed in, and where, for the whole process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: FreshGame]
