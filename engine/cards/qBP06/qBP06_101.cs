using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>HP+20; special damage of Rulquinel Fiskaren sends a blue cheer to the back.</summary>
public sealed class qBP06_101 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WalbresaHpBonus(card, host), new WalbresaBlueCheerSend(card, host)];

    sealed class WalbresaHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class WalbresaBlueCheerSend(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        const string Used = "mascot:Walbresa blue cheer send";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, IsSpecialDamage: true, Veskamem: { } hit } && evt.Source == Host && evt.ActingPlayer == Controller
            && CardNames.Is(Host, "Rulquinel Fiskaren") && !UsedThisTurn(state, Used) && !Controller.Stage.All().Contains(hit);

        public void Resolve(GameState state)
        {
            if (!UseOnceThisTurn(state, Used) || Controller.Stage.Back.Count == 0) return;
            if (CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsBlueCheer, Prompts.ArchiveCard) is { } cheer)
                Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(Controller.Stage.Back, null, Prompts.OwnBackMember));
        }
    }
}
