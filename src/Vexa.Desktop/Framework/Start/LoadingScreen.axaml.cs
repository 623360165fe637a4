/*
 * Puts one of the loading messages on screen, backs the career up on a worker, and only when that
 * has ended starts GameScene, whose Start opens the next screen.
 */
namespace Vexa.Desktop.Framework;

/// <summary>Stands before the game while the career is copied and loaded.</summary>
public sealed partial class LoadingScreen : AbstractScreen
{
    public LoadingScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        LoadingText.Text = GetStringArray("loading_messages").Sample();
        _ = Load();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_LOADING";

    private static async Task Load()
    {
        await Task.Run(LoadingScene.BackUpCareer);
        await new GameScene().Start();
    }
}
