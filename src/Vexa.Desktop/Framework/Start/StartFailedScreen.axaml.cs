/*
 * Explains a failed start and lets the player try again. OnNavigateTo takes the scene and the
 * exception from StartFailedArgs, words the reason and shows only the buttons that can help.
 * Retry, backup and new career all go through StartAfter, which runs their preparation and then
 * starts the remembered scene again.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Platform.Storage;

namespace Vexa.Desktop.Framework;

/// <summary>Says why the game can't start and offers the ways on: again, with the career's copy, or with another career.</summary>
public sealed partial class StartFailedScreen : AbstractScreen
{
    /// <summary>
    /// Stays in use when the screen is opened without StartFailedArgs, so the buttons still have
    /// something to start.
    /// </summary>
    private StartScene scene = new GameScene();

    /// <summary>A full disk, say. The career itself is as sound as it was, and later than its copy.</summary>
    private bool hasOnlyStoringFailed;

    public StartFailedScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (args is StartFailedArgs failure)
        {
            scene = failure.Scene;
            hasOnlyStoringFailed = failure.Exception is SaveFileException { IsStoring: true };
            Tell(failure.Exception);
        }

        bool hasSaves = CanUseSaves();
        NewCareerButton.IsVisible = hasSaves;
        // Offered only if the folder of the copy exists; after a failure to store, restoring would
        // replace newer progress with older.
        BackupButton.IsVisible = hasSaves && !hasOnlyStoringFailed && DataContainer.Instance.DataSaver is DataSaver saver
            && Directory.Exists(SaveManager.DetermineSavePath(saver.GetBackupDestinationPath()));
        OtherCareerButton.IsVisible = hasSaves && HasOtherCareers();
        LogButton.IsVisible = File.Exists(LogFile.Path);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_START_FAILED";

    /// <summary>
    /// A TypeInitializationException only says which type failed, so the message of its inner
    /// exception is shown instead.
    /// </summary>
    private void Tell(Exception exception) => Reason.Text = exception switch
    {
        SavesGoneException => GetString("save_problem_gone"),
        SavesInUseException => GetString("start_failed_in_use"),
        TypeInitializationException { InnerException: { } reason } => reason.Message,
        _ => exception.Message,
    };

    private static bool HasOtherCareers()
    {
        DataContainer container = DataContainer.Instance;
        // Without a list of saves the comparison with true gives false, and the button stays
        // hidden.
        return container.GetListGameSaves()?.Exists(save => save.GameId != container.GetLastGameSaveId()) == true;
    }

    private static bool CanUseSaves()
    {
        try
        {
            // Serves as a probe: a SaveFileException hides every button that needs the saves,
            // while other exceptions pass through.
            SaveManager.Init();
            return true;
        }
        catch (SaveFileException)
        {
            return false;
        }
    }

    private void OnRetryClick(object? sender, RoutedEventArgs e) => StartAfter(() => { });

    private async void OnBackupClick(object? sender, RoutedEventArgs e)
    {
        if (await new CareerTravel(this).AskForBackup())
        {
            StartAfter(() => DataContainer.Instance.DataSaver.RestoreSaveFolder());
        }
    }

    private void OnOtherCareerClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LoadGamesScreen>();

    /// <summary>The career that can't be loaded stays in its slot.</summary>
    private void OnNewCareerClick(object? sender, RoutedEventArgs e) => StartAfter(() => DataContainer.Instance.AddNewSave());

    private void OnLogClick(object? sender, RoutedEventArgs e) =>
        TopLevel.GetTopLevel(this)?.Launcher.LaunchFileInfoAsync(new FileInfo(LogFile.Path)).Watch();

    private void StartAfter(Action preparation)
    {
        // The scene takes a moment, in which nobody may ask for another one.
        IsEnabled = false;
        try
        {
            // Runs before the restart, so when it throws, nothing has been restarted, the buttons
            // work again and the new reason is shown. A failure inside the scene doesn't come
            // here: Start catches it and opens this screen anew.
            preparation();
            DataContainer.Instance.RestartGame();
            scene.Start().Watch();
        }
        catch (Exception exception)
        {
            IsEnabled = true;
            Logger.LogException(exception);
            Tell(exception);
        }
    }
}
