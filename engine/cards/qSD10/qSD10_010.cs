using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Trades a hand card for a collab effect with KELVIRAN, and hits harder beside a 2nd.</summary>
public sealed class qSD10_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GatherAround(card, host), new JastenorInDaHouseBonus(card, host)];

    sealed class GatherAround(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (PaysHandCard()) Quiet.SearchDeck(state, Controller, HasCollabEffect, Prompts.DeckCard);
        }

        static bool HasCollabEffect(CardInstance card) =>
            Effects.IsMember(card) && Quiet.HasTag(card, "KELVIRAN") && card.Definition.Skills.Any(skill => skill.Kind == "collab effect");
    }

    sealed class JastenorInDaHouseBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "JASTENOR IN DA HOUSE~!")
    {
        protected override int Amount => 30;

        protected override bool Applies(GameState state) =>
            Controller.Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.Second && Quiet.HasTag(member, "KELVIRAN"));
    }
}
