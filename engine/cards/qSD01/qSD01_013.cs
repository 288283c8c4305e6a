using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Rolls for a card or a cheer.</summary>
public sealed class qSD01_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AFutureIWantToSurpass(card)];

    sealed class AFutureIWantToSurpass(CardInstance card) : ArtsEffect(card, "A Future I Want to Surpass")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Quiet.OfferDie(state, Source) is not { } die) return;
            if (die % 2 == 0) Effects.Draw(Controller, 1);
            else Quiet.SendTopCheer(Controller, self);
        }
    }
}
