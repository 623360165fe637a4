namespace Vexa.Desktop.Art;

/// <summary>The clubs of a league from elsewhere name their logo by its web address until it has been fetched.</summary>
public sealed class LeagueLogos
{
    private bool hasAsked;

    public static LeagueLogos Instance => GameWorld.Current.CareerSingle<LeagueLogos>();

    /// <summary>Asks the web once per start for all that are missing, and answers whether clubs have changed their logo.</summary>
    public async Task<bool> Fetch()
    {
        Dictionary<string, string> addresses = BasketballDataContainer.Instance.GetSeason()?.ListTeams
            .Where(team => RegexUtilities.ValidateImageUrl(team.CustomLogoUrl))
            .ToDictionary(team => team.Id, team => team.CustomLogoUrl!) ?? [];
        if (hasAsked || addresses.Count == 0)
        {
            return false;
        }

        hasAsked = true;

        // All at the same time: a silent server costs its time-out only once.
        string?[] logos = await Task.WhenAll(addresses.Values.Select(CustomPictures.ResolveLogo));

        // The days may have gone on since. While a worker changes the career, the logos wait for the next start.
        if (GameWorld.Current.IsBusy || BasketballDataContainer.Instance.GetSeason() is not { } season)
        {
            return false;
        }

        foreach ((string teamId, string? logo) in addresses.Keys.Zip(logos))
        {
            season.GetTeamById(teamId)?.CustomLogoUrl = logo;
        }

        BasketballDataContainer.Instance.SaveSeason(false);
        return true;
    }
}
