/*
 * Lists archeologists for hire, either for a free place or in exchange for a member of the crew.
 * The id in NpcNavigationArgs decides which, and whether that member is a hero decides which
 * candidates are offered. UpdateUi builds a cell with a hire button for each candidate and runs
 * again after a paid refresh. A hire asks for confirmation only when somebody has to leave, then
 * goes through the engine and closes the screen.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Who stands on the platform with a suitcase and would come along. Only a hero takes the place of a hero.</summary>
public sealed partial class ExpeditionAvailableCrewScreen : StadiumBaseScreen
{
    /// <summary>
    /// Null when a free place is to be filled; the engine receives it unchanged on hiring.
    /// </summary>
    private string? archeologistToReplaceId;

    public ExpeditionAvailableCrewScreen() => InitializeComponent();

    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    /// <summary>
    /// Searched anew at each read, so it follows the current crew, and is null when no member has
    /// the stored id.
    /// </summary>
    private ExpeditionArcheologist? Replaced => Engine.GetListCrewArcheologists().Find(archeologist => archeologist.Id == archeologistToReplaceId);

    public override string GetScreenNameForAnalytics() => "SCREEN_EXPEDITION_HIRE_CREW";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        archeologistToReplaceId = (args as NpcNavigationArgs)?.NpcId;
        UpdateUi();
        // The refresh button is hidden when a hero is to be replaced, so an empty list would leave
        // nothing to do here; the coach is told and sent back.
        if (Candidates.Children.Count == 0 && Replaced is { IsHeroArcheologist: true })
        {
            Toast(GetString("expeditions_available_crew_none", Engine.GetListCrewArcheologists()[0].FirstName));
            // Finish has to wait until OnNavigateTo has returned to its caller.
            await Task.Yield();
            Finish(true);
        }
    }

    private void UpdateUi()
    {
        bool isForHero = Replaced is { IsHeroArcheologist: true };
        Question.Text = Replaced is { } replaced ? GetString("expeditions_hire_replace", replaced.GetCompleteName()) : GetString("expeditions_hire_title");
        RefreshButton.IsVisible = !isForHero;
        int refreshPrice = Engine.ExpeditionsData.RefreshCrewCandidatesPrice;
        RefreshButton.Content = GetString("expeditions_hire_refresh", refreshPrice);
        // No team counts as not being able to pay, since null compared with a price is false.
        RefreshButton.IsEnabled = CoachTeam?.TrainingPoints >= refreshPrice;
        ToolTip.SetTip(RefreshButton, RefreshButton.IsEnabled ? null : GetString("draft_scout_refresh_error", refreshPrice));
        Candidates.Children.Clear();
        // A hero's place is offered to heroes alone; in other cases the general list is used.
        foreach (ExpeditionArcheologist archeologist in isForHero ? Engine.GetListAvailableHeroArcheologists() : Engine.GetListAvailableArcheologists())
        {
            ArcheologistCell cell = new();
            cell.SetArcheologist(archeologist, Engine.ExpeditionsData, null);
            // Decides whether AddAction gets a reason: a text disables the hire button and
            // explains why, null leaves it usable.
            bool canPay = CoachTeam?.TrainingPoints >= archeologist.GetHirePrice();
            cell.AddAction(
                GetString("expeditions_hire_for", archeologist.GetHirePrice()),
                () => OnHireArcheologistClick(archeologist),
                whyNot: canPay ? null : GetString("draft_scouts_confirm_error", archeologist.GetCompleteName()));
            Candidates.Children.Add(cell);
        }

        // Others can still be asked for.
        NobodyLeft.IsVisible = Candidates.Children.Count == 0 && !isForHero;
    }

    private async void OnHireArcheologistClick(ExpeditionArcheologist archeologist)
    {
        if (CoachTeam is not { } team)
        {
            return;
        }

        string name = archeologist.GetCompleteName();
        // Only an exchange is confirmed; for a free place Replaced is null, the popup is skipped
        // and the hire goes ahead at once.
        if (Replaced is { } replaced && !await new ConfirmPopup(
            GetString("expeditions_replace_title", replaced.GetCompleteName()),
            GetString("expeditions_replace_hint", name, archeologist.GetHirePrice()),
            GetString("expeditions_replace_keep", replaced.FirstName),
            GetString("expeditions_replace_act", archeologist.FirstName),
            person: AvatarView.Cast(replaced)).Show())
        {
            return;
        }

        // The engine has the last word, even after the button was enabled by price. If it refuses,
        // the list stays open for another choice.
        if (!Engine.HireArcheologist(team, archeologist, archeologistToReplaceId))
        {
            Toast(GetString("expeditions_hire_refused", name));
            return;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Toast(GetString("expeditions_hire_success", name));
        Finish(true);
    }

    private async void OnRefreshCandidatesClick(object? sender, RoutedEventArgs e)
    {
        int price = Engine.ExpeditionsData.RefreshCrewCandidatesPrice;
        // The team is checked first, so that without one no question appears, and its points can
        // be named in the text.
        if (CoachTeam is not { } team || !await new ConfirmPopup(
            GetString("expeditions_refresh_title"),
            GetString("draft_scout_refresh_hint", price, team.TrainingPoints),
            GetString("expeditions_refresh_keep"),
            GetString("expeditions_refresh_act")).Show())
        {
            return;
        }

        if (Engine.RefreshArcheologists(team))
        {
            // Redraws the candidates and also checks the price against the remaining points again.
            UpdateUi();
        }
        else
        {
            Toast(GetString("draft_scout_refresh_error", price));
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
