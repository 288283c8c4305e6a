using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds a cheer in a color of the members with GAMERS.</summary>
public sealed class qBP02_026 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GrownAsAnIdol(card)];

    sealed class GrownAsAnIdol(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.SendCheerFromDeck(state, Controller, HasColorOfGamer, () => Effects.ChooseOwn(Controller, null));

        bool HasColorOfGamer(CardInstance cheer) =>
            cheer.Definition.Color is { } color
            && Controller.Stage.All().Any(member => Effects.HasTag(member, "GAMERS") && member.TopDefinition.Color == color);
    }
}
