using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class SoundTests : Fresh
{
    static readonly string Tone = Path.Combine(AppContext.BaseDirectory, "files", "tone.ogg");

    // The tone lasts a second and a half. When the source still plays, second by second.
    [Theory]
    [InlineData("play", "yes yes no")]
    [InlineData("loop", "yes yes yes")]
    [InlineData("pause", "yes yes yes")]
    [InlineData("once", "yes yes no")]
    [InlineData("stop", "no no no")]
    public void Without_a_sound_card_a_sound_takes_its_time(string how, string expected)
    {
        var source = Screen.Add<SoundSource>(source => (source.Sound, source.Loop) = (Sound.Stream(Tone), how == "loop"));
        if (how == "once") source.PlayOnce(Sound.Load(Tone));
        else source.Play();
        if (how == "stop") source.Stop();
        App.Sound.Paused = how == "pause";
        var heard = new List<string>();
        for (var second = 0; second < 3; second++)
        {
            heard.Add(source.IsPlaying ? "yes" : "no");
            App.Step(1);
        }
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void A_file_that_is_no_sound_says_which_it_is()
    {
        var path = typeof(SoundTests).Assembly.Location;
        Assert.Contains(path, Assert.Throws<InvalidDataException>(() => Sound.Load(path)).Message);
    }
}
