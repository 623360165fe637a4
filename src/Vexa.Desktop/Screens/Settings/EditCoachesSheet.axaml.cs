/*
 * Lets the player rename the club's coach, the minor team's coach and the arena's director in one
 * sheet. Show fills the inputs and hides the fields that the career's mode or a missing arena
 * rules out. OnValidateClick hands the names to ClubNaming.RenameStaff, and only if they are
 * accepted raises Changed and closes the sheet.
 */
using Avalonia.Automation;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Renames the people who run the club: its coach, the minor team's, and the arena's director.</summary>
public sealed partial class EditCoachesSheet : GameBottomSheet
{
    public EditCoachesSheet() => InitializeComponent();

    /// <summary>Somebody has another name.</summary>
    public event Action? Changed;

    private static BasketballMinorTeam MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;

    /// <summary>
    /// Null when the mode has no stadiums, in which case StadiumEngine isn't asked, or when none is
    /// found for the team.
    /// </summary>
    private static Stadium? Arena => !Career.Mode.HasStadium ? null : StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(DataContainer.Instance.GetPlayerTeamId());

    public override void Show()
    {
        if (CoachedTeam.Find() is not { } team)
        {
            return;
        }

        if (AbstractPlayerScreen.HasGameInProgress())
        {
            ToastWithTranslation("coaching_team_name_edit_error");
            return;
        }

        (CoachInput.Text, MinorCoachInput.Text, DirectorInput.Text) = (team.CoachName, MinorTeam.CoachName, Arena?.DirectorName);
        MinorCoachField.IsVisible = Career.Mode.HasMinorTeam;
        DirectorField.IsVisible = Arena is not null;
        DirectorLabel.Text = DirectorInput.PlaceholderText = GetString("coaching_arena_director", Arena?.Name);
        AutomationProperties.SetName(DirectorInput, DirectorLabel.Text);
        Refusal.IsVisible = false;
        base.Show();
    }

    private void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        if (CoachedTeam.Find() is not { } team)
        {
            return;
        }

        // Null in place of a pair leaves that person out. A null answer means that the names were
        // accepted; any other shows the refusal and keeps the sheet open for another try.
        Refusal.IsVisible = ClubNaming.RenameStaff(
            team,
            CoachInput.Text ?? "",
            MinorCoachField.IsVisible ? (MinorTeam, MinorCoachInput.Text ?? "") : null,
            Arena is { } arena ? (arena, DirectorInput.Text ?? "") : null) is not null;
        if (Refusal.IsVisible)
        {
            return;
        }

        Changed?.Invoke();
        Hide(true);
    }
}
