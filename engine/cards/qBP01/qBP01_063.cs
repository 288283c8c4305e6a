using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Trades a hand card for a mascot beside a center with Bird.</summary>
public sealed class qBP01_063 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ZarvonelsMagic(card)];

    sealed class ZarvonelsMagic(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => Controller.Stage.Center is { } center && Quiet.HasTag(center, "Bird");

        public override void Resolve(GameState state)
        {
            if (Quiet.MayDiscard(Controller))
                Quiet.SearchDeck(state, Controller, Effects.IsMascot, Prompts.DeckCard);
        }
    }
}
