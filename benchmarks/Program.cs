using System.Diagnostics;
using System.Globalization;
using System.Reflection;
using VeskaTcg.Bench;
using VeskaTcg.Platform;

const string Only = "--only";
// Whether each kind of benchmark still runs: the first of each, once, with as little as will do.
const string Try = "--try";
var figures = Assembly.GetExecutingAssembly().GetTypes()
    .Select(type => (Type: type, Figure: type.GetCustomAttribute<FigureAttribute>(inherit: false)!))
    .Where(found => found.Figure is not null)
    .OrderBy(found => found.Figure.Name, StringComparer.Ordinal)
    .ToList();

if (args is [Only or Try, var name])
{
    Benchmark.Briefly = args[0] == Try;
    var (type, figure) = figures.Single(found => found.Figure.Name == name);
    App.Begin();
    using var benchmark = (Benchmark)Activator.CreateInstance(type)!;
    for (var i = 0; i < benchmark.WarmUp && !Benchmark.Briefly; i++) benchmark.Measure();
    var samples = Enumerable.Range(0, Benchmark.Briefly ? 1 : benchmark.Samples).Select(_ => benchmark.Measure()).Order().ToList();
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {samples[samples.Count / 2]:0.####} {figure.Unit}"));
    return 0;
}

var how = args is [Try] ? Try : Only;
var prefix = args.FirstOrDefault() ?? "";
var chosen = how == Try
    ? [.. figures.DistinctBy(found => found.Figure.Name.Split('.')[0])]
    : figures.Where(found => found.Figure.Name.StartsWith(prefix, StringComparison.Ordinal)).ToList();
if (chosen.Count == 0)
{
    Console.Error.WriteLine($"No benchmark's name begins with \"{prefix}\".");
    return 1;
}

// Each in a process and a temporary folder of its own, so that none finds what another has left behind.
var failed = 0;
foreach (var (_, figure) in chosen)
{
    var scratch = Directory.CreateTempSubdirectory("veska-bench-");
    var start = new ProcessStartInfo(Environment.ProcessPath!, [Assembly.GetExecutingAssembly().Location, how, figure.Name]);
    start.Environment[OperatingSystem.IsWindows() ? "TMP" : "TMPDIR"] = scratch.FullName;
    using var run = Process.Start(start)!;
    run.WaitForExit();
    scratch.Delete(recursive: true);
    if (run.ExitCode != 0) failed = 1;
}
return failed;
