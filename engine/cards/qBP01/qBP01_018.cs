using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Takes the top card, and hits harder when it has Promise.</summary>
public sealed class qBP01_018 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FragmentsOfMemories(card)];

    sealed class FragmentsOfMemories(CardInstance card) : ArtsEffect(card, "Fragments of Memories　20+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (Controller.Deck.Count == 0 || !May("usar el efecto (reveal the top card of your deck)") || Controller.Deck.TakeFromTop() is not { } revealed) return damageSoFar;
            CardChoice.Reveal([revealed]);
            Controller.Hand.PlaceOnTop(revealed);
            return Quiet.HasTag(revealed, "Promise") ? damageSoFar + 20 : damageSoFar;
        }
    }
}
