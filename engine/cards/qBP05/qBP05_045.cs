using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits anybody once more, and sends a cheer to a friend with GAMERS in the back.</summary>
public sealed class qBP05_045 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WhyNotTryFallingForMe(card)];

    sealed class WhyNotTryFallingForMe(CardInstance card) : ArtsEffect(card, "Why Not Try Falling for Me?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            Effects.SpecialDamageToChosen(state, Source, state.Opponent(Controller).Stage.All(), 20, 1, lifeSafe: false);
            var back = Controller.Stage.Back;
            if (!back.Exists(IsGamer) || CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, "Puedes mandar 1 cheer del archive") is not { } cheer) return;
            if (VeskamemChoice.PickFor(Controller, back, IsGamer, "Elige un #GAMERS de tu Back") is { } friend && Controller.Archive.Remove(cheer))
                Effects.AttachCheer(state, Controller, cheer, friend);
        }

        static bool IsGamer(VeskamemStack member) => Effects.HasTag(member, "GAMERS");
    }
}
