namespace Vexa.Game.League;

/// <summary>Names and numbers that the player gives to his league from a file.</summary>
public static class RosterImport
{
    private const double VersionWithTeams = 0.9;
    private const double VersionWithAvatars = 0.91;
    private const double VersionWithLogos = 0.93;
    private const int MaxJerseyNumber = 99;
    private const int MinTeamNameLength = 2;
    private const int MaxNameLength = 31;

    private static readonly string[] StorylineNames = ["Zuzova", "Ostravel"];

    /// <summary>The clubs that the file brings an emblem for, if the game may fetch it.</summary>
    public static List<ImportData.ImportTeam> ListLogos(ImportData importData) =>
        importData.Version >= VersionWithLogos ? [.. (importData.TeamsData ?? []).Where(team => team is not null && RegexUtilities.ValidateImageUrl(team.CustomLogo))] : [];

    /// <summary>Renames the league's players and teams, but none that somebody has named himself. What does not fit (numbers, lengths, pictures) is left out.</summary>
    public static void Apply(ImportData importData)
    {
        if (BasketballDataContainer.Instance.GetSeason() is not { } season)
        {
            return;
        }

        foreach (BasketballPlayer player in season.GetEveryone())
        {
            ImportPlayer(player, importData);
        }

        if (importData.Version >= VersionWithTeams)
        {
            foreach (BasketballTeam team in season.ListTeams.Where(team => !team.HasChosenName))
            {
                string name = Strings.CleanInput(importData.Teams?.GetValueOrDefault(team.City) ?? "");
                if (name.Length is >= MinTeamNameLength and <= MaxNameLength)
                {
                    team.Name = name;
                }
            }
        }

        DataContainer.Instance.SaveMinorTeam();
        Career.Save(withGameDays: false);
    }

    private static void ImportPlayer(BasketballPlayer player, ImportData importData)
    {
        string name = player.Name;
        if (importData.Version >= VersionWithTeams && importData.Jerseys?.TryGetValue(name, out int number) == true && number is >= 0 and <= MaxJerseyNumber)
        {
            PlayerNaming.GiveNumber(player, number);
        }

        if (importData.Version >= VersionWithAvatars && importData.Avatars?.GetValueOrDefault(name) is { } avatar && RegexUtilities.ValidateImageUrl(avatar))
        {
            player.AvatarUrl = avatar;
        }

        if (!player.HasChosenName
            && !MyPlayerEngine.IsFranchisePlayer(player)
            && Strings.CleanInput(FindName(importData, name) ?? "") is { Length: > 0 and <= MaxNameLength } newName
            && !IsStorylineName(name)
            && !IsStorylineName(newName))
        {
            PlayerNaming.GiveName(player, newName);
        }
    }

    /// <summary>By the whole name, or by the surname in it when an earlier file has put something before that.</summary>
    private static string? FindName(ImportData importData, string name) =>
        importData.Names?.GetValueOrDefault(name) ?? (name.Split(' ', 2) is [_, string rest] ? FindName(importData, rest) : null);

    private static bool IsStorylineName(string name) => Array.Exists(StorylineNames, part => name.Contains(part, StringComparison.Ordinal));
}
