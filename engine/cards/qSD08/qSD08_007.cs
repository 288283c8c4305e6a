using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD08;

/// <summary>Gives a 2nd with Gen 4 a cheer from the archive.</summary>
public sealed class qSD08_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SummerFestivalWithEveryone(card, host)];

    sealed class SummerFestivalWithEveryone(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) => Quiet.OfferArchivedCheer(Controller, IsGen4Second);

        static bool IsGen4Second(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Second && Quiet.HasTag(member, "Gen 4");
    }
}
