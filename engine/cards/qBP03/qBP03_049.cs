using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Finds a cheer in the center's color, and strikes for every DuVARSK behind her.</summary>
public sealed class qBP03_049 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new SuchTroublesomePrincesses(card), new HandsomeOneEffect(card)];

    static bool IsDuVarsk(VeskamemStack member) => Quiet.HasTag(member, "DuVARSK");

    sealed class SuchTroublesomePrincesses(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center && IsDuVarsk(center))
                Effects.SendCheerFromDeck(
                    state, Controller, (cheer, _) => cheer.Definition.Color == center.TopDefinition.Color, Controller.Stage.All().Where(IsDuVarsk));
        }
    }

    sealed class HandsomeOneEffect(CardInstance card) : ArtsEffect(card, "Leave it to the Handsome One!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var names = Controller.Stage.Back.Where(IsDuVarsk).Select(member => member.TopDefinition.Name).Distinct(StringComparer.Ordinal).Count();
            if (names > 0) SpecialDamage.Deal(state, Effects.CenterOrBack(Controller, state.Opponent(Controller)), 10 * names, Source);
        }
    }
}
