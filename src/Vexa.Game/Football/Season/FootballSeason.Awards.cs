namespace Vexa.Game.Football;

/// <summary>Which award is voted on which day. The days count what has been played: day 4 is the evening of the fourth game day.</summary>
public partial class FootballSeason
{
    private const int DaysInMonth = 4;
    private const int LastWeeklyVoteDay = 14;
    private const int AllStarDay = 12;
    private const int PositionYearDay = 14;
    private const int MvpElectionDay = 15;

    public override void ManageAwardsForPlayers()
    {
        if (IsInPlayoffs || IsPreseason || CurrentDay == 0)
        {
            return;
        }

        string coachTeamId = Career.Team.Id;
        if (CurrentDay <= LastWeeklyVoteDay)
        {
            if (CurrentDay % DaysInMonth == 0)
            {
                Guard.Run("the player of the month", () => FootballAwarder.VoteForPlayerOfMonth(this));
            }
            else
            {
                Guard.Run("the player of the week", () => FootballAwarder.VoteForPlayersOfWeek(this, coachTeamId));
            }
        }

        switch (CurrentDay)
        {
            case AllStarDay:
                Guard.Run("the all-star game", () => FootballAwarder.VoteForAllStarPlayers(this));
                break;
            case PositionYearDay:
                Guard.Run("the players of the year by position", () => FootballAwarder.VoteForPositionsOfTheYear(this));
                break;
            case MvpElectionDay:
                // Who is among the most valuable players is no rookie any more.
                Guard.Run("the rookie of the year", () => FootballAwarder.VoteForRookieOfYear(this));
                Guard.Run("the MVP vote", () => FootballAwarder.VoteForMvpPlayers(this, coachTeamId));
                break;
        }
    }
}
