namespace VeskaTcg.Backend;

/// <summary>What came with the game. The service tells the same until its data folder has a file of that name.</summary>
static class Shipped
{
    public const string Meta = "meta.json";
    public const string Progress = "progress.json";

    public static IResult Answer(string name) => Results.Text(Text(name), "application/json");

    public static string Text(string name)
    {
        using var reader = new StreamReader(typeof(Shipped).Assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
