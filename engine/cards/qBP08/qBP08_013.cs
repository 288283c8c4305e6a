using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Gathers power with every victory; a purple cheer shows her other side.</summary>
public sealed class qBP08_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LightRemembers(card, host), new HaloAndShadow(card, host)];

    sealed class LightRemembers(CardInstance card, VeskamemStack host) : OnDowningOpponent(card, host)
    {
        public override void Resolve(GameState state) => Quiet.Charge(Controller);
    }

    sealed class HaloAndShadow(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Halo and Shadow", 50)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => host.Attached.Exists(Effects.IsPurpleCheer);
    }
}
