using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls to archive an opposing cheer; Zedrimar Pemtravo need not roll once per game.</summary>
public sealed class qBP01_110 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new IllSmackYouAbility(card);

    sealed class IllSmackYouAbility(CardInstance card) : SupportAbility(card)
    {
        const string Shift = "qBP01-110";

        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.All().Any(Effects.HasCheer);

        public override void Resolve(GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (opposing.Center is { } center && MayShift(center))
            {
                Controller.UsedOncePerGame.Add(Shift);
                var cheers = center.Attached.Where(Effects.IsCheer).ToList();
                var count = Math.Min(2, cheers.Count);
                foreach (var cheer in CardChoice.PickMany(cheers, count, count, null, "Elige 2 cartas para archivar")) Quiet.Archive(cheer, center);
                return;
            }

            if (Quiet.Die(state) > 3) return;
            var member = VeskamemChoice.PickOne(opposing.All(), candidate => candidate.Attached.Exists(Effects.IsCheer), Prompts.OpposingMember);
            if (member is not null) Quiet.Archive(CardChoice.PickOne(member.Attached, Effects.IsCheer, Prompts.CheerOfMember), member);
        }

        bool MayShift(VeskamemStack center) =>
            CardNames.Is(Controller.Oshi, "Zedrimar Pemtravo") && !Controller.UsedOncePerGame.Contains(Shift) && center.Attached.Exists(Effects.IsCheer)
            && May("Ability Shift [1/Game] Archive 2 of your opponent's center veskamem's cheers");
    }
}
