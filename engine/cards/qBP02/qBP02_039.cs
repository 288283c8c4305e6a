using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits harder for every member on top of the deck, and keeps a support.</summary>
public sealed class qBP02_039 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TarviKLotEffect(card)];

    sealed class TarviKLotEffect(CardInstance card) : TarviKLot(card, "tarviK-lot　20+")
    {
        const string Used = "gift:Pui Pui Pui~";

        protected override void Settle(GameState state, List<CardInstance> revealed)
        {
            var kept = UsedThisTurn(state, Used) ? null : revealed.Find(Effects.IsSupport);
            foreach (var card in revealed) EffectOperations.Place(card, Controller.Deck, card == kept ? Controller.Hand : Controller.Archive);
            if (kept is not null) UseThisTurn(state, Used);
        }
    }
}
