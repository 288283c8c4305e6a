using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Goes shopping for whoever fits the collab of the day.</summary>
public sealed class qBP07_017 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DrusmenoShopping(card, host)];

    sealed class DrusmenoShopping(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            Controller.Stage.Center == Host
            && evt is { Type: GameEventType.VeskamemCollabed, Veskamem: { TopDefinition.IsBuzz: true } guest } && evt.ActingPlayer == Controller
            && Effects.HasTag(guest, "ID Gen 3");

        public void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), null, "Elige el miembro que recibe +30 Arts") is { } member)
                state.AddArtsBonusUntilEndOfTurn(member, 30);
        }
    }
}
