using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Leaves a support when she is downed, and hits bloomed members harder.</summary>
public sealed class qEB01_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new DoesThisYukataLookGoodOnMe(card, host), new SoWeDontGetSeparatedOkay(card)];

    sealed class DoesThisYukataLookGoodOnMe(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Effects.ReturnAttachedSupportFromArchive(Controller, Host, null);
    }

    sealed class SoWeDontGetSeparatedOkay(CardInstance card) : ArtsBonusIf(card, "So We Don't Get Separated, Okay?", 30)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => target?.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second;
    }
}
