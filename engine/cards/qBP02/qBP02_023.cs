using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds a cheer, and hits harder for every color of cheers.</summary>
public sealed class qBP02_023 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new Kanjeng(card), new PeacockDanceBonus(card, host)];

    sealed class Kanjeng(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.SendCheerFromDeck(state, Controller, null, () => Effects.ChooseOwn(Controller, null, Prompts.CheerRecipient));
    }

    sealed class PeacockDanceBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Peacock Dance")
    {
        protected override int Amount => 20 * CheerColors.On(Controller);
    }
}
