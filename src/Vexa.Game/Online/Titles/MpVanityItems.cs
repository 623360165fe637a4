namespace Vexa.Game.Online;

/// <summary>The wallpapers of the online side, in the order in which they are offered.</summary>
public sealed class MpVanityItems
{
    public List<MpVanityItem> ListBackgroundItems { get; init; } = [];

    public MpVanityItem? GetBackgroundById(int id) => ListBackgroundItems.Find(item => item.Id == id);
}
