namespace Vexa.Game.Basketball;

/// <summary>Which award is voted on which day. The days count what has been played: day 40 is the evening of the fortieth game day.</summary>
public partial class BasketballSeason
{
    private const int DaysInMonth = 20;
    private const int DaysInWeek = 5;
    private const int LastWeeklyVoteDay = 78;
    private const int ContestsDay = 39;
    private const int MvpPreviewDay = 69;

    public void ManageAwardsForPlayers(IStringProvider context, IDodurEngine dodurEngine, IPostmanEngine postmanEngine, string? coachTeamId)
    {
        if (isInPlayoffs || isPreseason || currentDay == 0
            || DataContainer.Instance.GetPersonaEngine() is not BasketballPersonaEngine personaEngine)
        {
            return;
        }

        if (Mode.IsCollege && currentDay == BasketGameConsts.COLLEGE_AWARDS_DAY)
        {
            Guard.Run("the university's statistics", UniversityEngine.GetInstance().OnMyUniversityResetSeasonStats);
        }

        HoldRegularVote(personaEngine, postmanEngine, coachTeamId);
        if (Mode.IsCollege)
        {
            HoldCollegeVotes(context, personaEngine, dodurEngine, postmanEngine, coachTeamId);
        }
        else
        {
            HoldLeagueVotes(context, personaEngine, dodurEngine, postmanEngine, coachTeamId);
        }
    }

    private void HoldRegularVote(BasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine, string? coachTeamId)
    {
        if (currentDay > LastWeeklyVoteDay)
        {
            return;
        }

        if (currentDay % DaysInMonth == 0)
        {
            Guard.Run("the player of the month", () => BasketballAwarder.VoteForPlayerOfMonth(this, personaEngine, coachTeamId, postmanEngine));
        }
        else if (currentDay % DaysInWeek == 0)
        {
            Guard.Run("the players of the week", () => BasketballAwarder.VoteForPlayersOfWeek(this, personaEngine, coachTeamId, postmanEngine));
        }
    }

    private void HoldLeagueVotes(
        IStringProvider context, BasketballPersonaEngine personaEngine, IDodurEngine dodurEngine, IPostmanEngine postmanEngine, string? coachTeamId)
    {
        switch (currentDay)
        {
            case ContestsDay:
                Guard.Run("the three-point contest", () => BasketballAwarder.VoteForThreePointsChallenge(this, personaEngine, coachTeamId, postmanEngine));
                Guard.Run("the dunk contest", () => BasketballAwarder.VoteForDunkContest(this, personaEngine, postmanEngine));
                Guard.Run("the ultimate duel", () => BasketballAwarder.VoteForUltimateDuel(this, personaEngine, postmanEngine));
                break;
            case BasketGameConsts.ALL_STAR_DAY:
                VoteForAllStars(personaEngine, dodurEngine, postmanEngine, coachTeamId);
                break;
            case MvpPreviewDay:
                Guard.Run("the MVP race", () => BasketballAwarder.SendMvpRacePreview(this, postmanEngine));
                break;
            case BasketGameConsts.POSITION_PLAYERS_YEAR_ELECTION_DAY:
                VoteForPositionPlayers(context, personaEngine, dodurEngine, postmanEngine, coachTeamId);
                break;
            case BasketGameConsts.MVP_ELECTION_DAY:
                VoteForMvp(personaEngine, postmanEngine, coachTeamId);
                break;
            case BasketGameConsts.ROTY_ELECTION_DAY:
                Guard.Run("the rookie of the year", () => BasketballAwarder.VoteForRookieOfYear(this, personaEngine, coachTeamId, postmanEngine));
                Guard.Run("the most improved player", () => BasketballAwarder.VoteForMostImprovedPlayer(this, coachTeamId, personaEngine, postmanEngine));
                VoteForSpecialists(context, personaEngine, dodurEngine, postmanEngine, coachTeamId);
                break;
            case 7 or 30 or 60:
                Guard.Run("the world ranking", () => BasketballAwarder.SendBestPlayersWorldRanking(this, postmanEngine));
                break;
        }
    }

    private void HoldCollegeVotes(
        IStringProvider context, BasketballPersonaEngine personaEngine, IDodurEngine dodurEngine, IPostmanEngine postmanEngine, string? coachTeamId)
    {
        switch (currentDay)
        {
            case BasketGameConsts.COLLEGE_LEGENDS_CONTEST_DAY:
                VoteForAllStars(personaEngine, dodurEngine, postmanEngine, coachTeamId);
                break;
            case BasketGameConsts.COLLEGE_AWARDS_DAY:
                VoteForMvp(personaEngine, postmanEngine, coachTeamId);
                VoteForSpecialists(context, personaEngine, dodurEngine, postmanEngine, coachTeamId);
                Guard.Run("the freshman of the year", () => BasketballAwarder.VoteForCollegeFreshmanYear(this, coachTeamId, personaEngine, postmanEngine));
                VoteForPositionPlayers(context, personaEngine, dodurEngine, postmanEngine, coachTeamId);
                Guard.Run("saving the universities", UniversityEngine.GetInstance().SaveListUniversitiesSync);
                break;
        }
    }

    private void VoteForAllStars(BasketballPersonaEngine personaEngine, IDodurEngine dodurEngine, IPostmanEngine postmanEngine, string? coachTeamId) =>
        Guard.Run("the all-star vote", () => BasketballAwarder.VoteForAllStarPlayers(
            this, personaEngine, dodurEngine as BasketballDodurEngine, postmanEngine, coachTeamId));

    private void VoteForMvp(BasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine, string? coachTeamId) =>
        Guard.Run("the MVP vote", () => BasketballAwarder.VoteForMvpPlayers(this, personaEngine, coachTeamId, postmanEngine));

    private void VoteForSpecialists(
        IStringProvider context, BasketballPersonaEngine personaEngine, IDodurEngine dodurEngine, IPostmanEngine postmanEngine, string? coachTeamId)
    {
        Guard.Run("the defensive player of the year", () => BasketballAwarder.VoteForDpoy(
            this,
            coachTeamId,
            context.GetStringArray("player_positions_acronyms"),
            context.GetStringArray("player_positions"),
            personaEngine,
            postmanEngine,
            dodurEngine));
        Guard.Run("the sixth man", () => BasketballAwarder.VoteForSixthMan(this, coachTeamId, personaEngine, postmanEngine));
        Guard.Run("the triple crowns", () => BasketballAwarder.VoteForTripleCrowns(this));
    }

    private void VoteForPositionPlayers(
        IStringProvider context, BasketballPersonaEngine personaEngine, IDodurEngine dodurEngine, IPostmanEngine postmanEngine, string? coachTeamId) =>
        Guard.Run("the players of the year by position", () => BasketballAwarder.VoteForPositionPlayersOfTheYear(
            this,
            coachTeamId,
            context.GetStringArray("player_positions_acronyms"),
            context.GetStringArray("player_positions"),
            personaEngine,
            postmanEngine,
            dodurEngine));
}
