/*
 * Picks at most one award vote for the current day of the regular season. The switch takes the
 * first case that fits, so the fixed election days come before the monthly vote, and the monthly
 * before the weekly. Each vote runs through Guard.Run under its own label and is carried out by
 * BaseballAwarder.
 */
namespace Vexa.Game.Baseball;

/// <summary>Which award is voted on which day. The days count what has been played: day 40 is the evening of the fortieth game day.</summary>
public partial class BaseballSeason
{
    private const int DaysInMonth = 20;
    private const int DaysInWeek = 5;
    /// <summary>
    /// Keeps the regular votes clear of days 79 and 80; day 75 is the last multiple of five within
    /// it.
    /// </summary>
    private const int LastWeeklyVoteDay = 78;

    // Who is among the most valuable players is no rookie any more: rookies are voted for first.

    private const int RookiesElectionDay = 79;
    private const int MvpElectionDay = 80;

    public override void SendNewsMessages() => BaseballNewsRoom.SendNewsMessages(this, (BaseballTeam)Career.Team);

    public override void ManageAwardsForPlayers()
    {
        // Day 0 has to leave here: 0 % 20 is 0, so it would otherwise count as the end of a month.
        if (IsInPlayoffs || IsPreseason || CurrentDay == 0)
        {
            return;
        }

        string coachTeamId = Career.Team.Id;
        switch (CurrentDay)
        {
            case GameConsts.AllStarDay:
                Guard.Run("the all-star game", () => BaseballAwarder.VoteForAllStarPlayers(this));
                break;
            case GameConsts.DefensivePlayersYearElectionDay:
                Guard.Run("the defenders of the year", () => BaseballAwarder.VoteForDefenderOfTheYear(this));
                break;
            case GameConsts.PositionPlayersYearElectionDay:
                Guard.Run("the players of the year by position", () => BaseballAwarder.VoteForPositionPlayersOfTheYear(this));
                break;
            case RookiesElectionDay:
                Guard.Run("the rookies of the year", () => BaseballAwarder.VoteForRookieOfYear(this));
                break;
            case MvpElectionDay:
                // The vote must happen inside the callback, because Follow counts the favourite's
                // goal before and after it.
                Guard.Run("the MVP vote", () => FavoriteGoal.Follow((BaseballTeam)Career.Team, () => BaseballAwarder.VoteForMvpPlayers(this, coachTeamId)));
                break;
            case GameConsts.CrownsElectionDay:
                Guard.Run("the triple crowns", () => BaseballAwarder.VoteForTripleCrowns(this));
                break;
            // Day 40 divides by both 20 and 5 and gets only the monthly vote; day 45 falls through
            // to the weekly one.
            case <= LastWeeklyVoteDay when CurrentDay % DaysInMonth == 0:
                Guard.Run("the players of the month", () => BaseballAwarder.VoteForPlayersOfMonth(this));
                break;
            case <= LastWeeklyVoteDay when CurrentDay % DaysInWeek == 0:
                Guard.Run("the players of the week", () => BaseballAwarder.VoteForPlayersOfWeek(this, coachTeamId));
                break;
        }
    }
}
