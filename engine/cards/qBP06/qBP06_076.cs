using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds her mascot or fan, and turns the head of a 2nd member after a LIMITED support.</summary>
public sealed class qBP06_076 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new LetsPerform(card), new FallHeadOverHeelsForVelkadine(card)];

    sealed class LetsPerform(CardInstance card) : BloomSearchDeck(card, ["Zalbresa", "Wendoril"]);

    sealed class FallHeadOverHeelsForVelkadine(CardInstance card) : ArtsBonusIf(card, "Fall Head Over Heels for Velkadine❤︎　50+", 70)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) =>
            target?.TopDefinition.BloomLevel == BloomLevel.Second && Controller.LimitedSupportUsedThisTurn;
    }
}
