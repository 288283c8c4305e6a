using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Feeds Dekkorin Ralbrino, and lets a member of Advent reach into the back.</summary>
public sealed class qBP03_004 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new TorsaLen(card), new MivMiv(card)];

    sealed class TorsaLen(CardInstance card) : OshiSkillEffect(card, "Santrevo-chan!", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.CheerDeck.Count > 0 && Controller.Stage.All().Any(IsFirstDekkorin);

        protected override void Apply(GameState state) =>
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsFirstDekkorin, Prompts.OwnMember));

        static bool IsFirstDekkorin(VeskamemStack member) =>
            member.TopDefinition.BloomLevel == BloomLevel.First && CardNames.Is(member, "Dekkorin Ralbrino");
    }

    sealed class MivMiv(CardInstance card) : ActivatedAbility(card)
    {
        public override bool CanPay(GameState state) => Controller.Stage.All().Any(IsAdvent);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), IsAdvent, "Elige un veskamem con #Advent") is { } member)
                member.ArtsCanTargetBackOnTurn = state.TurnNumber;
        }

        static bool IsAdvent(VeskamemStack member) => Quiet.HasTag(member, "Advent");
    }
}
