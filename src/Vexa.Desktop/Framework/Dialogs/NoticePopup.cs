using Avalonia.Controls;

namespace Vexa.Desktop.Framework;

/// <summary>Tells the player what he can only take note of.</summary>
public sealed class NoticePopup : GamePopup
{
    public NoticePopup(string title, string text)
    {
        Title = title;
        Content = new TextBlock { Text = text, Classes = { "body", "second" } };
        AddButton(GetString("close"), isMain: true);
    }
}
