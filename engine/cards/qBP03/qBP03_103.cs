using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Arts+10; comes back for a veska Power when Melvarka Welquara is downed.</summary>
public sealed class qBP03_103 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new JorvessinBonus(card, host), new JorvessinMelvarkaWelquaraDowned(card, host)];

    sealed class JorvessinBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class JorvessinMelvarkaWelquaraDowned(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemDowned)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Melvarka Welquara") && Controller.VeskaPower.Count > 0;

        public override void Resolve(GameState state)
        {
            // Something else may have taken the card out of the archive by now.
            if (!Controller.Archive.Cards.Contains(Source) || !May("archive 1 of your veska Power: return this mascot to hand")) return;
            if (Controller.VeskaPower.TakeFromTop() is { } power) Controller.Archive.PlaceOnTop(power);
            Quiet.Move(Source, Controller.Archive, Controller.Hand);
        }
    }
}
