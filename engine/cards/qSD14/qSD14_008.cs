using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Cards.qSD14;

/// <summary>Takes a mascot back from the archive, and hits harder with it as collab.</summary>
public sealed class qSD14_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ItSOkay(card, host), new LetSGoTogether(card, host)];

    sealed class ItSOkay(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Host.Attached.Exists(Effects.IsMascot)) return;
            var archive = Controller.Archive;
            var mascot = CardChoice.PickOne(
                archive.Cards, card => Effects.IsMascot(card) && Effects.CanAttach(Host, card.Definition), "Elige 1 mascot del archive");
            if (mascot is null) return;
            // It arrives like a support that is played, but counts as none.
            var play = new PlaySupportAction { Actor = Controller, Card = mascot, AttachTarget = Host, FromZone = archive };
            if (!play.CanExecute(state)) return;
            mascot.FaceUp = true;
            Quiet.Attach(mascot, archive, Host);
            if (PlayTimingEngine.BuildEvent(play, null) is { } played) state.QueuedEvents.Add(played);
        }
    }

    sealed class LetSGoTogether(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Let's Go Together (๑•̀ㅂ•́)و✧", 20)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) =>
            Controller.Stage.Collab == host && host.Attached.Exists(Effects.IsMascot);
    }
}
