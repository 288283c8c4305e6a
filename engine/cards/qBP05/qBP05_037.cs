using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Gathers cheers with red and blue, and burns them all.</summary>
public sealed class qBP05_037 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NonLimitBoost(card), new ShoutInCrisis(card)];

    sealed class NonLimitBoost(CardInstance card) : ArtsEffect(card, "Non-Limit Boost")
    {
        static readonly CardColor[] Fuel = [CardColor.Red, CardColor.Blue];

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var most = Fuel.Count(color => self.Attached.Exists(card => Effects.IsCheerOf(card, color)));
            for (var i = 0; i < most; i++)
                if (!Quiet.Attach(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard), Controller.Archive, self)) return;
        }
    }

    sealed class ShoutInCrisis(CardInstance card) : ArtsEffect(card, "Shout in Crisis")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            foreach (var cheer in self.Attached.FindAll(Effects.IsCheer)) Quiet.Archive(cheer, self);
        }
    }
}
