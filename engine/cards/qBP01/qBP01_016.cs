using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Draws beside a center with Promise.</summary>
public sealed class qBP01_016 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WhiteCanvas(card)];

    sealed class WhiteCanvas(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center && Quiet.HasTag(center, "Promise")) Effects.Draw(Controller, 1);
        }
    }
}
