/*
 * Edits a club's names, emblem, colour, background and custom logo. SetTeams must come before
 * Show, which otherwise does nothing. Names, emblem and colour are previewed on the card and reach
 * the club in OnValidateClick, whereas a picked background and a deleted custom logo change it at
 * once. Validation renames first, then stores the look, and last downloads a custom logo if an
 * address was typed. Store saves the season and raises Changed, and runs again once such a logo
 * has arrived.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Renames and restyles a club. The card shows it as it will be; the league calls it so once the player keeps it.</summary>
public sealed partial class EditTeamSheet : GameBottomSheet, ITeamLogoPickerListener
{
    /// <summary>
    /// The club being changed; coachTeam is the one whose rights and training points count, and the
    /// two may differ.
    /// </summary>
    private SportsTeam? editedTeam;
    private SportsTeam? coachTeam;
    private string? selectedLogo;

    public EditTeamSheet() => InitializeComponent();

    /// <summary>The club has another name or look.</summary>
    public event Action? Changed;

    public bool CanEditCoachName { get; set; } = true;

    public void SetTeams(SportsTeam editedTeam, SportsTeam coachTeam) => (this.editedTeam, this.coachTeam) = (editedTeam, coachTeam);

    public override void Show()
    {
        if (editedTeam is not { } team || coachTeam is not { } coach)
        {
            return;
        }

        if (AbstractPlayerScreen.HasGameInProgress())
        {
            ToastWithTranslation("coaching_team_name_edit_error");
            return;
        }

        selectedLogo = null;
        (NameInput.Text, CityInput.Text, CoachInput.Text, CustomLogoInput.Text) = (team.Name, team.City, team.CoachName, "");
        ColorBox.Select(team.Color);
        DeleteCustomLogoButton.IsVisible = !string.IsNullOrEmpty(team.CustomLogoUrl);
        // Both the caller's setting and ClubNaming must allow it before the coach's name can be
        // typed.
        CoachField.IsVisible = CanEditCoachName && ClubNaming.CanNameCoach(team, coach);
        Refusal.IsVisible = Loading.IsVisible = false;
        ShowLook();
        base.Show();
        SendEvent("EVENT_COACHING_TEAM_EDIT");
    }

    public void OnLogoClick(string logo)
    {
        selectedLogo = logo;
        ShowLook();
    }

    private void ShowLook()
    {
        if (editedTeam is not { } team)
        {
            return;
        }

        Avalonia.Media.Color color = TeamUiUtils.ParseColor(ColorBox.Chosen?.Code ?? team.Color);
        Look.SetTeamColor(this, color);
        // A custom logo is shown until an emblem is picked in this sheet; from then on the preview
        // draws that emblem in the chosen colour.
        Picture logo = selectedLogo is null && !string.IsNullOrEmpty(team.CustomLogoUrl)
            ? TeamUiUtils.GetTeamLogo(team)
            : new EmblemPicture(EmblemDesign.Of(selectedLogo ?? team.Logo, color));
        Card.ShowLook(logo, TeamUiUtils.GetBackground(team));
    }

    private void OnNamesChanged(object? sender, TextChangedEventArgs e) => Card.ShowNames(Strings.CleanInput(CityInput.Text ?? ""), Strings.CleanInput(NameInput.Text ?? ""));

    private void OnColorSelected(object? sender, SelectionChangedEventArgs e) => ShowLook();

    /// <summary>
    /// The picker gets the coach's training points, or 0 while no team is set.
    /// </summary>
    private void OnSelectLogoClick(object? sender, RoutedEventArgs e) => new TeamLogoPicker().Show(this, true, coachTeam?.TrainingPoints ?? 0);

    private async void OnSelectBackgroundClick(object? sender, RoutedEventArgs e)
    {
        List<City> cities = [.. DataContainer.Instance.GetTeamData().ListCities.OrderBy(city => city.Name, StringComparer.CurrentCulture)];
        // A null or negative answer means that nothing was picked. The number is an index into the
        // sorted list above, so the picker must be given that same list. The team is read after
        // the wait, since it may have been set anew meanwhile.
        if (await new TeamBackgroundPicker().Show(cities) is >= 0 and int choice && editedTeam is { } team)
        {
            team.CustomBackgroundUrl = cities[choice].Name;
            SendEvent("EVENT_COACHING_TEAM_EDIT_BACKGROUND");
            ShowLook();
        }
    }

    private void OnDeleteCustomLogoClick(object? sender, RoutedEventArgs e)
    {
        CustomLogoInput.Text = "";
        editedTeam?.CustomLogoUrl = "";
        DeleteCustomLogoButton.IsVisible = false;
        ShowLook();
        ToastWithTranslation("team_custom_logo_delete_success");
    }

    private async void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        if (editedTeam is not { } team || coachTeam is not { } coach)
        {
            return;
        }

        // When the coach's name can't be edited, the present one is passed on so that it stays. An
        // answer other than null is the translation key of the refusal, and nothing of the look
        // has been changed by then.
        if (ClubNaming.Rename(team, coach, NameInput.Text ?? "", CityInput.Text ?? "", CanEditCoachName ? CoachInput.Text ?? "" : team.CoachName) is { } refusal)
        {
            (Refusal.Text, Refusal.IsVisible) = (GetString(refusal), true);
            return;
        }

        Refusal.IsVisible = false;
        team.Logo = selectedLogo ?? team.Logo;
        team.Color = ColorBox.Chosen?.Code ?? team.Color;
        // Stored before the download, so a logo that can't be fetched costs the player none of the
        // other changes.
        Store(team);
        // An address of blanks only trims to length 0 and skips the download.
        if (CustomLogoInput.Text?.Trim() is { Length: > 0 } address && !await TakeCustomLogo(team, address))
        {
            return;
        }

        Hide(true);
    }

    /// <summary>Answers whether the sheet may close: without the net the player may want to try again.</summary>
    private async Task<bool> TakeCustomLogo(SportsTeam team, string address)
    {
        // A malformed address still lets the sheet close, as the other changes are already stored.
        if (!RegexUtilities.ValidateImageUrl(address))
        {
            ToastWithTranslation("player_avatar_error");
            return true;
        }

        (Loading.IsVisible, ValidateButton.IsEnabled) = (true, false);
        // The button is off during the wait, so a second click can't start another download. Null
        // means that no picture could be had.
        string? logo = await CustomPictures.TryToDownloadCustomLogo(address);
        (Loading.IsVisible, ValidateButton.IsEnabled) = (false, true);
        if (!IsOpen)
        {
            // He didn't want to wait, and may be days ahead.
            return false;
        }

        if (logo is null)
        {
            ToastWithTranslation("player_avatar_error_network");
            return false;
        }

        team.CustomLogoUrl = logo;
        Store(team);
        SendEvent("EVENT_CUSTOM_LOGO");
        return true;
    }

    private void Store(SportsTeam team)
    {
        AbstractPlayerScreen.SaveSeason(false);
        DataContainer container = DataContainer.Instance;
        // Only the player's own club appears in the list of saves, so its entry is renewed just
        // for that one. For any other club, saving the season is enough.
        if (team.Id == container.GetPlayerTeamId() && container.DataSaver.GetCurrentGameId() is { } gameId && BasketballDataContainer.Instance.GetSeason() is { } season)
        {
            container.UpdateGameSaveMetadata(gameId, season, team);
        }

        // Comes twice for one validation when a custom logo is taken: once for names and look,
        // once for the picture.
        Changed?.Invoke();
    }
}
