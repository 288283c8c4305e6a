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

        public override void Resolve(GameState state)
        {
            if (Controller.CheerDeck.Count == 0) return;
            // She is chosen before the cheers are seen.
            var member = VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember);
            Effects.SendCheerFromDeck(state, Controller, cheer => cheer.Definition.Color is CardColor.Blue or CardColor.Purple, () => member);
        }
    }
}
