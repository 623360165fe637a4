namespace Vexa.Game.CareerModes;

/// <summary>Trades that a franchise player has asked for, one man for one man.</summary>
public static class TradeWish
{
    private const int ClubsAsked = 5;
    private const int LowApproval = 32;
    private const int HighApproval = 70;

    /// <summary>The coach takes it as he values him; nobody knows that before his first game.</summary>
    public static string GetCoachsWords(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer player)
    {
        MyPlayerMetadata metadata = MyPlayerEngine.GetInstance().MyPlayerMetadata;
        List<string> lines = MyPlayerEngine.GetApprovalCoachScore(season, player) switch
        {
            >= 1 and <= LowApproval => metadata.ListAskForTradeLowApproval,
            >= HighApproval => metadata.ListAskForTradeHighApproval,
            _ => metadata.ListAskForTradeAverageApproval,
        };
        string line = ToldTexts.GetInstance().Draw(lines).PutName("PLAYER", player.GetFirstName().EscapeTags());
        return $"Coach {coachTeam.CoachName}: {Career.Texts.ReplaceAllProceduralText(line, '|')}";
    }

    /// <summary>He uses up the season's one wish, and goes to the first club that wants him and can pay for it. Answers that club, or nothing.</summary>
    public static async Task<BasketballTeam?> Leave(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer player)
    {
        MyPlayerEngine.GetInstance().GetPlayer()?.AskForTrade();
        MyPlayerEngine.GetInstance().SaveFranchisePlayer();
        int number = player.JerseyNumber;
        return await Trade(season, coachTeam, player, partner =>
        {
            PlayerNaming.GiveNumber(player, number);
            ClubChange.TakeAlong(coachTeam, partner);
        });
    }

    /// <summary>The club finds somebody else in a teammate's place.</summary>
    internal static async Task<bool> SendAway(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer teammate) =>
        await Trade(season, coachTeam, teammate, _ => { }) is not null;

    /// <summary>The club gets somebody whom its star has asked for, and gives the least for him that his club accepts.</summary>
    internal static async Task<bool> BringPlayer(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer star, BasketballTeam team, BasketballPlayer wanted)
    {
        if (BasketballTrader.FindLeastReturn(season.GetSeasonConfig(), coachTeam.ListPlayers.Where(teammate => teammate != star), coachTeam, team, wanted) is not { } given)
        {
            return false;
        }

        CareerStepResult result = await CareerStep.Run(() =>
        {
            Exchange(team, coachTeam, wanted, given);
            Career.Save(withGameDays: false);
            return Task.CompletedTask;
        });
        if (result.IsDone)
        {
            Logger.Log("Trade has been done!");
        }

        return result.IsDone;
    }

    /// <summary>To the first club that wants him and can pay for him. Answers that club, or nothing.</summary>
    private static async Task<BasketballTeam?> Trade(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer leaving, Action<BasketballTeam> onMoved)
    {
        foreach (BasketballPlayer other in await BasketballTrader.TradeAroundGivenPlayer(season.GetSeasonConfig(), coachTeam, leaving, season, ClubsAsked))
        {
            if (season.GetPlayerTeamById(other.Id) is { } partner && BasketballTrader.IsTradeAcceptableWithMoneyAndRoster(coachTeam, partner, [other], [leaving]))
            {
                CareerStepResult result = await CareerStep.Run(() =>
                {
                    Exchange(coachTeam, partner, leaving, other);
                    onMoved(partner);
                    Career.Save(withGameDays: false);
                    return Task.CompletedTask;
                });
                return result.IsDone ? partner : null;
            }
        }

        return null;
    }

    private static void Exchange(BasketballTeam from, BasketballTeam to, BasketballPlayer leaving, BasketballPlayer coming)
    {
        Career.Feed.AddTradeMessage(from, to, [leaving.Name], [coming.Name]);
        BasketballTrader.ValidateTrade(from, to, [leaving], [coming], [], []);
        leaving.AddPopularity(-1);
    }
}
