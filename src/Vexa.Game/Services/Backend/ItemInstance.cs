namespace Vexa.Game.Services;

/// <summary>An item that the user owns at the backend.</summary>
public sealed record ItemInstance(string ItemInstanceId, string ItemId, string ItemClass = "");
