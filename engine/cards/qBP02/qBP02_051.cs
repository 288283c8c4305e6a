using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Blooms a Debut with ID Gen 2 from the archive.</summary>
public sealed class qBP02_051 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GoingFullFangirl(card)];

    sealed class GoingFullFangirl(CardInstance card) : BloomEffect(card)
    {
        const string Used = "bloom_effect:Going Full Fangirl!!";

        protected override bool Applies(GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (!UseOnceThisTurn(state, Used)) return;
            if (VeskamemChoice.PickOne(Controller.Stage.All(), member => IsDebut(member) && Revival.Awaits(member), Prompts.OwnMember) is { } debut)
                Revival.Bloom(state, debut, Quiet.MayTake(Controller.Archive, card => Revival.Fits(debut, card), Prompts.ArchiveCard));
        }

        static bool IsDebut(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Debut && Quiet.HasTag(member, "ID Gen 2");
    }
}
