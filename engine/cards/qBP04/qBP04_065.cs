using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Spends a red cheer to draw, and hits harder for it.</summary>
public sealed class qBP04_065 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new AnUnmatchedBrilliance(card), new OreAndTheMinerBonus(card, host)];

    sealed class AnUnmatchedBrilliance(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (PaysCheer(Controller.Stage.All(), "archive 1 red cheer from your veskamem", Prompts.OwnMember, Effects.IsRedCheer)) Effects.Draw(Controller, 2);
        }
    }

    sealed class OreAndTheMinerBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "The Ore and the Miner")
    {
        protected override int Amount => 20;
        protected override bool Applies(GameState state) => Controller.Archive.Cards.Exists(Effects.IsRedCheer);
    }
}
