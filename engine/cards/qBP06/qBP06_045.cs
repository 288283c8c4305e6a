using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Returns members to the deck for damage, and strikes the front once the SP skill of Nalvinox Zelvanto was used.</summary>
public sealed class qBP06_045 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ChaosReloaded(card), new UpsideDownChaos(card)];

    sealed class ChaosReloaded(CardInstance card) : ArtsEffect(card, "Chaos Reloaded　70+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            var returned = 0;
            for (; returned < 5 && Quiet.Take(Controller.Archive, Effects.IsMember, Prompts.ArchiveCard) is { } member; returned++)
                Controller.Deck.PlaceOnBottom(member);
            return damageSoFar + 10 * returned;
        }
    }

    sealed class UpsideDownChaos(CardInstance card) : ArtsEffect(card, "💥¡¡SSꓵHƆSꓶƎԀԀOꓷ💥")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.SpOshiSkillUsedThisGame && CardNames.Is(Controller.Oshi, "Nalvinox Zelvanto"))
                Effects.HitCenterOrCollab(state, Source, 100);
        }
    }
}
