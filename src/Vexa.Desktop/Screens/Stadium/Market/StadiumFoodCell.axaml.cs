using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A dish: how good it is, who likes it, and what people say about it at this arena.</summary>
public sealed partial class StadiumFoodCell : GameControl
{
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
        FoodIcon.Scene = FoodPictures.Find(food);
        NameLabel.Text = name;
        Stars.Children.Clear();
        Stars.Children.AddRange(DishRemarks.CreateStars(food));
        AutomationProperties.SetName(this, $"{name}, {GetString("market_stars", food.GetStars())}");
        Tastes.Show(food.FansValue, food.FamilyValue, food.TouristValue);
        Remarks.Children.Clear();
        Remarks.Children.AddRange(stadium is null ? [] : DishRemarks.List(stadium, food));
        string clear = GetString("market_take_off", name);
        AutomationProperties.SetName(ClearButton, clear);
        ToolTip.SetTip(ClearButton, clear);
    }

    private void OnClearClick(object? sender, RoutedEventArgs e) => cleared?.Invoke(this, EventArgs.Empty);
}
