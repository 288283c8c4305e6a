using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>For a stage of tarviK: finds 2 more, and makes up for missing cheers.</summary>
public sealed class qBP06_093 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new KildremoUlgravisThe54th(card);

    sealed class KildremoUlgravisThe54th(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "all veskamem on your stage are veskamem with #tarviK";

        public override bool CanPay(GameState state) => Controller.Stage.All().All(member => Quiet.HasTag(member, "tarviK"));

        public override void Resolve(GameState state)
        {
            var found = CardChoice.PickMany(
                Controller.Deck.Cards, 0, 2, card => Effects.IsMember(card) && Effects.HasTag(card, "tarviK"), "Elige hasta 2 veskamem #tarviK de tu mazo");
            CardChoice.Reveal(found);
            foreach (var card in found) Quiet.Move(card, Controller.Deck, Controller.Hand);
            Quiet.Shuffle(Controller.Deck, state);

            if (Count.Cheers(Controller) >= Count.Cheers(state.Opponent(Controller)) || Controller.CheerDeck.Count == 0) return;
            if (May("send the top card of your cheer deck to your veskamem"))
                Effects.SendTopCheerTo(state, Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember));
        }
    }
}
