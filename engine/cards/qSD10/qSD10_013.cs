using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Arts+10 with KELVIRAN, and a new Debut after a performance.</summary>
public sealed class qSD10_013 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new BelnuskoArtsBonus(card, host);
        if (Quiet.HasTag(host, "KELVIRAN")) yield return new BelnuskoDeckSearch(card, host);
    }

    sealed class BelnuskoArtsBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
        protected override bool Applies(GameState state) => Quiet.HasTag(Host, "KELVIRAN");
    }

    sealed class BelnuskoDeckSearch(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.End } && evt.ActingPlayer == Controller
            && Host.PerformedArtsThisPerformancePhase && Host.Attached.Contains(Source);

        public void Resolve(GameState state)
        {
            // One end step can trigger it once only: the mascot leaves with its first answer.
            if (!HostIsOnStage || !Host.Attached.Contains(Source)) return;
            Quiet.CallFromDeck(state, Controller, IsKelviranDebut);
            Host.Attached.Remove(Source);
            Controller.Deck.PlaceOnBottom(Source);
        }

        static bool IsKelviranDebut(CardInstance card) => Effects.IsDebut(card) && Quiet.HasTag(card, "KELVIRAN");
    }
}
