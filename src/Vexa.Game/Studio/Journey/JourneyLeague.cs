using System.Globalization;

namespace Vexa.Game.Studio;

/// <summary>
/// A season of the regatta as it stands now. Twelve clubs meet each other three times in 33 days. Every result follows from the day, the clubs
/// and what the player has had trained before it, so the league has always moved on when somebody looks.
/// </summary>
internal sealed class JourneyLeague
{
    public const int DaysOfSeason = 33;

    private const int FirstGameHour = 10;
    private const int HoursApart = 2;
    private const int HoursOfGame = 2;
    private const int CandidatesCount = 5;
    private const int WeightOfTeam = JourneyCrew.StartersCount + JourneyCrew.PlayersCount;

    /// <summary>In points, before luck: the best still lose about one game in ten.</summary>
    private const double MostLead = 15;

    /// <summary>So much better, in ratings, a trained club becomes before the other coaches notice it.</summary>
    private const double UnnoticedHead = 1;

    /// <summary>What the other coaches make up of the rest.</summary>
    private const double LeastZeal = 0.55;

    private const double MostZeal = 0.75;

    private readonly int season;

    /// <summary>The other coaches answer to what is trained.</summary>
    private readonly bool hasRivals;
    private readonly List<JourneyTeam> teams = [.. GameAssets.Get<JourneyClubs>().ListTeams.Select(RecordCopy.Of)];
    private readonly Dictionary<string, List<JourneyPlayer>> rosters = [];
    private readonly ILookup<string, JourneyTraining> trainings;

    /// <summary>The latest first, without those that are still to come.</summary>
    private readonly List<(int Day, JourneyScore Score)> played = [];

    private readonly List<JourneyScore> coming = [];

    /// <summary>The club for which most was done before a day.</summary>
    private (int Day, string? Club, double Head) favorite;

    private JourneyLeague(JourneyRecord record, int season)
    {
        this.season = season;
        hasRivals = season >= record.FirstSeasonOfRivals;
        trainings = record.Trainings.ToLookup(training => training.PlayerId);
        JourneyCrew crew = new(record, trainings);
        teams.ForEach(team => rosters[team.TeamId] = crew.List(team, season));

        double now = TimeUtils.GetCurrentTimestamp();
        for (int day = 0; day < DaysOfSeason && FirstDay + day <= StudioClock.Today; day++)
        {
            PlayDay(day, now);
        }

        played.Reverse();
    }

    public static int ThisSeason => StudioClock.Today / DaysOfSeason;

    /// <summary>From 0.</summary>
    private static int Today => StudioClock.Today % DaysOfSeason;

    private int FirstDay => season * DaysOfSeason;

    private IEnumerable<JourneyPlayer> Players => rosters.Values.SelectMany(roster => roster);

    public static JourneyLeague Open(JourneyRecord record) => new(record, ThisSeason);

    public static JourneyLeagueInfo Describe(JourneyRecord record)
    {
        (JourneyLeague league, JourneyLeague last) = (Open(record), new JourneyLeague(record, ThisSeason - 1));
        JourneyLeagueInfo info = league.Describe();
        info.LastWinnerId = JourneyTeam.Rank(last.teams)[0].TeamId;
        List<JourneyPlayer> gone = [.. last.Players.ExceptBy(league.Players.Select(player => player.PlayerId), player => player.PlayerId)];
        (info.Newcomers, info.ListGone) = (gone.Count, gone.FindAll(player => league.trainings.Contains(player.PlayerId)));
        return info;
    }

    private JourneyLeagueInfo Describe() => new()
    {
        Success = true,
        Season = season,
        Day = Today + 1,
        ListTeams = teams,
        ListScores = [.. coming, .. played.Select(game => game.Score)],
        ListPrices = GameAssets.Get<JourneyClubs>().ListPrices,
        ListCandidates = FindCandidates(),
    };

    /// <summary>Nothing for a club that doesn't sail here.</summary>
    public List<JourneyPlayer>? FindRoster(string teamId) => rosters.ContainsKey(teamId) ? [.. rosters[teamId].Select(player => Describe(player))] : null;

    public JourneyPlayer? FindPlayer(string playerId) => Players.FirstOrDefault(player => player.PlayerId == playerId) is { } player ? Train(player, int.MaxValue) : null;

    /// <summary>Six games, one after the other from the morning on.</summary>
    private void PlayDay(int day, double now)
    {
        long midnight = StudioClock.GetStart(FirstDay + day);
        int rounds = teams.Count - 1;
        for (int game = 0; game < teams.Count / 2; game++)
        {
            // The last club keeps its place, the others go round the table.
            int[] pair = [game == 0 ? rounds : (day + game) % rounds, (day + rounds - game) % rounds];
            // Everybody is at home as often as away, and at the next meeting the other way round.
            bool isLowerAtHome = (day / rounds + pair.Sum()) % 2 == 0;
            (JourneyTeam home, JourneyTeam visitor) = isLowerAtHome ? (teams[pair.Min()], teams[pair.Max()]) : (teams[pair.Max()], teams[pair.Min()]);

            JourneyScore score = new()
            {
                HomeTeamId = home.TeamId,
                VisitorTeamId = visitor.TeamId,
                GameStartTime = midnight + (long)TimeSpan.FromHours(FirstGameHour + game * HoursApart).TotalMilliseconds,
            };
            if (score.GameStartTime + TimeSpan.FromHours(HoursOfGame).TotalMilliseconds > now)
            {
                coming.Add(score);
                continue;
            }

            Play(score, home, visitor, day);
            played.Add((day, score));
        }
    }

    private void Play(JourneyScore score, JourneyTeam home, JourneyTeam visitor, int day)
    {
        double lead = Math.Clamp(1.5 * (GetStrength(home, day) - GetStrength(visitor, day)), -MostLead, MostLead) + 2;
        (int pace, double luck) = GameWorld.Current.Random.DrawFor(
            $"journey {season} {day} {home.TeamId}", () => (RandomExtension.NextInt(88, 112), (RandomExtension.RollGaussianD100() - 50) * 0.7));
        int margin = (int)Math.Round(lead + luck);
        margin = margin == 0 ? 1 : Math.Clamp(margin, -40, 40);
        (score.HomeScore, score.VisitorScore) = (pace + margin / 2 + margin % 2, pace - margin / 2);
        JourneyTeam winner = margin > 0 ? home : visitor;
        (margin > 0 ? visitor : home).Loses++;
        winner.Wins++;
        List<JourneyPlayer> roster = rosters[winner.TeamId];
        // The better he is, the more often it is him.
        JourneyPlayer star = GameWorld.Current.Random.DrawFor($"journey star {season} {day} {home.TeamId}", () => roster.MaxBy(player => GetShare(player) * RandomExtension.NextDouble(0.3, 1))!);
        star.AwardPlayerGame++;
    }

    /// <summary>What ten players can do, starters twice as much, with the club's good and bad season.</summary>
    private double GetStrength(JourneyTeam team, int day)
    {
        double sum = 0;
        foreach ((int place, JourneyPlayer player) in rosters[team.TeamId].Index())
        {
            JourneyPlayer now = Train(player, FirstDay + day);
            sum += Enumerable.Range(0, JourneyPlayer.RatingsCount).Average(now.GetRating) * GetWeight(place);
        }

        return sum / WeightOfTeam + GameWorld.Current.Random.DrawFor($"journey form {season} {team.TeamId}", () => RandomExtension.NextDouble(-4, 4));
    }

    /// <summary>As he is on a day: what was trained earlier counts.</summary>
    private JourneyPlayer Train(JourneyPlayer player, int day)
    {
        int answer = GetAnswer(player.TeamId, day);
        if (answer == 0 && !trainings.Contains(player.PlayerId))
        {
            return player;
        }

        JourneyPlayer trained = RecordCopy.Of(player);
        foreach (JourneyTraining training in FindLessons(player, day))
        {
            trained.AddRating(training.Rating, 1);
        }

        for (int rating = 0; rating < JourneyPlayer.RatingsCount; rating++)
        {
            trained.AddRating(rating, answer);
        }

        return trained;
    }

    /// <summary>A day that is still to come was noted by a clock that was wrong.</summary>
    private IEnumerable<JourneyTraining> FindLessons(JourneyPlayer player, int day) =>
        trainings[player.PlayerId].Where(training => training.Day < day || training.Day > StudioClock.Today);

    /// <summary>When a club pulls away, the other coaches train harder, each with his own zeal: by so much everybody in theirs is better in everything.</summary>
    private int GetAnswer(string teamId, int day)
    {
        if (!hasRivals || trainings.Count == 0)
        {
            return 0;
        }

        if (favorite.Club is null || favorite.Day != day)
        {
            JourneyTeam best = teams.MaxBy(team => GetHead(team.TeamId, day))!;
            favorite = (day, best.TeamId, GetHead(best.TeamId, day));
        }

        if (teamId == favorite.Club || favorite.Head <= UnnoticedHead)
        {
            return 0;
        }

        double zeal = GameWorld.Current.Random.DrawFor($"journey zeal {season} {teamId}", () => RandomExtension.NextDouble(LeastZeal, MostZeal));
        return (int)Math.Round(Math.Max(0, zeal * (favorite.Head - UnnoticedHead) - GetHead(teamId, day)));
    }

    /// <summary>How much stronger the player has made a club.</summary>
    private double GetHead(string teamId, int day) =>
        rosters[teamId].Index().Sum(player => FindLessons(player.Item, day).Count() * GetWeight(player.Index)) / (double)(JourneyPlayer.RatingsCount * WeightOfTeam);

    private static int GetWeight(int place) => place < JourneyCrew.StartersCount ? 2 : 1;

    /// <summary>His part of the club's points, not yet in relation to the others.</summary>
    private static double GetShare(JourneyPlayer player) => Math.Pow(player.ShootingRating + player.Shooting3Rating * 0.4, 1.6);

    /// <summary>With the figures of the season; they add up to what his club has scored.</summary>
    private JourneyPlayer Describe(JourneyPlayer player)
    {
        JourneyPlayer shown = RecordCopy.Of(Train(player, int.MaxValue));
        List<JourneyPlayer> roster = rosters[player.TeamId];
        List<int> points = [.. played.Select(game => game.Score)
            .Where(score => score.HomeTeamId == player.TeamId || score.VisitorTeamId == player.TeamId)
            .Select(score => score.HomeTeamId == player.TeamId ? score.HomeScore : score.VisitorScore)];
        double hasPlayed = points.Count > 0 ? 1 : 0;
        shown.Ppg = Write(points.DefaultIfEmpty(0).Average() * GetShare(player) / roster.Sum(GetShare));
        shown.Rpg = Write(hasPlayed * 44 * Math.Pow(player.ReboundsRating, 1.4) / roster.Sum(other => Math.Pow(other.ReboundsRating, 1.4)));
        shown.Apg = Write(hasPlayed * 24 * Math.Pow(player.PassingRating, 1.6) / roster.Sum(other => Math.Pow(other.PassingRating, 1.6)));
        shown.FieldGoalPercentage = Write(hasPlayed * (35 + player.ShootingRating * 0.21));
        shown.FieldGoal3Percentage = Write(hasPlayed * (23 + player.Shooting3Rating * 0.22));
        return shown;
    }

    /// <summary>The best player of each of the clubs that have won most this week.</summary>
    private List<JourneyPlayer> FindCandidates()
    {
        ILookup<string, JourneyScore> wins = played
            .Where(game => game.Day > Today - StudioClock.DaysAWeek)
            .Select(game => game.Score)
            .ToLookup(score => score.HomeScore > score.VisitorScore ? score.HomeTeamId : score.VisitorTeamId);
        return [.. teams.OrderByDescending(team => wins[team.TeamId].Count()).Take(CandidatesCount).Select(team => Describe(rosters[team.TeamId].MaxBy(GetShare)!))];
    }

    private static string Write(double figure) => figure.ToString("0.0", CultureInfo.CurrentCulture);
}
