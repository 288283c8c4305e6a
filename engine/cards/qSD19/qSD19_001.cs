using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD19;

/// <summary>Takes a member back, and cheers on every Carnolth Varvonel.</summary>
public sealed class qSD19_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Sorry(card), new WalkingVarvonel(card)];

    sealed class Sorry(CardInstance card) : OshiSkillEffect(card, "Sorry", perGame: false)
    {
        protected override void Apply(GameState state) =>
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsMember, "Elige 1 veskamem del archive"), Controller.Archive, Controller.Hand);
    }

    sealed class WalkingVarvonel(CardInstance card) : OshiSkillEffect(card, "Walking Varvonel", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.All().Any(IsVarvonel);

        protected override void Apply(GameState state)
        {
            var archive = Controller.Archive;
            var waiting = Controller.Stage.All().Where(IsVarvonel).ToList();
            for (var sent = 0; sent < 2 && waiting.Count > 0; sent++)
            {
                var cheer = sent == 0
                    ? CardChoice.PickOne(archive.Cards, Effects.IsCheer, "Elige 1 cheer del archive")
                    : CardChoice.PickOptional(archive.Cards, Effects.IsCheer, "Puedes mandar 1 cheer del archive");
                if (cheer is null || VeskamemChoice.PickFor(Controller, waiting, null, "Elige a que Carnolth Varvonel") is not { } member) return;
                if (!archive.Remove(cheer)) return;
                Effects.AttachCheer(state, Controller, cheer, member);
                waiting.Remove(member);
            }
        }

        static bool IsVarvonel(VeskamemStack member) => CardNames.Is(member, "Carnolth Varvonel");
    }
}
