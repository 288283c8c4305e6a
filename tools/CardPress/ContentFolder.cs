namespace VeskaTcg.Tools.CardPress;

/// <summary>Where rows and recipes lie: in "content", here or further up.</summary>
static class ContentFolder
{
    public static string? Find()
    {
        for (var folder = new DirectoryInfo(Directory.GetCurrentDirectory()); folder is not null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (File.Exists(Path.Combine(content, "portraits.json")))
                return content;
        }

        return null;
    }
}
