using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Draws with white cheers when she collabs, and with purple ones after her art.</summary>
public sealed class qBP08_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheHotPinkOne(card, host), new HotEnding(card)];

    static bool HasCheer(VeskamemStack member, CardColor color) => member.Attached.Exists(card => Effects.IsCheerOf(card, color));

    sealed class TheHotPinkOne(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (HasCheer(Host, CardColor.White)) Effects.Draw(Controller, 1);
        }
    }

    sealed class HotEnding(CardInstance card) : ArtsEffect(card, "Hot Ending")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (HasCheer(self, CardColor.Purple)) Effects.Draw(Controller, 1);
        }
    }
}
