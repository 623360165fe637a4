namespace Vexa.Desktop.Screens.Hub;

/// <summary>What comes to the hub from outside the league: messages of the studio, and the logos of clubs that somebody else has drawn.</summary>
public sealed partial class NextGameScreen
{
    /// <summary>A message is shown once ever, so only a coach whom nothing else keeps busy gets one, and nobody in the playoffs.</summary>
    private void CheckForLiveOpsIam()
    {
        LiveOpsManager studio = LiveOpsManager.GetInstance();
        if (studio.GetRemoteConfigs() is not null)
        {
            // The window may have been open since yesterday: what is new then comes with the next visit.
            studio.Renew().Watch();
        }

        bool isCalm = !hasDayFailed
            && ScreenManager.CurrentScreen == this
            && DialogLayer.Instance.Top is null;
        if (isCalm
            && Season is { IsOffseason: false, IsInPlayoffs: false } current && CoachTeam is { } team
            && studio.GetIamToDisplay(current, team) is { } message)
        {
            new LiveOpsIamPopup().Show(this, message, team);
            UpdateHeaderActionsUi();
        }
    }

    /// <summary>A new career waits for its logos. What the web didn't give then is asked for quietly at each start.</summary>
    private Task CheckCustomLogos()
    {
        Task logos = FetchLogos();
        if (PlayerProfile is not { HasTriedToDownloadCustomLogosAtCreation: false } profile)
        {
            logos.Watch();
            return Task.CompletedTask;
        }

        profile.HasTriedToDownloadCustomLogosAtCreation = true;
        SavePlayer();
        return BusyOverlay.Instance.Run(GetString("create_team_custom_logos_download"), _ => logos);
    }

    private async Task FetchLogos()
    {
        if (await LeagueLogos.Instance.Fetch() && IsOnTop)
        {
            UpdateUi();
        }
    }
}
