using Avalonia.Automation;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What one of the street's five can do of a skill, and what the next lessons cost.</summary>
public sealed partial class LessonLine : GameControl
{
    /// <param name="skill">Its number, by which its button is known.</param>
    public LessonLine(int skill)
    {
        InitializeComponent();
        TrainButton.Name = $"Train{skill}";
    }

    public event Action? Trained;

    /// <param name="title">The skill.</param>
    /// <param name="rating">From 0 to 100.</param>
    /// <param name="letter">What shows of it on the court.</param>
    /// <param name="prices">Of each lesson; none when there is nothing left to learn.</param>
    /// <param name="isLearned">He has just learned; otherwise this may be somebody else.</param>
    public void Show(string title, int rating, string letter, IReadOnlyCollection<int> prices, bool isLearned)
    {
        (Title.Text, Figure.Text, Letter.Grade) = (title, Figures.Whole(rating), letter);
        Bricks.Show(rating, isLearned);
        bool canLearn = prices.Count > 0;
        Points.Text = canLearn ? $"+{Figures.Whole(prices.Count)}" : GetString("journey_best");
        Price.Text = Figures.Grouped(prices.Sum());
        (Dumbbell.IsVisible, Price.IsVisible, TrainButton.IsEnabled) = (canLearn, canLearn, canLearn);
        AutomationProperties.SetName(TrainButton, $"{title} {Points.Text}");
    }

    private void OnTrainClick(object? sender, RoutedEventArgs e) => Trained?.Invoke();
}
