using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds a support card with YEDRIMAR LABO, and draws with her assistants.</summary>
public sealed class qBP04_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new YesYesYesYes(card), new YedrimarAndHerAssistants(card)];

    sealed class YesYesYesYes(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(
            state, Controller, card => Effects.IsSupport(card) && Quiet.HasTag(card, "YEDRIMAR LABO"), Prompts.DeckCard);
    }

    sealed class YedrimarAndHerAssistants(CardInstance card) : ArtsEffect(card, "Yedrimar and Her Assistants Will Always Be Together!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(card => CardNames.Is(card, "Brenquila's Assistants"))) Effects.Draw(Controller, 1);
        }
    }
}
