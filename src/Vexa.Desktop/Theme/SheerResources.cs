using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Styling;

namespace Vexa.Desktop.Theme;

/// <summary>
/// Buttons and tracks on a panel that lets a drawing through: a step from whatever is seen there. On an opaque panel they would look as
/// everywhere else.
/// </summary>
public sealed class SheerResources : ResourceDictionary
{
    public SheerResources()
    {
        ThemeDictionaries[ThemeVariant.Dark] = new ResourceDictionary { ["s3"] = new ImmutableSolidColorBrush(Color.FromRgb(0xD0, 0xDE, 0xF8), 0.1) };
        ThemeDictionaries[ThemeVariant.Light] = new ResourceDictionary { ["s3"] = new ImmutableSolidColorBrush(Color.FromRgb(0x58, 0x6C, 0x8E), 0.15) };
    }
}
