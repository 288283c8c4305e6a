using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder with a 2nd of DuVARSK, and looks for mushrooms under her own oshi.</summary>
public sealed class qBP05_029 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new LivingMyOwnLifeBonus(card, host), new LivingForTheSakeOfOthers(card)];

    sealed class LivingMyOwnLifeBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "I'm Finally Living My Own Life")
    {
        protected override int Amount => 40;

        protected override bool Applies(GameState state) =>
            Controller.Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.Second && Quiet.HasTag(member, "DuVARSK"));
    }

    sealed class LivingForTheSakeOfOthers(CardInstance card) : ArtsEffect(card, "Living for the Sake of Others")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardNames.Is(Controller.Oshi, "Ulbresca Odvarsa"))
                Quiet.SearchDeck(state, Controller, card => Effects.IsEvent(card) && Quiet.HasTag(card, "Mushroom"), Prompts.DeckCard);
        }
    }
}
