using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Rolls a die for every card under her, and draws more when they add up to an even number.</summary>
public sealed class qBP05_016 : MemberCard
{
    const string OddRoll = "worship-roll-odd";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WorshipQuennaEndrivethLastrimo(card, host), new TheStrongestGoddess(card, host)];

    sealed class WorshipQuennaEndrivethLastrimo(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Worship Quenna Endriveth, Lastrimo!　120+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            var dice = Effects.Stacked(host);
            if (dice < 1 || !CardChoice.Confirm(Source, Prompts.RollDie)) return damageSoFar;
            var total = 0;
            for (; dice > 0; dice--) total += Quiet.Die(state);
            if (total % 2 == 1) UseThisTurn(state, OddRoll);
            return damageSoFar + 10 * total;
        }
    }

    sealed class TheStrongestGoddess(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        const string Used = "gift:The Strongest Goddess";

        protected override bool Applies(GameEvent evt, GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Used)) Effects.Draw(Controller, UsedThisTurn(state, OddRoll) ? 1 : 2);
        }
    }
}
