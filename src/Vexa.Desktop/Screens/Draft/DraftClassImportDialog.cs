using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Material.Icons;
using Vexa.Desktop.Screens.Workshops;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>Lets a draft class that somebody has made take part in the career's next draft: from a file, the workshop, the collection or the web.</summary>
public sealed class DraftClassImportDialog : GamePopup
{
    private const string WorkshopScreen = "Clubhouse/DraftCreator";
    private const string ModsScreen = "More/Mods";

    private readonly BasketballSeason season;
    private readonly Action imported;
    private readonly TextBox addressInput = new() { Name = "AddressInput" };
    private readonly Button importButton;

    /// <param name="season">Gets the class.</param>
    /// <param name="imported">Called when it has it: what still shows the former class has to go.</param>
    public DraftClassImportDialog(BasketballSeason season, Action imported)
    {
        (this.season, this.imported) = (season, imported);
        DialogWidth = 560;
        Title = GetString("draft_import_title");
        addressInput.PlaceholderText = GetString("draft_import_address");
        AutomationProperties.SetName(addressInput, addressInput.PlaceholderText);
        StackPanel ways = new()
        {
            Spacing = 10,
            Margin = new Thickness(0, 8, 0, 0),
            Children =
            {
                new TextBlock { Text = GetString("draft_import_text"), Classes = { "body", "second" }, Margin = new Thickness(0, 0, 0, 6) },
                CreateWay("draft_import_file", MaterialIconKind.FileImportOutline, () => OnFileClick().Watch()),
                CreateWay("draft_import_own", MaterialIconKind.FolderOpenOutline, () => OnOwnClassClick().Watch()),
            },
        };
        if (ScreenManager.Instance.Registry.Has(ModsScreen))
        {
            ways.Children.Add(CreateWay("draft_import_mods", MaterialIconKind.Bookshelf, () => Leave(ModsScreen, new ModPickerArgs(ModPickerArgs.ModType.Draft))));
        }

        ways.Children.AddRange([CreateWay("draft_import_create", MaterialIconKind.Plus, () => Leave(WorkshopScreen)), addressInput]);
        Content = ways;
        AddButton(GetString("cancel"));
        importButton = AddButton(GetString("draft_import_action"), OnValidateClick, isMain: true);
        importButton.Name = "ImportButton";
        IncomingFile.AcceptDrops(this, async path => await Import(await IncomingFile.Read(this, path, UserFile.ReadDraftClass)));
    }

    /// <summary>The player has picked a class of the collection.</summary>
    public async Task OnOnlineModPicked(int modId)
    {
        if (await IncomingFile.Read(this, UserContentService.Instance.FindFile(modId), UserFile.ReadDraftClass) is { } draftClass)
        {
            SendEvent("EVENT_CUSTOM_DRAFT_ONLINE_USED");
            await Import(draftClass);
        }
    }

    private ExplainedButton CreateWay(string key, MaterialIconKind icon, Action act) => new(GetString(key), GetString($"{key}_details"), icon, act)
    {
        Name = key,
        [!BackgroundProperty] = new DynamicResourceExtension("s3"),
    };

    private void Leave(string screen, INavigationArgs? args = null)
    {
        Hide();
        ScreenManager.Instance.LoadScreen(screen, true, args);
    }

    private async Task OnFileClick() => await Import(await IncomingFile.Choose(this, UserFile.ReadDraftClass));

    /// <summary>Who has none yet makes one.</summary>
    private async Task OnOwnClassClick()
    {
        if (DraftWorkshop.ListClasses().Count == 0)
        {
            Leave(WorkshopScreen);
        }
        else if (await OwnClassPicker.Pick(this) is { } draftClass)
        {
            SendEvent("EVENT_CUSTOM_DRAFT_LOCAL_USED");
            await Import(draftClass);
        }
    }

    private async void OnValidateClick()
    {
        if (SharedFiles.FindAddress(addressInput.Text) is not { } address)
        {
            ToastWithTranslation("settings_names_import_error_url");
            return;
        }

        importButton.IsEnabled = false;
        ImportedDraftClass? draftClass = null;
        await BusyOverlay.Instance.Run(GetString("draft_import_loading"), async _ => draftClass = await DraftClassImport.Download(address));
        importButton.IsEnabled = true;
        if (draftClass is null)
        {
            ToastWithTranslation("mp_saga_network_error");
            return;
        }

        await Import(draftClass);
    }

    private async Task Import(ImportedDraftClass? draftClass)
    {
        if (draftClass is null)
        {
            return;
        }

        CareerStepResult outcome = CareerStepResult.Done;
        await BusyOverlay.Instance.Run(GetString("draft_import_loading"), async _ => outcome = await DraftClassImport.Import(season, draftClass));
        Hide();
        ToastWithTranslation(outcome.IsDone ? "settings_names_import_success" : "error_unexpected");
        imported();
    }
}
