using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits harder for every member on top of the deck, and takes a life for three of a kind.</summary>
public sealed class qBP02_040 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TarviKLotUrEffect(card)];

    sealed class TarviKLotUrEffect(CardInstance card) : TarviKLot(card, "tarviK-lot　100+")
    {
        const string Used = "gift:Top-Tier Hell Yeah!";

        protected override void Settle(GameState state, List<CardInstance> revealed)
        {
            if (!UsedThisTurn(state, Used) && AreThreeOfAKind(revealed))
            {
                UseThisTurn(state, Used);
                Effects.ReduceLifeByAbility(state, Source, state.Opponent(Controller));
            }
            foreach (var card in revealed) EffectOperations.Place(card, Controller.Deck, Controller.Archive);
        }

        static bool AreThreeOfAKind(List<CardInstance> cards) =>
            cards.Count == 3 && cards.TrueForAll(Effects.IsMember) && cards.Select(card => card.Definition.BloomLevel).Distinct().Count() == 1;
    }
}
