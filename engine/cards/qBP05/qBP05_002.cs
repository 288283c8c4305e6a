using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Trades two cheers for members with ID Gen 1, and saves a cheer from a blow.</summary>
public sealed class qBP05_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new KekuatanGremolik(card), new Pembrosi(card)];

    sealed class KekuatanGremolik(CardInstance card) : ActivatedAbility(card)
    {
        const string Used = "sp_oshi_skill:Kekuatan Gremolik";

        public override bool CanPay(GameState state) => !UsedThisGame(state, Used) && Count.Cheers(Controller) >= 2;

        public override void Resolve(GameState state)
        {
            var cheers = Controller.Stage.All().SelectMany(member => member.Attached).Where(Effects.IsCheer).ToList();
            var paid = CardChoice.PickMany(cheers, 2, 2, null, "Elige 2 Cheers de tu Stage para archivar");
            if (paid.Count != 2) return;
            UseThisGame(state, Used);
            foreach (var cheer in paid) Quiet.Archive(cheer, Controller.Stage.HolderOf(cheer)!);

            var deck = Controller.Deck.Cards;
            var count = Math.Min(2, deck.Count(IsIdGen1));
            var found = CardChoice.PickMany(deck, count, count, IsIdGen1, "Elige los veskamem #ID Gen 1 que vas a revelar");
            CardChoice.Reveal(found);
            Quiet.FetchFromDeck(state, Controller, found);
        }

        static bool IsIdGen1(CardInstance card) => Effects.IsMember(card) && Effects.HasTag(card, "ID Gen 1");
    }

    sealed class Pembrosi(CardInstance card) : ReactiveOshiReplacement(card, "PEMBROSI~!")
    {
        protected override bool Wants(GameEvent evt, GameState state) =>
            FromOpponentOnTheirTurn(evt, state) && evt.Veskamem is { } hit
            && Quiet.HasTag(hit, "ID Gen 1") && Effects.HasCheer(hit) && Others(hit).Any();

        /// <summary>The damage stays; only the cheer is out of its way.</summary>
        protected override GameEvent Apply(GameEvent evt, GameState state)
        {
            var hit = evt.Veskamem!;
            var cheer = CardChoice.PickOne(hit.Attached, Effects.IsCheer, "Elige el cheer que se recoloca");
            Quiet.Reattach(cheer, hit, VeskamemChoice.PickOne(Others(hit), null, "Elige a que #ID Gen 1 va"));
            return evt;
        }

        IEnumerable<VeskamemStack> Others(VeskamemStack hit) => Controller.Stage.All().Where(member => member != hit && Quiet.HasTag(member, "ID Gen 1"));
    }
}
