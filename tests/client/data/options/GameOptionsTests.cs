using VeskaTcg.Platform;
using VeskaTCG.Settings;

namespace VeskaTcg.Tests.Client.Data;

public class GameOptionsTests
{
    static readonly (int, int)[] Offered = [(1920, 1080), (1680, 1050), (1600, 900), (1366, 768), (1280, 720)];

    [Theory]
    [InlineData(WindowMode.Windowed, 0, 0, 1600, 900)]
    [InlineData(WindowMode.Windowed, 1900, 1000, 1600, 900)]
    [InlineData(WindowMode.Windowed, 1800, 990, 1800, 990)]
    [InlineData(WindowMode.Fullscreen, 2560, 1440, 1920, 1080)]
    [InlineData(WindowMode.Borderless, 1280, 720, 1920, 1080)]
    public void A_window_fits_its_desktop(WindowMode mode, int width, int height, int fittedWidth, int fittedHeight) =>
        Assert.Equal((fittedWidth, fittedHeight), GameOptions.Fit((width, height), mode, (1920, 1080), Offered));

    [Theory]
    [InlineData(75, 60)]
    [InlineData(132, 120)]
    [InlineData(15, 30)]
    [InlineData(14, 0)]
    [InlineData(-5, 0)]
    public void An_odd_frame_rate_becomes_the_nearest_one(int stored, int cap) => Assert.Equal(cap, GameOptions.Nearest(GameOptions.FpsChoices, stored));

    [Fact]
    public void Old_picture_qualities_are_turned_round_once()
    {
        App.Begin();
        App.Preferences.Set(GameOptions.ImageQualityKey, 0);
        Assert.Equal(3, GameOptions.ImageQuality);
        GameOptions.ImageQuality = 0;
        Assert.Equal((0, 768, 192), (GameOptions.ImageQuality, GameOptions.TextureMaxDimension, GameOptions.ThumbnailMaxDimension));
    }
}
