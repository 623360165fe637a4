using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>What the player posts for others to see.</summary>
public sealed partial class BackendAccount
{
    /// <summary>The one board on which a value may fall.</summary>
    public const string MyPlayerEloBoard = "myPlayerRankedelo";

    /// <summary>Of whole careers as one player.</summary>
    public const string MyPlayerScoreBoard = "myPlayerScore";

    /// <summary>Of seasons with a coached university.</summary>
    public const string CollegeBoard = SeasonScoreBoard + "_college";

    private const string SeasonScoreBoard = "season_score";
    private const string DungeonBoard = "mp_dungeon";
    private const int EntriesCount = 25;
    private const int MostSeasonScore = 1500;
    private const int MostGameScore = 199;
    private const int MostPoints = 81;
    private const int MostRebounds = 40;
    private const int MostAssists = 24;

    /// <summary>The boards in the order in which they are shown.</summary>
    public static readonly IReadOnlyList<string> LeaderboardIds =
    [
        SeasonScoreBoard,
        SeasonScoreBoard + "_hard",
        SeasonScoreBoard + "_extreme",
        "most_points_game",
        "player_most_points_game",
        "player_most_rebounds_game",
        "player_most_assists_game",
    ];

    private int[]? lastGameStatsUpdateCache;
    private string? lastProfileDataCache;
    private string? lastUploadedAvatarUrlCache;
    private int lastMyPlayerPostedScore;

    /// <summary>The player among those just above and below him; nothing when the board can't be had.</summary>
    public async Task<IReadOnlyList<LeaderboardEntry>?> LoadLeaderboard(string statistic) =>
        IsLoggedIn ? await Ask(() => Backend.GetLeaderboardAroundPlayer(statistic, EntriesCount)) : null;

    /// <summary>
    /// Posts the records of a live match, unless the last ones posted were at least as good, and the team as others see it, when it has changed.
    /// </summary>
    public void PostGameStatsOnLeaderboard(SportsTeam team, int gameScore, int mostPoints, int mostAssists, int mostRebounds)
    {
        if (!IsLoggedIn)
        {
            return;
        }

        int[] records =
        [
            Math.Min(gameScore, MostGameScore), Math.Min(mostPoints, MostPoints), Math.Min(mostRebounds, MostRebounds), Math.Min(mostAssists, MostAssists),
        ];
        if (lastGameStatsUpdateCache is not { } posted || posted.Zip(records).Any(pair => pair.First < pair.Second))
        {
            lastGameStatsUpdateCache = records;
            _ = PostOrForget(() => Backend.UpdatePlayerStatistics(LeaderboardIds.Skip(3).Zip(records).ToDictionary()));
        }

        PostTeam(team);
    }

    /// <summary>Posts a season's score on the ranking of its difficulty.</summary>
    public void PostSeasonScoreOnLeaderboard(int score, string suffix) => Post(SeasonScoreBoard + suffix, Math.Min(score, MostSeasonScore));

    public void PostMyPlayerScoreOnLeaderboard(int score)
    {
        if (IsLoggedIn && score >= lastMyPlayerPostedScore)
        {
            lastMyPlayerPostedScore = score;
            Post(MyPlayerScoreBoard, score);
        }
    }

    public void PostMyPlayerEloOnLeaderboard(int rating) => Post(MyPlayerEloBoard, Math.Max(rating, 0));

    public void PostDungeonScore(int score) => Post(DungeonBoard, Math.Max(score, 0));

    private void Post(string board, int value)
    {
        if (IsLoggedIn)
        {
            _ = Try(() => Backend.UpdatePlayerStatistics(new Dictionary<string, int> { [board] = value }));
        }
    }

    private void PostTeam(SportsTeam team)
    {
        Dictionary<string, string> profile = new()
        {
            ["teamId"] = team.Id,
            ["teamName"] = team.Name,
            ["teamCity"] = team.City,
            ["teamLogo"] = team.Logo,
            ["teamColor"] = team.Color,
            ["trainingPoints"] = team.TrainingPoints.ToString(CultureInfo.InvariantCulture),
            [TeamGamerTagEntry] = GetGamerTag() ?? "",
        };
        string profileText = string.Join('/', profile.Values);
        if (profileText != lastProfileDataCache)
        {
            lastProfileDataCache = profileText;
            _ = PostOrForget(() => Backend.UpdateUserData(profile));
        }

        string avatar = new TeamAvatar(team.City, team.Name, team.Color, team.Logo).ToString();
        if (avatar != lastUploadedAvatarUrlCache)
        {
            lastUploadedAvatarUrlCache = avatar;
            _ = PostOrForget(() => Backend.UpdateAvatarUrl(avatar));
        }
    }

    /// <summary>What didn't arrive goes out again with the next match.</summary>
    private async Task PostOrForget(Func<Task> post)
    {
        if (!await Try(post))
        {
            ForgetPosted();
        }
    }

    /// <summary>The first posts after a login always go out.</summary>
    private void ForgetPosted()
    {
        lastGameStatsUpdateCache = null;
        lastProfileDataCache = null;
        lastUploadedAvatarUrlCache = null;
    }
}
