using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits the opposing center and, after a struggle meal, once more; rolls to drag a member into the collab.</summary>
public sealed class qBP04_037 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OhWannaFight(card), new Kpg(card)];

    sealed class OhWannaFight(CardInstance card) : ArtsEffect(card, "Oh? Wanna Fight?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage;
            SpecialDamage.Deal(state, opposing.Center, 50, Source);
            if (StruggleMeal.EatenThisTurn(Controller))
                SpecialDamage.Deal(state, VeskamemChoice.PickOne(opposing.Front(), null, "Elige Center o Collab rival"), 30, Source);
        }
    }

    sealed class Kpg(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (Quiet.OfferDie(state, Source) is not >= 4 || opposing.Collab is not null) return;
            if (VeskamemChoice.PickOne(opposing.Back, null, Prompts.OpposingMember) is { } dragged && opposing.Back.Remove(dragged)) opposing.Collab = dragged;
        }
    }
}
