using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends a cheer in one of their colours to a member with Gen 5.</summary>
public sealed class qBP04_085 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheBestFeelingEver(card)];

    sealed class TheBestFeelingEver(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var colors = Controller.Stage.All().Where(IsGen5).Select(member => member.TopDefinition.Color).OfType<CardColor>().ToHashSet();
            Effects.SendCheerFromDeck(
                state, Controller, card => card.Definition.Color is { } color && colors.Contains(color), () => Effects.ChooseOwn(Controller, IsGen5));
        }

        static bool IsGen5(VeskamemStack member) => Effects.HasTag(member, "Gen 5");
    }
}
