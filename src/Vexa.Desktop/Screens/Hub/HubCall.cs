using Material.Icons;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>Something on the hub that waits for the coach, and the screen where he can see to it.</summary>
public sealed record HubCall(MaterialIconKind Icon, string Title, string Text, Type Screen, INavigationArgs? Args = null)
{
    /// <summary>What opens first, if anything does.</summary>
    public ShoppingPlayerProfile.FanhoodStep? Offer { get; init; }
}
