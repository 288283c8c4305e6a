using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Sends a blue or purple cheer when 3 members with EN are together.</summary>
public sealed class qBP06_059 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SleepoverParties(card)];

    sealed class SleepoverParties(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => Count.Members(Controller, member => Quiet.HasTag(member, "EN")) >= 3;

        public override void Resolve(GameState state) => Effects.SendCheerFromDeck(
            state, Controller, (cheer, _) => cheer.Definition.Color is CardColor.Blue or CardColor.Purple, Controller.Stage.All());
    }
}
