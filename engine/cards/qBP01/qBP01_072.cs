using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>With a red cheer she rolls to hit the opposing collab.</summary>
public sealed class qBP01_072 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Wazzup(card)];

    sealed class Wazzup(CardInstance card) : ArtsEffect(card, "WAZZUP!!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(Effects.IsRedCheer) && Quiet.OfferDie(state, Source) % 2 == 1)
                SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 20, Source);
        }
    }
}
