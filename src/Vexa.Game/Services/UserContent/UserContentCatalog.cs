namespace Vexa.Game.Services;

/// <summary>The user-made content that comes with the game; each item's file bears its id.</summary>
public sealed class UserContentCatalog
{
    public List<UserContentItem> ListItems = [];
}
