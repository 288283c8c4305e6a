using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits the opposing center once an event is archived.</summary>
public sealed class qBP05_052 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SecretInfirmary(card)];

    sealed class SecretInfirmary(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => Controller.Archive.Cards.Exists(Effects.IsEvent);

        public override void Resolve(GameState state) => SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10, Source);
    }
}
