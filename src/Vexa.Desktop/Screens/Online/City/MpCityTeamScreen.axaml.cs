/*
 * Shows the player's city club and keeps it in step with the studio. OnNavigateTo draws what is
 * remembered here, then LoadCityUserInfo asks the studio, saves and draws again; the same reload
 * runs when the countdown to the next reset ends. All handlers work on the one object in cityTeam,
 * which OnNavigateTo must set before UpdateUi can run. A club that is missing here, or unknown to
 * the studio, closes the page.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A club built from nothing in one street: its houses grow by the clock, and its five play for it.</summary>
public sealed partial class MpCityTeamScreen : AbstractMpScreen
{
    private MpCityTeam cityTeam = null!;

    public MpCityTeamScreen()
    {
        InitializeComponent();
        // Hooked once for the life of the page. The handlers read cityTeam when they are called,
        // so they see the club of the latest visit.
        Block.HouseOpened += OnHouseClick;
        Block.PlayerOpened += player => NavigateToScreen<MpCityPlayerScreen>(new PlayerDetailsArgs(cityTeam.Id, player.Id));
        Block.BuildingDone += UpdateUi;
        NextEnergyReset.Ended += () => LoadCityUserInfo().Watch();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CITY_TEAM";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Studio.GetCityTeam() is not { } club)
        {
            Finish(true);
            return;
        }

        cityTeam = club;
        UpdateUi();
        LoadCityUserInfo().Watch();
        if (fromBack)
        {
            TellPrize().Watch();
        }
    }

    private void UpdateUi()
    {
        Sky.Background = BlockPicture.GetZenith(CityBlock.GetSeason(cityTeam));
        Heading.SetValue(Avalonia.Controls.Documents.TextElement.ForegroundProperty, CityBlock.GetInk(cityTeam));
        Block.Show(cityTeam);
        TeamLogo.Source = new EmblemPicture(EmblemDesign.Of(cityTeam.TeamLogo, TeamUiUtils.ParseColor(cityTeam.MainColor)));
        TeamName.Text = cityTeam.TeamName;
        // A league level outside the list of names gives an empty name instead of an exception.
        League.Text = $"{GetStringArray("mp_city_mode_league_levels").ElementAtOrDefault(cityTeam.LeagueLevel)}, {GetString("mp_city_points", Figures.Grouped(cityTeam.LeaguePoints))}";
        SoftCurrencyView.UpdateUi(cityTeam);
        HardCurrencyView.UpdateUi(cityTeam);
        TrainingCurrencyView.UpdateUi(cityTeam);
        LeagueEnergy.Text = GetString("mp_left_today", cityTeam.LeagueEnergy);
        TowerEnergy.Text = GetString("mp_left_today", cityTeam.TowerEnergy);
        TowerLevel.Text = cityTeam.TowerModeCurrentLevel < 1 ? "" : GetString("mp_city_activities_tower_level_format", cityTeam.TowerModeCurrentLevel, MpCityTeam.TopFloor);
        // A reset time that has passed hides the countdown until a reload brings a later one.
        NextEnergyReset.IsVisible = cityTeam.NextResetTime > TimeUtils.GetCurrentTimestamp();
        if (NextEnergyReset.IsVisible)
        {
            NextEnergyReset.Show(GetString("tournament_next_reset_label_formatter"), cityTeam.NextResetTime);
        }
    }

    /// <summary>What the studio keeps of the club. When it can't be asked, all stays as it was known.</summary>
    private async Task LoadCityUserInfo()
    {
        (int coins, int training, long reset) = (cityTeam.SoftCurrency, cityTeam.TrainingPoints, cityTeam.NextResetTime);
        // The three figures above must be copied before Renew: the gain is measured further down
        // on cityTeam itself, which holds the new figures by then.
        MpCityTeam? loaded = null;
        try
        {
            loaded = await CityBooks.Renew(GetSessionId(), cityTeam);
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
        }

        // Covers both a failed call, where loaded is still null, and an answer without success.
        // Only NoClub makes the page forget the club; after any other error it stays open with
        // what it had.
        if (loaded is not { Success: true })
        {
            if (loaded?.ErrorType == MpCityTeam.NoClub)
            {
                // Another account has another street.
                Studio.InitCityTeam(null);
                if (IsOnTop)
                {
                    Finish(true);
                }

                return;
            }

            DisplayMpError(loaded);
            return;
        }

        // Saved even when another page lies on top; only the drawing is left out, as OnNavigateTo
        // draws again on the way back.
        Studio.SaveCityTeam();
        if (!IsOnTop)
        {
            return;
        }

        UpdateUi();
        // Tells of income only when a known reset has moved on and the coins have grown. From 1200
        // to 1500 coins with a later reset, it reports 300; if the coins stay at 1200, it is
        // silent even when training points were added. A reset of 0 means that there was no
        // earlier time to compare with.
        if (reset > 0 && reset < cityTeam.NextResetTime && cityTeam.SoftCurrency > coins)
        {
            Toast(GetString("city_houses_paid", Figures.Grouped(cityTeam.SoftCurrency - coins), Figures.Grouped(cityTeam.TrainingPoints - training)));
        }
    }

    private async void OnStrategiesEdited(object? sender, EventArgs e) => await SendPlays();

    /// <summary>Sends what the coach has decided; nothing comes back when it was refused.</summary>
    private async Task SendPlays()
    {
        // Kept here before the studio is asked, so the choice stays on this computer even when the
        // request fails.
        Studio.SaveCityTeam();
        await Ask(GetString("mp_city_create_loading"), () => StudioApi.SaveCityTeam(GetSessionId(), cityTeam), "tournament_load_error");
    }

    private void OnOpenStrategyPickerClick(object? sender, RoutedEventArgs e)
    {
        MpCityStrategiesPopup sheet = new();
        // The popup gets cityTeam itself, and SendPlays sends that object once the popup is
        // hidden; nothing is read from the event. Each click makes a new popup, so the handler is
        // hooked once to each.
        sheet.OnHidden += OnStrategiesEdited;
        sheet.Show(cityTeam);
    }

    private void OnEditClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpCreateCityTeamScreen>(new MpCityTeamArgs { IsEditMode = true });

    private void OnLeaderboardsClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(CityModeLeaderboardId);

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_city");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
