namespace Vexa.Game.League;

/// <summary>
/// The league's awards: each vote names its winner, gives him the title and tells inbox and feed.
/// Among equals the first in the order of clubs and rosters wins; free agents win nothing.
/// </summary>
public static partial class BasketballAwarder
{
    private const int Positions = 5;

    private static IEnumerable<Nominee> GetNominees(BasketballSeason season, Func<BasketballPlayer, bool> isEligible) =>
        from team in season.ListTeams
        from player in team.ListPlayers
        where isEligible(player)
        select new Nominee(team, player);

    private static Nominee? Elect(BasketballSeason season, Func<BasketballPlayer, bool> isEligible, Func<BasketballPlayer, double> score) =>
        GetNominees(season, isEligible).MaxBy(nominee => score(nominee.Player));

    private static IEnumerable<Nominee> Rank(BasketballSeason season, Func<BasketballPlayer, bool> isEligible, Func<BasketballPlayer, double> score) =>
        GetNominees(season, isEligible).OrderByDescending(nominee => score(nominee.Player));

    /// <summary>In a short season fewer games are enough; the calendar stays as it is.</summary>
    private static int GetNeededGames(BasketballSeason season, int games) => season.GetSeasonConfig().IsShortSeason ? games / 2 : games;

    private static int GetHalfOfSeason(BasketballSeason season) => GetNeededGames(season, season.DaysInSeason / 2);

    private static List<(SportsTeam Team, SportsPlayer Player)> ToPairs(IEnumerable<Nominee> nominees) =>
        [.. nominees.Select(nominee => ((SportsTeam)nominee.Team, (SportsPlayer)nominee.Player))];

    private static void AddSouvenir(Souvenir.SouvenirType type, BasketballPlayer player) =>
        SouvenirEngine.GetInstance().AddSouvenir(type, player.Id, player.Name);

    private static void AchieveChallenges(ChallengeModel.ChallengeType type) =>
        ChallengesEngine.GetInstance().SetProgressToChallengesOfType(type, 1, true);

    /// <summary>A university whose players win awards climbs in the ranking.</summary>
    private static void CreditUniversity(BasketballSeason season, string source)
    {
        if (season.Mode.IsCollege)
        {
            UniversityEngine.GetInstance().OnMyUniversityAward(source);
        }
    }

    private sealed record Nominee(BasketballTeam Team, BasketballPlayer Player);
}
