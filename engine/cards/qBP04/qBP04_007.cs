using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hands Ancient Weapons out, and cheers to those who hold them.</summary>
public sealed class qBP04_007 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new MysticalRitual(card), new ThoseWhoThinkAboutLifeWin(card)];

    sealed class MysticalRitual(CardInstance card) : OshiSkillEffect(card, "Mystical Ritual", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(member => !member.Attached.Exists(Effects.IsTool));

        protected override void Apply(GameState state)
        {
            var weapon = CardChoice.PickOne(Controller.Deck.Cards, IsAncientWeapon, Prompts.DeckCard);
            Quiet.Attach(weapon, Controller.Deck, Effects.ChooseHolder(Controller, weapon, null, "Elige a quien pegarselo"));
            Quiet.Shuffle(Controller.Deck, state);
        }
    }

    sealed class ThoseWhoThinkAboutLifeWin(CardInstance card) : OshiSkillEffect(card, "Those Who Think about Life Win", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.All().Any(IsArmed);

        protected override void Apply(GameState state)
        {
            foreach (var member in Controller.Stage.All().Where(IsArmed).ToList())
            {
                var cheer = CardChoice.PickOne(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard);
                if (!Quiet.Attach(cheer, Controller.Archive, member)) return;
            }
        }
    }

    static bool IsArmed(VeskamemStack member) => member.Attached.Exists(IsAncientWeapon);

    static bool IsAncientWeapon(CardInstance card) => CardNames.Is(card, "Ancient Weapon");
}
