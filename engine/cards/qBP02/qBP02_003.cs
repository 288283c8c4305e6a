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
        protected override void Apply(GameState state)
        {
            var member = VeskamemChoice.PickOne(
                Controller.Stage.All(), candidate => candidate.BloomedThisTurn && Quiet.HasTag(candidate, "Gen 3"), Prompts.OwnMember);
            if (member is null) return;
            var card = Quiet.Take(
                Controller.Hand, candidate => BloomRules.CanBloomWith(Controller, member, candidate.Definition, again: true), Prompts.HandCard);
            if (card is not null) Effects.BloomAndTrigger(state, Controller, member, card);
        }
    }

    sealed class SetSail(CardInstance card) : OshiSkillEffect(card, "Set Sail~!", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            if (Controller.Stage.Center is { } center && CardNames.Is(center, "Selgravis Nuvarel"))
                Effects.HitCenterOrCollab(state, Source, 50 * Effects.Stacked(center));
        }
    }
}
