using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>HP+20; Pivrenta Yolsmund burns two cheers to hit harder.</summary>
public sealed class qBP02_092 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new ZolvessaHpBonus(card, host);
        if (CardNames.Is(host, "Pivrenta Yolsmund")) yield return new ZolvessaCheerBurn(card, host);
    }

    sealed class ZolvessaHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class ZolvessaCheerBurn(CardInstance card, VeskamemStack host) : ActivatedAbility(card, host)
    {
        const string Used = "mascot:Zolvessa cheer burn";

        bool paid;

        public override string Condition => "during your main phase";

        public override bool CanPay(GameState state) =>
            state.CurrentPhase == Phase.Main && state.TurnPlayer == Controller && !UsedThisTurn(state, Used) && Host.Attached.Count(Effects.IsCheer) >= 2;

        public override void PayCost(GameState state)
        {
            var cheers = CardChoice.PickMany(Host.Attached, 2, 2, Effects.IsCheer, "Elige 2 Cheers para archivar");
            foreach (var cheer in cheers) Quiet.Archive(cheer, Host);
            paid = cheers.Count == 2;
        }

        public override void Resolve(GameState state)
        {
            if (!paid) return;
            UseThisTurn(state, Used);
            state.AddArtsBonusUntilEndOfTurn(Host, 50);
        }
    }
}
