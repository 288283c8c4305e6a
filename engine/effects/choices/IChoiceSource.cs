using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Puts the questions of card effects to whoever decides, and waits for the answer.</summary>
/// <remarks>No answer (null) leaves the choice to the game's fixed default.</remarks>
public interface IChoiceSource
{
    CardInstance? PickOne(IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, string reason);

    IReadOnlyList<CardInstance>? PickMany(
        IReadOnlyList<CardInstance> candidates, IReadOnlyList<CardInstance> shown, int min, int max,
        Func<IReadOnlyList<CardInstance>, bool>? accept, string reason);

    bool? Confirm(CardInstance? source, string question) => null;

    int? PickNumber(CardInstance? source, int min, int max, string question) => null;
}
