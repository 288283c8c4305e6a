using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls for a cheer under her own oshi.</summary>
public sealed class qBP01_039 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GalaxyIdol(card)];

    sealed class GalaxyIdol(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Orosivel Endriveth");

        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) % 2 == 0) Effects.SendTopCheer(state, Controller);
        }
    }
}
