using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>Something to wear as it hangs there: what it adds, and what can be done with it.</summary>
public sealed partial class GearCell : GameControl
{
    private readonly Action act = () => { };

    public GearCell() => InitializeComponent();

    /// <param name="item">What hangs there.</param>
    /// <param name="holder">The drawn thing that it hangs on.</param>
    /// <param name="label">What the button does.</param>
    /// <param name="act">Does it; nothing when that isn't possible now.</param>
    /// <param name="note">A word about it, or why not.</param>
    public GearCell(ProdigyEquipment item, string holder, string label, Action? act, string? note = null)
        : this()
    {
        this.act = act ?? this.act;
        Holder.Scene = holder;
        Picture.Source = GearPicture.Of(item);
        ItemName.Text = item.Name;
        Rarity.Text = GetStringArray("prodigy_rarities")[(int)item.Rarity];
        Rarity[!TextBlock.ForegroundProperty] = new DynamicResourceExtension($"rarity-{(int)item.Rarity}");
        string[] skills = GetStringArray("prodigy_skills");
        Bonuses.Children.AddRange(skills
            .Select((name, skill) => (Name: name, Bonus: item.GetBonus(skill)))
            .Where(skill => skill.Bonus > 0)
            .Select(skill => new TextBlock { Text = $"+{skill.Bonus} {skill.Name}", Classes = { "small", "strong" } }));
        Note.Text = note;
        ActButton.Content = label;
        ActButton.IsEnabled = act is not null;
        AutomationProperties.SetName(ActButton, $"{item.Name}: {label}");
    }

    private void OnActClick(object? sender, RoutedEventArgs e) => act();
}
