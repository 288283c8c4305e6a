using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// How the computer answers what cards ask it. No answer leaves the choice to the card.
public static partial class OpponentAi
{
    public static CardInstance? ChooseCard(Player? owner, PlayerChoiceSource.Request request)
    {
        if (owner is null || request.Candidates.Count == 0) return null;
        var direction = ChoiceDirection(request);
        return direction == 0 || HasConcealedOpponentCards(owner, request)
            ? request.Candidates[0]
            : request.Candidates.MaxBy(card => CardValue(owner, card) * direction);
    }

    public static IReadOnlyList<CardInstance>? ChooseCards(Player? owner, PlayerChoiceSource.Request request)
    {
        if (owner is null || request.Details.Ordered) return null;
        var direction = ChoiceDirection(request);
        if (direction == 0 || HasConcealedOpponentCards(owner, request)) return null;
        var chosen = request.Candidates.OrderByDescending(card => CardValue(owner, card) * direction)
            .Take(direction < 0 ? request.Min : request.Max).ToList();
        return CardChoice.IsValid(chosen, request.Candidates, request.Min, request.Max, request.Accept) ? chosen : null;
    }

    public static VeskamemStack? ChooseVeskamem(
        Player? owner, IReadOnlyList<VeskamemStack> candidates, string? reason, GameState state, CardEffectRegistry registry)
    {
        if (owner is null || candidates.Count == 0) return null;
        var damaging = ContainsAny(reason, "daño", "damage", "oponente", "opponent", "rival");
        var healing = ContainsAny(reason, "curar", "recupera HP", "restore", "heal");
        var cheering = ContainsAny(reason, "cheer", "エール");
        return candidates.Any(member => member.TopCard.Owner != owner && !member.TopCard.FaceUp) ? candidates[0] : candidates.MaxBy(Worth);

        double Worth(VeskamemStack member)
        {
            if (member.TopCard.Owner != owner)
                return damaging ? 300 - member.RemainingHp + (member.TopDefinition.IsBuzz ? 50 : 0) : -member.RemainingHp;
            if (healing) return member.DamageTaken;
            var inFront = IsInFront(owner, member);
            var value = cheering
                ? 120d / (member.Attached.Count(BatonPassAction.IsUsableAsCheer) + 1) + (inFront ? 60 : 0)
                : ResourceValue(member, state, registry, null);
            return value + (inFront ? 30 : 0);
        }
    }

    /// <summary>Up for cards that the player gets, down for those it gives up, 0 where it doesn't matter.</summary>
    static int ChoiceDirection(PlayerChoiceSource.Request request) => request.Details switch
    {
        { Destination: "archive", Origin: "hand" } => -1,
        { Destination: "hand" or "attached" or "field" or "stage" } => 1,
        _ => 0,
    };

    /// <summary>What its player may not see, the computer does not weigh.</summary>
    static bool HasConcealedOpponentCards(Player owner, PlayerChoiceSource.Request request) =>
        request.Candidates.Any(card => card.Owner != owner && ((Zone<CardInstance>[])
            [card.Owner.Hand, card.Owner.Deck, card.Owner.CheerDeck, card.Owner.Life, card.Owner.VeskaPower]).Any(zone => zone.Cards.Contains(card)));
}
