using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Sends a fresh Ulmestra Cerovin into the collab, and lets all shine with the cheers of the center.</summary>
public sealed class qBP05_007 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SourceOfComfort(card), new PartyStarted(card)];

    static bool IsUlmestra(VeskamemStack member) => CardNames.Is(member, "Ulmestra Cerovin");

    sealed class SourceOfComfort(CardInstance card) : OshiSkillEffect(card, "I Want to Be Your Source of Comfort", perGame: false)
    {
        public override bool CanPay(GameState state) =>
            base.CanPay(state) && Controller.Stage.Back.Exists(IsUlmestra)
            && Controller.Stage.Collab?.TopDefinition.BloomLevel is BloomLevel.Debut or BloomLevel.First or BloomLevel.Spot;

        protected override void Apply(GameState state)
        {
            var stage = Controller.Stage;
            var fresh = VeskamemChoice.PickOne(stage.Back, IsUlmestra, Prompts.OwnBackMember);
            if (stage.Collab is not { } tired || fresh is null) return;
            stage.Back.Remove(fresh);
            stage.Back.Add(tired);
            stage.Collab = fresh;
        }
    }

    sealed class PartyStarted(CardInstance card) : OshiSkillEffect(card, "Let's Get This Party Started!", perGame: true)
    {
        protected override bool CanHelp(GameState state) =>
            Controller.Stage.All().Any(member => Effects.HasCheer(member) && (member == Controller.Stage.Center || HasHostess(besides: member)));

        protected override void Apply(GameState state)
        {
            Effects.TransferStageCheers(state, Source, IsUlmestra, max: 5);
            var cheers = Controller.Stage.Center?.Attached.Count(Effects.IsCheer) ?? 0;
            if (cheers > 0) Effects.Strengthen(state, Controller.Stage.All(), 10 * cheers);
        }

        bool HasHostess(VeskamemStack besides) => Controller.Stage.All().Any(member => member != besides && IsUlmestra(member));
    }
}
