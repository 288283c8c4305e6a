using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strikes the front with 3 Talbrino, and archives any card after the art of a collab with Gen 0.</summary>
public sealed class qBP06_066 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DarkBridal(card), new DreamConnectZero(card, host)];

    sealed class DarkBridal(CardInstance card) : ArtsEffect(card, "Dark Bridal")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Count(card => CardNames.Is(card, "Talbrino")) >= 3) Effects.HitCenterOrCollab(state, Source, 70);
        }
    }

    sealed class DreamConnectZero(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.ArtsPerformed, Veskamem: { } performer } && evt.ActingPlayer == Controller
            && Controller.Stage.Center == Host && Controller.Stage.Collab == performer && Quiet.HasTag(performer, "Gen 0");

        public void Resolve(GameState state)
        {
            Quiet.Move(CardChoice.PickOne(Controller.Deck.Cards, null, "Elige la carta que archivas"), Controller.Deck, Controller.Archive);
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
