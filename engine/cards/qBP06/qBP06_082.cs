using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Brings her cards back after a Mystical Ritual, and protects who holds an Ancient Weapon.</summary>
public sealed class qBP06_082 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new APeculiarVisitor(card), new SleeplessCityNights(card, host)];

    sealed class APeculiarVisitor(CardInstance card) : ArtsEffect(card, "A Peculiar Visitor")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (state.GetUsageCount(Controller.Oshi, PerTurnKey("oshi_skill:Mystical Ritual", state)) == 0) return;
            for (var i = 0; i < 3; i++)
                if (!Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, Fits, Prompts.ArchiveCard), Controller.Archive, Controller.Hand)) return;
        }

        static bool Fits(CardInstance card) => Effects.IsMember(card) && IsZantovel(card);
    }

    sealed class SleeplessCityNights(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 30;

        protected override bool Protects(VeskamemStack member) =>
            Controller.Stage.Collab == Host && IsZantovel(Controller.Oshi) && Controller.Stage.Front().Contains(member)
            && member.Attached.Exists(card => CardNames.Is(card, "Ancient Weapon"));
    }

    static bool IsZantovel(CardInstance card) => CardNames.Is(card, "Frosivel Zantovel");
}
