using System.Globalization;
using VeskaTcg.Platform;
using VeskaTCG.Board;

namespace VeskaTCG.View;

/// <summary>How many life cards a side has left. The last one is red.</summary>
public sealed class LifeCounterView : Component
{
    static readonly Dictionary<PlayerSide, LifeCounterView> Instances = [];
    static readonly Color Safe = new(1, 0.86f, 0.92f);
    static readonly Color LastOne = new(1, 0.45f, 0.45f);

    // What the scene supplies.
    public PlayerSide Side { get; set; }
    public Label? CountText { get; set; }

    public static void Set(PlayerSide side, int count) => Find(side)?.Show(count);

    protected override void OnCreated() => Instances[Side] = this;

    protected override void OnDestroyed()
    {
        if (Instances.GetValueOrDefault(Side) == this) Instances.Remove(Side);
    }

    static LifeCounterView? Find(PlayerSide side)
    {
        if (Instances.GetValueOrDefault(side) is { } known && known.IsAlive()) return known;
        foreach (var counter in Scenes.FindAll<LifeCounterView>(includeInactive: true)) Instances[counter.Side] = counter;
        return Instances.GetValueOrDefault(side) is { } found && found.IsAlive() ? found : null;
    }

    void Show(int count)
    {
        if (count > 0) Node.Active = true;
        if (CountText is null) return;
        CountText.Text = count.ToString(CultureInfo.InvariantCulture);
        CountText.Color = count > 1 ? Safe : LastOne;
    }
}
