using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Trades the top card of the deck for the next one; her art burns one more.</summary>
public sealed class qBP06_019 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new StoicAndHatesLosing(card), new QuiteThePassionateFigure(card)];

    sealed class StoicAndHatesLosing(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Dastrova Jastenor");

        public override void Resolve(GameState state)
        {
            if (Controller.Deck.Count == 0 || !May("archive the top card of your deck: draw 1 card")) return;
            Quiet.ArchiveTop(Controller);
            Effects.Draw(Controller, 1);
        }
    }

    sealed class QuiteThePassionateFigure(CardInstance card) : ArtsEffect(card, "Quite the Passionate Figure?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Quiet.ArchiveTop(Controller);
    }
}
