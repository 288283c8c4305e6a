using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Reveals the top card, and earns a cheer when it is a Debut or Spot.</summary>
public sealed class qSD03_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WannaGoToSchool(card, host)];

    sealed class WannaGoToSchool(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Deck.Count == 0 || !May("usar el efecto (reveal the top card of your deck)") || Controller.Deck.TakeFromTop() is not { } revealed) return;
            CardChoice.Reveal([revealed]);
            if (HostIsOnStage && revealed.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut or BloomLevel.Spot })
                Quiet.SendTopCheer(Controller, Host);
            Controller.Deck.PlaceOnBottom(revealed);
        }
    }
}
