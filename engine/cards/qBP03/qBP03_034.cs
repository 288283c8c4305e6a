using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Brings a grown member of Gen 1 back, and bets on even or odd.</summary>
public sealed class qBP03_034 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TheOtherOlbrisca(card), new RedOrRougeEffect(card, host)];

    sealed class TheOtherOlbrisca(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Fits, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);

        static bool Fits(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.First or BloomLevel.Second } && Quiet.HasTag(card, "Gen 1");
    }

    sealed class RedOrRougeEffect(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Red or Rouge　40+")
    {
        bool? rolledEven;

        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            rolledEven = CardChoice.Confirm(Source, Prompts.RollDie) ? RollsEven(state) : null;
            return rolledEven == true ? damageSoFar + 40 : damageSoFar;
        }

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (rolledEven == false)
            {
                var opposing = state.Opponent(Controller).Stage;
                SpecialDamage.Deal(state, opposing.Center, 20, Source);
                SpecialDamage.Deal(state, opposing.Collab, 20, Source);
            }
            rolledEven = null;
        }

        // This die is never offered for a reroll.
        bool RollsEven(GameState state) => CombatEngine.RollDie(state, CardEffectRegistry.Current, host).Result % 2 == 0;
    }
}
