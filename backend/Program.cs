using VeskaTcg.Backend;
using VeskaTcg.Backend.Storage;
using VeskaTcg.Platform;

if (args.Contains("--help"))
{
    Console.WriteLine(Settings.Help);
    return 0;
}
Log.Written += static line => Console.Error.WriteLine(line);
try
{
    var settings = Settings.Read(args);
    if (settings.Backup is not null || settings.Restore is not null)
    {
        Console.WriteLine(settings.Backup is { } copy ? Backups.Make(settings.Data, copy) : Backups.Restore(settings.Data, settings.Restore!));
        return 0;
    }
    await using var service = Service.Build(settings with { DrawsThemesAhead = true });
    await service.StartAsync();
    Console.WriteLine($"The online service listens on {string.Join(", ", service.Urls)}");
    var end = service.WaitForShutdownAsync();
    // A large file takes its time, for which no player has to wait: whoever comes back after a restart is answered first.
    var database = service.Services.GetRequiredService<Database>();
    var check = Task.Run(async () =>
    {
        await Task.Delay(TimeSpan.FromSeconds(2));
        database.Check();
    });
    if (await Task.WhenAny(end, check) == check) await check;
    await end;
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
