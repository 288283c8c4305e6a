using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Cheers the others of tarviK on. As the collab she draws every art on herself, which the rules of targets see to.</summary>
public sealed class qBP01_050 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BringingYouEnergy(card)];

    sealed class BringingYouEnergy(CardInstance card) : ArtsEffect(card, "Bringing You Energy at Full Power!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.SendTopCheerTo(state, Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsFriend, "Elige un #tarviK que no sea Drumvase"));

        static bool IsFriend(VeskamemStack member) => Effects.HasTag(member, "tarviK") && !CardNames.Is(member, "Zervolde Drumvase");
    }
}
