/*
 * Chooses the day's mail for a coach who leads a club. SendNewsMessages calls SendClubMail after
 * it has ruled out the offseason and the preseason. A switch on the day picks at most one dated
 * item; the contract reminder and the moods follow on their own terms. The helpers below test
 * their own conditions or roll dice, and send nothing when these fail.
 */
namespace Vexa.Game.League;

/// <summary>What only the coach of a club is told: deadlines, moods and wishes of his players.</summary>
public static partial class BasketballNewsRoom
{
    private const int FormerPlayerChance = 9;
    private const int FirstContractWorriesDay = 21;
    private const int LastContractWorriesDay = 39;
    private const int ContractWorriesEvery = 7;
    private const int ProdigyNudgeDay = 10;
    private const int TrainingRequestChance = 39;
    private const int WellTrainedLevel = 5;

    private static void SendClubMail(BasketballSeason season, PlayerProfile playerProfile, BasketballTeam coachTeam)
    {
        int day = season.CurrentDay;
        switch (day)
        {
            case ProdigyNudgeDay:
                Guard.Run("the prodigy's invitation", () => InviteProdigy(season, playerProfile, coachTeam));
                break;
            case BasketGameConsts.DraftOpeningDay:
                Guard.Run("the draft's opening", () => Career.Inbox.SendDraftBeginningMessage(coachTeam));
                Guard.Run("a former player's request", () => AskForRetiredNumber(coachTeam));
                break;
            case BasketGameConsts.PlayerSoonRetiringDay:
                LeagueNews.AnnounceLastSeasons(coachTeam);
                break;
            case LeagueNews.TradeDeadlineDay:
                Guard.Run("the trade deadline", () => Career.Inbox.SendTradeDeadlineMessages(coachTeam));
                break;
            case BasketGameConsts.PlayerTrainingRequest:
                Guard.Run("a request for training", () => AskForTraining(coachTeam));
                break;
        }

        // Multiples of seven from 21 to 39 are days 21, 28 and 35. The check stands outside the
        // switch, so it can add to a dated mail.
        if (day is >= FirstContractWorriesDay and <= LastContractWorriesDay && day % ContractWorriesEvery == 0 && !season.IsInPlayoffs)
        {
            Guard.Run("the expiring contracts", coachTeam.SendMessagesForExpiringContract);
        }

        LeagueNews.SendMoods(season, coachTeam);
    }

    /// <summary>
    /// Limited to the first season and to careers whose ProdigyEngine holds no character yet, so a
    /// coach who has his prodigy gets no invitation.
    /// </summary>
    private static void InviteProdigy(BasketballSeason season, PlayerProfile playerProfile, BasketballTeam coachTeam)
    {
        if (Career.Analytics.GetRemoteConfigBool("firebase_qhr_prodigy_nudge_enabled", true)
            && season.Mode.HasProdigy
            && playerProfile.SeasonsCount == 1
            && ProdigyEngine.GetInstance().GetCharacter() is null)
        {
            Career.Inbox.SendProdigyNudgeMessage(coachTeam);
        }
    }

    private static void AskForRetiredNumber(BasketballTeam coachTeam)
    {
        // A roll of 9 still passes, a 10 does not. The age filter may leave an empty list, which
        // is handed on as it is.
        if (RandomExtension.RollD100() <= FormerPlayerChance)
        {
            Career.Inbox.SendHofPlayerRequestMessage(
                coachTeam, DataContainer.Instance.GetListRetiredPlayers().FindAll(former => former.Age >= Retirement.LeastAgeOfAFarewell));
        }
    }

    private static void AskForTraining(BasketballTeam coachTeam)
    {
        // Starters at level 4 qualify, those at 5 do not. When Sample finds nobody, the pattern
        // fails and no mail goes out.
        if (RandomExtension.RollD100() <= TrainingRequestChance
            && coachTeam.GetStarters().FindAll(player => player.GetGeneralTrainingLevel() < WellTrainedLevel).Sample() is { } player)
        {
            Career.Inbox.SendPlayerTrainingRequestMessage(coachTeam, player);
        }
    }
}
