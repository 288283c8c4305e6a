using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Serves a cheer to a member with Justice, and draws when a new one arrives.</summary>
public sealed class qSD13_014 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new HaveSomeTea(card);
        if (card.Owner.Stage is var stage && (stage.Center == host || stage.Collab == host)) yield return new MelodyOfJustice(card, host);
    }

    sealed class HaveSomeTea(CardInstance card) : ArtsEffect(card, "Have Some Tea!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Effects.SendTopCheerTo(
            state, Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => Effects.HasTag(member, "Justice"), "Elige un #Justice"));
    }

    sealed class MelodyOfJustice(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility, INamedAbility
    {
        const string Used = "gift:Melody of Justice";

        public string SkillName => "Melody of Justice";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemPlaced && evt.ActingPlayer == Controller
            && (evt.Card ?? evt.Veskamem?.TopCard) is { Definition.BloomLevel: BloomLevel.Spot or BloomLevel.Debut } placed
            && Effects.HasTag(placed, "Justice") && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Used)) Effects.Draw(Controller, 1);
        }
    }
}
