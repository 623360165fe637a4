using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Widgets;

/// <summary>The candidate that the coach looks at: who he is, and what it takes to hire him.</summary>
public sealed partial class CoachOffer : GameControl
{
    public CoachOffer() => InitializeComponent();

    public event Action? HireWanted;

    /// <param name="coach">The candidate.</param>
    /// <param name="points">The team's training points.</param>
    public void Show(MinorCoach coach, int points)
    {
        ChosenFace.SetNpc(coach);
        ChosenName.Text = coach.GetCompleteName();
        ChosenBio.Text = coach.Bio;
        ToolTip.SetTip(ChosenBio, coach.Bio);
        Points.Text = Figures.Grouped(points);
        HireButton.Content = GetString("coaches_hire_for", coach.GetPrice());
        HireButton.IsEnabled = points >= coach.GetPrice();
        ToolTip.SetTip(HireButton, HireButton.IsEnabled ? null : GetString("coaches_too_dear", coach.GetFirstName()));
    }

    private void OnHireClick(object? sender, RoutedEventArgs e) => HireWanted?.Invoke();
}
