namespace Vexa.Game.Services;

/// <summary>A kind of item of the backend's catalog; its custom data is JSON text.</summary>
public sealed record CatalogItem(string ItemId, string? CustomData, string ItemClass = "");
