using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Trades a hand card for a new one, and two for damage.</summary>
public sealed class qBP06_042 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new StrawberryPrincess(card), new BirthdayFullOfStrawberries(card)];

    sealed class StrawberryPrincess(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Quiet.Discard(Controller, 1, Prompts.HandCardToArchive);
            Effects.Draw(Controller, 1);
        }
    }

    sealed class BirthdayFullOfStrawberries(CardInstance card) : ArtsEffect(card, "Birthday Full of Strawberries　40+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            PaysTwoHandCards("Puedes archivar 2 cartas de tu mano: +20") ? damageSoFar + 20 : damageSoFar;
    }
}
