using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Pays less behind Relquara Ralbrino; as the collab she profits from oshi skills and from a 2nd.</summary>
public sealed class qBP05_038 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new NooooEh(card);
        if (card.Owner.Stage.Collab != host) yield break;
        yield return new OshiSkillTracker(card);
        yield return new OshiSkillUsedBonus(card, host);
        yield return new SecondVeskamemBonus(card, host);
    }

    sealed class NooooEh(CardInstance card) : CardAbility(card), IArtsRule
    {
        public string ArtName => "Nooooo-eh!";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker) =>
            CardNames.Is(Controller.Stage.Center, "Relquara Ralbrino") ? ArtsCost.Without(cost, CardColor.Colorless, 1) : cost;
    }

    sealed class OshiSkillUsedBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 70;
        protected override bool Applies(GameState state) => UsedThisTurn(state, OshiSkillTracker.Used);
    }

    sealed class SecondVeskamemBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 50;
        protected override bool Applies(GameState state) => Controller.Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.Second);
    }
}
