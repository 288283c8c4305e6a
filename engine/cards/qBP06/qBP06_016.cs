using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds a member with KELVIRAN and a collab effect in the first turn of who went second.</summary>
public sealed class qBP06_016 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LetsFightTogether(card)];

    sealed class LetsFightTogether(CardInstance card) : CollabEffect(card), INamedAbility
    {
        public string SkillName => "Let's Fight Together";

        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            ShownSearch.MayTake(Controller, card => Effects.IsMember(card) && Effects.HasTag(card, "KELVIRAN") && HasCollabEffect(card), Prompts.DeckCard);
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
        }

        static bool HasCollabEffect(CardInstance card) =>
            card.Definition.Skills.Any(skill => string.Equals(skill.Kind?.Trim(), "collab effect", StringComparison.OrdinalIgnoreCase));
    }
}
