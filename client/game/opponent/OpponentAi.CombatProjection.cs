using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

public static partial class OpponentAi
{
    /// <summary>A table of hit points on which the computer plays attacks through before it makes one.</summary>
    public sealed class CombatProjection
    {
        const double Decided = 100_000_000;
        const int MovesAhead = 3;
        const int AllNodes = 4096;
        const int AllMillis = 48;

        readonly Dictionary<VeskamemStack, int> places = [];
        double started;

        public CombatProjection(Player player, IReadOnlyList<VeskamemStack> own, Player opponent, IReadOnlyList<VeskamemStack> theirs, GameState? state)
        {
            Units = [.. own, .. theirs];
            OwnCount = own.Count;
            (OurLife, TheirLife) = (Math.Max(1, player.Life.Count), Math.Max(1, opponent.Life.Count));
            (OurBack, TheirBack) = (player.Stage.Back.Count, opponent.Stage.Back.Count);
            InitialHp = Array.ConvertAll(Units, unit => Math.Max(1, unit.RemainingHp));
            LifeValue = Array.ConvertAll(Units, LifeLostWith);
            OneShotReduction = Array.ConvertAll(Units, unit =>
                state is not null && unit.DamageReductionTurn == state.TurnNumber && (unit == player.Stage.Center || unit == opponent.Stage.Center)
                    ? unit.DamageReductionNextTurnFirstArts : 0);
            for (var i = 0; i < Units.Length; i++) places[Units[i]] = i;
        }

        public VeskamemStack[] Units { get; }
        public int OwnCount { get; }
        public int OurLife { get; }
        public int TheirLife { get; }
        public int OurBack { get; }
        public int TheirBack { get; }
        public int[] InitialHp { get; }
        public int[] LifeValue { get; }
        public int[] OneShotReduction { get; }
        public List<CombatOption> Options { get; } = [];
        public int Nodes { get; private set; }
        public int NodeLimit { get; private set; }
        public long Millis { get; private set; }

        // The game's clock stands still while a test steps it: there, the number of nodes alone is the limit.
        bool IsOutOfTime => (Clock.RealTime - started) * 1000 >= Millis;

        public void Add(AttackMove move, int slot, bool ours) =>
            Options.Add(new(move, places[move.Attacker], places[move.Target], slot, move.Expected, ours));

        /// <summary>Which attacks are looked at first: those that down somebody.</summary>
        internal double Promise(CombatOption option) =>
            option.Damage >= InitialHp[option.To] ? 100_000d * LifeValue[option.To] + InitialHp[option.To] : option.Damage;

        /// <summary>What becomes of the match when we begin with this attack. Wasted damage and cheers count a little against it.</summary>
        internal double Try(CombatOption option, int alternatives)
        {
            Nodes = 0;
            NodeLimit = Math.Max(96, AllNodes / alternatives);
            Millis = Math.Max(1, AllMillis / alternatives);
            started = Clock.RealTime;
            var hp = (int[])InitialHp.Clone();
            hp[option.To] -= Math.Max(0, option.Damage - OneShotReduction[option.To]);
            var value = Search(hp, 1 << option.Slot, 1 << option.To, ours: true, MovesAhead, double.NegativeInfinity, double.PositiveInfinity);
            // An attack that decides the match comes before one that leaves it to the next.
            if (Score(hp) >= Decided) value += Decided;
            return value - 0.001 * Math.Max(0, option.Damage - InitialHp[option.To]) - 0.0001 * option.Move.Art.Cost.Count;
        }

        /// <param name="hp">Everybody's hit points; as before when the search returns.</param>
        /// <param name="used">The slots that have attacked.</param>
        /// <param name="reduced">The units that have been hit, and so have no protection from a first hit left.</param>
        /// <param name="ours">Whose attacks come next.</param>
        /// <param name="remaining">How many attacks ahead are looked at.</param>
        /// <param name="alpha">What we have for certain.</param>
        /// <param name="beta">What they have for certain.</param>
        public double Search(int[] hp, int used, int reduced, bool ours, int remaining, double alpha, double beta)
        {
            var score = Score(hp);
            if (remaining == 0 || Math.Abs(score) >= Decided || ++Nodes >= NodeLimit || IsOutOfTime) return score;

            var best = ours ? double.NegativeInfinity : double.PositiveInfinity;
            var tried = false;
            foreach (var option in Candidates(hp, used, ours))
            {
                tried = true;
                var (target, bit) = (option.To, 1 << option.To);
                var damage = Math.Max(0, option.Damage - ((reduced & bit) == 0 ? OneShotReduction[target] : 0));
                hp[target] -= damage;
                var value = Search(hp, used | 1 << option.Slot, reduced | bit, ours, remaining - 1, alpha, beta);
                hp[target] += damage;
                if (ours) alpha = Math.Max(alpha, best = Math.Max(best, value));
                else beta = Math.Min(beta, best = Math.Min(best, value));
                if (beta <= alpha || Nodes >= NodeLimit || IsOutOfTime) break;
            }
            if (tried) return best;
            return ours ? Search(hp, used, reduced, ours: false, remaining, alpha, beta) : score;
        }

        /// <summary>How good a table is for the computer: life first, then members, then damage.</summary>
        public double Score(int[] hp)
        {
            var (ourLoss, theirLoss, damage) = (0, 0, 0);
            var (oursDown, theirsDown) = (true, true);
            for (var i = 0; i < Units.Length; i++)
            {
                var mine = i < OwnCount;
                var dealt = Math.Min(InitialHp[i], Math.Max(0, InitialHp[i] - hp[i]));
                if (hp[i] < 1)
                {
                    dealt += 140 + 25 * Units[i].Attached.Count;
                    if (mine) ourLoss += LifeValue[i];
                    else theirLoss += LifeValue[i];
                }
                else if (mine) oursDown = false;
                else theirsDown = false;
                damage += mine ? -dealt : dealt;
            }
            if (theirLoss >= TheirLife) return Decided + 1000 * theirLoss - ourLoss;
            if (ourLoss >= OurLife) return -Decided + theirLoss - 1000 * ourLoss;
            if (TheirBack == 0 && theirsDown) return Decided;
            if (OurBack == 0 && oursDown) return -Decided;
            return damage + 100_000 * (theirLoss - ourLoss);
        }

        /// <summary>The side's attacks that are still possible, the most forcing first.</summary>
        IEnumerable<CombatOption> Candidates(int[] hp, int used, bool ours) => Options
            .Where(option => option.Ours == ours && (used & 1 << option.Slot) == 0 && hp[option.From] > 0 && hp[option.To] > 0)
            .OrderByDescending(option => option.Damage < hp[option.To] ? option.Damage : 1000 * LifeValue[option.To] + 10_000);
    }
}
