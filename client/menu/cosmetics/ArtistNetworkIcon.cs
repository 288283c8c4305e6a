using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Menu;

/// <summary>The sign of the place where an artist can be found.</summary>
public sealed class ArtistNetworkIcon : Component
{
    /// <summary>The sign's picture; none for a website of the artist's own.</summary>
    public static string? LogoPath(ArtworkCredits.Network kind) => kind switch
    {
        ArtworkCredits.Network.X => "ui/social-logos/x-official.png",
        ArtworkCredits.Network.Portfolio => "ui/social-logos/xfolio-heart.png",
        _ => null,
    };

    public void Bind(ArtworkCredits.Network kind)
    {
        var image = Get<Picture>() ?? Node.Add<Picture>();
        (image.PreserveAspect, image.PointerTarget, image.Color) = (true, false, Color.White);
        if (LogoPath(kind) is { } logo) CardArtBinding.Path(image, logo, thumbnail: false, priority: 3);
        else CardArtBinding.Clear(image);
    }
}
