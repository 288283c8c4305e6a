using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTcg.Tests.Client.View;

/// <summary>An empty board layer on which panels stand, with routines that nobody else drives.</summary>
sealed class PanelTable
{
    readonly Driver driver;

    public PanelTable()
    {
        GameFiles.Begin(new());
        CardCatalog.EnsureLoaded();
        Layer = new("Board") { Size = new(1920, 1080) };
        Layer.Add<Canvas>();
        driver = Layer.Add<Driver>();
    }

    public Node Layer { get; }

    public static CardInstance Card(string number = "qSD01-003") => new() { Definition = CardCatalog.ByNumber(number)! };

    public static List<CardInstance> Cards(int count, string number = "qSD01-003") => [.. Enumerable.Range(0, count).Select(_ => Card(number))];

    public Routine Run(IEnumerator body) => driver.StartRoutine(body);

    sealed class Driver : Component;
}
