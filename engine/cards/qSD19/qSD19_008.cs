using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD19;

/// <summary>Hits harder as collab against a stage with a 2nd member.</summary>
public sealed class qSD19_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MoeMoeGyun(card, host)];

    sealed class MoeMoeGyun(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Moe Moe Gyun", 20)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) =>
            Controller.Stage.Collab == host
            && state.Opponent(Controller).Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.Second);
    }
}
