using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds a cheer in a color of the members with Promise.</summary>
public sealed class qBP01_094 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NurdessaWobrevan(card)];

    sealed class NurdessaWobrevan(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var colors = Controller.Stage.All().Where(HasPromise).Select(member => member.TopDefinition.Color).OfType<CardColor>().ToHashSet();
            Effects.SendCheerFromDeck(
                state, Controller, card => card.Definition.Color is { } color && colors.Contains(color), () => Effects.ChooseOwn(Controller, HasPromise));
        }

        static bool HasPromise(VeskamemStack member) => Effects.HasTag(member, "Promise");
    }
}
