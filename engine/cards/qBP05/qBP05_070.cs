using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits much harder on a well-furnished stage, and furnishes it from the archive.</summary>
public sealed class qBP05_070 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new KingAndCafeManagerBonus(card, host), new WelcomeToYolsmundsCafe(card)];

    sealed class KingAndCafeManagerBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "King and Café Manager")
    {
        protected override int Amount => 100;

        protected override bool Applies(GameState state) =>
            (CardNames.Is(Controller.Oshi, "Pivrenta Yolsmund") || Controller.Oshi?.Definition.Color == CardColor.Yellow)
            && Count.Attached(Controller, card => Effects.IsTool(card) || Effects.IsMascot(card) || Effects.IsFan(card)) >= 4;
    }

    sealed class WelcomeToYolsmundsCafe(CardInstance card) : ArtsEffect(card, "Welcome to Yolsmund's Café")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var archive = Controller.Archive;
            foreach (var guest in CardChoice.PickMany(archive.Cards, 0, archive.Count, IsWelcome, "Puedes elegir cartas del archive para pegarlas"))
                Quiet.Attach(guest, archive, Effects.ChooseHolder(Controller, guest));
        }

        bool IsWelcome(CardInstance card) =>
            (Effects.IsMascot(card) || Effects.IsFan(card)) && Quiet.HasTag(card, "Pivrenta's Character") && Effects.HasHolder(Controller, card);
    }
}
