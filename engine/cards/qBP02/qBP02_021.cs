using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Heals by the colors of the cheers, and sends one from the archive.</summary>
public sealed class qBP02_021 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new SingAndDance(card, host), new KeepYourEyesOnMeCheerRecursion(card)];

    sealed class SingAndDance(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) => Effects.Heal(state, Controller, Host, 10 * CheerColors.On(Controller));
    }

    sealed class KeepYourEyesOnMeCheerRecursion(CardInstance card) : ArtsEffect(card, "Keep Your Eyes on Me, Okay? I Love You!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard) is { } cheer
                && Effects.ChooseOwn(Controller, null, Prompts.CheerRecipient) is { } member && Controller.Archive.Remove(cheer))
                Effects.AttachCheer(state, Controller, cheer, member);
        }
    }
}
