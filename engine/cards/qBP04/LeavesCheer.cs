using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Downed in the opponent's turn, she may leave one of her cheers to a friend.</summary>
abstract class LeavesCheer(CardInstance card, VeskamemStack host, string question) : OnDownedInOpponentTurn(card, host)
{
    public override void Resolve(GameState state)
    {
        if (!Controller.Stage.All().Any(IsFriend)) return;
        var left = Host.Attached.Where(card => Effects.IsCheer(card) && Controller.Archive.Cards.Contains(card)).ToList();
        if (CardChoice.PickOptional(left, null, "Puedes recolocar 1 cheer") is { } cheer)
            Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(Controller.Stage.All(), IsFriend, question));
    }

    protected virtual bool IsFriend(VeskamemStack member) => true;
}
