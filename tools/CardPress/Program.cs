/*
 * Reads the options and then does one of three jobs: writes the icon, saves chosen pictures side
 * by side through Show, or brings a folder up to date through Print. The exit code is 0 for
 * success, 1 when content, files or a picture failed, and 2 for wrong usage.
 */
using System.Globalization;
using VeskaTcg.Tools.CardPress;
using VeskaTcg.Tools.CardPress.Around;

const string Usage = """
    Draws every picture of the game that is made from its card rows.

      --out DIR        draw into DIR what has changed since the last time
      --sheet FILE     put some pictures side by side into one PNG instead
      --only A,B,C     with --sheet: pictures whose path contains one of these;
                       "portraits" shows the whole cast, "themes/DOLu" a talent's theme
      --columns N      with --sheet: pictures in a row (5)
      --scale F        with --sheet: their size (0.5; 0.16 is a card on the board)
      --icon FILE      write the program's icon instead
      --content DIR    the content folder, when it is another than this checkout's
    """;

var options = new Dictionary<string, string>();
// Arguments go in pairs and a repeated option keeps its last value. A leftover single argument is
// skipped here and caught below by the odd count.
for (var i = 0; i + 1 < args.Length; i += 2)
    options[args[i]] = args[i + 1];
// The icon needs no content folder, so this comes before the search for one.
if (options.TryGetValue("--icon", out var icon))
{
    ProgramIcon.Save(icon);
    return 0;
}
var content = options.GetValueOrDefault("--content") ?? ContentFolder.Find();
if (content is null || args.Length % 2 == 1 || !(options.ContainsKey("--out") ^ options.ContainsKey("--sheet")))
{
    Console.Error.WriteLine(Usage);
    return 2;
}

// FormatException is among those caught because --columns and --scale are parsed inside Show.
try
{
    var sheets = PrintList.For(content);
    return options.TryGetValue("--sheet", out var file) ? Show(file, [.. sheets, .. PrintList.Portraits(content), .. PrintList.ThemePictures(content)]) : Print(options["--out"], content, sheets);
}
catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException or FormatException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

int Show(string file, List<Sheet> sheets)
{
    // Pictures follow the order of the parts, and one matched twice appears once. An empty part
    // matches every path, so leaving out --only shows everything.
    var wanted = options.GetValueOrDefault("--only", "").Split(',').SelectMany(part => sheets.Where(sheet => sheet.Path.Contains(part))).Distinct().ToList();
    ContactSheet.Save(
        file,
        wanted,
        int.Parse(options.GetValueOrDefault("--columns", "5"), CultureInfo.InvariantCulture),
        float.Parse(options.GetValueOrDefault("--scale", "0.5"), CultureInfo.InvariantCulture));
    return 0;
}

static int Print(string folder, string content, List<Sheet> sheets)
{
    foreach (var (path, text) in PrintList.Lists(content))
    {
        var file = Path.Combine(folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    // Progress rewrites one console line with a carriage return, which would only clutter
    // redirected output.
    var live = !Console.IsOutputRedirected;
    var press = new Press(folder, (done, all) =>
    {
        if (live && (done % 8 == 0 || done == all))
            Console.Write($"\rDrawing pictures: {done} of {all} ");
    }, PictureStore.OfThisUser());
    var run = press.Print(sheets);
    if (live && run.Drawn > 0)
        Console.WriteLine();
    Console.WriteLine(FormattableString.Invariant($"{run.Drawn} pictures drawn, {run.Unchanged} unchanged, in {run.Time.TotalSeconds:0.0} s."));
    foreach (var (path, reason) in press.Failures)
        Console.Error.WriteLine($"{path} could not be drawn: {reason}");
    // A failed picture doesn't stop the others, and without its key in the ledger it is tried
    // again next run.
    return press.Failures.Count == 0 ? 0 : 1;
}
