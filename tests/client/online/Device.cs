using System.Reflection;
using System.Runtime.Loader;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>
/// A second device in this process: the whole game once more, with a clock, a scene tree and card numbers of its own.
/// What both sides say to each other can only be made of the types that they share, such as texts.
/// </summary>
public sealed class Device() : AssemblyLoadContext("Device", isCollectible: false)
{
    static readonly string[] Own = ["VeskaTcg.Engine", "VeskaTcg.Platform", "VeskaTcg.Client", "VeskaTcg.Client.Tests"];

    /// <summary>A method of that device's own <see cref="OnlinePlayer"/>.</summary>
    public T Get<T>(string method) where T : Delegate =>
        Load(typeof(OnlinePlayer).Assembly.GetName())!.GetType(typeof(OnlinePlayer).FullName!)!.GetMethod(method)!.CreateDelegate<T>();

    protected override Assembly? Load(AssemblyName name) =>
        Own.Contains(name.Name) ? Assemblies.FirstOrDefault(loaded => loaded.GetName().Name == name.Name)
            ?? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll"))
        : null;
}
