using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Decides the next die, and gives a green member cheers from the archive.</summary>
public sealed class qSD01_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new AMicInMyRightHand(card), new AMapInMyLeftHandActivation(card), new AMapInMyLeftHandDieOverride(card)];

    sealed class AMicInMyRightHand(CardInstance card) : OshiSkillEffect(card, "A Mic in My Right Hand", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.All().Any(IsGreen);

        protected override void Apply(GameState state)
        {
            var archive = Controller.Archive;
            if (!archive.Cards.Exists(Effects.IsCheer) || VeskamemChoice.PickOne(Controller.Stage.All(), IsGreen, Prompts.OwnMember) is not { } recipient) return;
            foreach (var cheer in CardChoice.PickMany(archive.Cards, 0, archive.Count, Effects.IsCheer, "Elige cuántos cheers enviar (puedes elegir cero)"))
                if (archive.Remove(cheer)) Effects.AttachCheer(state, Controller, cheer, recipient);
        }

        static bool IsGreen(VeskamemStack member) => member.TopDefinition.Color == CardColor.Green;
    }

    sealed class AMapInMyLeftHandActivation(CardInstance card) : ActivatedAbility(card)
    {
        const string Used = "oshi_skill:A Map in My Left Hand:used";

        public override bool CanPay(GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            UseThisTurn(state, Used);
            UseThisTurn(state, AMapInMyLeftHandDieOverride.Primed);
        }
    }

    sealed class AMapInMyLeftHandDieOverride(CardInstance card) : CardAbility(card), IReplacementAbility
    {
        internal const string Primed = "oshi_skill:A Map in My Left Hand:primed";

        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DieRolled && (evt.Source?.TopCard.Owner ?? Controller) == Controller && UsedThisTurn(state, Primed);

        public GameEvent Replace(GameEvent evt, GameState state)
        {
            state.AbilityUsageCounts[(Source.InstanceId, PerTurnKey(Primed, state))] = 0;
            return evt.WithAmount(6);
        }
    }
}
