using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Beside Ulmestra Cerovin she gives another member a cheer from the archive.</summary>
public sealed class qSD07_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WereAlmostOutOfRice(card, host)];

    sealed class WereAlmostOutOfRice(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Stage.Center, "Ulmestra Cerovin");

        public override void Resolve(GameState state)
        {
            if (CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard) is { } cheer)
                Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(Controller.Stage.All(), member => member != Host, Prompts.OwnMember));
        }
    }
}
