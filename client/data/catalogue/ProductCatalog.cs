/*
 * Answers from two tables filled together from one JSON file: products by handle, and the handles
 * of each card. All and For go through EnsureLoaded, which reads the file once and keeps the
 * result, even an empty one, until Reset.
 */
using System.Text.Json;
using VeskaTcg.Platform;

namespace VeskaTCG.Data;

/// <summary>Which products of the card game a card comes in.</summary>
public static class ProductCatalog
{
    static Dictionary<string, Product>? byHandle;
    static readonly Dictionary<string, List<string>> byCard = [];

    /// <summary>In the order of the file: the newest first.</summary>
    public static IReadOnlyCollection<Product> All => EnsureLoaded().Values;

    /// <summary>
    /// The load must come before byCard is looked at, since only Read fills it. Handles that name
    /// no known product are dropped, and an unknown or empty card number gives an empty list.
    /// </summary>
    public static List<Product> For(string? cardNumber)
    {
        var products = EnsureLoaded();
        return string.IsNullOrEmpty(cardNumber) || !byCard.TryGetValue(cardNumber, out var handles)
            ? []
            : handles.Select(handle => products.GetValueOrDefault(handle)).OfType<Product>().ToList();
    }

    /// <summary>Forgets the file, so that the next question reads it again.</summary>
    internal static void Reset()
    {
        byHandle = null;
        byCard.Clear();
    }

    static Dictionary<string, Product> EnsureLoaded()
    {
        if (byHandle is not null) return byHandle;
        // Set before reading, so a missing or broken file leaves an empty or partly filled table
        // and isn't tried again at every question.
        byHandle = [];
        try
        {
            Read(byHandle);
        }
        catch (Exception error)
        {
            Log.Warning("[Productos] No se pudo leer el catálogo de cartas/productos: " + error.Message);
        }
        return byHandle;
    }

    static void Read(Dictionary<string, Product> products)
    {
        // The first name that exists wins: products.json is read only when card_products.json is
        // absent.
        var path = new[] { "card_products.json", "products.json" }.Select(name => Path.Combine(App.Folders.Content, name)).FirstOrDefault(StreamingFiles.Exists);
        if (path is null || JsonSerializer.Deserialize<ProductFile>(StreamingFiles.ReadAllText(path)) is not { } file) return;
        foreach (var product in file.products ?? [])
            if (product?.handle is { } handle) products[handle] = product;
        // A card listed twice keeps its last list; one without a list gets an empty one.
        foreach (var entry in file.cards ?? [])
            if (entry?.card is { } card) byCard[card] = entry.products ?? [];
    }

    /// <summary>A product as the file writes it.</summary>
    public sealed class Product
    {
        /// <summary>
        /// The lower-case names are those of the JSON: the serializer matches them by exact case
        /// unless told otherwise, so renaming one would leave it null.
        /// </summary>
        public string? handle { get; set; }
        public string? code { get; set; }
        public string? title { get; set; }
        public string? url { get; set; }
        public string? image { get; set; }
    }

    sealed class ProductFile
    {
        public List<Product?>? products { get; set; }
        public List<CardEntry?>? cards { get; set; }
    }

    sealed class CardEntry
    {
        public string? card { get; set; }
        public List<string>? products { get; set; }
    }
}
