using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD08;

/// <summary>As the collab she recovers a PC when a member is downed.</summary>
public sealed class qSD08_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Collab == host) yield return new AllEncompassingPouch(card, host);
    }

    sealed class AllEncompassingPouch(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemDowned && evt.ActingPlayer == Controller && state.TurnPlayer != Controller
            && state.Opponent(Controller).Life.Count >= Controller.Life.Count;

        public void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsPc, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
    }
}
