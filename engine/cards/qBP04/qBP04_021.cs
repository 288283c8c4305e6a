using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Heals a member with DuVARSK after an event with Mushroom.</summary>
public sealed class qBP04_021 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BringingYouKnowledgeAndFun(card)];

    sealed class BringingYouKnowledgeAndFun(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (!Controller.SupportsPlayedThisTurn.Exists(card => card.SupportSubtype == SupportSubtype.Event && Quiet.HasTag(card, "Mushroom"))) return;
            Effects.HealChosen(state, Controller, 20, member => Quiet.HasTag(member, "DuVARSK"), "Elige un #DuVARSK");
        }
    }
}
