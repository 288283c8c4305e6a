using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Blooms a member twice in a turn, and fires once for every card under her captain.</summary>
public sealed class qBP02_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Ahoy(card), new SetSail(card)];

    sealed class Ahoy(CardInstance card) : OshiSkillEffect(card, "Ahoy!", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(CanBloomAgain);

        protected override void Apply(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), CanBloomAgain, Prompts.OwnMember) is not { } member) return;
            if (Quiet.Take(Controller.Hand, card => Fits(member, card), Prompts.HandCard) is { } bloom) Effects.BloomAndTrigger(state, Controller, member, bloom);
        }

        bool CanBloomAgain(VeskamemStack member) =>
            member.BloomedThisTurn && Quiet.HasTag(member, "Gen 3") && Controller.Hand.Cards.Exists(card => Fits(member, card));

        bool Fits(VeskamemStack member, CardInstance card) => BloomRules.CanBloomWith(Controller, member, card.Definition, again: true);
    }

    sealed class SetSail(CardInstance card) : OshiSkillEffect(card, "Set Sail~!", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.Center is { Cards.Count: > 1 } center && CardNames.Is(center, "Selgravis Nuvarel");

        protected override void Apply(GameState state)
        {
            if (Controller.Stage.Center is { } center && CardNames.Is(center, "Selgravis Nuvarel"))
                Effects.HitCenterOrCollab(state, Source, 50 * Effects.Stacked(center));
        }
    }
}
