/*
 * Edits the name, city, emblem and colour of the team in MinorTeam, which has to be set before
 * Show or the sheet doesn't open. Typing, picking a colour and picking an emblem change only the
 * card's preview, through ShowNames and ShowLook. OnValidateClick writes to the team, saves it,
 * raises Changed and closes.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Renames and restyles the coach's minor team.</summary>
public sealed partial class EditMinorTeamSheet : GameBottomSheet, ITeamLogoPickerListener
{
    /// <summary>
    /// The emblem picked since the sheet was opened; null means that the team keeps its own.
    /// </summary>
    private string? selectedLogo;

    public EditMinorTeamSheet() => InitializeComponent();

    /// <summary>The team has another name or look.</summary>
    public event Action? Changed;

    public MinorTeam? MinorTeam { get; set; }

    public override void Show()
    {
        if (MinorTeam is not { } team)
        {
            return;
        }

        if (AbstractPlayerScreen.HasGameInProgress())
        {
            ToastWithTranslation("coaching_team_name_edit_error");
            return;
        }

        // A pick from an earlier opening that was never validated must not show up again.
        selectedLogo = null;
        (NameInput.Text, CityInput.Text) = (team.Name, team.City.Length > 0 ? team.City : CoachedTeam.Find()?.City ?? "");
        ColorBox.Select(team.Color);
        Refusal.IsVisible = false;
        ShowLook();
        base.Show();
    }

    public void OnLogoClick(string logo)
    {
        selectedLogo = logo;
        ShowLook();
    }

    private void ShowLook()
    {
        if (MinorTeam is { } team)
        {
            // Falls back to the team's stored colour while nothing is chosen in the box.
            Avalonia.Media.Color color = TeamUiUtils.ParseColor(ColorBox.Chosen?.Code ?? team.Color);
            Look.SetTeamColor(this, color);
            Card.ShowLook(new EmblemPicture(EmblemDesign.Of(selectedLogo ?? team.Logo, color)), new SkylinePicture(CityInput.Text ?? ""));
        }
    }

    private void OnNamesChanged(object? sender, TextChangedEventArgs e) => Card.ShowNames(Strings.CleanInput(CityInput.Text ?? ""), Strings.CleanInput(NameInput.Text ?? ""));

    private void OnColorSelected(object? sender, SelectionChangedEventArgs e) => ShowLook();

    private void OnSelectLogoClick(object? sender, RoutedEventArgs e) => new TeamLogoPicker().Show(this, false, 0);

    private void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        if (MinorTeam is not { } team)
        {
            return;
        }

        // Names go first because they can be refused: the return below then leaves the team's
        // emblem and colour untouched.
        Refusal.IsVisible = ClubNaming.Rename(team, NameInput.Text ?? "", CityInput.Text ?? "") is not null;
        if (Refusal.IsVisible)
        {
            return;
        }

        team.Logo = selectedLogo ?? team.Logo;
        team.Color = ColorBox.Chosen?.Code ?? team.Color;
        DataContainer.Instance.SaveMinorTeam();
        Changed?.Invoke();
        Hide(true);
    }
}
