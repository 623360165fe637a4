/*
 * Fills a popup with a cell for each logo and reports the chosen one to the listener given to
 * Show, which has to run before any click can have an effect. A free logo is answered at once,
 * while a locked one leads through a second popup and a purchase first. Both ways end in Answer,
 * which tells the listener and then closes everything.
 */
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Art;

/// <summary>A grid of all logos of teams and cities. Locked ones can be bought with the team's training points.</summary>
public sealed class TeamLogoPicker : GamePopup
{
    private const double MostHeight = 520;

    private readonly WrapPanel content = new() { ItemSpacing = 8, LineSpacing = 8 };
    private ITeamLogoPickerListener? listener;
    private LogoUnlockPopup? unlockPopup;
    private int currentTrainingPoints;

    public TeamLogoPicker()
    {
        DialogWidth = 790;
        Title = GetString("logo_picker_title");
        XYFocus.SetNavigationModes(content, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = content, MaxHeight = MostHeight };
        AddButton(GetString("cancel"));
    }

    /// <param name="listener">Hears of the pick.</param>
    /// <param name="shouldShowLocked">Also shows what has to be unlocked first.</param>
    /// <param name="currentTrainingPoints">What the team could pay with.</param>
    public void Show(ITeamLogoPickerListener listener, bool shouldShowLocked, int currentTrainingPoints)
    {
        this.listener = listener;
        this.currentTrainingPoints = currentTrainingPoints;
        // The same picker can be shown again, so the cells of the last time have to go first.
        content.Children.Clear();
        content.Children.AddRange(DataContainer.Instance.GetTeamData().ListLogos(shouldShowLocked).Select(CreateCell));
        Show();
    }

    public void ShowUnlockPopup(TeamName teamName)
    {
        unlockPopup = new LogoUnlockPopup(teamName, currentTrainingPoints, () => Unlock(teamName));
        unlockPopup.Show();
    }

    public override void Hide()
    {
        // The unlock popup lies over this one and must not outlive it; a purchase therefore closes
        // both through Answer.
        unlockPopup?.Hide();
        base.Hide();
    }

    private static TeamName? FindTeam(string logo) => DataContainer.Instance.GetTeamData().ListTeamNames.Find(team => team.Logo == logo);

    /// <summary>
    /// A logo without a team is never locked. Without a player the comparison is null != true, so a
    /// locked team's logo stays locked.
    /// </summary>
    private static bool IsLocked(TeamName? team) => team is { IsLocked: true } && DataContainer.Instance.GetPlayer()?.HasUnlockedLogo(team) != true;

    private TeamLogoPickerCell CreateCell(string logo)
    {
        TeamName? team = FindTeam(logo);
        TeamLogoPickerCell cell = new();
        cell.SetTeamLogo(team, logo, IsLocked(team));
        cell.Click += (_, _) => OnCellClick(logo);
        return cell;
    }

    private void OnCellClick(string logo)
    {
        // The lock is looked up again at the click instead of being remembered from the cell, so a
        // logo unlocked since the grid was built is picked directly.
        if (FindTeam(logo) is { } team && IsLocked(team))
        {
            ShowUnlockPopup(team);
            return;
        }

        Answer(logo);
    }

    private void Answer(string logo)
    {
        listener?.OnLogoClick(logo);
        Hide();
    }

    /// <summary>The engine decides whether the team can pay; only then is the logo picked.</summary>
    private async Task Unlock(TeamName logo)
    {
        SendEvent("EVENT_UNLOCK_LOGO");
        if (BasketballDataContainer.Instance.GetSeason() is not { } season
            || season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is not { } team
            || DataContainer.Instance.GetPlayer() is not { } profile)
        {
            return;
        }

        profile.BuyLogo(team, logo);
        // Ownership after the call tells whether the purchase went through; if it did not, nobody
        // is answered and the picker stays open.
        if (profile.HasUnlockedLogo(logo))
        {
            Answer(logo.Logo);
        }
    }
}
