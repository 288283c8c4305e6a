using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Trades hand cards for archived members with EN, and has Arkenvo Poscavel strike twice.</summary>
public sealed class qBP02_007 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Sampling(card), new ReapersRap(card)];

    sealed class Sampling(CardInstance card) : OshiSkillEffect(card, "Sampling", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Hand.Count > 1;

        public override void PayCost(GameState state) => Quiet.Discard(Controller, 2);

        protected override void Apply(GameState state)
        {
            for (var i = 0; i < 2; i++)
                Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, IsEnglish, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        static bool IsEnglish(CardInstance card) => Effects.IsMember(card) && Quiet.HasTag(card, "EN");
    }

    sealed class ReapersRap(CardInstance card) : ActivatedAbility(card)
    {
        const string Rapper = "Arkenvo Poscavel";

        public override bool CanPay(GameState state) => CardNames.Is(Controller.Stage.Center, Rapper);

        public override void Resolve(GameState state) => (Controller.RepeatArtsName, Controller.RepeatArtsOnTurn) = (Rapper, state.TurnNumber);
    }
}
