using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD14;

/// <summary>Strengthens a Pivrenta Yolsmund with a mascot, and calls mascots from the deck.</summary>
public sealed class qSD14_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new EveryoneRushInTogether(card), new MascotsAssemble(card)];

    sealed class EveryoneRushInTogether(CardInstance card) : OshiSkillEffect(card, "Everyone, rush in together!", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(HasCompany);

        protected override void Apply(GameState state)
        {
            var leader = VeskamemChoice.PickOne(Controller.Stage.All(), HasCompany, "Elige una Pivrenta Yolsmund con mascot");
            if (leader is not null) state.AddArtsBonusUntilEndOfTurn(leader, 20);
        }

        static bool HasCompany(VeskamemStack member) => CardNames.Is(member, "Pivrenta Yolsmund") && member.Attached.Exists(Effects.IsMascot);
    }

    sealed class MascotsAssemble(CardInstance card) : OshiSkillEffect(card, "Mascots, Assemble!!", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            var deck = Controller.Deck;
            foreach (var mascot in CardChoice.PickMany(deck.Cards, 1, 2, Effects.IsMascot, "Elige de 1 a 2 mascots de tu mazo"))
                Quiet.Move(mascot, deck, Controller.Hand);
            Effects.Shuffle(deck.Cards, state.Rng);
        }
    }
}
