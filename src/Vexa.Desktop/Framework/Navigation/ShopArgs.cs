namespace Vexa.Desktop.Framework;

/// <summary>The shop; also the product that it returns to the screen that opened it.</summary>
public sealed class ShopArgs : INavigationArgs
{
    public ShopArgs()
    {
    }

    public ShopArgs(string productId) => ProductId = productId;

    public ShopArgs(string? productId, string origin) => (ProductId, Origin) = (productId, origin);

    /// <summary>The product to offer at once.</summary>
    public string? ProductId { get; }

    /// <summary>The shop closes after a purchase and hands the product back.</summary>
    public bool ShouldReturnResult { get; init; }

    /// <summary>The place that opened the shop.</summary>
    public string Origin { get; } = "unknown";
}
