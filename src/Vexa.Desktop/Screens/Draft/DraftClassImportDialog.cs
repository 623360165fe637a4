using Material.Icons;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>Lets a draft class that somebody has made take part in the career's next draft; the workshop has some, too.</summary>
public sealed class DraftClassImportDialog : ImportDialog<ImportedDraftClass>
{
    private readonly BasketballSeason season;
    private readonly Action imported;

    /// <param name="season">Gets the class.</param>
    /// <param name="imported">Called when it has it: what still shows the former class has to go.</param>
    public DraftClassImportDialog(BasketballSeason season, Action imported)
        : base("draft_import_title", "draft_import_text", "draft_import_loading", UserFile.ReadDraftClass)
    {
        (this.season, this.imported) = (season, imported);
        AddWay("draft_import_own", MaterialIconKind.FolderOpenOutline, () => OnOwnClassClick().Watch());
        AddWayToMods("draft_import_mods", ModPickerArgs.ModType.Draft);
        AddWay("draft_import_create", MaterialIconKind.Plus, () => Leave(typeof(DraftCreatorScreen)));
    }

    protected override Task<ImportedDraftClass?> Download(Uri address) => DraftClassImport.Download(address);

    protected override Task<CareerStepResult> Apply(ImportedDraftClass content) => DraftClassImport.Import(season, content);

    protected override Task OnImported(ImportedDraftClass content, bool isDone)
    {
        imported();
        return Task.CompletedTask;
    }

    protected override void OnModRead() => SendEvent("EVENT_CUSTOM_DRAFT_ONLINE_USED");

    /// <summary>Who has none yet makes one.</summary>
    private async Task OnOwnClassClick()
    {
        if (DraftWorkshop.ListClasses().Count == 0)
        {
            Leave(typeof(DraftCreatorScreen));
        }
        else if (await OwnClassPicker.Pick(this) is { } draftClass)
        {
            SendEvent("EVENT_CUSTOM_DRAFT_LOCAL_USED");
            await Import(draftClass);
        }
    }
}
