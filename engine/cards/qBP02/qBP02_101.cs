using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Leaves a card when its member is downed.</summary>
public sealed class qBP02_101 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SinthorvaFamDrawOnDown(card, host)];

    sealed class SinthorvaFamDrawOnDown(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
