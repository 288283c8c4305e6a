using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Finds a green or yellow cheer for anybody.</summary>
public sealed class qBP03_076 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IsEveryoneHavingFun(card)];

    sealed class IsEveryoneHavingFun(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var cheers = Controller.CheerDeck;
            if (Effects.RevealCheerFromDeck(Controller, cheer => cheer.Definition.Color is CardColor.Green or CardColor.Yellow) is { } cheer
                && Effects.ChooseOwn(Controller, null, Prompts.CheerRecipient) is { } member && cheers.Remove(cheer))
                Effects.AttachCheer(state, Controller, cheer, member);
            Effects.Shuffle(cheers.Cards, state.Rng);
        }
    }
}
