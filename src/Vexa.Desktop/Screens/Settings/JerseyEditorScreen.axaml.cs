using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Sets the colours and the pattern of the coach's own jersey. It hangs in the locker room and changes there at once; the team wears it from "keep" on.</summary>
public sealed partial class JerseyEditorScreen : AbstractPlayerScreen
{
    public JerseyEditorScreen()
    {
        InitializeComponent();
        Editor.Changed += jersey => Jersey.Jersey = jersey;
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is not { } team)
        {
            Finish(true);
        }
        else if (!fromBack)
        {
            Editor.Edit(team);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_JERSEY_EDITOR";

    private void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        if (CoachTeam is { } team)
        {
            Editor.Apply(team);
            SaveSeason(false);
        }

        Finish(true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
