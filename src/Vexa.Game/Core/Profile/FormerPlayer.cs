namespace Vexa.Game.Core;

/// <summary>Whom a coach was while he played: he keeps that face, and coaches since then.</summary>
[SavedRecord]
public sealed class FormerPlayer
{
    public string Id = "";

    /// <summary>His portrait, as players have one; empty for the face that he was born with.</summary>
    public string Avatar = "";

    public bool IsFemale;

    /// <summary>When he stopped.</summary>
    public int Age;

    /// <summary>The career's last season as a player, from 1.</summary>
    public int LastSeason;

    /// <summary>For reading a stored record.</summary>
    public FormerPlayer()
    {
    }

    public FormerPlayer(SportsPlayer player, int season)
    {
        (Id, IsFemale, Age, LastSeason) = (player.Id, player.IsFemale(), player.Age, season);
        Avatar = DataContainer.Instance.GetAvatarText(player);
    }
}
