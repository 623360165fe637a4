namespace Vexa.Game.Services;

/// <summary>What a coach earns for the store: something for each finished season, and more for a title.</summary>
public static class StoreCredits
{
    public const int PerSeason = 10;
    public const int PerTitle = 5;

    private static GlobalPlayerProfile Account => DataContainer.Instance.GetGlobalPlayerProfile();

    private static string? GameId => DataContainer.Instance.DataSaver.GetCurrentGameId();

    public static int GetPay(bool isChampion) => PerSeason + (isChampion ? PerTitle : 0);

    /// <summary>
    /// Pays each finished season once, also those of a career that is older than the store. What the account has got stays paid, even
    /// when the career has gone back to a day before.
    /// </summary>
    public static void PaySeasons(PlayerProfile coach)
    {
        PayFinished(coach);
        int owed = Math.Min(Account.GetCreditsSpent(GameId) - coach.CreditsForAccount, coach.StoreCredits);
        if (owed > 0)
        {
            coach.StoreCredits -= owed;
            coach.CreditsForAccount += owed;
        }
    }

    /// <summary>Notes on both sides what the career has paid for something that stays with the account.</summary>
    public static void RememberSpent(PlayerProfile coach, int credits)
    {
        coach.CreditsForAccount += credits;
        Account.RememberCreditsSpent(GameId, coach.CreditsForAccount);
    }

    private static void PayFinished(PlayerProfile coach)
    {
        int finished = coach.SeasonsCount - 1;
        if (coach.SeasonsPaid >= finished)
        {
            return;
        }

        int titles = DataContainer.Instance.ListPastSeasons()
            .Count(year => year.Year > coach.SeasonsPaid && year.ChampionId is { } champion && champion == coach.GetTeamIdOf(year.Year));
        coach.StoreCredits += PerSeason * (finished - coach.SeasonsPaid) + PerTitle * titles;
        coach.SeasonsPaid = finished;
    }
}
