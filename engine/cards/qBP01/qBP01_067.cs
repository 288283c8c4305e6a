using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits harder for every member in the archive, and then calls six of them back to the deck.</summary>
public sealed class qBP01_067 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new MajesticPhoenixBonus(card, host), new MajesticPhoenixReturn(card)];

    static int BonusOf(Player player) => 10 * player.Archive.Cards.Count(Effects.IsMember);

    /// <summary>Shows the bonus before the art, and counts for any other art.</summary>
    sealed class MajesticPhoenixBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => BonusOf(Controller);
    }

    sealed class MajesticPhoenixReturn(CardInstance card) : ArtsEffect(card, "Majestic Phoenix　80+")
    {
        // An art with an effect of its own gets no always-on bonus of the same card.
        public override int KnownBonus(GameState state, VeskamemStack? target) => BonusOf(Controller);

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var returned = Controller.Archive.Cards.Where(Effects.IsMember).Take(6).ToList();
            if (returned.Count == 0) return;
            foreach (var card in returned) Quiet.Move(card, Controller.Archive, Controller.Deck);
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
