namespace Vexa.Game.League;

/// <summary>The trades of the basketball league: their limits, what the computer-led clubs offer, and how a trade is carried out.</summary>
public static partial class BasketballTrader
{
    /// <summary>Computer-led clubs neither offer nor want players rated this or more.</summary>
    public const int MaxRatingForTrade = 87;

    /// <summary>The two players of a computer-led club's offer are closer than this, so that neither club would regret it.</summary>
    public const int MaxDiffRatingForTrade = 6;

    /// <summary>A trade leaves each club at least as many players.</summary>
    public const int LeastRosterSize = 10;

    /// <summary>Nobody may collect the picks of the whole league.</summary>
    public const int MostPicks = 6;

    private const int FirstRound = 0;

    public static bool IsTradeAcceptableRegardingRosterSize(
        BasketballTeam team, IReadOnlyList<SportsPlayer> listSentPlayers, IReadOnlyList<SportsPlayer> listReceivedPlayers) =>
        Clubs.IsTradeAcceptableRegardingRosterSize(team, listSentPlayers, listReceivedPlayers);

    /// <inheritdoc cref="ClubTrader.IsTradeAcceptableWithMoneyAndRoster" />
    public static bool IsTradeAcceptableWithMoneyAndRoster(
        BasketballTeam firstTeam,
        BasketballTeam secondTeam,
        IReadOnlyList<SportsPlayer> playersSentToFirst,
        IReadOnlyList<SportsPlayer> playersSentToSecond) =>
        Clubs.IsTradeAcceptableWithMoneyAndRoster(firstTeam, secondTeam, playersSentToFirst, playersSentToSecond);

    public static bool IsTradeAcceptableWithPicks(BasketballSeason season, BasketballTeam coachTeam, int picksGivenByCoach, int pickReceivedByCoach)
    {
        int held = (string.IsNullOrEmpty(coachTeam.FirstPickTeamGivenToId) ? 1 : 0) + (string.IsNullOrEmpty(coachTeam.SecondPickTeamGivenToId) ? 1 : 0);
        foreach (BasketballTeam team in season.ListTeams)
        {
            held += team.FirstPickTeamGivenToId == coachTeam.Id ? 1 : 0;
            held += team.SecondPickTeamGivenToId == coachTeam.Id ? 1 : 0;
        }

        return held + pickReceivedByCoach - picksGivenByCoach <= MostPicks;
    }

    /// <summary>
    /// Carries out a trade that the coach has agreed on and empties the four lists. When a player has left his team meanwhile, nothing changes.
    /// </summary>
    public static bool ValidateTrade(
        BasketballTeam coachTeam,
        BasketballTeam secondTeam,
        List<BasketballPlayer> listCoachTeamSelectedPlayers,
        List<BasketballPlayer> listSecondTeamSelectedPlayers,
        List<int> listCoachTeamPicksGiven,
        List<int> listSecondTeamPicksGiven)
    {
        if (!listCoachTeamSelectedPlayers.TrueForAll(coachTeam.HasPlayer) || !listSecondTeamSelectedPlayers.TrueForAll(secondTeam.HasPlayer))
        {
            return false;
        }

        List<BasketballPlayer> starters = coachTeam.GetStarters();
        listCoachTeamSelectedPlayers.ForEach(player => ClubTrader.SendWithFans(player, coachTeam, secondTeam));
        listSecondTeamSelectedPlayers.ForEach(player => ClubTrader.SendWithFans(player, secondTeam, coachTeam));
        coachTeam.ReplaceLostStarters(starters);
        listSecondTeamSelectedPlayers.ForEach(coachTeam.LetNewcomerPlay);
        secondTeam.OrganizePositions();
        GivePicksFromTrade(coachTeam, secondTeam, listCoachTeamPicksGiven);
        GivePicksFromTrade(secondTeam, coachTeam, listSecondTeamPicksGiven);
        AddTradeHistory(
            coachTeam, secondTeam, listCoachTeamSelectedPlayers, listSecondTeamSelectedPlayers, listCoachTeamPicksGiven, listSecondTeamPicksGiven);
        if (listCoachTeamPicksGiven.Count == 0 && listSecondTeamPicksGiven.Count == 0)
        {
            ChroniclerEngine.GetInstance().AddChronicleForTeams(ChronicleType.Trade, coachTeam.Id, secondTeam.Id);
        }

        listCoachTeamSelectedPlayers.Clear();
        listSecondTeamSelectedPlayers.Clear();
        listCoachTeamPicksGiven.Clear();
        listSecondTeamPicksGiven.Clear();
        return true;
    }

    /// <summary>The picks are named by their round, counted from 0.</summary>
    public static void GivePicksFromTrade(BasketballTeam givingTeam, BasketballTeam receivingTeam, IReadOnlyList<int> listPicks)
    {
        foreach (int round in listPicks)
        {
            if (round == FirstRound)
            {
                givingTeam.FirstPickTeamGivenToId = receivingTeam.Id;
            }
            else
            {
                givingTeam.SecondPickTeamGivenToId = receivingTeam.Id;
            }
        }
    }

    public static void AddTradeHistory(
        BasketballTeam coachTeam,
        BasketballTeam secondTeam,
        IReadOnlyList<BasketballPlayer> listCoachTeamSelectedPlayers,
        IReadOnlyList<BasketballPlayer> listSecondTeamSelectedPlayers,
        IReadOnlyList<int> listCoachTeamPicksGiven,
        IReadOnlyList<int> listSecondTeamPicksGiven)
    {
        PersonaFlavorData comments = Career.Feed.PersonaFlavorData;
        TransactionHistory entry = new(
            coachTeam, secondTeam, listCoachTeamSelectedPlayers, listSecondTeamSelectedPlayers, listCoachTeamPicksGiven, listSecondTeamPicksGiven);
        entry.MessageIndex = TransactionHistory.DrawMessageIndex(
            (entry.IsTwoWayTransaction() ? comments.ListTransactionTwoPlayersMessages : comments.ListTransactionGenericMessages).Count);
        DataContainer.Instance.AddTradeToHistory(entry);
    }
}
