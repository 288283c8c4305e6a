using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Leaves a support of YEDRIMAR LABO when she is downed, and hits harder with one.</summary>
public sealed class qEB01_018 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new CouldYouTakeMeToTheSummerFestivalToo(card, host), new ItsReallyExcitingIsntIt(card, host)];

    sealed class CouldYouTakeMeToTheSummerFestivalToo(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Effects.ReturnAttachedSupportFromArchive(Controller, Host, YedrimarLabo.Tag);
    }

    sealed class ItsReallyExcitingIsntIt(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "It's Really Exciting, Isn't It?", 20)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => host.Attached.Exists(YedrimarLabo.IsSupport);
    }
}
