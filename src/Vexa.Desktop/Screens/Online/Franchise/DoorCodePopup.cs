/*
 * Asks for the code of a private franchise and answers true once it matches the value stored under
 * the franchise's CodeKey. A wrong code only brings a toast and gives no answer, so the player can
 * try again.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The keypad beside a private door. Its members know the code, and some of them talk.</summary>
public sealed class DoorCodePopup : QuestionPopup<bool>
{
    private readonly MpFranchise franchise;
    private readonly TextBox code = new() { MaxLength = 12 };

    public DoorCodePopup(MpFranchise franchise)
        : base(false)
    {
        this.franchise = franchise;
        Title = franchise.Name;
        AutomationProperties.SetName(code, GetString("mp_franchise_code"));
        Content = new StackPanel { Spacing = 12, Children = { new TextBlock { Text = GetString("mp_franchise_code"), Classes = { "body", "second" }, TextWrapping = Avalonia.Media.TextWrapping.Wrap }, code } };
        AddButton(GetString("cancel"));
        AddButton(GetString("mp_franchise_join_team"), OnValidatePrivateCodeClick, isMain: true);
    }

    public new Task<bool> Show()
    {
        // The question is opened before the focus is set, since a text box that isn't on show
        // can't take it.
        Task<bool> answer = Ask();
        code.Focus();
        return answer;
    }

    private void OnValidatePrivateCodeClick()
    {
        // A missing or empty stored code matches nothing. Spaces around the typed code are
        // ignored, but capitals count.
        if (BackendAccount.Instance.GetTitleDataValue(franchise.CodeKey) is { Length: > 0 } right && right == code.Text?.Trim())
        {
            Answer(true);
        }
        else
        {
            ToastWithTranslation("mp_tournament_join_private_error");
        }
    }
}
