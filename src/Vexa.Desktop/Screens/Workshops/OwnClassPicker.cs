namespace Vexa.Desktop.Screens.Workshops;

/// <summary>Asks for one of the draft classes that the player has made himself.</summary>
internal static class OwnClassPicker
{
    /// <summary>Nothing when he picks none, or one whose file is gone, which he is told.</summary>
    /// <param name="asking">Tells him.</param>
    /// <param name="openId">The class that is open now.</param>
    public static async Task<ImportedDraftClass?> Pick(GameControl asking, string? openId = null)
    {
        List<ImportedDraftClass> classes = DraftWorkshop.ListClasses();
        int picked = await new GenericStringPickerPopup().Show(
            asking.GetString("draft_editor_title"), [.. classes.Select(listed => listed.Name)], classes.FindIndex(listed => listed.Id == openId));
        if (picked < 0)
        {
            return null;
        }

        ImportedDraftClass? draftClass = DraftWorkshop.Open(classes[picked].Id);
        if (draftClass is null)
        {
            asking.ToastWithTranslation("settings_mods_import_error");
        }

        return draftClass;
    }
}
