using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Game.League;

/// <summary>Basketball's bracket: who gets into the playoffs, and how long a series is.</summary>
public static class BasketballPlayoffsEngine
{
    /// <summary>So many of each conference reach the playoffs.</summary>
    public const int TeamsOfConference = 8;

    /// <summary>In their order, the final last.</summary>
    public static readonly PlayoffsStep[] Rounds = [PlayoffsStep.Wildcard, PlayoffsStep.FirstRound, PlayoffsStep.SecondRound, PlayoffsStep.Finale];

    private const int WinsRequiredInCollege = 1;

    /// <summary>The eight best of each conference as the standings are, paired 1 to 8, 2 to 7, 3 to 6 and 4 to 5.</summary>
    public static List<BasketballTeam> GetSeededTeams(BasketballSeason season)
    {
        List<BasketballTeam> standings = new StandingsCalculator<BasketballTeam>(season.ListTeams, season.ListTeamsStats).ListTeams;
        List<BasketballTeam> pairs = [];
        foreach (int conference in (int[])[SportsTeam.ConferenceWest, SportsTeam.ConferenceEast])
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

    /// <summary>In a small league nobody stays at home.</summary>
    public static bool AreForEverybody(BasketballSeason season) =>
        season.ListTeams.CountBy(team => team.Conference).All(conference => conference.Value <= TeamsOfConference);

    public static List<BasketballTeam> GetBestTeamsInConference(List<BasketballTeam> standings, int conference) =>
        [.. standings.Where(team => team.Conference == conference).Take(TeamsOfConference)];

    /// <summary>Who plays in the round, the first against the second, the third against the fourth. Nothing before the first and after the last.</summary>
    public static List<string>? GetRound(BasketballSeason season, PlayoffsStep step) => step switch
    {
        PlayoffsStep.Wildcard => season.ListPlayoffsWildcardTeamIds,
        PlayoffsStep.FirstRound => season.ListPlayoffsFirstRoundTeamIds,
        PlayoffsStep.SecondRound => season.ListPlayoffsSecondRoundTeamIds,
        PlayoffsStep.Finale => season.ListPlayoffsFinaleTeamIds,
        _ => null,
    };

    /// <summary>The latest round in which the team has a place.</summary>
    public static PlayoffsStep GetLastStep(BasketballSeason season, string teamId) =>
        Array.FindLast(Rounds, step => GetRound(season, step)!.Contains(teamId));

    public static int GetWinsRequired(BasketballSeason season, PlayoffsStep step) => season.Mode.IsCollege ? WinsRequiredInCollege : GetWinsRequired(step);

    private static int GetWinsRequired(PlayoffsStep step) => step == PlayoffsStep.Wildcard ? 3 : 4;
}
