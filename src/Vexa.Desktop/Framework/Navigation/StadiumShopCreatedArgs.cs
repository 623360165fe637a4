namespace Vexa.Desktop.Framework;

/// <summary>What the coach has just had built.</summary>
public sealed record StadiumShopCreatedArgs(IReadOnlyList<StadiumShop> BuiltShops) : INavigationArgs;
