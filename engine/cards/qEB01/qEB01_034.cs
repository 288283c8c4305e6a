using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Arts+10, and a bang at the end of the turn for a 2nd Lobrevan Brenquila.</summary>
public sealed class qEB01_034 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new SolvedWithABangBonus(card, host);
        if (host.TopDefinition.BloomLevel == BloomLevel.Second && CardNames.Is(host, "Lobrevan Brenquila")) yield return new SolvedWithABang(card, host);
    }

    sealed class SolvedWithABangBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class SolvedWithABang(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.End } && evt.ActingPlayer == Controller
            && (Controller.Stage.Center == Host || Controller.Stage.Collab == Host);

        public void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller).Stage;
            if (opponent.Center is null || Effects.HolderOf(Source, state) != Host) return;
            if (!CardChoice.Confirm(Source, "¿Archivar Solved with a Bang! para hacer 30 de dano especial al Center rival?")) return;
            if (Quiet.Archive(Source, Host)) SpecialDamage.Deal(state, opponent.Center, 30, Source);
        }
    }
}
