/*
 * Shows a prospect in a ProspectForm and ends with a Choice: deleting only answers, so the removal
 * is left to the caller, while keeping first writes the form's values through
 * CustomProspects.Change.
 */
namespace Vexa.Desktop.Screens.Workshops;

/// <summary>Changes a prospect of the player's own class, or takes him out of it.</summary>
public sealed class ProspectDialog : QuestionPopup<ProspectDialog.Choice>
{
    private readonly BasketCustomRosterDataPlayer prospect;
    private readonly ProspectForm form;

    public ProspectDialog(BasketCustomRosterDataPlayer prospect, ImportedDraftClass draftClass)
        : base(Choice.Leave)
    {
        this.prospect = prospect;
        form = new ProspectForm(() => CustomProspects.DrawName(draftClass));
        form.Fill(prospect);
        (Title, DialogWidth, Content) = (prospect.GetName(), 860, form);
        AddButton(GetString("draft_editor_delete_player"), () => Answer(Choice.Delete)).Name = "DeleteButton";
        // This refills the form and gives no answer: the dialog stays open, and the prospect is
        // untouched until the player keeps the values.
        AddButton(GetString("draft_editor_surprise"), form.OnFullRandomClick).Name = "RandomButton";
        AddButton(GetString("draft_editor_keep"), OnValidateClick, isMain: true).Name = "KeepButton";
    }

    public enum Choice
    {
        Leave,
        Keep,
        Delete,
    }

    public new Task<Choice> Show() => Ask();

    private void OnValidateClick()
    {
        // When the change is refused, no answer is given, so the dialog stays open with all that
        // was entered.
        if (CustomProspects.Change(prospect, form.Read()))
        {
            Answer(Choice.Keep);
        }
        else
        {
            ToastWithTranslation("international_scout_rename_error");
        }
    }
}
