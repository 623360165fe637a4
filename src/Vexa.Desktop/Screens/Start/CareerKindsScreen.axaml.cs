using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The kinds of career, each with the same coach on the same bench. Choosing one founds the career.</summary>
public sealed partial class CareerKindsScreen : AbstractScreen
{
    public CareerKindsScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (args is not NewCareerArgs { Plan: var plan })
        {
            Finish(true);
            return;
        }

        BasketballTeam team = plan.CreateTeam();
        GameMode current = IsOpen(plan.Rules, plan.Rules.Mode) ? plan.Rules.Mode : GameMode.REGULAR;
        Kinds.Children.AddRange(Enum.GetValues<GameMode>().Select(mode =>
        {
            CareerKindCard card = new(mode, team, plan.Rules.IsWomenLeague, isCurrent: mode == current, IsOpen(plan.Rules, mode));
            card.Click += (_, _) => ScreenManager.GoBack(true, new CareerKindResult(mode));
            return card;
        }));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_CREATION_KINDS";

    private static bool IsOpen(CareerRules rules, GameMode mode) => !rules.IsGodMode || CareerMode.Of(mode).AllowsGodMode;

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
