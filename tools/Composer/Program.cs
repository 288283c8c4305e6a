using VeskaTcg.Tools.Composer;
using VeskaTcg.Tools.Composer.Effects;
using VeskaTcg.Tools.Composer.Pieces;
using VeskaTcg.Tools.Composer.Sound;

// Writes all music and sounds of the game. Needs oggenc, from Debian's package vorbis-tools.
//     dotnet run --project tools/Composer -- content [names of single files]
const double MusicQuality = 3;
const double EffectQuality = 3;

if (args is not [var content, .. var only])
{
    Console.Error.WriteLine("Say where: dotnet run --project tools/Composer -- content [names of single files]");
    return 1;
}

// What rings on is let go gently; the moment of silence keeps the encoder from cutting into it.
static Tape Short(Tape tape, double loudness)
{
    const double Silence = 0.03;
    var seconds = (double)tape.Length / Tape.Rate;
    var whole = new Tape(seconds + Silence);
    whole.Add(Master.Finish(tape, loudness, 0.0005, seconds * 0.25));
    return whole;
}

(string File, string Title, Func<Tape> Play)[] music =
[
    ("lantern_garden.ogg", "Lantern Garden", LanternGarden.Play),
    ("open_hand.ogg", "Open Hand", OpenHand.Play),
    ("blue_table.ogg", "Blue Table", BlueTable.Play),
];

var work = new List<(string Path, double Quality, Func<Tape> Play)>();
foreach (var (file, _, play) in music) work.Add((Path.Combine(content, "bgm", file), MusicQuality, play));
// The web edition has one track, which has to load quickly.
work.Add((Path.Combine(content, "bgm", "sekkorin_loading_web.ogg"), 0, LanternGarden.Play));
foreach (var (name, loudness, play) in Effects.All) work.Add((Path.Combine(content, "sfx", name + ".ogg"), EffectQuality, () => Short(play(), loudness)));
foreach (var (name, sounds) in Emotes.All) work.Add((Path.Combine(content, "sfx", "emotes", name + ".ogg"), EffectQuality, () => Master.Finish(Emotes.Say(sounds), -24, 0.003, 0.05)));
if (only.Length > 0) work.RemoveAll(piece => !only.Contains(Path.GetFileNameWithoutExtension(piece.Path)));

Parallel.ForEach(work, new() { MaxDegreeOfParallelism = 2 }, piece => OggFile.Write(piece.Path, piece.Play(), piece.Quality));
File.WriteAllLines(Path.Combine(content, "bgm", "bgm.txt"),
    ["# What the game plays, one after the other: a file of this folder | its title", .. music.Select(piece => $"{piece.File} | {piece.Title}")]);
foreach (var (path, _, _) in work) Report.Print(path);
return 0;
