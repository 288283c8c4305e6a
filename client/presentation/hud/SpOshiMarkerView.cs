/*
 * Keeps one picture in step with the bound card and the current language. It listens for language
 * changes only while enabled, and drops its sprite when disabled.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>Shows the SP marker of one oshi.</summary>
public sealed class SpOshiMarkerView : Component
{
    Picture? image;
    CardDefinition? definition;

    public static SpOshiMarkerView Create(Node host)
    {
        var view = host.Add<SpOshiMarkerView>();
        view.Prepare();
        return view;
    }

    public void Bind(CardDefinition? card)
    {
        // The same card is skipped only while a sprite is there, so binding it again after a
        // disable loads the picture anew.
        if (Prepare().Sprite is not null && definition == card) return;
        definition = card;
        Refresh();
    }

    public void Refresh() => Prepare().Sprite = SpOshiMarkers.ForCard(definition);

    protected override void OnEnabled()
    {
        Loc.Changed += Refresh;
        if (definition is not null) Refresh();
    }

    protected override void OnDisabled()
    {
        Loc.Changed -= Refresh;
        Prepare().Sprite = null;
    }

    Picture Prepare()
    {
        image ??= Node.GetOrAdd<Picture>();
        (image.PointerTarget, image.PreserveAspect, image.Color) = (false, true, Color.White);
        return image;
    }
}
