/*
 * Closes a basketball day and settles what the arenas earn from it. FinishGameDay runs as one
 * CareerStep: it checks the season, lets ManageBasketballStadium work on the day still open,
 * finishes that day, then moves the high school on and saves. ManageBasketballStadium passes each
 * score of the day to HostGame and adds the events tied to particular days. Arena and high school
 * work run under Guard, so their exceptions are logged and the day still closes, while an
 * exception from the other calls reaches CareerStep.
 */
namespace Vexa.Game.Core;

public static partial class VexaEngine
{
    private const int STADIUM_AWARDS_DAY = 72;
    private const int LegendsContestMoney = 100;
    private const int StadiumWelcomeDay = 3;

    /// <summary>
    /// Closes the current day: the stadiums, the league's other games and everything that follows from them, the high school.
    /// When it fails, nothing of the day has happened. Inside another step the caller may leave the saving to itself.
    /// </summary>
    public static Task<CareerStepResult> FinishGameDay(BasketballSeason season, bool shouldSave) => CareerStep.Run(() =>
    {
        BasketballDataContainer.Instance.ExpectCurrent(season);
        DataContainer container = DataContainer.Instance;
        // Has to precede FinishCurrentGameDay, because the arena work reads the current game day
        // and its number.
        Guard.Run("the stadium day", () => ManageBasketballStadium(season));
        season.FinishCurrentGameDay(container.GetPlayerTeamId());
        Guard.Run("the high school's day", () => HighSchoolEngine.GetInstance().AutoAdvanceSeasonIfNeeded(season, container.GetPlayer()));
        BasketballDataContainer.Instance.SaveCurrentGame(null);
        container.SaveMinorTeam();
        // Without shouldSave only the season and coach are left to the caller; the current game
        // and minor team have been handed over for saving above.
        if (shouldSave)
        {
            SaveSeasonAndPlayer(season, true);
        }

        return Task.CompletedTask;
    });

    /// <summary>Every arena of the league: the day's crowds and money, awards, the legends contest, jersey sales.</summary>
    public static void ManageBasketballStadium(BasketballSeason season)
    {
        StadiumEngine engine = StadiumEngine.GetInstance();
        IStadiumContainer stadiums = engine.StadiumContainer;
        // Without stadiums or a coach profile nothing below happens, jersey sales and messages
        // included.
        if (stadiums.GetListStadiums() is not { Count: > 0 } || DataContainer.Instance.GetPlayer() is not { } profile)
        {
            return;
        }

        BasketballGameDay? gameDay = season.GetCurrentGameDay();
        // A day without a schedule gives an empty loop, which is why gameDay cannot be null inside
        // it; the awards and sales below still run.
        foreach (BasketballGameScore score in gameDay?.listGameScores ?? [])
        {
            HostGame(season, gameDay!, score, profile.TeamId);
        }

        if (season.currentDay == STADIUM_AWARDS_DAY)
        {
            engine.GiveAwards(season, profile.TeamId);
        }

        if (!season.Mode.IsCollege)
        {
            if (season.currentDay == GameConsts.LEGENDS_CONTEST_CITY_DAY)
            {
                engine.GiveMoneyForLegendsContest(season.ListTeams.Find(team => team.city == season.LegendsContestCity), LegendsContestMoney);
                Career.Inbox.SendLegendsContestCityMessage(season.LegendsContestCity);
            }

            engine.ManageChefChallenge(season, profile);
        }

        // Jerseys sell in the regular season only, on days with or without games.
        if (!season.IsInPlayoffs && !season.isPreseason)
        {
            engine.ManageJerseySales(season.ListTeams);
        }

        // Stored once, after the games, awards and sales have changed the stadiums.
        stadiums.SaveListStadiumsSync();
        // Sent only in the coach's first season, and only if his club has a stadium.
        if (season.currentDay == StadiumWelcomeDay && profile.SeasonsCount == 1 && season.GetTeamById(profile.TeamId) is { } coachTeam
            && stadiums.GetNullableStadiumByTeamId(coachTeam.id) is { } coachStadium)
        {
            Career.Inbox.SendStadiumBeginningMessage(coachTeam, coachStadium);
        }
    }

    private static void HostGame(BasketballSeason season, BasketballGameDay gameDay, BasketballGameScore score, string? coachTeamId)
    {
        StadiumEngine engine = StadiumEngine.GetInstance();
        // Preseason games, unknown teams and home clubs without a stadium earn nothing and give no
        // bonus.
        if (season.isPreseason
            || season.GetTeamById(score.homeTeamId) is not { } home
            || season.GetTeamById(score.visitorTeamId) is not { } visitor
            || engine.StadiumContainer.GetNullableStadiumByTeamId(home.id) is not { } stadium)
        {
            return;
        }

        bool isCoachTeam = home.id == coachTeamId;
        // shouldBuild is false for the coach's own arena and true for the other clubs.
        double money = engine.OnGameEnded(
            home,
            stadium,
            season.currentDay,
            home.Popularity,
            visitor.Popularity,
            Streak.Count(season.GetTeamStatsById(home.id)?.streak),
            shouldBuild: !isCoachTeam,
            gameDay.id,
            score.id,
            isRivalry: home.rivalTeamId == visitor.id,
            visitor.conference);
        // Both clubs get the bonus of the home arena, whose size is read after OnGameEnded. The
        // added one keeps it above zero for size 0: size 2 gives 3 to each.
        home.ApplyStadiumBonus(stadium.Size + 1);
        visitor.ApplyStadiumBonus(stadium.Size + 1);
        if (isCoachTeam)
        {
            Career.Analytics.OnStadiumMoneyEarned((float)money);
        }
    }
}
