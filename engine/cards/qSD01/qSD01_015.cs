using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Helps either half of DavEK in the center.</summary>
public sealed class qSD01_015 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Quenvaro(card, host)];

    sealed class Quenvaro(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is not { } center) return;
            if (CardNames.Is(center, "Celvanti Fastrova")) Effects.Draw(Controller, 1);
            if (CardNames.Is(center, "DOLu")) Quiet.SendTopCheer(Controller, center);
        }
    }
}
