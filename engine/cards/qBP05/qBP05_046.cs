using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds Gardemir, and hits anybody beside a 2nd with Gen 5.</summary>
public sealed class qBP05_046 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OnlyCabrinthChan(card), new ICantLoveAnyoneElse(card)];

    sealed class OnlyCabrinthChan(CardInstance card) : BloomSearchDeck(card, ["Gardemir"]);

    sealed class ICantLoveAnyoneElse(CardInstance card) : ArtsSpecialDamageToAny(card, "I Can't Love Anyone Else!", 20)
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.Second && Quiet.HasTag(member, "Gen 5")))
                base.ResolveSideEffects(state, self, target, targetDowned);
        }
    }
}
