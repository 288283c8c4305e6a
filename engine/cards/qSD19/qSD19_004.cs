using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD19;

/// <summary>Calls a Debut from the deck in the first turn of who went second.</summary>
public sealed class qSD19_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CarnolthSmile(card)];

    sealed class CarnolthSmile(CardInstance card) : CollabIfWentSecond(card)
    {
        protected override void Apply(GameState state) =>
            Effects.CallFromDeck(
                state, Controller, Effects.IsDebut, "Elige un veskamem Debut de tu mazo");
    }
}
