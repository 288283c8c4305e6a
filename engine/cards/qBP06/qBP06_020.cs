using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Leaves cards to her group when she is downed, and burns the deck for damage.</summary>
public sealed class qBP06_020 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LeadingWithHerOwnWill(card, host), new ResonanceRoar(card)];

    sealed class LeadingWithHerOwnWill(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state)
        {
            Quiet.ArchiveTop(Controller, 2);
            var group = Controller.Stage.All().Where(member => Quiet.HasTag(member, "KELVIRAN"));
            Effects.Draw(Controller, group.Select(member => member.TopDefinition.Name).Distinct().Count());
        }
    }

    sealed class ResonanceRoar(CardInstance card) : ArtsEffect(card, "Resonance Roar　150+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            var count = CardChoice.PickCount(
                Source, 1, Math.Min(3, Controller.Deck.Count), "Resonance Roar: ¿cuantas de arriba del mazo archivas? +20 por cada una");
            return damageSoFar + 20 * Quiet.ArchiveTop(Controller, count);
        }
    }
}
