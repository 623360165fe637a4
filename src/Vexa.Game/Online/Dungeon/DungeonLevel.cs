/*
 * Keeps what is needed to build an opposing team: its name, its depth and a factor for each
 * player. GenerateTeam turns that into ten players, who all start from the one Rating that
 * StepIndex gives and are then named and scaled one by one. DungeonRun.BeginMatch asks for a team
 * at every match, so a second attempt meets new ids but the same names and factors.
 */
namespace Vexa.Game.Online;

/// <summary>A team that waits in a room.</summary>
[SavedRecord]
public sealed class DungeonLevel
{
    private const int PlayersCount = 10;
    private const int PositionsCount = 5;
    private const int MiddleStep = 21;
    /// <summary>
    /// The rating jumps at both borders: depth 20 gives 21 and 21 gives 33, 29 gives 45 and 30
    /// gives 62. RatingOfStars is therefore first passed here.
    /// </summary>
    private const int LateStep = 30;
    private const int RatingOfStars = 51;
    private const double LeastFactor = 0.8;
    private const double MostFactor = 1.1;
    private const int WeightOfFactor = 5;

    public string TeamName = "";
    public string TeamCity = "";
    public string TeamLogo = "";
    public string TeamColor = "";

    /// <summary>In the order of the team, like the factors.</summary>
    public List<string> ListPlayerNames = [];

    public List<DungeonLevelPlayerAdjuster> ListFactors = [];

    /// <summary>How deep it lies, which settles how good they are.</summary>
    public int StepIndex;

    /// <summary>Keeps a ladder.</summary>
    public bool IsBoss;

    /// <summary>Of every player, before his own factor.</summary>
    public int Rating => StepIndex switch
    {
        >= LateStep => (StepIndex + 1) * 2,
        >= MiddleStep => (StepIndex + 1) * 3 / 2,
        _ => StepIndex + 1,
    };

    public static DungeonLevelPlayerAdjuster GenerateAdjusters() => new() { Factor = (float)RandomExtension.NextDouble(LeastFactor, MostFactor) };

    /// <summary>
    /// Ten factors from 0.8 to 1.1 add up to between 40 and 55; the score of a run counts a
    /// hundredth of it.
    /// </summary>
    public float GetOverallDifficultyFactor() => ListFactors.Sum(adjuster => adjuster.Factor * WeightOfFactor);

    public BasketballTeam GenerateTeam()
    {
        BasketballTeam team = new(TeamCity, TeamName, TeamColor) { Id = RandomExtension.GenerateShortId(), Logo = TeamLogo };
        team.ListPlayers.Clear();
        for (int i = 0; i < PlayersCount; i++)
        {
            team.AddNewPlayer(CreatePlayer(i));
        }

        team.OrganizePositions();
        return team;
    }

    private BasketballPlayer CreatePlayer(int index)
    {
        // Indexes 0 to 4 and 5 to 9 each run once through the positions, so every position gets
        // two players.
        CompactPlayer compact = new() { Position = index % PositionsCount, Level = Rating < RatingOfStars ? SportsPlayer.PlayerLevelNormal : SportsPlayer.PlayerLevelAllStar };
        compact.SetAllStatsToX(Rating);
        BasketballPlayer player = CompactPlayer.CreatePlayer(compact);
        player.CurrentContract = new SportsContract();
        player.GenerateNewId();
        player.Gender = SportsPlayer.GenderMale;
        // The list may be shorter than the team: whoever is past its end keeps the name he was
        // created with.
        if (index < ListPlayerNames.Count)
        {
            (player.Name, player.Nickname) = (ListPlayerNames[index], "");
        }

        if (index < ListFactors.Count)
        {
            Adjust(player, ListFactors[index].Factor);
        }

        return player;
    }

    private static void Adjust(BasketballPlayer player, double factor)
    {
        player.BaseFieldGoalPercentage *= factor;
        player.Base3FieldGoalPercentage *= factor;
        player.BaseDefenseReboundsPerGame *= factor;
        player.BaseOffenseReboundsPerGame *= factor;
        player.BaseAssistsPerGame *= factor;
        // Only whole points count, so 33 with a factor of 0.9 gives 29.
        player.DefenseRating = (factor * player.DefenseRating).TruncateToInt();
    }

    /// <summary>How much stronger or weaker one player is than his team.</summary>
    [SavedRecord]
    public sealed class DungeonLevelPlayerAdjuster
    {
        public float Factor = 1;
    }
}
