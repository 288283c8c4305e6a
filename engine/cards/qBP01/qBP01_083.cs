using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls for a cheer beside a center with ID.</summary>
public sealed class qBP01_083 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TakePambresaToTheSea(card)];

    sealed class TakePambresaToTheSea(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => Controller.Stage.Center is { } center && Quiet.HasTag(center, "ID");

        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) >= 3) Effects.SendTopCheer(state, Controller);
        }
    }
}
