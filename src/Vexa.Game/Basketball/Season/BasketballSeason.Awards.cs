/*
 * Decides from CurrentDay which basketball awards are voted on. ManageAwardsForPlayers is the way
 * in: it drops days without awards, holds the weekly or monthly vote, and then goes on to either
 * the league's or the college's calendar. The votes themselves are BasketballAwarder's work, each
 * started through Guard.Run under its own name. Nothing here remembers that a day has been
 * handled, so a second call on the same day starts its votes again.
 */
namespace Vexa.Game.Basketball;

/// <summary>Which award is voted on which day. The days count what has been played: day 40 is the evening of the fortieth game day.</summary>
public partial class BasketballSeason
{
    private const int DaysInMonth = 20;
    private const int DaysInWeek = 5;
    /// <summary>
    /// Makes day 75 the last weekly vote and day 60 the last monthly one; day 80 would otherwise
    /// bring another.
    /// </summary>
    private const int LastWeeklyVoteDay = 78;
    private const int ContestsDay = 39;
    private const int MvpPreviewDay = 69;

    public override void ManageAwardsForPlayers()
    {
        // Day 0 needs its own test: 0 % 20 is 0, so a player of the month would be voted before
        // any game was played.
        if (IsInPlayoffs || IsPreseason || CurrentDay == 0)
        {
            return;
        }

        // Runs ahead of the votes of the same day, which HoldCollegeVotes holds further down.
        if (Mode.IsCollege && CurrentDay == BasketGameConsts.CollegeAwardsDay)
        {
            Guard.Run("the university's statistics", UniversityEngine.GetInstance().OnMyUniversityResetSeasonStats);
        }

        string coachTeamId = Career.Team.Id;
        HoldRegularVote(coachTeamId);
        if (Mode.IsCollege)
        {
            HoldCollegeVotes(coachTeamId);
        }
        else
        {
            HoldLeagueVotes(coachTeamId);
        }
    }

    private void HoldRegularVote(string? coachTeamId)
    {
        if (CurrentDay > LastWeeklyVoteDay)
        {
            return;
        }

        // The month goes first because its days are multiples of 5 too: day 40 brings only the
        // player of the month, day 45 the players of the week.
        if (CurrentDay % DaysInMonth == 0)
        {
            Guard.Run("the player of the month", () => BasketballAwarder.VoteForPlayerOfMonth(this));
        }
        else if (CurrentDay % DaysInWeek == 0)
        {
            Guard.Run("the players of the week", () => BasketballAwarder.VoteForPlayersOfWeek(this, coachTeamId));
        }
    }

    private void HoldLeagueVotes(string? coachTeamId)
    {
        // Comes on top of the regular vote: day 30 has the players of the week and then the world
        // ranking. A day without a case adds nothing.
        switch (CurrentDay)
        {
            case ContestsDay:
                Guard.Run("the three-point contest", () => BasketballAwarder.VoteForThreePointsChallenge(this));
                Guard.Run("the dunk contest", () => BasketballAwarder.VoteForDunkContest(this));
                Guard.Run("the ultimate duel", () => BasketballAwarder.VoteForUltimateDuel(this));
                break;
            case BasketGameConsts.AllStarDay:
                VoteForAllStars();
                break;
            case MvpPreviewDay:
                Guard.Run("the MVP race", () => BasketballAwarder.SendMvpRacePreview(this));
                break;
            case BasketGameConsts.PositionPlayersYearElectionDay:
                VoteForPositionPlayers(coachTeamId);
                break;
            case BasketGameConsts.MvpElectionDay:
                VoteForMvp(coachTeamId);
                break;
            case BasketGameConsts.RookieElectionDay:
                Guard.Run("the rookie of the year", () => BasketballAwarder.VoteForRookieOfYear(this, coachTeamId));
                Guard.Run("the most improved player", () => BasketballAwarder.VoteForMostImprovedPlayer(this));
                // The league holds these two together with the rookie vote, apart from the MVP's;
                // college puts them all on one day.
                VoteForSpecialists(coachTeamId);
                break;
            case 7 or 30 or 60:
                Guard.Run("the world ranking", () => BasketballAwarder.SendBestPlayersWorldRanking(this));
                break;
        }
    }

    private void HoldCollegeVotes(string? coachTeamId)
    {
        switch (CurrentDay)
        {
            case BasketGameConsts.CollegeLegendsContestDay:
                VoteForAllStars();
                break;
            case BasketGameConsts.CollegeAwardsDay:
                VoteForMvp(coachTeamId);
                VoteForSpecialists(coachTeamId);
                Guard.Run("the freshman of the year", () => BasketballAwarder.VoteForCollegeFreshmanYear(this));
                VoteForPositionPlayers(coachTeamId);
                // Stays last, so that whatever the votes before it change in the universities is
                // part of what is saved.
                Guard.Run("saving the universities", UniversityEngine.GetInstance().SaveListUniversitiesSync);
                break;
        }
    }

    private void VoteForAllStars() =>
        Guard.Run("the all-star vote", () => BasketballAwarder.VoteForAllStarPlayers(this));

    private void VoteForMvp(string? coachTeamId) => Guard.Run("the MVP vote", () => BasketballAwarder.VoteForMvpPlayers(this, coachTeamId));

    /// <summary>
    /// Shared by both calendars, so a vote added here is held in the league and in college.
    /// </summary>
    private void VoteForSpecialists(string? coachTeamId)
    {
        Guard.Run("the defensive player of the year", () => BasketballAwarder.VoteForDpoy(this, coachTeamId));
        Guard.Run("the sixth man", () => BasketballAwarder.VoteForSixthMan(this, coachTeamId));
    }

    private void VoteForPositionPlayers(string? coachTeamId) =>
        Guard.Run("the players of the year by position", () => BasketballAwarder.VoteForPositionPlayersOfTheYear(this, coachTeamId));
}
