using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Lets ID Gen 1 share a cheer, and hits harder with a green and with a blue one.</summary>
public sealed class qBP03_078 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new MagicalSupport(card), new SquirrelGirlBonus(card, host), new SquirrelGirlEffect(card, host)];

    static int PerColor(VeskamemStack host) => 50 * host.Attached
        .Where(card => card.Definition is { CardType: CardType.Cheer, Color: CardColor.Green or CardColor.Blue })
        .DistinctBy(card => card.Definition.Color).Count();

    sealed class MagicalSupport(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.All().Any(IsDonor) && May("reattach 1 cheer from your veskamem with #ID Gen 1 to your other veskamem"))
                Quiet.PassCheer(Controller, IsDonor);
        }

        static bool IsDonor(VeskamemStack member) => Quiet.HasTag(member, "ID Gen 1") && Effects.HasCheer(member);
    }

    sealed class SquirrelGirlBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => PerColor(Host);
    }

    sealed class SquirrelGirlEffect(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Squirrel Girl from the Magical Forest　50+")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => PerColor(host);
    }
}
