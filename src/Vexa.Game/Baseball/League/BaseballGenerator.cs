namespace Vexa.Game.Baseball;

/// <summary>Founds the league of a new baseball career around the coach's team, and invents players.</summary>
public static class BaseballGenerator
{
    private const double ShareOfRelievers = 0.66;

    /// <summary>Founds and stores a whole career in the current slot. When it fails the slot stays as it was.</summary>
    public static Task<CareerStepResult> FoundCareer(City city, string coachName) => LeagueFounder.Found<BaseballSeason, BaseballTeam>(
        city, coachName, new SeasonConfig { AreInjuriesEnabled = true }, (season, team) => team.GenerateTeam(season.ListFreeNames(), season.IsUsingRandomRoster));

    public static List<BaseballBatter> GenerateListBatters(int battersCount, int level)
    {
        List<string> names = Career.Season!.ListFreeNames();
        List<BaseballBatter> batters = [];
        while (batters.Count < battersCount)
        {
            batters.Add(BaseballBatter.GenerateBatter(Surnames.Draw(names, batters), BaseballBatter.Positions.Sample()!, level, 0));
        }

        return batters;
    }

    /// <summary>Two relievers for each starter; the starters come last.</summary>
    public static List<BaseballPitcher> GenerateListPitchers(int pitchersCount, int level)
    {
        List<string> names = Career.Season!.ListFreeNames();
        List<BaseballPitcher> pitchers = [];
        while (pitchers.Count < pitchersCount)
        {
            pitchers.Add(BaseballPitcher.GeneratePitcher(Surnames.Draw(names, pitchers), level, pitchers.Count > ShareOfRelievers * pitchersCount, 0));
        }

        return pitchers;
    }
}
