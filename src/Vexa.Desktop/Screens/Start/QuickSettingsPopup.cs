using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The quick settings where there is no room for them on the screen.</summary>
public sealed class QuickSettingsPopup : GamePopup
{
    public QuickSettingsPopup()
    {
        Title = GetString("more_settings");
        Content = new QuickSettings { Margin = new Avalonia.Thickness(0, 8, 0, 0) };
        AddButton(GetString("close"), isMain: true);
    }
}
