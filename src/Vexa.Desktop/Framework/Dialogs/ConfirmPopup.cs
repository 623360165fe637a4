using Avalonia.Controls;

namespace Vexa.Desktop.Framework;

/// <summary>Asks a question and answers true when the player confirms it; every other way out is a no.</summary>
public class ConfirmPopup : GamePopup
{
    private TaskCompletionSource<bool> answer = new();

    public ConfirmPopup()
    {
    }

    /// <summary>A question with its explanation and two buttons that name what happens.</summary>
    public ConfirmPopup(string title, string text, string keep, string act, bool isDestructive = false)
    {
        Title = title;
        Content = new TextBlock { Text = text, Classes = { "body", "second" } };
        Button no = new() { Content = keep, IsCancel = true };
        Button yes = new() { Content = act, IsDefault = !isDestructive, Classes = { isDestructive ? "danger" : "primary" } };
        no.Click += (_, _) => Hide();
        yes.Click += (_, _) => OnConfirmClick();
        Buttons.AddRange([no, yes]);
    }

    public new Task<bool> Show()
    {
        answer = new TaskCompletionSource<bool>();
        base.Show();
        return answer.Task;
    }

    public void OnConfirmClick()
    {
        answer.TrySetResult(true);
        base.Hide();
    }

    public override void Hide()
    {
        answer.TrySetResult(false);
        base.Hide();
    }
}
