using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Finds 62J, and hits harder in their company.</summary>
public sealed class qBP03_029 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new Nye(card), new CommemorativePhotoBonus(card, host), new CommemorativePhotoEffect(card, host)];

    static bool Has62J(VeskamemStack member) => member.Attached.Exists(card => CardNames.Is(card, "62J"));

    sealed class Nye(CardInstance card) : BloomSearchDeck(card, ["62J"]);

    sealed class CommemorativePhotoBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 30;

        protected override bool Applies(GameState state) => Has62J(Host);
    }

    sealed class CommemorativePhotoEffect(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Commemorative Photo with 62J　30+", 30)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => Has62J(host);
    }
}
