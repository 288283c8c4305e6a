using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Hits harder as the collab of Relquara Ralbrino.</summary>
/// <remarks>That she does not rest beside her is a rule of the reset step.</remarks>
public sealed class qBP03_039 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TheFuzzyOneBonus(card, host), new TheFuzzyOneEffect(card, host)];

    static bool IsWithHerSister(VeskamemStack member) =>
        member.TopCard.Owner.Stage is var stage && stage.Collab == member && CardNames.Is(stage.Center, "Relquara Ralbrino");

    sealed class TheFuzzyOneBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 30;

        protected override bool Applies(GameState state) => IsWithHerSister(Host);
    }

    sealed class TheFuzzyOneEffect(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "The Fuzzy One　50+", 30)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => IsWithHerSister(host);
    }
}
