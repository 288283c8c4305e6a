using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD18;

/// <summary>Archives a card when she is downed, and hits harder with a tool.</summary>
public sealed class qSD18_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ASpecialLittlePresent(card, host), new ThanksForTheHelpOnThis(card, host)];

    sealed class ASpecialLittlePresent(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state) => Quiet.ArchiveTop(Controller);
    }

    sealed class ThanksForTheHelpOnThis(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Thanks for the Help on This", 10)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => host.Attached.Exists(Effects.IsTool);
    }
}
