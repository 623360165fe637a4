using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Game.League;

/// <summary>Seeds the playoffs and drives them from day to day: who plays, who goes on, who is champion.</summary>
public static class BasketballPlayoffsEngine
{
    /// <summary>So many of each conference reach the playoffs.</summary>
    public const int TeamsOfConference = 8;

    private const int WinsRequiredInCollege = 1;

    public static void StartPlayoffs(BasketballSeason season)
    {
        season.listPlayoffsTeamIds.Clear();
        season.listPlayoffsTeamIds.AddRange(GetSeededTeams(season).Select(team => team.id));
        season.ListPlayoffsWildcardTeamIds.Clear();
        season.ListPlayoffsWildcardTeamIds.AddRange(season.listPlayoffsTeamIds);
        CheckIfPlayoffsDayIsNeeded(season);
    }

    /// <summary>The eight best of each conference as the standings are, paired 1 to 8, 2 to 7, 3 to 6 and 4 to 5.</summary>
    public static List<BasketballTeam> GetSeededTeams(BasketballSeason season)
    {
        List<BasketballTeam> standings = new StandingsCalculator<BasketballTeam>(season.ListTeams, season.ListTeamsStats).listTeams;
        List<BasketballTeam> pairs = [];
        foreach (int conference in (int[])[SportsTeam.CONFERENCE_WEST, SportsTeam.CONFERENCE_EAST])
        {
            List<BasketballTeam> seeds = GetBestTeamsInConference(standings, conference);
            for (int seed = 0; seed < seeds.Count / 2; seed++)
            {
                pairs.Add(seeds[seed]);
                pairs.Add(seeds[^(seed + 1)]);
            }
        }

        return pairs;
    }

    public static List<BasketballTeam> GetBestTeamsInConference(List<BasketballTeam> standings, int conference) =>
        [.. standings.Where(team => team.conference == conference).Take(TeamsOfConference)];

    /// <summary>Adds the next day of games; when a round is decided, the next one begins, and after the last the season has its champion.</summary>
    public static void CheckIfPlayoffsDayIsNeeded(BasketballSeason season)
    {
        while (GetRound(season, season.CurrentPlayoffsStep) is { } round)
        {
            BasketballGameDay? gameDay = null;
            for (int i = 0; i + 1 < round.Count; i += 2)
            {
                gameDay = CreatePlayoffsSeriesGameIfNeeded(season, round[i], round[i + 1], GetWinsRequired(season.CurrentPlayoffsStep), gameDay);
            }

            if (gameDay is not null)
            {
                season.AddNewGameDay(gameDay);
                return;
            }

            if (season.CurrentPlayoffsStep == PlayoffsStep.Finale)
            {
                season.StartNextPlayoffsStep();
                Finish(season);
                return;
            }

            AddTeamForNextPlayoffsRound(season);
            season.StartNextPlayoffsStep();
        }
    }

    /// <summary>The series' next game, hosted by the first team, added to the day; the day as it was when the series is decided.</summary>
    public static BasketballGameDay? CreatePlayoffsSeriesGameIfNeeded(
        BasketballSeason season, string firstTeamId, string secondTeamId, int winsRequired, BasketballGameDay? gameDay)
    {
        int required = season.Mode.IsCollege ? WinsRequiredInCollege : winsRequired;
        if (GetPlayoffsWins(season, firstTeamId) >= required || GetPlayoffsWins(season, secondTeamId) >= required)
        {
            return gameDay;
        }

        gameDay ??= new BasketballGameDay();
        gameDay.AddGameScore(CreateGame(firstTeamId, secondTeamId));
        return gameDay;
    }

    /// <summary>The team never got into the current round, or has lost its series.</summary>
    public static bool IsOut(BasketballSeason season, string teamId)
    {
        List<string> round = GetRound(season, season.CurrentPlayoffsStep) ?? [];
        int place = round.IndexOf(teamId);
        int required = GetWinsRequired(season, season.CurrentPlayoffsStep);
        return place < 0 || GetPlayoffsWins(season, round[GetOpponentPlace(place)]) >= required;
    }

    /// <summary>The round's winners go on, in pairs drawn across the conferences.</summary>
    public static void AddTeamForNextPlayoffsRound(BasketballSeason season)
    {
        List<string> round = GetRound(season, season.CurrentPlayoffsStep) ?? [];
        List<string> winners = [.. round.OrderByDescending(teamId => GetPlayoffsWins(season, teamId)).Take(round.Count / 2)];
        winners.Shuffle();
        if (GetRound(season, season.CurrentPlayoffsStep + 1) is { } nextRound)
        {
            nextRound.Clear();
            nextRound.AddRange(winners);
        }

        foreach (string teamId in round)
        {
            season.GetTeamStatsById(teamId)?.ReinitPlayoffsStats();
        }
    }

    /// <summary>Adds a day with a single game of the finalists, outside the rounds.</summary>
    public static void GeneratePlayoffsFinale(BasketballSeason season)
    {
        BasketballGameDay gameDay = new();
        gameDay.AddGameScore(CreateGame(season.listPlayoffsFinaleTeamIds[0], season.listPlayoffsFinaleTeamIds[1]));
        season.AddNewGameDay(gameDay);
    }

    /// <summary>Who plays in the round, the first against the second, the third against the fourth. Nothing before the first and after the last.</summary>
    public static List<string>? GetRound(BasketballSeason season, PlayoffsStep step) => step switch
    {
        PlayoffsStep.Wildcard => season.ListPlayoffsWildcardTeamIds,
        PlayoffsStep.FirstRound => season.ListPlayoffsFirstRoundTeamIds,
        PlayoffsStep.SecondRound => season.ListPlayoffsSecondRoundTeamIds,
        PlayoffsStep.Finale => season.listPlayoffsFinaleTeamIds,
        _ => null,
    };

    public static int GetWinsRequired(BasketballSeason season, PlayoffsStep step) => season.Mode.IsCollege ? WinsRequiredInCollege : GetWinsRequired(step);

    private static BasketballGameScore CreateGame(string homeTeamId, string visitorTeamId) =>
        new() { homeTeamId = homeTeamId, visitorTeamId = visitorTeamId };

    private static void Finish(BasketballSeason season)
    {
        if (DataContainer.Instance.GetPlayer() is { } player && season.GetTeamById(player.TeamId) is { } coachTeam)
        {
            season.FinishPlayoffs(player, coachTeam);
        }
    }

    /// <summary>The first of the round plays the second, the third the fourth.</summary>
    private static int GetOpponentPlace(int place) => place % 2 == 0 ? place + 1 : place - 1;

    private static int GetWinsRequired(PlayoffsStep step) => step == PlayoffsStep.Wildcard ? 3 : 4;

    private static int GetPlayoffsWins(BasketballSeason season, string teamId) => season.GetTeamStatsById(teamId)?.playoffsWins ?? 0;
}
