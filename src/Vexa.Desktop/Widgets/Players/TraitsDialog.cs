using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>What a player has become known for off the court, and who shares his life.</summary>
public sealed class TraitsDialog : GameBottomSheet
{
    public TraitsDialog(string playerName, IEnumerable<string> traits)
    {
        Title = GetString("player_traits_title", playerName);
        WrapPanel chips = new() { ItemSpacing = 8, LineSpacing = 8, Margin = new Avalonia.Thickness(0, 8, 0, 0) };
        chips.Children.AddRange(traits.Select(trait => new AwardChipCell { Award = trait }));
        Button close = new() { Content = GetString("close"), HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Right };
        close.Click += (_, _) => Hide(true);
        Content = new StackPanel { Spacing = 20, Children = { chips, close } };
    }
}
