using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Needs a cheer less after a loss, and strikes the front when she grew up in two steps.</summary>
public sealed class qBP06_065 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IrreplaceableDays(card, host), new WordOfThanks(card, host)];

    sealed class IrreplaceableDays(CardInstance card, VeskamemStack host) : CardAbility(card, host), IArtsRule
    {
        public string ArtName => "Irreplaceable Days";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker) =>
            state.WasDownedLastTurn(Controller)
                ? ArtsCost.Without(cost, CardColor.Colorless, 1)
                : cost;
    }

    sealed class WordOfThanks(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => Host.Cards is [.., { Definition.BloomLevel: BloomLevel.First }, _];

        public override void Resolve(GameState state) => Effects.HitCenterOrCollab(state, Source, 50);
    }
}
