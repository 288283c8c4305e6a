using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Burns cheers for cards, and strikes with the red ones that burnt.</summary>
public sealed class qBP06_004 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new OniInferno(card), new OniCleave(card)];

    sealed class OniInferno(CardInstance card) : OshiSkillEffect(card, "Oni Inferno", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.CheerDeck.Count > 0;

        protected override void Apply(GameState state)
        {
            var count = CardChoice.PickCount(
                Source, 1, Math.Min(2, Controller.CheerDeck.Count), "Oni Inferno: ¿cuantos cheers de arriba archivas? Robas uno por cada uno");
            Effects.Draw(Controller, Quiet.ArchiveTopCheers(Controller, count));
        }
    }

    sealed class OniCleave(CardInstance card) : OshiSkillEffect(card, "Two Blades Strike as One! Oni Cleave", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsRedCheer);

        protected override void Apply(GameState state) =>
            Effects.HitCenterOrCollab(state, Source, 20 * Controller.Archive.Cards.Count(Effects.IsRedCheer));
    }
}
