/*
 * Shows at most five tips for the coach's team and opens the place a clicked tip belongs to. Each
 * arrival, a return included, runs UpdateUi, which fetches the fitting messages, drops those that
 * CanBeFollowed rejects and makes one AssistantRow out of each remaining group. A click arrives in
 * OnRowOpened, and Follow chooses the way by the tip's type, asking GetPlace when no case of its
 * own applies. The season and the team are read anew each time, so the class holds no state of its
 * own.
 */
using Avalonia.Interactivity;
using static Vexa.Game.Narrative.AssistantMessage;

namespace Vexa.Desktop.Screens.Players;

/// <summary>What the coach's assistant would do next, the most urgent first. Each tip leads to the place where it can be done.</summary>
public sealed partial class AssistantScreen : AbstractPlayerScreen
{
    private const int MaxMessagesToDisplay = 5;

    public AssistantScreen()
    {
        InitializeComponent();
        Assistant.Person = new Person("adviser", false, 67, Role.Staff);
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Runs on a return too, because what the coach did on the other screen may have settled a
        // tip.
        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_RUVE";

    private void UpdateUi()
    {
        // Without a season, a team or a basketball minor team the list stays as it was. The source
        // is asked for all messages, since a limit there would count tips that the filter or the
        // grouping removes later. The day picks one message of a group: with 3 alike on day 7 it
        // is 7 % 3 = 1, the second, and on day 8 the third.
        if (Season is { } current && CoachTeam is { } team && DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is { } minorTeam)
        {
            // Tips of a kind say the same, unless they are about two players: one is enough, and tomorrow it is another.
            Tips.ItemsSource = GameAssets.Get<AssistantMessages>()
                .GetListAppropriateMessages(team, minorTeam, int.MaxValue)
                .Where(CanBeFollowed)
                .GroupBy(message => (message.Type, message.FindPlayer(team)?.Id))
                .Take(MaxMessagesToDisplay)
                .Select(kind => kind.ElementAt(current.CurrentDay % kind.Count()))
                .Select(message => AssistantRow.Of(message, team, minorTeam, message.HasLink && !HasGameInProgress()))
                .ToList();
        }
    }

    /// <summary>Advice about a place that is closed to this career today helps nobody.</summary>
    private bool CanBeFollowed(AssistantMessage message) =>
        Season is { } current
        && message.Type switch
        {
            AssistantType.MinorTeamFacilities or AssistantType.MinorTeamCoach => CareerGates.CanManageMinorTeam(current),
            AssistantType.Chef => CareerGates.CanManageStadium(current),
            AssistantType.ScoutNotBusy => CoachsDesk.CountIdleScouts(current) > 0,
            _ => true,
        };

    private void OnRowOpened(object? sender, RowOpenedEventArgs e)
    {
        // A row without a link ignores the click. The link flag handed to a row is worked out when
        // the list is built, and is false while a game is in progress.
        if (e.Item is AssistantRow { HasLink: true } tip)
        {
            Follow(tip);
        }
    }

    private void Follow(AssistantRow tip)
    {
        switch (tip.Type)
        {
            // These first cases need more than a screen's type: the player's id here, and below it
            // the base class's own ways to the minor team and the stadium.
            case AssistantType.LowMorale:
                SeePlayerDetails(tip.PlayerId);
                break;
            case AssistantType.MinorTeamFacilities or AssistantType.MinorTeamCoach:
                NavigateToMinorTeam(true);
                break;
            case AssistantType.Chef:
                OnStadiumClick();
                break;
            default:
                // A type that GetPlace doesn't know gives null, and the click then leads nowhere.
                if (GetPlace(tip.Type) is { } place)
                {
                    NavigateToScreen(place);
                }

                break;
        }
    }

    /// <summary>The screen where the coach can do what the tip says.</summary>
    private static Type? GetPlace(AssistantType type) => type switch
    {
        AssistantType.MinorTeamFacilities or AssistantType.MinorTeamCoach => typeof(MinorTeamScreen),
        AssistantType.StarterTasks => typeof(ChallengesScreen),
        AssistantType.FrontOfficeAssistant or AssistantType.FrontOfficeCoaches => typeof(FrontOfficeCoachesScreen),
        AssistantType.Scouts => typeof(DraftScoutsScreen),
        AssistantType.Chef => typeof(StadiumMainScreen),
        AssistantType.MyUniversity or AssistantType.MyUniversityBudget => typeof(UniversitiesListScreen),
        AssistantType.ExpiringBigContract or AssistantType.GetMoreTp or AssistantType.DailyBonus or AssistantType.NextBigStep => typeof(LineupScreen),
        AssistantType.ScoutNotBusy => typeof(DraftScreen),
        AssistantType.LowMorale => typeof(PlayerDetailsScreen),
        AssistantType.HighSchool or AssistantType.HsBudget => typeof(HighSchoolMainScreen),
        AssistantType.Superstar => typeof(FavoritePlayerScreen),
        _ => null,
    };

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
