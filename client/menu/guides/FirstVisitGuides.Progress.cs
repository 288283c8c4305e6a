using VeskaTcg.Platform;

namespace VeskaTCG.Menu;

// How far each account has come, guide by guide.
public sealed partial class FirstVisitGuides
{
    string Key(string guide, string value) => $"QRX.Guides.v1.{account}.{guide}.{value}";

    Status StatusOf(string guide) => (Status)App.Preferences.GetInt(Key(guide, "status"));

    void Save(Status status)
    {
        if (active is null || navigationHint) return;
        App.Preferences.Set(Key(active, "step"), index);
        App.Preferences.Set(Key(active, "status"), (int)status);
        App.Preferences.Save();
    }

    enum Status
    {
        New = 0,
        Started = 1,
        Finished = 2,
        Skipped = 3,
    }
}
