using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Platform.Storage;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>Files from other players come in by choosing or dropping them. One that can't be used is refused in words, with its line.</summary>
public static class IncomingFile
{
    private const string Extension = "json";

    /// <summary>Nothing when the player chooses none, or one that can't be used.</summary>
    public static async Task<T?> Choose<T>(GameControl asking, Func<string, T> read) where T : class =>
        await FileChooser.Instance.ChooseSource(asking, asking.GetString("workshop_file_choose"), asking.GetString("workshop_file_kind"), Extension) is { } path
            ? await Read(asking, path, read)
            : null;

    public static async Task<T?> Read<T>(GameControl asking, string path, Func<string, T> read) where T : class
    {
        try
        {
            return await BusyOverlay.Instance.Read(asking.GetString("busy_working"), () => read(path));
        }
        catch (UserFileException refusal)
        {
            Logger.LogException(refusal);
            string reason = refusal.Line is { } line ? asking.GetString("workshop_file_line", line) : asking.GetString("workshop_file_other");
            new NoticePopup(asking.GetString("settings_mods_import_error"), reason.WithoutWidow()).Show();
            return null;
        }
    }

    /// <summary>Writes a text into a file that the player names, and tells him.</summary>
    public static async Task Share(GameControl asking, string name, string text)
    {
        string fileName = string.Concat(name.Split(Path.GetInvalidFileNameChars())).Trim();
        if (await FileChooser.Instance.ChooseTarget(asking, asking.GetString("workshop_share"), fileName, asking.GetString("workshop_file_kind"), Extension) is not { } path)
        {
            return;
        }

        try
        {
            await File.WriteAllTextAsync(path, text);
            asking.Toast(asking.GetString("workshop_share_done", Path.GetFileName(path)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(exception);
            asking.ToastWithTranslation("workshop_share_error");
        }
    }

    /// <summary>Lets files be dropped there.</summary>
    public static void AcceptDrops(Interactive target, Func<string, Task> take)
    {
        DragDrop.SetAllowDrop(target, true);
        target.AddHandler(DragDrop.DropEvent, (_, e) =>
        {
            if (e.DataTransfer.TryGetFiles()?.FirstOrDefault()?.TryGetLocalPath() is { } path)
            {
                e.Handled = true;
                take(path).Watch();
            }
        });
    }
}
