namespace Vexa.Game.Services;

/// <summary>A draft class, a set of names or a whole league that somebody has made.</summary>
[SavedRecord]
public sealed class UserContentItem
{
    public const string NamesTag = "Names";
    public const string RostersTag = "Full rosters";
    public const string DraftTag = "Draft class";

    public int Id;

    /// <summary>What it is: one of the three tags.</summary>
    public string Tag = "";

    public string Name = "";
    public string Description = "";

    /// <summary>Empty when the player has brought it along himself.</summary>
    public string Creator = "";
}
