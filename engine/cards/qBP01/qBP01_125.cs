using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Changes a hand card when it comes to Agmorra Morlevan.</summary>
public sealed class qBP01_125 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Agmorra Morlevan");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ZvtDrawOnAttach(card, host)];

    sealed class ZvtDrawOnAttach(CardInstance card, VeskamemStack host) : OnAttached(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.MayDiscard(Controller))
                Effects.Draw(Controller, 1);
        }
    }
}
