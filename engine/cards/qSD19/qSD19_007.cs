using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD19;

/// <summary>Receives a cheer from the archive, and hits harder with two of them.</summary>
public sealed class qSD19_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new YouthfulCheer(card, host), new ILlNeverForgetThis(card, host)];

    sealed class YouthfulCheer(CardInstance card, VeskamemStack host) : BloomCheerFromArchive(card, host);

    sealed class ILlNeverForgetThis(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "I'll never forget this", 20)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => host.Attached.Count(Effects.IsCheer) >= 2;
    }
}
