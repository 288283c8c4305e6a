using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Finds a fan, and sends Ulvarin Kelquara two cheers.</summary>
public sealed class qBP03_007 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new WelcomeToTheMemberSheep(card), new KelquaraIsntAtFaultRightQuestion(card)];

    sealed class WelcomeToTheMemberSheep(CardInstance card) : OshiSkillEffect(card, "Welcome to the Member Sheep!", perGame: false)
    {
        protected override void Apply(GameState state) => Quiet.SearchDeck(state, Controller, Effects.IsFan, Prompts.DeckCard);
    }

    sealed class KelquaraIsntAtFaultRightQuestion(CardInstance card) : OshiSkillEffect(card, "Kelquara isn't at fault, right?", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.CheerDeck.Count > 0 && Controller.Stage.All().Any(IsKelquara);

        protected override void Apply(GameState state) =>
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsKelquara, Prompts.OwnMember), count: 2);

        static bool IsKelquara(VeskamemStack member) => CardNames.Is(member, "Ulvarin Kelquara");
    }
}
