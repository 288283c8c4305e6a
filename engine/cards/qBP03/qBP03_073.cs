using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Passes a cheer on to Melvarka Welquara.</summary>
public sealed class qBP03_073 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new PuruPuru(card)];

    sealed class PuruPuru(CardInstance card) : ArtsEffect(card, "Puru Puru~")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!Controller.Stage.All().Any(IsWelquara)) return;
            if (CardChoice.PickOptional(self.Attached, Effects.IsCheer, "Puedes pasar 1 cheer a Welquara") is { } cheer)
                Quiet.Reattach(cheer, self, VeskamemChoice.PickOne(Controller.Stage.All(), IsWelquara, "Elige a Welquara"));
        }

        static bool IsWelquara(VeskamemStack member) => CardNames.Is(member, "Melvarka Welquara");
    }
}
