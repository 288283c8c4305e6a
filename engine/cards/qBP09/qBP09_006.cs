using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP09;

/// <summary>Generous to both sides, and once a game starts the show anew.</summary>
public sealed class qBP09_006 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Beauty(card), new ResetHands(card)];

    sealed class Beauty(CardInstance card) : ActivatedAbility(card)
    {
        public override bool CanPay(GameState state) => !UsedThisGame(state, Key(state));

        public override void Resolve(GameState state)
        {
            UseThisGame(state, Key(state));
            Effects.Draw(Controller, 3);
            Effects.Draw(state.Opponent(Controller), 2);
        }

        static string Key(GameState state) => string.Create(CultureInfo.InvariantCulture, $"beauty:{state.TurnNumber}");
    }

    sealed class ResetHands(CardInstance card) : ActivatedAbility(card)
    {
        const string Used = "tivrenta-reset";

        public override string Condition => "Center 2nd Tabrunek Tivrenta";

        public override bool CanPay(GameState state) =>
            !UsedThisGame(state, Used)
            && Controller.Stage.Center is { TopDefinition.BloomLevel: BloomLevel.Second } center && CardNames.Is(center, "Tabrunek Tivrenta");

        public override void Resolve(GameState state)
        {
            UseThisGame(state, Used);
            Player[] players = [Controller, state.Opponent(Controller)];
            foreach (var player in players)
            {
                foreach (var card in player.Hand.Cards.ToList()) EffectOperations.Move(card, player.Hand, player.Deck, faceUp: false);
                foreach (var card in player.Archive.Cards.FindAll(IsPlayable)) EffectOperations.Move(card, player.Archive, player.Deck, faceUp: false);
                Effects.Shuffle(player.Deck.Cards, state.Rng);
            }
            foreach (var player in players) Effects.Draw(player, 7);
        }

        static bool IsPlayable(CardInstance card) => card.Definition.CardType is CardType.Veskamem or CardType.Support;
    }
}
