namespace Vexa.Game.League;

/// <summary>Names and numbers that the player gives to his league from a file.</summary>
public static class RosterImport
{
    private const double VersionWithTeams = 0.9;
    private const double VersionWithAvatars = 0.91;
    private const int MaxJerseyNumber = 98;
    private const int MinTeamNameLength = 2;
    private const int MaxTeamNameLength = 31;

    private static readonly string[] StorylineNames = ["Zuzova", "Ostravel"];

    /// <summary>Renames the league's players and teams. What does not fit (numbers, lengths, pictures) is left out.</summary>
    public static void Apply(ImportData importData)
    {
        if (BasketballDataContainer.Instance.GetSeason() is not { } season)
        {
            return;
        }

        foreach (BasketballPlayer player in season.GetAllListPlayers())
        {
            ImportPlayer(player, importData);
        }

        if (importData.Version >= VersionWithTeams)
        {
            foreach (BasketballTeam team in season.ListTeams)
            {
                string name = importData.Teams?.GetValueOrDefault(team.city)?.Trim() ?? "";
                if (name.Length is >= MinTeamNameLength and <= MaxTeamNameLength)
                {
                    team.name = name;
                }
            }
        }

        Career.Save(withGameDays: false);
    }

    private static void ImportPlayer(BasketballPlayer player, ImportData importData)
    {
        string name = player.name;
        if (importData.Version >= VersionWithTeams && importData.Jerseys?.TryGetValue(name, out int number) == true && number is >= 0 and <= MaxJerseyNumber)
        {
            player.JerseyNumber = number;
        }

        if (importData.Version >= VersionWithAvatars && importData.Avatars?.GetValueOrDefault(name) is { } avatar && RegexUtilities.ValidateImageUrl(avatar))
        {
            player.AvatarUrl = avatar;
        }

        if (importData.Names?.GetValueOrDefault(name) is { Length: > 0 } newName && !IsStorylineName(name) && !IsStorylineName(newName))
        {
            player.name = newName;
        }
    }

    private static bool IsStorylineName(string name) => Array.Exists(StorylineNames, part => name.Contains(part, StringComparison.Ordinal));
}
