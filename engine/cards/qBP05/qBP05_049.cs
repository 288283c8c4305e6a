using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Earns a blue cheer for a wounded opposing back, and spends two to hit all of it.</summary>
public sealed class qBP05_049 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TracingStreaksOfRain(card), new LingeringEchoesOfRain(card)];

    sealed class TracingStreaksOfRain(CardInstance card) : ArtsEffect(card, "Tracing Streaks of Rain")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (state.Opponent(Controller).Stage.Back.Sum(member => member.DamageTaken) < 80) return;
            if (CardChoice.PickOne(Controller.Archive.Cards, Effects.IsBlueCheer, Prompts.ArchiveCard) is { } cheer)
                Quiet.Attach(cheer, Controller.Archive, Effects.ChooseOwnNamed(Controller, "Pambresa Sivolant") ?? self);
        }
    }

    sealed class LingeringEchoesOfRain(CardInstance card) : ArtsEffect(card, "Lingering Echoes of Rain")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var back = state.Opponent(Controller).Stage.Back;
            if (PaysTwoCheers(self, Effects.IsCheer, "Puedes archivar 2 cheers", helps: back.Count > 0))
                Effects.SpecialDamageToChosen(state, Source, back, 30, back.Count, lifeSafe: false);
        }
    }
}
