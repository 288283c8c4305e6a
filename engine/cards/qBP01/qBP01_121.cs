using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Takes 10 off any damage to a center or collab member; Agmorra Morlevan draws when she blooms.</summary>
public sealed class qBP01_121 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new EdmorvanDamageReduction(card, host), new EdmorvanMorlevanDraw(card, host)];

    sealed class EdmorvanDamageReduction(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => 10;

        protected override bool Applies(GameEvent evt, GameState state) => Controller.Stage.Front().Contains(Host);
    }

    sealed class EdmorvanMorlevanDraw(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemBloomed)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Agmorra Morlevan");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
