using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Sends one of the next 3 cheers.</summary>
public sealed class qBP02_038 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ChompChompYourHeart(card)];

    sealed class ChompChompYourHeart(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var cheers = EffectOperations.LookTop(Controller.CheerDeck, 3);
            if (CardChoice.PickLooked(cheers) is { } cheer && Effects.ChooseOwn(Controller, null, Prompts.CheerRecipient) is { } member)
            {
                cheers.Remove(cheer);
                Effects.AttachCheer(state, Controller, cheer, member);
            }
            EffectOperations.Bottom(Controller.CheerDeck, cheers);
        }
    }
}
