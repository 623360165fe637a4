using Avalonia.Controls;
using Avalonia.Controls.Templates;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>All colours that a team can wear, by name and with a sample: those of the game and the player's own.</summary>
public sealed class TeamColorBox : ComboBox
{
    private readonly List<TeamColor> colors = DataContainer.Instance.GetTeamData().GetSortedListColors();

    public TeamColorBox()
    {
        HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch;
        ItemTemplate = new FuncDataTemplate<string>((name, _) => new ColoredDropdownLabel { Text = name }, supportsRecycling: false);
        ItemsSource = colors.ConvertAll(color => color.Name);
    }

    /// <summary>What the player has chosen; nothing while it's a colour that has no name.</summary>
    public TeamColor? Chosen => SelectedIndex < 0 ? null : colors[SelectedIndex];

    protected override Type StyleKeyOverride => typeof(ComboBox);

    /// <summary>A colour without a name is told by its code.</summary>
    public void Select(string code)
    {
        PlaceholderText = code.ToUpperInvariant();
        SelectedIndex = colors.FindIndex(color => color.Code.Equals(code, StringComparison.OrdinalIgnoreCase));
    }
}
