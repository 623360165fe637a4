using Avalonia.Controls;
using Avalonia.Platform.Storage;

namespace Vexa.Desktop.Framework;

/// <summary>Asks the player for a file with his system's own dialogs.</summary>
public sealed class FileChooser
{
    public static FileChooser Instance => GameWorld.Current.Single<FileChooser>();

    /// <summary>Answers in place of the player.</summary>
    public string? Answer { get; set; }

    /// <summary>Where a new file shall go, or nothing when he thinks better of it.</summary>
    public async Task<string?> ChooseTarget(Control asking, string title, string name, string kind, string extension)
    {
        if (Answer is not null || TopLevel.GetTopLevel(asking) is not { } window)
        {
            return Answer;
        }

        IStorageFile? file = await window.StorageProvider.SaveFilePickerAsync(new FilePickerSaveOptions
        {
            Title = title,
            SuggestedFileName = name,
            DefaultExtension = extension,
            FileTypeChoices = [MakeType(kind, extension)],
        });
        return Take(file);
    }

    /// <summary>An existing file, or nothing.</summary>
    public async Task<string?> ChooseSource(Control asking, string title, string kind, string extension)
    {
        if (Answer is not null || TopLevel.GetTopLevel(asking) is not { } window)
        {
            return Answer;
        }

        IReadOnlyList<IStorageFile> files = await window.StorageProvider.OpenFilePickerAsync(new FilePickerOpenOptions
        {
            Title = title,
            FileTypeFilter = [MakeType(kind, extension)],
        });
        return Take(files.FirstOrDefault());
    }

    /// <summary>Some systems let the player go on beside their dialog. What he chooses there while days pass leads nowhere.</summary>
    private static string? Take(IStorageFile? file) => GameWorld.Current.IsBusy ? null : file?.TryGetLocalPath();

    private static FilePickerFileType MakeType(string kind, string extension) => new(kind) { Patterns = ["*." + extension] };
}
