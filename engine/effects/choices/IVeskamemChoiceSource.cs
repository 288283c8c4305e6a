using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Asks whoever decides to point at a member on the stage.</summary>
public interface IVeskamemChoiceSource
{
    /// <summary>Whether a person answers, who may also decline.</summary>
    bool IsInteractive => true;

    VeskamemStack? PickOne(IReadOnlyList<VeskamemStack> candidates, string reason);
}
