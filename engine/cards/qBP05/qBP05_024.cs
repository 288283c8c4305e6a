using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder for her cheers, and receives one beside Korventals.</summary>
public sealed class qBP05_024 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new LeavingAlreadyBonus(card, host), new ChillingAtTheDolvarn(card)];

    sealed class LeavingAlreadyBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "You're Leaving Already?")
    {
        protected override int Amount => 20 * Host.Attached.Count(Effects.IsCheer);
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "DOLu");
    }

    sealed class ChillingAtTheDolvarn(CardInstance card) : ArtsEffect(card, "Chilling at the DOLvarn")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Effects.AttachedNamed(Controller, "Korventals") > 0 && Controller.CheerDeck.Count > 0)
                Quiet.SendTopCheer(Controller, () => Effects.ChooseOwnNamed(Controller, "DOLu") ?? self);
        }
    }
}
