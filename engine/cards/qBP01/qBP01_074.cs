using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Calls a young member back; one with EN hits the opposing collab.</summary>
public sealed class qBP01_074 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheMouseIdolFinallyAppears(card, host)];

    sealed class TheMouseIdolFinallyAppears(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        protected override bool Applies(GameState state) => BloomedFromDebut;

        public override void Resolve(GameState state)
        {
            if (Quiet.MayTake(Controller.Archive, IsDebutOrFirst, Prompts.ArchiveCard) is not { } returned) return;
            Controller.Hand.PlaceOnTop(returned);
            if (Quiet.HasTag(returned, "EN")) SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 20, Source);
        }

        static bool IsDebutOrFirst(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut or BloomLevel.First };
    }
}
