using VeskaTcg.Backend;
using VeskaTcg.Platform;

if (args.Contains("--help"))
{
    Console.WriteLine(Settings.Help);
    return 0;
}
Log.Written += static line => Console.Error.WriteLine(line);
try
{
    await using var service = Service.Build(Settings.Read(args) with { DrawsThemesAhead = true });
    await service.StartAsync();
    Console.WriteLine($"The online service listens on {string.Join(", ", service.Urls)}");
    await service.WaitForShutdownAsync();
    return 0;
}
catch (ArgumentException reason)
{
    Console.Error.WriteLine($"{reason.Message}\n\n{Settings.Help}");
    return 2;
}
catch (Exception reason) when (reason is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(reason.Message);
    return 1;
}
