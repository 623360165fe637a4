/*
 * Gathers one simulated year as plain records and sums it up in a few lines for the console.
 * SeasonReport holds the lists, and the other records are their rows. Teams are linked by id: the
 * coach's club, the champion and the sides of a series are looked up in Teams. Describe and
 * DescribeCoach work from what has been filled in so far, so they belong at the end of the year,
 * after Teams and Playoffs are set.
 */
using System.Globalization;
using System.Text.Json.Serialization;

namespace Vexa.Sim;

/// <summary>One year of the league: games, teams, players, and what moved between them.</summary>
public sealed record SeasonReport(int Year)
{
    public long ElapsedMs { get; set; }
    /// <summary>
    /// Without a setter, this list can only be added to, while those with one, like Teams, can also
    /// be replaced whole.
    /// </summary>
    public List<GameReport> Games { get; } = [];
    public List<TeamReport> Teams { get; set; } = [];
    public List<PlayerReport> Players { get; set; } = [];

    /// <summary>Baseball's players.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public List<BatterReport>? Batters { get; set; }

    /// <summary>
    /// Null means that the sport has no such players, and the JSON then lacks the property; an
    /// empty list would still be written.
    /// </summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public List<PitcherReport>? Pitchers { get; set; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public List<FootballerReport>? Footballers { get; set; }

    /// <summary>
    /// The order matters: Champion takes the last series for the final.
    /// </summary>
    public List<SeriesReport> Playoffs { get; set; } = [];
    public List<TradeReport> Trades { get; } = [];
    public List<AwardReport> Awards { get; } = [];
    public int Injuries { get; set; }
    public List<DraftReport> Draft { get; } = [];
    public PointsReport? Points { get; set; }
    public MinorTeamReport? MinorTeam { get; set; }

    /// <summary>The coach's club.</summary>
    public string CoachTeam { get; set; } = "";

    /// <summary>
    /// Worked out from Teams on each call, so it is 0 until the coach's club is among them.
    /// </summary>
    [JsonIgnore]
    public int CoachWins => Teams.Find(team => team.Id == CoachTeam)?.Wins ?? 0;

    [JsonIgnore]
    public bool IsCoachChampion => Champion == CoachTeam;

    /// <summary>
    /// The id of the final's winner, or empty without any series. The second side is taken unless
    /// the first has more wins, so the answer means something only once the final is over.
    /// </summary>
    private string Champion => Playoffs.LastOrDefault() is not { } final ? "" : final.FirstWins > final.SecondWins ? final.First : final.Second;

    /// <summary>One line for the console.</summary>
    /// <param name="sport">Names the best players.</param>
    public string Describe(SimulatedSport sport)
    {
        // Null without teams; the line below then leaves the name and the record blank.
        TeamReport? best = Teams.MaxBy(team => team.Wins);
        // Both scores of each regular game are added, averaged and halved to get one team's
        // points: 110-100 and 90-80 make 210 and 170, on average 190, so 95.0. Without such games
        // it is 0.
        double points = Games.Where(game => game.Phase == "regular").Select(game => game.HomeScore + game.VisitorScore).DefaultIfEmpty().Average() / 2;
        return string.Create(CultureInfo.InvariantCulture,
            $"Year {Year}: {Teams.Find(team => team.Id == Champion)?.Name} win the title, {best?.Name} the most games ({best?.Wins}-{best?.Losses}); {sport.DescribeSeason(this)}, a team {points:0.0}; {ElapsedMs} ms");
    }

    /// <summary>What the coach has won, earned, spent and built.</summary>
    public string DescribeCoach()
    {
        TeamReport? team = Teams.Find(team => team.Id == CoachTeam);
        // Missing points or a missing minor team leave an empty line instead of failing.
        return $"  coach  {team?.Wins}-{team?.Losses}{(IsCoachChampion ? ", champion" : "")}\n{Points?.Describe()}\n{MinorTeam?.Describe()}";
    }
}

/// <summary>
/// Phase decides what counts: only games marked "regular" enter the average in Describe.
/// </summary>
public sealed record GameReport(int Day, string Phase, string Home, string Visitor, int HomeScore, int VisitorScore, List<int[]> Periods, int Steps)
{
    /// <summary>Football's, of the home team and of the visitors.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public int[]? Runs { get; init; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public int[]? Passes { get; init; }
}

/// <summary>
/// Id is what CoachTeam and the sides of a series refer to; Name is only for showing.
/// </summary>
public sealed record TeamReport(string Id, string Name, int Conference, int Wins, int Losses, int Elo, double Payroll, double Budget, int Players);

public sealed record PlayerReport(
    string Id, string Name, string Team, int Age, int Position, int Rating, int Level, double Salary, int Games, int Starts, int Points, int Rebounds,
    int Assists, int Steals, int Blocks, int TwoMade, int TwoTried, int ThreeMade, int ThreeTried, int FreeMade, int FreeTried);

public sealed record BatterReport(
    string Id, string Name, string Team, int Age, string Position, int Rating, int Level, double Salary, int Games, int AtBats, int Runs, int Hits,
    int Doubles, int Triples, int Homeruns, int Rbi, int Walks, int Strikeouts, int Steals, int StealsTried);

public sealed record PitcherReport(
    string Id, string Name, string Team, int Age, string Position, int Rating, int Level, double Salary, int Games, double Innings, int Wins, int Losses,
    int Saves, int Runs, int UnearnedRuns, int Hits, int Homeruns, int Walks, int Strikeouts);

public sealed record FootballerReport(
    string Id, string Name, string Team, int Age, int Position, int Rating, int Level, double Salary, int Games, int Score, int Passes, int PassesMade, int PassingYards,
    int PassingTouchdowns, int Interceptions, int Sacked, int Runs, int RushingYards, int RushingTouchdowns, int Targets, int Catches, int ReceivingYards,
    int ReceivingTouchdowns, int Sacks, int Tackles, int FieldGoals, int FieldGoalsMade, int Punts);

/// <summary>
/// The pairing is fixed when the series is created, while the wins can be set later and start at 0.
/// </summary>
public sealed record SeriesReport(int Round, string First, string Second)
{
    public int FirstWins { get; set; }
    public int SecondWins { get; set; }
}

public sealed record TradeReport(int Day, string First, string Second, List<string> FirstPlayers, List<string> SecondPlayers);

public sealed record AwardReport(int Day, int Code, string Player);

/// <summary>
/// Player can be null, so a reader has to expect a pick without a name.
/// </summary>
public sealed record DraftReport(int Pick, string Team, string? Player, int Age, int Rating);
