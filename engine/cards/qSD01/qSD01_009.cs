using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Rolls for a cheer; on a 1 she goes back.</summary>
public sealed class qSD01_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ExpandingMap(card, host)];

    sealed class ExpandingMap(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) is not { } die || die > 4) return;
            var stage = Controller.Stage;
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(stage.Back, null, Prompts.OwnBackMember));
            if (die != 1 || stage.Collab != Host) return;
            stage.Collab = null;
            stage.Back.Add(Host);
        }
    }
}
