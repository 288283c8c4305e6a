extern alias service;

using System.Collections;
using System.Text;
using Microsoft.AspNetCore.Builder;
using service::VeskaTcg.Backend;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>The real service on a port of its own, and a game that talks to it.</summary>
sealed class RunningService : IDisposable
{
    readonly string data = Directory.CreateTempSubdirectory("veska-service-").FullName;
    readonly Settings settings;
    WebApplication app;

    public RunningService(Func<Settings, Settings>? with = null)
    {
        settings = new Settings { Url = "http://127.0.0.1:0", Data = data, HashRounds = 100 };
        settings = with?.Invoke(settings) ?? settings;
        app = Start();
        App.Begin();
        AccountStore.Reload();
        GateConfig.BaseUrl = Address;
    }

    public string Address => app.Urls.Single();

    public Wire Wire { get; private set; } = null!;

    public void Write(string file, string text) => SafeFile.Write(Path.Combine(data, file), text);

    public string Read(string file) => File.ReadAllText(Path.Combine(data, file));

    /// <summary>All that the database has on the disk, a character for each byte.</summary>
    public string Stored() => string.Concat(Directory.EnumerateFiles(data, "accounts.db*").Select(file =>
    {
        using var reader = new StreamReader(File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite), Encoding.Latin1);
        return reader.ReadToEnd();
    }));

    public void Restart()
    {
        Stop();
        app = Start();
        GateConfig.BaseUrl = Address;
    }

    /// <summary>Asks as the game does, frame by frame, and waits for the one reply.</summary>
    public static T Ask<T>(Func<Action<T>, IEnumerator> question) where T : class
    {
        T? reply = null;
        var asker = new Node("Asker").Add<Asker>();
        asker.StartRoutine(question(got => reply = got));
        Frames.Until(() => reply is not null);
        return reply!;
    }

    public AccountStore.Entry SignUp(string name) => AccountClient.ToEntry(Ask<AccountClient.Reply>(done => AccountClient.Register(name, "correct horse", done)))!;

    public void Dispose()
    {
        Stop();
        GateConfig.BaseUrl = "";
        Directory.Delete(data, recursive: true);
    }

    WebApplication Start()
    {
        var started = Service.Build(settings);
        started.StartAsync().GetAwaiter().GetResult();
        Wire = new(started.Urls.Single());
        return started;
    }

    void Stop()
    {
        app.StopAsync().GetAwaiter().GetResult();
        app.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Wire.Dispose();
    }

    sealed class Asker : Component;
}
