using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls to change the opposing center.</summary>
public sealed class qBP01_099 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ThatIsEdinburghCastle(card)];

    sealed class ThatIsEdinburghCastle(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (Quiet.OfferDie(state, Source) % 2 == 1) Quiet.ToCenter(VeskamemChoice.PickOne(opposing.Back, null, Prompts.OpposingMember), opposing);
        }
    }
}
