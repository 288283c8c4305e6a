/*
 * Remembers the values of the last CardStatusMarks.Apply on its node and repeats that call when
 * enabled or when Changed is raised.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Draws a card's mark again whenever testers have said something new.</summary>
public sealed class CardStatusMarkBinding : Component
{
    CardDefinition? definition;
    float size = 24;
    bool left;
    bool releaseBadge;
    bool configured;

    public void Configure(CardDefinition? value, float badgeSize, bool onLeft, bool showRelease)
    {
        (definition, size, left, releaseBadge) = (value, badgeSize, onLeft, showRelease);
        configured = true;
    }

    protected override void OnEnabled()
    {
        CardStatusMarks.Changed += Refresh;
        Refresh();
    }

    /// <summary>
    /// Changed is static, so a subscription left behind would keep this component alive and
    /// drawing.
    /// </summary>
    protected override void OnDisabled() => CardStatusMarks.Changed -= Refresh;

    void Refresh()
    {
        // Enabling may come before Configure, when there is nothing to draw yet.
        if (configured) CardStatusMarks.Apply(Node, definition, size, left, releaseBadge);
    }
}
