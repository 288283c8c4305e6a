using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Sends a back Debut home for a cheer.</summary>
public sealed class qSD12_014 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HappyPuppyRelquara(card, host)];

    sealed class HappyPuppyRelquara(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => Advent.FillsStage(Controller);

        public override void Resolve(GameState state)
        {
            if (!Advent.HasBackDebut(Controller)) return;
            const string Price = "return 1 of your back Debut veskamem to the bottom of the deck: send the top card of your cheer deck to your veskamem";
            if (!MayPay(Price, helps: Controller.CheerDeck.Count > 0)) return;
            Advent.ReturnBackDebut(Controller);
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember));
        }
    }
}
