using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Trades two hand cards for damage, and calls for help when she is downed in front.</summary>
public sealed class qBP05_035 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new Faldremo(card);
        if (card.Owner.Stage.Front().Contains(host)) yield return new ThatWasJustPractice(card, host);
    }

    sealed class Faldremo(CardInstance card) : ArtsEffect(card, "Faldremo")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (PaysTwoHandCards("Elige 2 cartas para archivar")) Effects.HitCenterOrCollab(state, Source, 50);
            if (Effects.AttachedNamed(Controller, "62J") > 0) Effects.Draw(Controller, 1);
        }
    }

    sealed class ThatWasJustPractice(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(state, Controller, card => CardNames.Is(card, "DIYZormenda"), Prompts.DeckCard);
    }
}
