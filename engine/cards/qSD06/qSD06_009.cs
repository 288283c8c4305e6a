using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Calls a Debut with tarviK back.</summary>
public sealed class qSD06_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ReliableFemaleOfficer(card)];

    sealed class ReliableFemaleOfficer(CardInstance card) : ArtsEffect(card, "Reliable Female Officer")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Quiet.Move(
            CardChoice.PickOptional(Controller.Archive.Cards, IsTarvikDebut, "Puedes devolver un Debut #tarviK a la mano"), Controller.Archive, Controller.Hand);

        static bool IsTarvikDebut(CardInstance card) => Effects.IsDebut(card) && Effects.HasTag(card, "tarviK");
    }
}
