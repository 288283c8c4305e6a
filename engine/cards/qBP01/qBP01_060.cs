using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Trades a hand card for 2 others.</summary>
public sealed class qBP01_060 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ItsAllThanksToYouGuys(card, host)];

    sealed class ItsAllThanksToYouGuys(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        protected override bool Applies(GameState state) => BloomedFromDebut;

        public override void Resolve(GameState state)
        {
            if (Quiet.MayDiscard(Controller))
                Effects.Draw(Controller, 2);
        }
    }
}
