using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>Fetches a draft class that somebody has made from the web, for the career's next draft.</summary>
public sealed class DraftClassImportDialog : GamePopup
{
    private readonly BasketballSeason season;
    private readonly Action imported;
    private readonly TextBox addressInput = new() { Name = "AddressInput", MinWidth = 420 };
    private readonly Button importButton;

    /// <param name="season">Gets the class.</param>
    /// <param name="imported">Called when it has it: what still shows the former class has to go.</param>
    public DraftClassImportDialog(BasketballSeason season, Action imported)
    {
        (this.season, this.imported) = (season, imported);
        Title = GetString("draft_import_title");
        addressInput.PlaceholderText = GetString("draft_import_address");
        AutomationProperties.SetName(addressInput, addressInput.PlaceholderText);
        Content = new StackPanel
        {
            Spacing = 12,
            Margin = new Thickness(0, 8, 0, 0),
            Children = { new TextBlock { Text = GetString("draft_import_text"), Classes = { "body", "second" } }, addressInput },
        };
        AddButton(GetString("cancel"));
        importButton = AddButton(GetString("draft_import_action"), OnValidateClick, isMain: true);
        importButton.Name = "ImportButton";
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

        CareerStepResult outcome = await DraftClassImport.Import(season, draftClass);
        Hide();
        ToastWithTranslation(outcome.IsDone ? "settings_names_import_success" : "error_unexpected");
        imported();
    }
}
