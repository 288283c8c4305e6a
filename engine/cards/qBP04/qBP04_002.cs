using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends archived cheers to members with DuVARSK, and picks mushrooms up again.</summary>
public sealed class qBP04_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new DuvarskElegantGirl(card), new RoundAndRound(card)];

    sealed class DuvarskElegantGirl(CardInstance card) : OshiSkillEffect(card, "DuVARSK's Elegant Girl", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.All().Any(IsDuvarsk);

        protected override void Apply(GameState state) =>
            Quiet.SendArchivedCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsDuvarsk, Prompts.OwnMember), Effects.IsCheer);

        static bool IsDuvarsk(VeskamemStack member) => Quiet.HasTag(member, "DuVARSK");
    }

    sealed class RoundAndRound(CardInstance card) : OshiSkillEffect(card, "With the Extra Time, Round and Round", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            var mushrooms = Controller.Archive.Cards.Where(IsMushroom).Take(4).ToList();
            foreach (var mushroom in mushrooms) Quiet.Move(mushroom, Controller.Archive, Controller.Hand);
            Effects.Draw(Controller, mushrooms.Count / 2);
        }

        static bool IsMushroom(CardInstance card) => Effects.IsSupport(card) && Quiet.HasTag(card, "Mushroom");
    }
}
