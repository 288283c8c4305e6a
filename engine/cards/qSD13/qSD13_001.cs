using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Calls a member with Justice back with her cheers, and has strong red members step in.</summary>
public sealed class qSD13_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new JustLikeThat(card), new HarbingerOfOrder(card)];

    sealed class JustLikeThat(CardInstance card) : ActivatedAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.HasRoomFor(1);

        public override void Resolve(GameState state)
        {
            var archive = Controller.Archive;
            var returned = CardChoice.PickOne(archive.Cards, card => Effects.IsMember(card) && Quiet.HasTag(card, "Justice"), Prompts.ArchiveCard);
            if (returned is null || !Controller.Stage.HasRoomFor(1) || !archive.Remove(returned)) return;
            var member = VeskamemStack.Create(returned, faceUp: true);
            Controller.Stage.Back.Add(member);
            for (var i = 0; i < 5; i++)
                if (!Quiet.Attach(CardChoice.PickOne(archive.Cards, Effects.IsCheer, Prompts.ArchiveCard), archive, member)) return;
        }
    }

    sealed class HarbingerOfOrder(CardInstance card) : ReactiveOshiReplacement(card, "Harbinger of Order")
    {
        protected override bool Wants(GameEvent evt, GameState state) =>
            FromOpponentOnTheirTurn(evt, state) && !evt.IsSpecialDamage && Controller.Stage.All().Any(member => member != evt.Veskamem && Shield(member));

        protected override GameEvent Apply(GameEvent evt, GameState state)
        {
            var shield = VeskamemChoice.PickOne(Controller.Stage.All(), member => member != evt.Veskamem && Shield(member), "Elige quien recibe el dano");
            return shield is null ? evt : evt.To(shield);
        }

        static bool Shield(VeskamemStack member) =>
            member.TopDefinition is { Color: CardColor.Red } printed && (printed.IsBuzz || printed.BloomLevel == BloomLevel.Second);
    }
}
