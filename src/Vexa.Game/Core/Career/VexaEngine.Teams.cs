/*
 * Moves the coach or the franchise player to another club and applies imported names, numbers and
 * pictures to the league. ChangeTeamInCareerMode swaps the coaches' names, carries training points
 * over, lets TakeRivalAlong rearrange the rivalries, then saves and sends the messages.
 * ChangeTeamInFranchiseMode moves one player between rosters and leaves saving to its caller.
 * ImportRostersData runs ImportPlayer on each player, then renames teams, and saves once at the
 * end.
 */
namespace Vexa.Game.Core;

/// <summary>Coaches and franchise players who change clubs, and imported names.</summary>
public static partial class VexaEngine
{
    /// <summary>
    /// Import data below 0.9 can change only player names; from 0.9 jerseys and team names count
    /// too, and from 0.91 also avatars.
    /// </summary>
    private const double VersionWithTeams = 0.9;
    private const double VersionWithAvatars = 0.91;
    private const int MaxJerseyNumber = 98;
    private const int MinTeamNameLength = 2;
    private const int MaxTeamNameLength = 31;

    private static readonly string[] StorylineNames = ["Zuzova", "Ostravel"];

    /// <summary>The coach takes over another club of the league. He keeps his training points; his old club gets a new coach.</summary>
    public static void ChangeTeamInCareerMode(BasketballSeason season, BasketballTeam coachTeam, BasketballTeam newTeam)
    {
        DataContainer container = DataContainer.Instance;
        FrontOfficeEngine.GetInstance().ChangeTeamInCareerMode();
        BasketVexaEngine.ChangeTeamInCareerMode(season, coachTeam, newTeam);
        container.SaveMinorTeam();
        container.ClearListRetiredPlayers();
        // Kept before the next line overwrites it, since the old club may need this name.
        string replacedCoach = newTeam.coachName;
        newTeam.coachName = coachTeam.coachName;
        // Adds the difference, which may be negative: with 30 points at the old club and 50 at the
        // new one, it adds -20 and leaves 30.
        newTeam.AddTrainingPoints(coachTeam.TrainingPoints - newTeam.TrainingPoints);
        // Moving to the rival's club makes the two coaches trade places; otherwise the old club
        // gets a generated name. The rival is compared before TakeRivalAlong can replace it.
        coachTeam.coachName = newTeam.id == coachTeam.rivalTeamId ? replacedCoach : GameAssets.Get<ProceduralTextMetadata>().ListLastNames.GenerateText();
        TakeRivalAlong(season, coachTeam, newTeam);
        // Comes before the save, which looks up the coach's club by his team id for the entry in
        // the list of saves.
        container.GetPlayer()?.ChangeTeamInCareerMode(newTeam.id);
        SaveSeasonAndPlayer(season, false);
        Career.Inbox.SendNewCoachTeamWelcomeCareerModeMessage(coachTeam, newTeam);
        Career.Inbox.SendCoachChangedTeamCareerModeMessage(coachTeam, newTeam);
    }

    /// <summary>The franchise player moves to another club, with the larger of the two clubs' skill points. The caller saves.</summary>
    public static void ChangeTeamInFranchiseMode(BasketballSeason season, MyFranchisePlayer franchisePlayer, BasketballTeam coachTeam, BasketballTeam newTeam)
    {
        // A player missing from the season leaves both clubs untouched.
        if (season.GetPlayerById(franchisePlayer.PlayerId) is not { } player)
        {
            return;
        }

        coachTeam.RemoveGivenPlayers<BasketballPlayer>([player]);
        newTeam.AddNewPlayer(player, false);
        // Brings the new club to zero first, then up to the old club's amount: 40 against 70
        // becomes 0, then 70. An equal or larger amount stays.
        if (newTeam.SkillPoints < coachTeam.SkillPoints)
        {
            newTeam.AddSkillPoints(-newTeam.SkillPoints, true);
            newTeam.AddSkillPoints(coachTeam.SkillPoints, true);
        }

        MyPlayerEngine.GetInstance().ProlongateContract(newTeam, false);
        DataContainer.Instance.GetPlayer()?.ChangeTeamInCareerMode(newTeam.id);
    }

    /// <summary>Renames the league's players and teams. What does not fit (numbers, lengths, pictures) is left out.</summary>
    public static void ImportRostersData(ImportData importData)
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
                // Teams are matched by city, not by current name. A missing entry becomes an empty
                // string, which the minimum length rejects, and spaces at the ends do not count
                // towards the length.
                string name = importData.Teams?.GetValueOrDefault(team.city)?.Trim() ?? "";
                if (name.Length is >= MinTeamNameLength and <= MaxTeamNameLength)
                {
                    team.name = name;
                }
            }
        }

        SaveSeasonAndPlayer(season, false);
    }

    /// <summary>The rival writes to the coach, wherever he works. Only when one takes over the other's club do the two change places.</summary>
    private static void TakeRivalAlong(BasketballSeason season, BasketballTeam coachTeam, BasketballTeam newTeam)
    {
        // With the old club A, its rival R and the new club N, R and N become each other's rivals
        // and A is given no particular one. If R is N, or A has no rival in this season, nothing
        // changes.
        if (season.GetTeamById(coachTeam.rivalTeamId) is { } rival && rival != newTeam)
        {
            coachTeam.CreateNewRival(null);
            newTeam.CreateNewRival(rival.id);
            rival.CreateNewRival(newTeam.id);
        }
    }

    private static void ImportPlayer(BasketballPlayer player, ImportData importData)
    {
        // The name before any renaming is the key for jersey, avatar and new name alike.
        string name = player.name;
        if (importData.Version >= VersionWithTeams && importData.Jerseys?.TryGetValue(name, out int number) == true && number is >= 0 and <= MaxJerseyNumber)
        {
            player.JerseyNumber = number;
        }

        if (importData.Version >= VersionWithAvatars && importData.Avatars?.GetValueOrDefault(name) is { } avatar && RegexUtilities.ValidateImageUrl(avatar))
        {
            player.AvatarUrl = avatar;
        }

        // Storyline characters keep their names, and no other player can be given one of theirs.
        if (importData.Names?.GetValueOrDefault(name) is { Length: > 0 } newName && !IsStorylineName(name) && !IsStorylineName(newName))
        {
            player.name = newName;
        }
    }

    /// <summary>
    /// A match anywhere in the full name counts, and case matters.
    /// </summary>
    private static bool IsStorylineName(string name) => Array.Exists(StorylineNames, part => name.Contains(part, StringComparison.Ordinal));
}
