using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD18;

/// <summary>Archives two cards to draw one, and strengthens Arkenvo Poscavel from a full archive.</summary>
public sealed class qSD18_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Rhyming(card), new RapThatConnectsTheWorld(card)];

    sealed class Rhyming(CardInstance card) : OshiSkillEffect(card, "Rhyming", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            Quiet.ArchiveTop(Controller, 2);
            Effects.Draw(Controller, 1);
        }
    }

    sealed class RapThatConnectsTheWorld(CardInstance card) : OshiSkillEffect(card, "Rap That Connects the World", perGame: true)
    {
        protected override bool CanHelp(GameState state) =>
            Underworld.IsFull(Controller, more: OshiSkillUse.Cost(Source, SkillName)) && Controller.Stage.All().Any(IsPoscavel);

        protected override void Apply(GameState state)
        {
            if (!Underworld.IsFull(Controller)) return;
            Effects.Strengthen(state, Controller.Stage.All().Where(IsPoscavel), 30);
        }

        static bool IsPoscavel(VeskamemStack member) => CardNames.Is(member, "Arkenvo Poscavel");
    }
}
