using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Wakes Melvarka Welquara, and saves what a downed yellow member left.</summary>
public sealed class qBP03_006 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new InfiniteStamina(card), new YellowVeskamemDownedTracker(card), new WowWowWowWow(card)];

    sealed class InfiniteStamina(CardInstance card) : OshiSkillEffect(card, "Infinite Stamina", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.All().Any(IsTired);

        protected override void Apply(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), IsTired, Prompts.OwnMember) is { } member) member.Resting = false;
        }

        static bool IsTired(VeskamemStack member) => member.Resting && CardNames.Is(member, "Melvarka Welquara");
    }

    sealed class YellowVeskamemDownedTracker(CardInstance card) : OwnMemberDowned(card)
    {
        protected override bool Remembers(VeskamemStack downed) => downed.TopDefinition.Color == CardColor.Yellow;

        public override void Resolve(GameState state) => Controller.DowningRemembered = Trigger;
    }

    sealed class WowWowWowWow(CardInstance card) : OshiSkillEffect(card, "Wow Wow Wow Wow", perGame: true)
    {
        public override string Condition => "Usable when your yellow veskamem is downed.";

        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.DowningRemembered is not null;

        protected override void Apply(GameState state)
        {
            if (Controller.DowningRemembered is not { Veskamem: { } downed } downing) return;
            var archive = Controller.Archive;
            var cheer = downing.ArchivedCheers?.FirstOrDefault(archive.Cards.Contains);
            Quiet.Attach(cheer, archive, VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember));
            Quiet.Move(downed.Cards.FirstOrDefault(archive.Cards.Contains), archive, Controller.Hand);
        }
    }
}
