using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Fights centers only.</summary>
public sealed class qBP01_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KonElvinoth(card)];

    sealed class KonElvinoth(CardInstance card) : CardAbility(card), IArtsRule
    {
        public string ArtName => "KonElvinoth~";

        public bool? AllowsTarget(GameState state, VeskamemStack attacker, VeskamemStack target) =>
            target == state.Opponent(Controller).Stage.Center ? null : false;
    }
}
