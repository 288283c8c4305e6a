using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Inspires a Debut with DuVARSK.</summary>
public sealed class qSD05_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new StartingToLookLikeARealBadass(card)];

    sealed class StartingToLookLikeARealBadass(CardInstance card) : ArtsEffect(card, "……I'm Starting to Look Like a Real Badass!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), IsDuvarskDebut, "Elige un Debut #DuVARSK") is { } member)
                state.AddArtsBonusUntilEndOfTurn(member, 40);
        }

        static bool IsDuvarskDebut(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Debut && Effects.HasTag(member, "DuVARSK");
    }
}
