/*
 * Shows the museum's artefacts next to the state of the current expedition, and is where a
 * returned crew is received. OnNavigateTo redraws everything and calls WelcomeCrew if the
 * expedition has finished. The expedition part and the artefact part are updated separately, so
 * that switching the view or moving an artefact redraws only the latter. Artefacts appear either
 * on the wall, limited to the exposed ones, or in the storage, and a click on one opens an
 * ArtefactDialog that calls back when it was moved.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The arena's museum. Its wall shows what the expeditions have found, and its largest painting where the crew is now.</summary>
public sealed partial class ExpeditionMainScreen : StadiumBaseScreen
{
    /// <summary>
    /// Chooses between wall and storage; reset on each arrival, so the wall comes first.
    /// </summary>
    private bool showsAllArtefacts;

    public ExpeditionMainScreen() => InitializeComponent();

    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    public override string GetScreenNameForAnalytics() => "SCREEN_EXPEDITION_MAIN";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        showsAllArtefacts = false;
        UpdateUi();
        // Comes after UpdateUi, so the page is already filled if WelcomeCrew returns early.
        if (Engine.GetCurrentExpedition() is { IsFinished: true })
        {
            WelcomeCrew();
        }
    }

    private void UpdateUi()
    {
        UpdateExpeditionUi();
        UpdateArtefactsUi();
    }

    private void UpdateExpeditionUi()
    {
        Expedition? expedition = Engine.GetCurrentExpedition();
        Land.Source = JourneyPicture.Of(expedition, CoachTeam, Engine.GetListCrewArcheologists().Count);
        ExpeditionLabel.Text = expedition?.Name ?? GetString("expeditions_title");
        // The case for null stands first, so the last one can rely on an expedition that is under
        // way without a choice to make.
        StatusLabel.Text = expedition switch
        {
            null => GetString("expeditions_none_hint"),
            { HasChoiceToMake: true } => GetString("expeditions_choice_available_hint"),
            _ => GetString("expeditions_in_progress", expedition.DaysUntilNextStep),
        };
        Morale.IsVisible = expedition is not null;
        if (expedition is not null)
        {
            Morale.Show(expedition);
        }

        // Visible with no expedition, to start one, or with a choice waiting; in between the crew
        // is just travelling and the button disappears.
        StoryButton.IsVisible = expedition is null or { HasChoiceToMake: true };
        StoryButton.Content = GetString(expedition is null ? "expeditions_start" : "expeditions_choice_available");
        Avalonia.Automation.AutomationProperties.SetName(Painting, ExpeditionLabel.Text);
    }

    private void UpdateArtefactsUi()
    {
        ExpeditionCrew crew = Engine.GetExpeditionCrew();
        int attractiveness = Engine.GetMuseumAttractiveness();
        // The bar's full mark grows with the arena: size 2 gives (2 + 1) * 5 = 15, and no stadium
        // gives 5.
        int mostWanted = ((Stadium?.Size ?? 0) + 1) * 5;
        MuseumBar.UpdateBar(attractiveness, 0, mostWanted, animate: false);
        MuseumValue.Text = Figures.Whole(attractiveness);
        Wall.IsVisible = !showsAllArtefacts;
        Storage.IsVisible = showsAllArtefacts;
        ViewButton.Content = GetString(showsAllArtefacts ? "expeditions_artefacts_see_exposed" : "expeditions_artefacts_see_all");
        // In storage each id counts once towards the collection, so a, a and b make 2; the wall
        // counts the exposed ones against the places.
        ArtefactsTitle.Text = showsAllArtefacts
            ? GetString("expeditions_all_artefacts", crew.ListArtefactIds.Distinct().Count(), Engine.ExpeditionsData.ListArtefacts.Count)
            : GetString("expeditions_exposed_artefacts", crew.ListExposedArtefactIds.Count, Engine.ExpeditionsData.MaxExposedArtefacts);
        if (showsAllArtefacts)
        {
            FillShelves(crew);
        }
        else
        {
            HangOnWall(crew);
        }
    }

    /// <summary>From the painting outwards, so that a small collection hangs together.</summary>
    private void HangOnWall(ExpeditionCrew crew)
    {
        // The cells are put into a list at once because they are gone through three times below; a
        // lazy query would create fresh, empty niches on each pass.
        List<ExpeditionArtefactCell> niches = [.. Enumerable.Range(0, Engine.ExpeditionsData.MaxExposedArtefacts).Select(_ => new ExpeditionArtefactCell())];
        // Zip stops at the shorter side, so niches without an artefact stay empty and surplus
        // artefacts are left out.
        foreach ((ExpeditionArtefactCell niche, ExpeditionArtefact artefact) in niches.Zip(FindArtefacts(crew.ListExposedArtefactIds)))
        {
            Fill(niche, artefact);
        }

        LeftWall.Children.Clear();
        RightWall.Children.Clear();
        // Even positions go left and odd ones right, so five niches split into 0, 2, 4 and 1, 3
        // and the collection grows evenly on both sides.
        LeftWall.Children.AddRange(niches.Where((_, index) => index % 2 == 0));
        RightWall.Children.AddRange(niches.Where((_, index) => index % 2 == 1));
    }

    private void FillShelves(ExpeditionCrew crew)
    {
        Shelves.Children.Clear();
        foreach (ExpeditionArtefact artefact in FindArtefacts(crew.ListArtefactIds))
        {
            ExpeditionArtefactCell cell = new();
            Fill(cell, artefact);
            cell.MarkAsExposed(crew.ListExposedArtefactIds.Contains(artefact.Id));
            Shelves.Children.Add(cell);
        }

        // Decided by the cells and not by the ids, since ids without an artefact produce no cell.
        EmptyStorage.IsVisible = Shelves.Children.Count == 0;
    }

    /// <summary>
    /// Ids for which the lookup returns null are dropped by OfType, so callers needn't check.
    /// </summary>
    private static IEnumerable<ExpeditionArtefact> FindArtefacts(IEnumerable<string> ids) => ids.Select(Engine.ExpeditionsData.GetArtefactById).OfType<ExpeditionArtefact>();

    private void Fill(ExpeditionArtefactCell cell, ExpeditionArtefact artefact)
    {
        cell.SetArtefact(artefact);
        // Adds a handler at each call, so a cell must be filled only once or a click would open
        // several dialogs. The null says that there is no story of discovery to tell.
        cell.Clicked += () => new ArtefactDialog(artefact, null, UpdateArtefactsUi).Show();
    }

    /// <summary>The crew is back. What it has found belongs to the museum before anybody hears of it.</summary>
    private void WelcomeCrew()
    {
        // If anything is missing, the expedition is left finished but not yet closed, and a later
        // visit or click can try again.
        if (Engine.GetCurrentExpedition() is not { } expedition || CoachTeam is not { } team || Season is not { } current)
        {
            return;
        }

        ExpeditionArtefact? artefact = Engine.ExpeditionsData.GetArtefactById(expedition.ArtefactRewardId);
        // The story is put together while the expedition is still the current one, before
        // FinishExpedition below.
        string discovery = artefact is null ? "" : Engine.TransformText(expedition, team, ExpeditionEngine.FindRival(current, team), artefact.DiscoveryEventText, null);
        Engine.FinishExpedition();
        // Redraws the page before the dialog opens, so that the new state is behind it.
        UpdateUi();
        // An expedition without a known artefact is closed all the same, only without sound and
        // dialog.
        if (artefact is not null)
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
            new ArtefactDialog(artefact, discovery, UpdateArtefactsUi).Show();
        }
    }

    private void OnExpeditionClick(object? sender, RoutedEventArgs e)
    {
        // The order matters: finished has to be tested before the default, or a returned crew
        // would be sent to the story screen instead of being welcomed.
        switch (Engine.GetCurrentExpedition())
        {
            case null:
                NavigateToScreen<ExpeditionAvailableExpeditionsScreen>();
                break;
            case { IsFinished: true }:
                WelcomeCrew();
                break;
            default:
                NavigateToScreen<ExpeditionStoryScreen>();
                break;
        }
    }

    private void OnToggleArtefactsViewClick(object? sender, RoutedEventArgs e)
    {
        showsAllArtefacts = !showsAllArtefacts;
        UpdateArtefactsUi();
    }

    private void OnCrewClick(object? sender, RoutedEventArgs e) => NavigateToScreen<ExpeditionCrewScreen>();

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
