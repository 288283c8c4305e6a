using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Hits much harder when the opponent has many cheers.</summary>
public sealed class qBP03_060 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new HighSpecBonus(card, host), new HighSpecEffect(card)];

    static bool HasManyCheers(Player opponent) => Count.Cheers(opponent) >= 7;

    sealed class HighSpecBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 70;

        protected override bool Applies(GameState state) => HasManyCheers(state.Opponent(Controller));
    }

    sealed class HighSpecEffect(CardInstance card) : ArtsBonusIf(card, "Self-Proclaimed 【high-spec】　70+", 70)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => HasManyCheers(state.Opponent(Controller));
    }
}
