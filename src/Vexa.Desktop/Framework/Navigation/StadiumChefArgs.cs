namespace Vexa.Desktop.Framework;

/// <summary>One of the stadium's chefs.</summary>
public sealed record StadiumChefArgs(StadiumChef Chef) : INavigationArgs;
