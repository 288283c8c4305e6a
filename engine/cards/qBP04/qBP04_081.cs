using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Receives a yellow cheer.</summary>
public sealed class qBP04_081 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SoThatItReachesTheOneILove(card, host)];

    sealed class SoThatItReachesTheOneILove(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) =>
            Effects.SendCheerFromDeck(state, Controller, cheer => cheer.Definition.Color == CardColor.Yellow, () => HostIsOnStage ? Host : null);
    }
}
