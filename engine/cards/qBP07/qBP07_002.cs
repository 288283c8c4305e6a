using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Wishes a member luck, or hangs every charm in the house on her.</summary>
public sealed class qBP07_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new GoodLuckDrusmeno(card), new NothingIsImpossible(card)];

    sealed class GoodLuckDrusmeno(CardInstance card) : OshiSkillEffect(card, "Good Luck, drusmeno!", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), null, "Elige uno de tus miembros") is not { } member) return;
            state.AddArtsBonusUntilEndOfTurn(member, member.TopDefinition.IsBuzz && Effects.HasTag(member, "ID Gen 3") ? 80 : 50);
        }
    }

    sealed class NothingIsImpossible(CardInstance card) : OshiSkillEffect(card, "Nothing Is Impossible!", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(IsIdGen3);

        protected override void Apply(GameState state)
        {
            if (!Controller.Stage.All().Any(friend => IsIdGen3(friend) && Effects.CanTakeFrom(friend, Controller.Archive, IsCharm))
                || VeskamemChoice.PickOne(Controller.Stage.All(), IsIdGen3, "Elige un miembro #ID Gen 3") is not { } member) return;
            var charms = Controller.Archive.Cards.FindAll(card => IsCharm(card) && Effects.CanAttach(member, card.Definition));
            var attached = CardChoice.PickMany(charms, 0, charms.Count, null, "Puedes adjuntar Mascotas y Fans", chosen => chosen.Count(Effects.IsMascot) <= 1)
                .Count(charm => Quiet.Attach(charm, Controller.Archive, member));
            if (attached > 2) state.AddArtsBonusUntilEndOfTurn(member, 100);
        }

        static bool IsIdGen3(VeskamemStack member) => Effects.HasTag(member, "ID Gen 3");

        static bool IsCharm(CardInstance card) => Effects.IsMascot(card) || Effects.IsFan(card);
    }
}
