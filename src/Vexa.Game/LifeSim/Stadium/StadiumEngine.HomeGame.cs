namespace Vexa.Game.LifeSim;

/// <summary>A home game fills the stands and the till, and moves guests, shows and works forward.</summary>
public sealed partial class StadiumEngine
{
    private const int LongestStreak = 5;

    /// <summary>Answers what the game earned.</summary>
    /// <param name="stadium">The home team's arena.</param>
    /// <param name="seasonDay">The season's day.</param>
    /// <param name="homeTeamFans">The home team's popularity.</param>
    /// <param name="visitorTeamFans">The visitors' popularity.</param>
    /// <param name="streak">Wins in a row; losses are negative.</param>
    /// <param name="shouldBuild">Whether the computer runs this arena.</param>
    /// <param name="gameDayId">The day of the game.</param>
    /// <param name="gamescoreId">Its score.</param>
    /// <param name="isRivalry">Whether the visitors are the home team's rivals.</param>
    public double OnGameEnded(
        Stadium stadium,
        int seasonDay,
        int homeTeamFans,
        int visitorTeamFans,
        int streak,
        bool shouldBuild,
        string gameDayId,
        string gamescoreId,
        bool isRivalry)
    {
        StadiumData data = StadiumData;
        BuiltShops shops = BuiltShops.Of(stadium);
        int form = Math.Clamp(streak, -LongestStreak, LongestStreak);
        int eventBonus = GetEventBonus(stadium);

        int attendance = CountSpectators(stadium, shops, (homeTeamFans * 140) + (visitorTeamFans * 40) + (form * 1000), eventBonus, isRivalry);
        double mood = 1 + (isRivalry ? 0.02 : 0) + (form / 100.0) + (eventBonus / 100_000.0) + (stadium.Size * 0.1);
        double earnings = Math.Max(1, GetMoneyMadeForGame(shops) * mood * (1 + (stadium.Surcharge / 100.0)));

        if (!shouldBuild && attendance == stadium.GetMaxAttendance() && stadium.ListSeasonAttendances.LastOrDefault() < attendance)
        {
            ArenaWorks.Tell(stadium, data.ListFullHousePosts);
        }

        if (!shouldBuild)
        {
            ArenaWorks.TellOfOpening(stadium);
        }

        stadium.AddMoney(earnings, true);
        stadium.AddAttendance(attendance);
        stadium.AddGamePlayed(gameDayId, gamescoreId);

        StadiumPopulationMetadata? tourists = data.GetPopulationMetaById(StadiumPopulationMetadata.PopulationTouristId);
        if (tourists is not null)
        {
            int guestDays = new[] { data.SeasonDayForSpecialGuest, data.SeasonDay2ForSpecialGuest }.Count(date => seasonDay >= Career.Sport.GetDay(date));
            stadium.ManageSpecialGuests(data.ListPotentialGuests, guestDays, shouldBuild, tourists);
        }

        AddFoodPoints(stadium, tourists);
        if (stadium.UpcomingEvent is { } show)
        {
            if (!shouldBuild)
            {
                TellOfShow(stadium, show, attendance);
            }

            stadium.OnEventEnded();
        }

        if (shouldBuild)
        {
            BuildSomethingIfNeeded(stadium);
        }
        else
        {
            ExpeditionEngine.GetInstance().OnGameEnd();
        }

        return earnings;
    }

    /// <summary>What the shops and decorations bring on an ordinary evening.</summary>
    public double GetMoneyMadeForGame(BuiltShops shops)
    {
        StadiumData data = StadiumData;
        double money = data.MonumentGenerator.GetRevenuePerClick(shops.Decorations);
        for (int level = 0; level < data.ListGenerators.Count; level++)
        {
            money += data.ListGenerators[level].GetRevenuePerClick(shops.CountOfLevel(level));
        }

        return money;
    }

    /// <summary>What a present comes to. It grows with what an evening brings, or nobody would notice it after a few years.</summary>
    public double GetPresent(string teamId, int money)
    {
        const double moneyForAnEvening = 50;
        double evening = GetMoneyMadeForGame(BuiltShops.Of(StadiumContainer.GetStadiumByTeamId(teamId)));
        return Math.Round(money * Math.Max(1, evening / moneyForAnEvening));
    }

    public void Give(string teamId, int money)
    {
        StadiumContainer.GetStadiumByTeamId(teamId).AddMoney(GetPresent(teamId, money), isGameEarning: false);
        StadiumContainer.SaveListStadiumsSync();
    }

    /// <summary>People who come for the shops.</summary>
    public static int GetShopsAttendanceBonus(BuiltShops shops) => shops.All.Sum(shop => shop.Spectators);

    private static int GetEventBonus(Stadium stadium)
    {
        int bonus = (stadium.UpcomingEvent?.Bonus ?? 0) * 1000;
        return bonus > 0 ? ((1 + stadium.GetGuestEventPercentageBonus()) * bonus).TruncateToInt() : bonus;
    }

    private static int CountSpectators(Stadium stadium, BuiltShops shops, int drawnByTeams, int eventBonus, bool isRivalry)
    {
        const double loyalHolders = 0.8;
        const double leastShare = 0.35;
        const double rivalryShare = 0.2;
        double visitors = drawnByTeams + (stadium.SeasonTicketHolders * loyalHolders);
        if (stadium.HasCheapPrices)
        {
            visitors *= RandomExtension.NextDouble(1.01, 1.1);
        }

        int most = stadium.GetMaxAttendance();
        visitors += GetShopsAttendanceBonus(shops) + eventBonus + (isRivalry ? (most * rivalryShare).TruncateToInt() : 0);
        return Math.Min(Math.Max(visitors, most * leastShare).TruncateToInt(), most);
    }

    private void AddFoodPoints(Stadium stadium, StadiumPopulationMetadata? tourists)
    {
        stadium.AddFoodFanPoints(CountForSeason(stadium, GetFanPoints(stadium)));
        stadium.AddFoodFamilyPoints(CountForSeason(stadium, GetFamilyPoints(stadium)));
        if (tourists is not null)
        {
            stadium.AddTouristDailyValue(tourists);
        }
    }

    /// <summary>A season counts whole points: a tenth more an evening is one more every tenth evening.</summary>
    private static int CountForSeason(Stadium stadium, float points)
    {
        int evenings = stadium.ListSeasonAttendances.Count;
        return (points * evenings).TruncateToInt() - (points * (evenings - 1)).TruncateToInt();
    }

    private void TellOfShow(Stadium stadium, StadiumEvent show, int attendance)
    {
        if (show.PersonaTexts.Length > 0)
        {
            Career.Feed.AddArbitraryFanMessage(ToldTexts.GetInstance().Draw(show.PersonaTexts.Concat(StadiumData.ListShowPosts))
                .PutName(Stadium.EventNameToken, show.EventAttractionName?.EscapeTags())
                .PutName(Stadium.ParkNameToken, stadium.Name.EscapeTags()));
        }

        Career.Inbox.SendStadiumAfterEventMessage(stadium, show, attendance);
        ChallengesEngine.GetInstance().SetProgressToChallengesOfType(ChallengeModel.ChallengeType.STADIUM_EVENT, 1, shouldSave: true);
    }
}
