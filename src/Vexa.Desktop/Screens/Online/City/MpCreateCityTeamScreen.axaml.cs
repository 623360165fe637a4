/*
 * Lets the player choose the name, emblem and colour of a city club, whether he founds it or
 * changes it later. OnNavigateTo prepares a working club in cityTeam, the handlers for emblem and
 * colour write into it, and ShowLook redraws the street. OnValidateClick sends it to the studio
 * and passes it to Studio only after an answer. When founding, a club that turns out to exist
 * already leads to the team page through GoOn.
 */
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Three doors and a ball: where a city club gets its name, its emblem and its colour, and later others.</summary>
public sealed partial class MpCreateCityTeamScreen : AbstractMpScreen, ITeamLogoPickerListener
{
    private const string FirstLogo = "ic_team_hammers";
    private const int ShortestName = 2;

    /// <summary>As it will be; a club that exists stays as it is until the studio agrees.</summary>
    private MpCityTeam cityTeam = null!;

    /// <summary>
    /// Decided on the first opening and kept when the player returns from a page above.
    /// </summary>
    private bool isEditMode;

    public MpCreateCityTeamScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CITY_CREATE";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the half-finished club must survive; going on would replace it with a
        // freshly invented one.
        if (fromBack)
        {
            return;
        }

        isEditMode = args is MpCityTeamArgs { IsEditMode: true };
        MpCityTeam? known = Studio.GetCityTeam();
        if (isEditMode && known is not null)
        {
            cityTeam = RecordCopy.Of(known);
        }
        else
        {
            cityTeam = new MpCityTeam { TeamLogo = FirstLogo, MainColor = PickColor(), StadiumLevel = 1, FoodLevel = 1, TrainingFacilitiesLevel = 1 };
            cityTeam.Init(GameAssets.Get<CityStreet>().InventName(), GameAssets.Get<ProceduralTextMetadata>());
            if (known is null)
            {
                // Runs beside the form, which can be filled in meanwhile. If a club is found, GoOn
                // takes the player away from it.
                LookForClub().Watch();
            }
            else
            {
                // Only when this page has opened can another one take its place.
                Dispatcher.UIThread.Post(GoOn);
            }
        }

        Hint.IsVisible = !isEditMode;
        FormTitle.Text = GetString(isEditMode ? "city_edit" : "city_found");
        Motto.Text = isEditMode ? null : GetString("city_first_day");
        ValidateButton.Content = GetString(isEditMode ? "city_save" : "city_open");
        TeamNameInput.Text = cityTeam.TeamName;
        MainColorSpinner.Select(cityTeam.MainColor);
        ShowLook();
    }

    public void OnLogoClick(string logo)
    {
        cityTeam.TeamLogo = logo;
        ShowLook();
    }

    /// <summary>The studio may remember a club that this computer has forgotten.</summary>
    private async Task LookForClub()
    {
        // No answer, or one without success, changes nothing, and the player goes on founding.
        if (await StudioApi.GetMyCityProfile(GetSessionId()).OrNothing() is { Success: true } kept)
        {
            Studio.InitCityTeam(kept);
            GoOn();
        }
    }

    private void GoOn()
    {
        // LookForClub may answer after the player has left, and then no page may be opened over
        // the one he is on.
        if (IsOnTop)
        {
            Finish(false);
            NavigateToScreen<MpCityTeamScreen>();
        }
    }

    /// <summary>
    /// When there is no colour to draw from, the code is empty rather than null.
    /// </summary>
    private static string PickColor() => DataContainer.Instance.GetTeamData().GetSortedListColors().Sample()?.Code ?? "";

    private void ShowLook()
    {
        Sky.Background = BlockPicture.GetZenith(CityBlock.GetSeason(cityTeam));
        Heading.SetValue(TextElement.ForegroundProperty, CityBlock.GetInk(cityTeam));
        Block.Show(cityTeam);
        TeamLogo.Source = new EmblemPicture(EmblemDesign.Of(cityTeam.TeamLogo, TeamUiUtils.ParseColor(cityTeam.MainColor)));
    }

    /// <summary>
    /// Cleans the text just as OnValidateClick does, so the preview shows the name that would be
    /// sent. The club itself is renamed only there.
    /// </summary>
    private void OnNameChanged(object? sender, TextChangedEventArgs e) => TeamName.Text = Strings.CleanInput(TeamNameInput.Text ?? "");

    private void OnColorSelected(object? sender, SelectionChangedEventArgs e)
    {
        // Although declared as never null, cityTeam is empty until OnNavigateTo has set it; a
        // selection reported earlier, or one without a colour, is passed over.
        if (cityTeam is { } club && MainColorSpinner.Chosen is { } color)
        {
            club.MainColor = color.Code;
            ShowLook();
        }
    }

    private void OnSelectLogoClick(object? sender, RoutedEventArgs e) => new TeamLogoPicker().Show(this, false, 0);

    private async void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        string name = Strings.CleanInput(TeamNameInput.Text ?? "");
        // Measured after cleaning, so characters that CleanInput removes don't count.
        if (name.Length < ShortestName)
        {
            ToastWithTranslation("city_error_name");
            return;
        }

        // The whole club is sent, so it needs its new name before the call. If that fails, the
        // form stays open with everything in it and can be sent again.
        cityTeam.Rename(name);
        if (await Ask(GetString("mp_city_create_loading"), () => StudioApi.SaveCityTeam(GetSessionId(), cityTeam), "tournament_load_error") is null)
        {
            return;
        }

        Toast(GetString("mp_city_create_success", cityTeam.TeamName));
        // Must come before GoOn, because the team page asks Studio for the club when it opens and
        // closes at once if there is none.
        Studio.InitCityTeam(cityTeam);
        if (isEditMode)
        {
            Finish(true);
            return;
        }

        GoOn();
    }

    private void OnOpenHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_city_found");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
