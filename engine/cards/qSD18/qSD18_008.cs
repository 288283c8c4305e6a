using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD18;

/// <summary>Archives a card, and takes a tool back from the center.</summary>
public sealed class qSD18_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RockNRollReaper(card), new OkOneMoreSong(card)];

    sealed class RockNRollReaper(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.ArchiveTop(Controller);
    }

    sealed class OkOneMoreSong(CardInstance card) : ArtsEffect(card, "OK, One More Song!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Stage.Center == self)
                Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsTool, "Elige 1 tool del archive"), Controller.Archive, Controller.Hand);
        }
    }
}
