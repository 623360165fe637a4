namespace Vexa.Game.Services;

/// <summary>What a coach earns for the store: something for each finished season, and more for a title.</summary>
public static class StoreCredits
{
    public const int PerSeason = 10;
    public const int PerTitle = 5;

    public static int GetPay(bool isChampion) => PerSeason + (isChampion ? PerTitle : 0);

    /// <summary>Pays each finished season once, also those of a career that is older than the store.</summary>
    public static void PaySeasons(PlayerProfile coach)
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
