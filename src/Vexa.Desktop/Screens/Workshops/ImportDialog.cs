using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Material.Icons;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>Brings into the career what somebody has made: from a file, the collection, the web, or in a way that a dialog adds.</summary>
public abstract class ImportDialog<T> : GamePopup where T : class
{
    private readonly string busyText;
    private readonly Func<string, T> read;
    private readonly StackPanel ways;
    private readonly TextBox addressInput = new() { Name = "AddressInput" };

    /// <param name="title">Like the other texts, a key.</param>
    /// <param name="text">What is asked for.</param>
    /// <param name="busyText">While it comes in.</param>
    /// <param name="read">Reads a file of that kind.</param>
    protected ImportDialog(string title, string text, string busyText, Func<string, T> read)
    {
        (this.busyText, this.read) = (GetString(busyText), read);
        DialogWidth = 560;
        Title = GetString(title);
        addressInput.PlaceholderText = GetString("draft_import_address");
        AutomationProperties.SetName(addressInput, addressInput.PlaceholderText);
        Content = ways = new StackPanel
        {
            Spacing = 10,
            Margin = new Thickness(0, 8, 0, 0),
            Children = { new TextBlock { Text = GetString(text), Classes = { "body", "second" }, Margin = new Thickness(0, 0, 0, 6) }, addressInput },
        };
        AddWay("draft_import_file", MaterialIconKind.FileImportOutline, () => OnFileClick().Watch());
        AddButton(GetString("cancel"));
        AddButton(GetString("draft_import_action"), OnValidateClick, isMain: true).Name = "ImportButton";
        IncomingFile.AcceptDrops(this, async path => await Import(await IncomingFile.Read(this, path, read)));
    }

    /// <summary>The player has picked an item of the collection.</summary>
    public async Task OnOnlineModPicked(int modId)
    {
        if (await IncomingFile.Read(this, UserContentService.Instance.FindFile(modId), read) is { } content)
        {
            OnModRead();
            await Import(content);
        }
    }

    /// <summary>Nothing when the address doesn't lead to anything of that kind.</summary>
    protected abstract Task<T?> Download(Uri address);

    protected abstract Task<CareerStepResult> Apply(T content);

    /// <summary>The player has been told how it went.</summary>
    protected abstract Task OnImported(T content, bool isDone);

    protected virtual void OnModRead()
    {
    }

    /// <summary>Ways stand above the address, in the order in which they are added.</summary>
    protected void AddWay(string key, MaterialIconKind icon, Action act) => ways.Children.Insert(
        ways.Children.Count - 1,
        new ExplainedButton(GetString(key), GetString($"{key}_details"), icon, act) { Name = key, [!BackgroundProperty] = new DynamicResourceExtension("s3") });

    protected void AddWayToMods(string key, ModPickerArgs.ModType type) => AddWay(key, MaterialIconKind.Bookshelf, () => Leave(typeof(ModsScreen), new ModPickerArgs(type)));

    protected void Leave(Type screen, INavigationArgs? args = null)
    {
        Hide();
        ScreenManager.Instance.LoadScreen(screen, true, args);
    }

    protected async Task Import(T? content)
    {
        if (content is null)
        {
            return;
        }

        CareerStepResult outcome = CareerStepResult.Done;
        await BusyOverlay.Instance.Run(busyText, async _ => outcome = await Apply(content));
        Hide();
        ToastWithTranslation(outcome.IsDone ? "settings_names_import_success" : "error_unexpected");
        await OnImported(content, outcome.IsDone);
    }

    private async Task OnFileClick() => await Import(await IncomingFile.Choose(this, read));

    private async void OnValidateClick()
    {
        if (SharedFiles.FindAddress(addressInput.Text) is not { } address)
        {
            ToastWithTranslation("settings_names_import_error_url");
            return;
        }

        T? content = null;
        await BusyOverlay.Instance.Run(busyText, async _ => content = await Download(address));
        if (content is null)
        {
            ToastWithTranslation("mp_saga_network_error");
            return;
        }

        await Import(content);
    }
}
