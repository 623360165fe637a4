/*
 * Leads a newcomer through the help pages and then puts the regatta's main screen in its own
 * place. currentPageIndex picks title, text and picture in ShowPage. The last page sets
 * KnowsAboutJourney, and whoever has that set already is sent on by GoOn as soon as the screen has
 * opened.
 */
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Tells whoever comes for the first time what sails here.</summary>
public sealed partial class JourneyTutorialScreen : AbstractMpScreen
{
    /// <summary>
    /// Stays between 0 and the last title: both click handlers check the bounds before ShowPage
    /// uses it as an index.
    /// </summary>
    private int currentPageIndex;

    public JourneyTutorialScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        ShowPage();
        if (GlobalPlayerProfile.KnowsAboutJourney)
        {
            // Only when this page has opened can another one take its place.
            Dispatcher.UIThread.Post(GoOn);
        }
    }

    private void ShowPage()
    {
        string[] titles = GetStringArray("journey_help_titles");
        PreviousButton.IsVisible = currentPageIndex > 0;
        PageTitle.Text = titles[currentPageIndex];
        // Needs a hint for each title, since only the number of titles limits the index.
        PageText.Text = GetStringArray("journey_help_hints")[currentPageIndex];
        NextButton.Content = GetString(currentPageIndex < titles.Length - 1 ? "journey_next" : "journey_cast_off");
        HeaderImage.Source = currentPageIndex switch
        {
            0 => new BoatPicture(EmblemDesign.Of("ic_team_voyagers")),
            1 => new BoatPicture(null),
            2 => ScenePicture.Of("goods.whistle", CoachTeam),
            _ => ScenePicture.Of("sea.goal", CoachTeam),
        };
        AnimationUtils.FadeIn(HeaderImage).Watch();
    }

    private void OnPreviousClick(object? sender, RoutedEventArgs e)
    {
        currentPageIndex = Math.Max(0, currentPageIndex - 1);
        ShowPage();
    }

    private void OnNextClick(object? sender, RoutedEventArgs e)
    {
        if (currentPageIndex + 1 < GetStringArray("journey_help_titles").Length)
        {
            currentPageIndex++;
            ShowPage();
            return;
        }

        // Noted only after the last page, so whoever leaves earlier sees the pages again next
        // time.
        GlobalPlayerProfile.NoteIfNew(ref GlobalPlayerProfile.KnowsAboutJourney, true);
        GoOn();
    }

    private void GoOn()
    {
        // The posted call may come after the player has already left; then it must not open
        // anything.
        if (IsOnTop)
        {
            // Closes this screen first, so that the way back from the main screen doesn't lead
            // through the help again.
            Finish(false);
            NavigateToScreen<JourneyMainScreen>();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
