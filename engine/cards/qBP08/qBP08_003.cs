using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Keeps two hounds together: what is red for one of them is blue as well.</summary>
public sealed class qBP08_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new DekkorinWillProtectEveryonesSmiles(card), new AreYouReady(card)];

    static bool IsHound(VeskamemStack member) => CardNames.Is(member, "Relquara Ralbrino") || CardNames.Is(member, "Dekkorin Ralbrino");

    static bool CountsAsCheer(CardInstance card) => Effects.IsCheer(card) || card.CountsAsCheer;

    static CardColor? ColorOf(CardInstance cheer) => cheer.RegardedCheerColor ?? cheer.Definition.Color;

    sealed class DekkorinWillProtectEveryonesSmiles(CardInstance card)
        : OshiSkillEffect(card, "Dekkorin Will Protect Everyone's Smiles!", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && (HasCheerOnStage(CardColor.Red) || HasCheerOnStage(CardColor.Blue));

        protected override bool CanHelp(GameState state) =>
            HasCheerOnStage(CardColor.Red) || (Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.All().Any(IsFriend));

        protected override void Apply(GameState state)
        {
            // Both colors are looked for before anything moves.
            var (red, blue) = (HasCheerOnStage(CardColor.Red), HasCheerOnStage(CardColor.Blue));
            if (red) ReturnFriend();
            if (blue) SendCheer();
        }

        void ReturnFriend()
        {
            var friend = Quiet.Take(
                Controller.Archive, card => Effects.IsMember(card) && Effects.HasTag(card, "Advent"),
                "Elige 1 veskamem #Advent de tu archivo para regresar a la mano");
            if (friend is null) return;
            friend.FaceUp = true;
            Controller.Hand.PlaceOnTop(friend);
        }

        void SendCheer()
        {
            if (!Controller.Archive.Cards.Exists(Effects.IsCheer)) return;
            var member = VeskamemChoice.PickOne(
                Controller.Stage.All(), IsFriend, "Elige 1 veskamem #Advent en tu escenario para adjuntar Cheer");
            if (member is not null && Quiet.Take(Controller.Archive, Effects.IsCheer, "Elige 1 Cheer de tu archivo") is { } cheer) member.Attached.Add(cheer);
        }

        static bool IsFriend(VeskamemStack member) => Effects.HasTag(member, "Advent");

        bool HasCheerOnStage(CardColor color) =>
            Controller.Stage.All().Any(member => member.Attached.Exists(card => CountsAsCheer(card) && Counts(card, color, member)));

        static bool Counts(CardInstance cheer, CardColor color, VeskamemStack member) =>
            ColorOf(cheer) == color || cheer.AdditionalCheerColors.Contains(color)
            || (color == CardColor.Blue && ColorOf(cheer) == CardColor.Red && IsHound(member));
    }

    sealed class AreYouReady(CardInstance card) : CardAbility(card), IContinuousAbility
    {
        public bool IsActive(GameState state) => Controller.Oshi == Source;

        public void Apply(ContinuousEffectContext context)
        {
            if (context.Target.TopCard.Owner != Controller) return;
            var isHound = IsHound(context.Target);
            foreach (var card in context.Target.Attached)
            {
                if (!isHound) card.AdditionalCheerColors.Remove(CardColor.Blue);
                else if (CountsAsCheer(card) && ColorOf(card) == CardColor.Red) card.AdditionalCheerColors.Add(CardColor.Blue);
            }
        }
    }
}
