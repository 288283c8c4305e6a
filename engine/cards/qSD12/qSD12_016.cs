using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>HP+20, and an exchange of cheers for a bloomed Wurdessa Tarvessa.</summary>
public sealed class qSD12_016 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RelgravisHpBonus(card, host), new RelgravisAttachedToTarvessa(card, host)];

    sealed class RelgravisHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class RelgravisAttachedToTarvessa(CardInstance card, VeskamemStack host) : OnAttached(card, host)
    {
        protected override bool Applies(GameState state) =>
            CardNames.Is(Host, "Wurdessa Tarvessa") && Host.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second;

        public override void Resolve(GameState state)
        {
            var cheers = Controller.CheerDeck;
            if (Effects.ArchiveCheerFromStage(Controller, optional: true, helps: cheers.Cards.Exists(Effects.IsCheer)) is null) return;
            if (CardChoice.PickOne(cheers.Cards, Effects.IsCheer, "Elige 1 cheer de tu Cheer Deck") is { } cheer
                && VeskamemChoice.PickFor(Controller, Controller.Stage.All(), null, Prompts.CheerRecipient) is { } recipient
                && cheers.Remove(cheer))
                Effects.AttachCheer(state, Controller, cheer, recipient);
            Effects.Shuffle(cheers.Cards, state.Rng);
        }
    }
}
