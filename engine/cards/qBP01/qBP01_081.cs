using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Cheers a blue member on, and burns cheers for every card under her.</summary>
public sealed class qBP01_081 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TheLightThatSparksAcrossTheSky(card), new ShiningComet(card, host)];

    sealed class TheLightThatSparksAcrossTheSky(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SendTopCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => member.TopDefinition.Color == CardColor.Blue, Prompts.OwnMember));
    }

    sealed class ShiningComet(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Shining Comet　60+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            PaysTwoCheers(host, Effects.IsBlueCheer, "Puedes archivar 2 cheers azules", helps: Effects.Stacked(host) > 0)
                ? damageSoFar + 60 * Effects.Stacked(host)
                : damageSoFar;
    }
}
