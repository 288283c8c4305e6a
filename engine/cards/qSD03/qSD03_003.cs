using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Beside a GAMERS center she hits the opposing center and back.</summary>
public sealed class qSD03_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PardonMyIntrusion(card, host)];

    sealed class PardonMyIntrusion(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center && Quiet.HasTag(center, "GAMERS")) Intrusion.Burst(state, Source);
        }
    }
}
