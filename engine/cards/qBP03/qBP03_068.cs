using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>With Lidronels around, sends a cheer from the archive to a yellow member.</summary>
public sealed class qBP03_068 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new KelquarasSong(card)];

    sealed class KelquarasSong(CardInstance card) : ArtsEffect(card, "Kelquara's Song")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Effects.AttachedNamed(Controller, "Lidronels") == 0) return;
            if (CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, "Puedes mandar 1 cheer del archive") is { } cheer)
                Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(Controller.Stage.All(), IsYellow, "Elige un veskamem amarillo"));
        }

        static bool IsYellow(VeskamemStack member) => member.TopDefinition.Color == CardColor.Yellow;
    }
}
