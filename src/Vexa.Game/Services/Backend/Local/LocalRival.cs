namespace Vexa.Game.Services;

/// <summary>One of the other players whom the servers of this computer know. He is drawn once and then kept, because players have friends among them.</summary>
[SavedRecord]
internal sealed record LocalRival(string Id, string GamerTag, string CoachName, TeamAvatar Team, Dictionary<string, int> Statistics)
{
    /// <summary>As the studio's server shows him.</summary>
    public StudioUser ToUser() => new()
    {
        Id = Id,
        GamerTag = GamerTag,
        Name = CoachName,
        TeamCity = Team.City,
        TeamName = Team.Name,
        TeamColor = Team.Color,
        TeamLogo = Team.Logo,
    };
}
