using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Archives a blue cheer to hit the opposing center and back.</summary>
public sealed class qSD03_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Shaaa(card, host)];

    sealed class Shaaa(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Shaaa")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Effects.PayBlueCheerOrVelBiro(Controller, host, Source, "Puedes: archive 1 blue cheer from this veskamem. ¿Usarlo?"))
                Intrusion.Burst(state, Source);
        }
    }
}
