using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>In danger she lets her partner bloom again, and she hands a cheer to the back.</summary>
public sealed class qBP05_040 : MemberCard
{
    static readonly string[] Partners = ["Roscavel Zormenda", "Kormalin Molsmund"];

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BusinessFriends(card), new BusinessPartners(card)];

    sealed class BusinessFriends(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Life.Count > 3 || Controller.Stage.Center is not { BloomedThisTurn: true } center || !CardNames.Is(center, Partners)) return;
            var card = Quiet.MayTake(
                Controller.Hand, candidate => BloomRules.CanBloomWith(Controller, center, candidate.Definition, again: true), Prompts.HandCard);
            if (card is not null) Effects.BloomAndTrigger(state, Controller, center, card);
        }
    }

    sealed class BusinessPartners(CardInstance card) : ArtsEffect(card, "Business Partners")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var back = Controller.Stage.Back;
            if (back.Count == 0 || !Effects.HasCheer(self) || !May("reattach 1 cheer from this veskamem to your back veskamem")) return;
            var cheer = CardChoice.PickOne(self.Attached, Effects.IsCheer, Prompts.CheerOfMember);
            Quiet.Reattach(cheer, self, VeskamemChoice.PickOne(back, null, Prompts.OwnBackMember));
        }
    }
}
