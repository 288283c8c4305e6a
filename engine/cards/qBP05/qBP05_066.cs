using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder for every name with Gen 3, and as the collab changes a card after the center's art.</summary>
public sealed class qBP05_066 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new PureAsSnowBonus(card, host);
        if (card.Owner.Stage.Collab == host) yield return new WinterTrip(card);
    }

    sealed class PureAsSnowBonus(CardInstance card, VeskamemStack host) : Gen3NamesBonus(card, host, "Pure as Snow and Ice");

    sealed class WinterTrip(CardInstance card) : CardAbility(card), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.ArtsPerformed, Veskamem: { } performer } && evt.ActingPlayer == Controller
            && performer == Controller.Stage.Center && Quiet.HasTag(performer, "Gen 3");

        public void Resolve(GameState state)
        {
            if (Quiet.MayDiscard(Controller))
                Effects.Draw(Controller, 1);
        }
    }
}
