using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Cooks a struggle meal again, and hits the opposing collab.</summary>
public sealed class qBP04_035 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new StruggleMealChef(card), new EntrepreneurPunch(card)];

    sealed class StruggleMealChef(CardInstance card) : BloomReturnFromArchive(card, "Razizeri Zove");

    sealed class EntrepreneurPunch(CardInstance card) : ArtsEffect(card, "Entrepreneur Punch")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 20, Source);
    }
}
