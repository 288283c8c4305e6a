using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Stings the center, and takes a tool from the front.</summary>
public sealed class qBP03_052 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SoThatsHowItIs(card)];

    sealed class SoThatsHowItIs(CardInstance card) : ArtsEffect(card, "So that's how it is, huh")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage;
            SpecialDamage.Deal(state, opposing.Center, 10, Source);
            if (!CardNames.Is(Controller.Oshi, "Wivrenta Julquinel")) return;
            var tools = opposing.Front().SelectMany(member => member.Attached).Where(Effects.IsTool).ToList();
            if (CardChoice.PickOptional(tools, null, "Puedes archivar 1 tool rival") is { } tool && opposing.HolderOf(tool) is { } holder)
                Quiet.Archive(tool, holder);
        }
    }
}
