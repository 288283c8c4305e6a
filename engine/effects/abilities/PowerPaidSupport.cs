using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A support that costs 1 veska Power.</summary>
public abstract class PowerPaidSupport(CardInstance source) : SupportAbility(source)
{
    public override string Condition => "archive 1 of your veska Powers";

    public override bool CanPay(GameState state) => Controller.VeskaPower.Count > 0;

    public sealed override void PayCost(GameState state)
    {
        if (Controller.VeskaPower.TakeFromTop() is { } power) Controller.Archive.PlaceOnTop(power);
    }
}
