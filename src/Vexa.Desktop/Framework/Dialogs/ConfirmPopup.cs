using Avalonia.Controls;

namespace Vexa.Desktop.Framework;

/// <summary>Asks a question and answers true when the player confirms it; every other way out is a no.</summary>
public class ConfirmPopup : QuestionPopup<bool>
{
    public ConfirmPopup()
        : base(false)
    {
    }

    /// <summary>A question with its explanation and two buttons that name what happens.</summary>
    public ConfirmPopup(string title, string text, string keep, string act, bool isDestructive = false, Person? person = null)
        : this()
    {
        (Title, Person) = (title, person);
        Content = new TextBlock { Text = text, Classes = { "body", "second" } };
        AddButton(keep);
        AddButton(act, OnConfirmClick, isMain: !isDestructive).Classes.Set("danger", isDestructive);
    }

    /// <summary>Its no can't be taken back, so only a button says it.</summary>
    public bool NeedsAnswer { get; init; }

    public override void OnBackPressed()
    {
        if (!NeedsAnswer)
        {
            base.OnBackPressed();
        }
    }

    public new Task<bool> Show()
    {
        if (IsUnasked)
        {
            // Enter was meant for the page, and is no answer.
            Buttons.OfType<Button>().ToList().ForEach(button => button.IsDefault = false);
        }

        return Ask();
    }

    public void OnConfirmClick() => Answer(true);
}
