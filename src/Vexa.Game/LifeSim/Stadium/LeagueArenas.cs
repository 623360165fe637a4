/*
 * Runs the arenas' side of the calendar for the coach's team and the computer's alike. EndDay
 * first settles the day's home games through HostGame, then lets StadiumEngine handle whatever
 * falls on this day, and saves the arenas once at the end. EndYear has the engine close the
 * season, saves, and only then looks at the coach's money. Nothing is kept here between calls:
 * arenas come from the engine's container, the coach from the player's profile.
 */
namespace Vexa.Game.LifeSim;

/// <summary>What a day and a year bring to every arena of the league.</summary>
public static class LeagueArenas
{
    private const int AwardsDay = 72;
    private const int LegendsContestMoney = 100;
    private const int WelcomeDay = 3;

    /// <summary>Every arena of the league: the day's crowds and money, awards, the legends contest, jersey sales. Each may fail alone.</summary>
    public static void EndDay(Season season)
    {
        StadiumEngine engine = StadiumEngine.GetInstance();
        IStadiumContainer stadiums = engine.StadiumContainer;
        // Without arenas or a coach's profile the day ends here, and nothing is saved.
        if (stadiums.GetListStadiums() is not { Count: > 0 } || DataContainer.Instance.GetPlayer() is not { } profile)
        {
            return;
        }

        foreach (GameScore score in season.GetTodaysGames())
        {
            Guard.Run("a home game's evening", () => HostGame(season, score, profile.TeamId));
        }

        if (season.CurrentDay == Career.Sport.GetDay(AwardsDay))
        {
            Guard.Run("the arenas' awards", () => engine.GiveAwards(season, profile.TeamId));
        }

        if (!season.Mode.IsCollege)
        {
            if (season.CurrentDay == Career.Sport.GetDay(GameConsts.LegendsContestCityDay))
            {
                // When no team plays in the host city, the engine gets null instead of a team.
                engine.GiveMoneyForLegendsContest(season.Teams.FirstOrDefault(team => team.City == season.LegendsContestCity), LegendsContestMoney);
                Career.Inbox.SendLegendsContestCityMessage(season.LegendsContestCity);
            }

            if (Career.Sport.HasCookingContest)
            {
                Guard.Run("the chefs' contest", () => engine.ManageChefChallenge(season, profile));
            }
        }

        if (Career.Sport.SellsJerseys && !season.IsInPlayoffs && !season.IsPreseason)
        {
            Guard.Run("the jersey sales", () => engine.ManageJerseySales(season.Teams));
        }

        // HostGame changes arenas only in memory, so this has to come after the games.
        stadiums.SaveListStadiumsSync();
        // Compared with the plain day number, while the days above go through Career.Sport.GetDay.
        // Only a career's first season passes.
        if (season.CurrentDay == WelcomeDay && profile.SeasonsCount == 1 && season.GetTeamById<SportsTeam>(profile.TeamId) is { } coachTeam
            && stadiums.GetNullableStadiumByTeamId(coachTeam.Id) is { } coachStadium)
        {
            Career.Inbox.SendStadiumBeginningMessage(coachTeam, coachStadium);
        }
    }

    /// <summary>Every arena closes its year; the coach is told when he can afford to extend his.</summary>
    public static void EndYear(PlayerProfile player)
    {
        IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
        if (stadiums.GetListStadiums() is not { } listStadiums)
        {
            return;
        }

        StadiumEngine.GetInstance().OnSeasonEnded(listStadiums, player.TeamId);
        stadiums.SaveListStadiumsSync();
        // At size 4 GetExtensionPrice still answers 3,000,000, so CanBuildExtension is what keeps
        // a full-grown arena from being announced.
        if (stadiums.GetNullableStadiumByTeamId(player.TeamId) is { } stadium
            && stadium.Money >= stadium.GetExtensionPrice()
            && stadium.CanBuildExtension())
        {
            Career.Inbox.SendStadiumExtensionsMessage(stadium);
        }
    }

    /// <summary>
    /// Changes nothing in the preseason, or when either team or the home arena can't be found.
    /// </summary>
    private static void HostGame(Season season, GameScore score, string? coachTeamId)
    {
        StadiumEngine engine = StadiumEngine.GetInstance();
        if (season.IsPreseason
            || season.GetTeamById<SportsTeam>(score.HomeTeamId) is not { } home
            || season.GetTeamById<SportsTeam>(score.VisitorTeamId) is not { } visitor
            || engine.StadiumContainer.GetNullableStadiumByTeamId(home.Id) is not { } stadium)
        {
            return;
        }

        bool isCoachTeam = home.Id == coachTeamId;
        // Only computer-led arenas may build from the evening's money; the coach decides for
        // himself.
        double money = engine.OnGameEnded(
            stadium,
            season.CurrentDay,
            home.Popularity,
            visitor.Popularity,
            Streaks.Count(season.GetTeamStatsById<SportsTeamStats>(home.Id)?.Streak),
            shouldBuild: !isCoachTeam,
            season.ListGamedaysIds[season.CurrentDay],
            score.Id,
            isRivalry: home.RivalTeamId == visitor.Id);
        // Both teams profit from the home arena, from 1 at size 0 up to 5 at size 4.
        home.ApplyStadiumBonus(stadium.Size + 1);
        visitor.ApplyStadiumBonus(stadium.Size + 1);
        if (isCoachTeam)
        {
            Career.Analytics.OnStadiumMoneyEarned((float)money);
        }
    }
}
