namespace VeskaTcg.Tools.CardPress;

/// <summary>Where rows and recipes lie: in "content", here or further up, or else in the checkout that this program was built in.</summary>
static class ContentFolder
{
    public static string? Find() => FindFrom(Directory.GetCurrentDirectory()) ?? FindFrom(AppContext.BaseDirectory);

    static string? FindFrom(string start)
    {
        for (var folder = new DirectoryInfo(start); folder is not null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (File.Exists(Path.Combine(content, "portraits.json")))
                return content;
        }

        return null;
    }
}
