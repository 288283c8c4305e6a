/*
 * Looks up a card's release status and shows it as a "NEW" or "NEXT" badge through CardBadge, or
 * hides the badge when disabled or when the card is old.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>Says on a card's picture that the card is new, or still to come.</summary>
public static class CardReleaseBadges
{
    public const string ChildName = "NextBadgeMark";

    public static void Apply(Node? host, CardDefinition? card, bool enabled, float size)
    {
        if (!host.IsAlive()) return;
        var status = enabled ? CardProductReleases.StatusOf(card) : CardReleaseStatus.Old;
        if (status == CardReleaseStatus.Old)
        {
            // Hides a badge left by an earlier card, but builds none just to hide it.
            if (host.Child(ChildName) is { } old) old.Active = false;
            return;
        }
        var badge = CardBadge.Show(host, ChildName, new(0, 0, 0, 0.85f), new(1, -1));
        // At size 22 the badge measures 50.6 by 18.7, and its text of 14.3 is rounded to 14.
        badge.Place(Anchor.BottomLeft, new(3, 3), new(2.3f * size, 0.85f * size));
        if (status == CardReleaseStatus.New) CardBadge.Write(badge, new(0.025f, 0.43f, 0.25f, 0.98f), "NEW", 0.65f * size);
        else CardBadge.Write(badge, new(0.72f, 0.29f, 0.025f, 0.98f), "NEXT", 0.65f * size);
    }
}
