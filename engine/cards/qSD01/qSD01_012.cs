using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Gives the center a white or green cheer from the archive.</summary>
public sealed class qSD01_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DrawingTogether(card, host)];

    sealed class DrawingTogether(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is not { } center) return;
            var cheer = CardChoice.PickOptional(Controller.Archive.Cards, IsWhiteOrGreenCheer, Prompts.ArchiveCard);
            Quiet.Attach(cheer, Controller.Archive, center);
        }

        static bool IsWhiteOrGreenCheer(CardInstance card) =>
            Effects.IsCheer(card) && card.Definition.Color is CardColor.White or CardColor.Green;
    }
}
