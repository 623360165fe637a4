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
        if (stadiums.GetListStadiums() is not { Count: > 0 } || DataContainer.Instance.GetPlayer() is not { } profile)
        {
            return;
        }

        foreach (GameScore score in season.GetTodaysGames())
        {
            Guard.Run("a home game's evening", () => HostGame(season, score, profile.TeamId));
        }

        if (season.currentDay == Career.Sport.GetDay(AwardsDay))
        {
            Guard.Run("the arenas' awards", () => engine.GiveAwards(season, profile.TeamId));
        }

        if (!season.Mode.IsCollege)
        {
            if (season.currentDay == Career.Sport.GetDay(GameConsts.LEGENDS_CONTEST_CITY_DAY))
            {
                engine.GiveMoneyForLegendsContest(season.Teams.FirstOrDefault(team => team.city == season.LegendsContestCity), LegendsContestMoney);
                Career.Inbox.SendLegendsContestCityMessage(season.LegendsContestCity);
            }

            if (Career.Sport.HasCookingContest)
            {
                Guard.Run("the chefs' contest", () => engine.ManageChefChallenge(season, profile));
            }
        }

        if (Career.Sport.SellsJerseys && !season.IsInPlayoffs && !season.isPreseason)
        {
            Guard.Run("the jersey sales", () => engine.ManageJerseySales(season.Teams));
        }

        stadiums.SaveListStadiumsSync();
        if (season.currentDay == WelcomeDay && profile.SeasonsCount == 1 && season.GetTeamById<SportsTeam>(profile.TeamId) is { } coachTeam
            && stadiums.GetNullableStadiumByTeamId(coachTeam.id) is { } coachStadium)
        {
            Career.Inbox.SendStadiumBeginningMessage(coachTeam, coachStadium);
        }
    }

    /// <summary>Every arena closes its year; the coach is told when he can afford to extend his.</summary>
    public static void EndYear(Season season, PlayerProfile player)
    {
        IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
        if (stadiums.GetListStadiums() is not { } listStadiums)
        {
            return;
        }

        StadiumEngine.GetInstance().OnSeasonEnded(listStadiums, player.TeamId);
        stadiums.SaveListStadiumsSync();
        if (stadiums.GetNullableStadiumByTeamId(player.TeamId) is { } stadium
            && stadium.Money >= stadium.GetExtensionPrice()
            && stadium.CanBuildExtension())
        {
            Career.Inbox.SendStadiumExtensionsMessage(stadium);
        }
    }

    private static void HostGame(Season season, GameScore score, string? coachTeamId)
    {
        StadiumEngine engine = StadiumEngine.GetInstance();
        if (season.isPreseason
            || season.GetTeamById<SportsTeam>(score.homeTeamId) is not { } home
            || season.GetTeamById<SportsTeam>(score.visitorTeamId) is not { } visitor
            || engine.StadiumContainer.GetNullableStadiumByTeamId(home.id) is not { } stadium)
        {
            return;
        }

        bool isCoachTeam = home.id == coachTeamId;
        double money = engine.OnGameEnded(
            home,
            stadium,
            season.currentDay,
            home.Popularity,
            visitor.Popularity,
            Streaks.Count(season.GetTeamStatsById<SportsTeamStats>(home.id)?.streak),
            shouldBuild: !isCoachTeam,
            season.listGamedaysIds[season.currentDay],
            score.id,
            isRivalry: home.rivalTeamId == visitor.id);
        home.ApplyStadiumBonus(stadium.Size + 1);
        visitor.ApplyStadiumBonus(stadium.Size + 1);
        if (isCoachTeam)
        {
            Career.Analytics.OnStadiumMoneyEarned((float)money);
        }
    }
}
