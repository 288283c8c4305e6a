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
            if (Controller.CheerDeck.Count == 0 || Controller.Stage.Center is not { } center || !IsDuVarsk(center)) return;
            var color = center.TopDefinition.Color;
            var member = VeskamemChoice.PickOne(Controller.Stage.All(), IsDuVarsk, Prompts.OwnMember);
            var cheer = Effects.RevealCheerFromDeck(Controller, cheer => cheer.Definition.Color == color);
            if (member is not null && cheer is not null && Controller.CheerDeck.Remove(cheer)) Effects.AttachCheer(state, Controller, cheer, member);
            Effects.Shuffle(Controller.CheerDeck.Cards, state.Rng);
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
