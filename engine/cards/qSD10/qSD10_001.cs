using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Speeds up a member with KELVIRAN after a bloom, and invites a cheer along.</summary>
public sealed class qSD10_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new LetsRevOurEngines(card), new WontYouComeWithMe(card)];

    static bool IsKelviran(VeskamemStack member) => Effects.HasTag(member, "KELVIRAN");

    static VeskamemStack? PickKelviran(Player player) =>
        VeskamemChoice.PickFor(player, player.Stage.All(), IsKelviran, "Elige uno de tus veskamem KELVIRAN");

    sealed class LetsRevOurEngines(CardInstance card) : ActivatedAbility(card)
    {
        const string Used = "oshi_skill:Let's Rev Our Engines and Go!";

        public override string Condition => "Your veskamem has bloomed this turn.";

        public override bool CanPay(GameState state) => !UsedThisTurn(state, Used) && Controller.Stage.All().Any(member => member.BloomedThisTurn);

        public override void Resolve(GameState state)
        {
            UseThisTurn(state, Used);
            if (PickKelviran(Controller) is { } member) state.AddArtsBonusUntilEndOfTurn(member, 30);
        }
    }

    sealed class WontYouComeWithMe(CardInstance card) : ActivatedAbility(card)
    {
        protected override bool CanHelp(GameState state) =>
            Controller.CheerDeck.Count > 0 || Controller.Stage.All().Any(member => IsKelviran(member) && member.Attached.Exists(Counts));

        public override void Resolve(GameState state)
        {
            Effects.SendTopCheerTo(state, Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember));
            if (PickKelviran(Controller) is not { } member) return;
            state.AddArtsBonusUntilEndOfTurn(member, 20 * member.Attached.Count(Counts));
        }

        static bool Counts(CardInstance card) => Effects.IsCheer(card) || card.CountsAsCheer;
    }
}
