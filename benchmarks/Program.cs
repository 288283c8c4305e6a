using System.Globalization;
using System.Reflection;
using VeskaTcg.Bench;
using VeskaTcg.Platform;

var prefix = args.FirstOrDefault() ?? "";
var chosen = Assembly.GetExecutingAssembly().GetTypes()
    .Select(type => (Type: type, Figure: type.GetCustomAttribute<FigureAttribute>(inherit: false)))
    .Where(found => found.Figure?.Name.StartsWith(prefix, StringComparison.Ordinal) == true)
    .OrderBy(found => found.Figure!.Name, StringComparer.Ordinal)
    .ToList();
if (chosen.Count == 0)
{
    Console.Error.WriteLine($"No benchmark's name begins with \"{prefix}\".");
    return 1;
}

foreach (var (type, figure) in chosen)
{
    App.Begin();
    using var benchmark = (Benchmark)Activator.CreateInstance(type)!;
    for (var i = 0; i < benchmark.WarmUp; i++) benchmark.Measure();
    var samples = Enumerable.Range(0, benchmark.Samples).Select(_ => benchmark.Measure()).Order().ToList();
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{figure!.Name} {samples[samples.Count / 2]:0.####} {figure.Unit}"));
}
return 0;
