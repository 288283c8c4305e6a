using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Hits harder for each of her two friends.</summary>
public sealed class qBP03_074 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ConnectedWishesBonus(card, host), new ConnectedWishesEffect(card)];

    static int PerFriend(Player player) =>
        (player.Stage.All().Any(member => CardNames.Is(member, "Mabrunek Zastrova")) ? 10 : 0)
        + (player.Stage.All().Any(member => CardNames.Is(member, "Rulquinel Fiskaren")) ? 10 : 0);

    sealed class ConnectedWishesBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => PerFriend(Controller);
    }

    sealed class ConnectedWishesEffect(CardInstance card) : ArtsEffect(card, "Connected Wishes　20+")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => PerFriend(Controller);
    }
}
