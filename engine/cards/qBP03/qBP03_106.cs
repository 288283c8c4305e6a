using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Leaves in place of a cheer that Nabrunek Yobrevan archives.</summary>
public sealed class qBP03_106 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Nabrunek Yobrevan");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new VuskCheerArchiveReplacement(card, host)];

    sealed class VuskCheerArchiveReplacement(CardInstance card, VeskamemStack host) : CardAbility(card, host), IReplacementAbility
    {
        // Cheers that she takes from the opponent are not hers to save.
        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.CheerArchived, ArchivedCheers.Count: > 0 } && evt.ActingPlayer == Controller
            && (evt.Source ?? evt.Veskamem) == Host && Host.Attached.Contains(Source);

        public GameEvent Replace(GameEvent evt, GameState state)
        {
            using var chooser = CardChoice.AskedOf(Controller);
            if (!CardChoice.Confirm(Source, "Puedes archivar este Fan en lugar de 1 Cheer. ¿Usarlo?")) return evt;
            var cheers = evt.ArchivedCheers!;
            var holder = evt.Veskamem is { } member && Controller.Stage.All().Contains(member) ? member : Host;
            if (!Quiet.Attach(cheers[0], Controller.Archive, holder)) return evt;
            Quiet.Archive(Source, Host);
            var changed = evt.WithAmount(Math.Max(0, (evt.Amount ?? 0) - 1));
            changed.ArchivedCheers = [.. cheers.Skip(1)];
            return changed;
        }
    }
}
