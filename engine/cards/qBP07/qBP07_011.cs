using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Spins until another of her falls out of the deck; white cheers make her art cheaper.</summary>
public sealed class qBP07_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SpinningSheep(card), new DizzyDrill(card)];

    sealed class SpinningSheep(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => state.GetPlayerUsageCount(Controller, Key(state)) == 0;

        public override void Resolve(GameState state)
        {
            // All copies of a player share one use a turn.
            if (!Applies(state)) return;
            state.IncrementPlayerUsage(Controller, Key(state));
            if (CardChoice.PickOne(Controller.Deck.Cards, IsNext, "Revela un 1st Kelquara") is { } next)
            {
                CardChoice.Announce([next], [next]);
                EffectOperations.Move(next, Controller.Deck, Controller.Hand, faceUp: true);
            }
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
        }

        bool IsNext(CardInstance card) => Effects.IsFirst(card) && CardNames.ShareName(card.Definition, Source.Definition);

        static string Key(GameState state) => PerTurnKey("bloom:Spinning Sheep", state);
    }

    sealed class DizzyDrill(CardInstance card) : CardAbility(card), IArtsRule
    {
        public string ArtName => "Dizzy Drill";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker) =>
            attacker.Attached.Count(card => Effects.IsCheerOf(card, CardColor.White)) < 2
                ? cost
                : ArtsCost.Without(cost, CardColor.Colorless, 1);
    }
}
