using System.Text.Json;

namespace VeskaTcg.Tools.CardPress.Cards;

/// <summary>What a set of cards is sold as.</summary>
/// <param name="Title">The expansion that its cards name: "Booster: Open Stage".</param>
sealed record Product(string Code, string Title, string Image)
{
    public static List<Product> Load(string content) =>
        JsonSerializer.Deserialize<List<Product>>(File.ReadAllBytes(Path.Combine(content, "products.json")), JsonSerializerOptions.Web) ?? [];
}
