namespace Vexa.Desktop.Screens.Hub;

/// <summary>What comes to the hub from outside the league: messages of the studio, and the emblems of clubs that somebody else has drawn.</summary>
public sealed partial class NextGameScreen
{
    private bool hasShownMessage;

    /// <summary>
    /// At most one message a visit, and only to a coach whom nothing else keeps busy: it is shown once ever.
    /// </summary>
    private void CheckForLiveOpsIam()
    {
        bool isCalm = !hasDayFailed
            && ScreenManager.CurrentScreen == this
            && DialogLayer.Instance.Top is null
            && !DataContainer.Instance.GetGlobalPlayerProfile().IsTutorialInProgress();
        if (!hasShownMessage && isCalm
            && season is { isOffseason: false } current && coachTeam is { } team
            && LiveOpsManager.GetInstance().GetIamToDisplay(current, team) is { } message)
        {
            hasShownMessage = true;
            new LiveOpsIamPopup().Show(this, message, team);
            UpdateHeaderActionsUi();
        }
    }

    /// <summary>
    /// Clubs of a league from elsewhere name their emblem by its web address until it has been fetched. A new career waits for them; what
    /// the web didn't give then is asked for quietly at each start.
    /// </summary>
    private async Task CheckCustomLogos()
    {
        if (season is not { } current || playerProfile is not { } profile)
        {
            return;
        }

        bool isNewCareer = !profile.HasTriedToDownloadCustomLogosAtCreation;
        if (isNewCareer)
        {
            profile.HasTriedToDownloadCustomLogosAtCreation = true;
            SavePlayer();
        }

        Dictionary<string, string> addresses = current.ListTeams
            .Where(team => RegexUtilities.ValidateImageUrl(team.CustomLogoUrl))
            .ToDictionary(team => team.id, team => team.CustomLogoUrl!);
        if (addresses.Count > 0)
        {
            Task logos = FetchLogos(addresses);
            if (isNewCareer)
            {
                await BusyOverlay.Instance.Run(GetString("create_team_custom_logos_download"), _ => logos);
            }
            else
            {
                logos.Watch();
            }
        }
    }

    private async Task FetchLogos(Dictionary<string, string> addresses)
    {
        // All at the same time: a silent server costs its time-out only once.
        string?[] logos = await Task.WhenAll(addresses.Values.Select(CustomPictures.ResolveLogo));

        // The days may have gone on since. While a worker changes the career, the logos wait for the next start.
        if (GameWorld.Current.IsBusy || season is not { } current)
        {
            return;
        }

        foreach ((string teamId, string? logo) in addresses.Keys.Zip(logos))
        {
            current.GetTeamById(teamId)?.CustomLogoUrl = logo;
        }

        SaveSeason(false);
        if (ScreenManager.CurrentScreen == this)
        {
            UpdateUi();
        }
    }
}
