namespace VeskaTcg.Platform;

/// <summary>The player's settings, each under a key. What is set counts at once and is kept with Save.</summary>
public interface IPreferences
{
    bool Has(string key);

    int GetInt(string key, int otherwise = 0);

    float GetFloat(string key, float otherwise = 0);

    string GetText(string key, string otherwise = "");

    void Set(string key, int value);

    void Set(string key, float value);

    void Set(string key, string value);

    void Remove(string key);

    void Clear();

    void Save();
}
