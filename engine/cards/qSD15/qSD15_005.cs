using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD15;

/// <summary>Leaves a cheer to a friend when she is downed.</summary>
public sealed class qSD15_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ILlWorkHardToBuildUpMyStamina(card, host)];

    sealed class ILlWorkHardToBuildUpMyStamina(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state)
        {
            var archive = Controller.Archive;
            var left = Host.Attached.Where(card => Effects.IsCheer(card) && archive.Cards.Contains(card)).ToList();
            if (CardChoice.PickOptional(left, null, "Puedes recolocar 1 cheer") is { } cheer
                && VeskamemChoice.PickFor(Controller, Controller.Stage.All(), null, "Elige a quien mandarlo") is { } friend
                && archive.Remove(cheer))
                Effects.AttachCheer(state, Controller, cheer, friend);
        }
    }
}
