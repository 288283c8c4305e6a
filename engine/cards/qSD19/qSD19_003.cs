using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD19;

/// <summary>Hits harder when few lives are left.</summary>
public sealed class qSD19_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ILlBeByYourSideAgainTodayVarvonel(card)];

    sealed class ILlBeByYourSideAgainTodayVarvonel(CardInstance card) : ArtsBonusIf(card, "I'll Be By Your Side Again Today -Varvonel-", 10)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => Controller.Life.Count < 3;
    }
}
