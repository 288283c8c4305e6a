using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD17;

/// <summary>Hits the back when she blooms in the back.</summary>
public sealed class qSD17_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MessageForYouMolsmund(card, host)];

    sealed class MessageForYouMolsmund(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Back.Contains(Host))
                Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.Back, 10, 1, lifeSafe: false);
        }
    }
}
