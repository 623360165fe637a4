/*
 * Lets a developer push the current career forward or change it from a panel of buttons. The four
 * buttons that advance or skip hand their step to Run, which works on the current season under the
 * busy overlay, then closes the panel and raises CareerChanged. The other handlers act directly,
 * and those that need a season do nothing without one.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Framework;

/// <summary>The developer's panel, which moves a career forward quickly. The season screen opens it.</summary>
public sealed partial class DevMenuPopup : GamePopup
{
    public DevMenuPopup() => InitializeComponent();

    /// <summary>Told when the career has changed.</summary>
    public event Action? CareerChanged;

    /// <summary>The panel is for those who start the program with "--developer".</summary>
    public static bool IsAllowed => Environment.GetCommandLineArgs().Contains("--developer");

    private void OnAdvanceTenDaysClick(object? sender, RoutedEventArgs e) => Run(DevMenu.OnAdvanceTenDaysClick);

    private void OnAdvanceToDraftClick(object? sender, RoutedEventArgs e) => Run(DevMenu.OnAdvanceToDraftClick);

    private void OnAdvanceToPlayoffsClick(object? sender, RoutedEventArgs e) => Run(DevMenu.OnAdvanceToPlayoffsClick);

    private void OnSkipPlayoffsClick(object? sender, RoutedEventArgs e) => Run(DevMenu.SkipPlayoffs);

    private void OnAddTrainingPoints(object? sender, RoutedEventArgs e)
    {
        if (BasketballDataContainer.Instance.GetSeason() is { } season)
        {
            DevMenu.OnAddTrainingPoints(season);
        }
    }

    private async void TakeOwnershipOfBestTeam(object? sender, RoutedEventArgs e)
    {
        if (BasketballDataContainer.Instance.GetSeason() is { } season)
        {
            await DevMenu.TakeOwnershipOfBestTeam(season);
            // Raised only after the awaited work has ended, so listeners read the career as it is
            // then. The panel stays open.
            CareerChanged?.Invoke();
        }
    }

    private void ResetChallenges(object? sender, RoutedEventArgs e) => DevMenu.ResetChallenges();

    private void OnElectionsClick(object? sender, RoutedEventArgs e)
    {
        // A dialog belongs to the screen that opened it, so the panel closes before another screen
        // is loaded.
        Hide();
        ScreenManager.Instance.LoadScreen<ElectionsMainScreen>(true);
    }

    /// <summary>For whoever writes dungeons: a week of them to begin with.</summary>
    private async void OnDungeonClick(object? sender, RoutedEventArgs e) =>
        await CopyToClipboard(JsonConverter.ToJson(DungeonMetadatas.Generate(RandomExtension.NextInt(int.MaxValue - 1))), "dev_dungeon_done");

    private void OnCloseClick(object? sender, RoutedEventArgs e) => Hide();

    private async void Run(Func<BasketballSeason, Task<CareerStepResult>> work)
    {
        if (BasketballDataContainer.Instance.GetSeason() is not { } season)
        {
            // Without a season there is nothing to advance: no overlay appears and the panel stays
            // open.
            return;
        }

        CareerStepResult result = CareerStepResult.Done;
        // The overlay's Run returns no value, so the lambda carries the step's result out through
        // the captured variable. It ignores the progress argument, which leaves the bar
        // indeterminate.
        await BusyOverlay.Instance.Run(GetString("dev_title"), async _ => result = await work(season));
        if (!result.IsDone)
        {
            ToastWithTranslation("error_unexpected");
        }

        // Reached after a step that isn't done too: the toast comes first, then the panel closes
        // and listeners are told.
        Hide();
        CareerChanged?.Invoke();
    }
}
