/*
 * Offers a card for each game mode and returns the chosen one to the screen before as a
 * CareerKindResult. It needs the plan of the new career and closes at once without it.
 */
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

        Kinds.Children.AddRange(Enum.GetValues<GameMode>().Select(mode =>
        {
            // A card is shut only when god mode is on and its mode doesn't allow it; without god
            // mode all are open.
            bool isOpen = !plan.Rules.IsGodMode || CareerMode.Of(mode).AllowsGodMode;
            CareerKindCard card = new(mode, plan, isOpen);
            card.Click += (_, _) => ScreenManager.GoBack(true, new CareerKindResult(mode));
            return card;
        }));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_CREATION_KINDS";

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
