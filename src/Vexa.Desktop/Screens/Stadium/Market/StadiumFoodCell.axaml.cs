using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;
using Remark = Vexa.Game.LifeSim.ArenaMenu.Remark;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A dish: how good it is, who likes it, and what people say about it at this arena.</summary>
public sealed partial class StadiumFoodCell : GameControl
{
    private static readonly Dictionary<Remark, (string Text, Tone Tone)> Words = new()
    {
        [Remark.InFashion] = ("market_in_fashion", Tone.Good),
        [Remark.OutOfFashion] = ("market_out_of_fashion", Tone.Low),
        [Remark.Boring] = ("market_boring", Tone.Low),
        [Remark.Specialty] = ("market_specialty", Tone.Good),
        [Remark.ChefsPride] = ("market_chefs_pride", Tone.Good),
    };

    public StadiumFoodCell() => InitializeComponent();

    /// <summary>The coach takes the dish away. Without a listener there is no button for it.</summary>
    public event EventHandler? Cleared
    {
        add
        {
            ClearButton.IsVisible = true;
            cleared += value;
        }
        remove => cleared -= value;
    }

    private event EventHandler? cleared;

    /// <param name="food">The dish.</param>
    /// <param name="stadium">Whose guests talk about it; nobody does without one.</param>
    public void SetFoodItem(StadiumFood food, Stadium? stadium = null)
    {
        string name = food.Name.UcFirst();
        int stars = food.GetStars();
        FoodIcon.Scene = FoodPictures.Find(food);
        NameLabel.Text = name;
        Stars.Children.Clear();
        Stars.Children.AddRange(Enumerable.Range(0, stars).Select(_ => new Icon { Kind = MaterialIconKind.Star, Size = 15, Classes = { "level-star", "earned" } }));
        AutomationProperties.SetName(this, $"{name}, {GetString("market_stars", stars)}");
        Tastes.Show(food.FansValue, food.FamilyValue, food.TouristValue);
        Remarks.Children.Clear();
        Remarks.Children.AddRange((stadium is null ? [] : ArenaMenu.ListRemarks(stadium, food)).Select(Write));
        string clear = GetString("market_take_off", name);
        AutomationProperties.SetName(ClearButton, clear);
        ToolTip.SetTip(ClearButton, clear);
    }

    private TextBlock Write(Remark remark)
    {
        (string text, Tone tone) = Words[remark];
        TextBlock words = new() { Text = GetString(text), Classes = { "small", "strong" } };
        tone.Mark(words);
        return words;
    }

    private void OnClearClick(object? sender, RoutedEventArgs e) => cleared?.Invoke(this, EventArgs.Empty);
}
