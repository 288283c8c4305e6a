using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>HP+20; Lobrevan Brenquila hits harder in the turn of her collab.</summary>
public sealed class qBP04_100 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new WoscavelHpBonus(card, host);
        if (CardNames.Is(host, "Lobrevan Brenquila")) yield return new WoscavelCollabBonus(card, host);
    }

    sealed class WoscavelHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class WoscavelCollabBonus(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemCollabed)
    {
        public override void Resolve(GameState state) => state.AddArtsBonusUntilEndOfTurn(Host, 10);
    }
}
