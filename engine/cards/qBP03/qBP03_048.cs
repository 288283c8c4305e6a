using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Passes a cheer on to DuVARSK in the back.</summary>
public sealed class qBP03_048 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new DuVarskResidentTomboy(card)];

    sealed class DuVarskResidentTomboy(CardInstance card) : ArtsEffect(card, "DuVARSK's resident tomboy")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Stage.Back.Exists(IsDuVarsk) && CardChoice.PickOptional(self.Attached, Effects.IsCheer, "Puedes recolocar 1 cheer") is { } cheer)
                Quiet.Reattach(cheer, self, VeskamemChoice.PickOne(Controller.Stage.Back, IsDuVarsk, "Elige un #DuVARSK del Back"));
        }

        static bool IsDuVarsk(VeskamemStack member) => Effects.HasTag(member, "DuVARSK");
    }
}
