using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits any opposing member with the help of a Gardemir.</summary>
public sealed class qBP04_047 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Fleur(card)];

    sealed class Fleur(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (GardemirPair.IsOnStage(Controller))
                Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.All(), 20, 1, lifeSafe: false);
        }
    }
}
