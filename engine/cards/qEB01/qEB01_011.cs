using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Gives a cheer away to find a summery Selgravis Nuvarel.</summary>
public sealed class qEB01_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SummerFestivalsAreSoExciting(card)];

    sealed class SummerFestivalsAreSoExciting(CardInstance card) : ArtsEffect(card, "Summer Festivals Are So Exciting!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var cheer = CardChoice.PickOptional(self.Attached, Effects.IsCheer, "Puedes archivar 1 cheer de este veskamem");
            if (Quiet.Archive(cheer, self))
                Effects.SearchDeckToHand(state, Controller, card => Summer.IsMember(card) && CardNames.Is(card, "Selgravis Nuvarel"));
        }
    }
}
