using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Cheers a collab member up from the center while the hand is full.</summary>
public sealed class qBP06_026 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CheerUp(card, host)];

    sealed class CheerUp(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemCollabed && evt.ActingPlayer == Controller
            && Controller.Stage.Center == Host && Controller.Hand.Count >= 5;

        public void Resolve(GameState state)
        {
            if (Controller.Stage.Collab is { } collab && Controller.CheerDeck.Count > 0 && May("send the top card of your cheer deck to your collab veskamem"))
                Quiet.SendTopCheer(Controller, collab);
        }
    }
}
