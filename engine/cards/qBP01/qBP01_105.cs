using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Archive 1 veska Power to find a cheer in the color of a member.</summary>
public sealed class qBP01_105 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new PenlightAbility(card);

    sealed class PenlightAbility(CardInstance card) : PowerPaidSupport(card)
    {
        protected override bool CanHelp(GameState state) =>
            Controller.CheerDeck.Count > 0 && Controller.Stage.All().Any(member => member.TopDefinition.Color is not (null or CardColor.Colorless));

        public override void Resolve(GameState state)
        {
            var cheers = Controller.CheerDeck;
            if (CardChoice.PickOptional(cheers.Cards, HasColorOfMember, "Revela un cheer del color de uno de tus veskamem") is { } cheer)
            {
                CardChoice.Announce([cheer], [cheer]);
                if (Effects.ChooseOwn(Controller, null) is { } member && cheers.Remove(cheer)) Effects.AttachCheer(state, Controller, cheer, member);
            }
            Quiet.Shuffle(cheers, state);
        }

        bool HasColorOfMember(CardInstance card) =>
            Effects.IsCheer(card) && Controller.Stage.All().Any(member => member.TopDefinition.Color == card.Definition.Color);
    }
}
