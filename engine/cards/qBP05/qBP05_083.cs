using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Arts+10; a 2nd Borvintel Aldomeer in front strikes once a turn when she archives hand cards.</summary>
public sealed class qBP05_083 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new StaffBonus(card, host), new ArchiveReaction(card, host)];

    sealed class StaffBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class ArchiveReaction(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        const string Used = "borvintel-staff";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.HandCardsArchived && evt.ActingPlayer == Controller && evt.Card == Host.TopCard
            && (evt.Amount ?? evt.MovedCards?.Count ?? 0) > 0 && IsReady(state);

        public void Resolve(GameState state)
        {
            if (!IsReady(state)) return;
            var target = VeskamemChoice.PickFor(
                Controller, state.Opponent(Controller).Stage.Front(), null, "Elige el veskamem Center o Collab rival para recibir 20 de daño especial");
            if (target is null) return;
            UseThisTurn(state, Used);
            SpecialDamage.Deal(state, target, 20, Source);
        }

        bool IsReady(GameState state) =>
            !UsedThisTurn(state, Used) && Host.Attached.Contains(Source) && Controller.Stage.Front().Contains(Host)
            && Host.TopDefinition.BloomLevel == BloomLevel.Second && CardNames.Is(Host, "Borvintel Aldomeer");
    }
}
