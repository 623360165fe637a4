using System.Globalization;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>All that one can say about a prospect of one's own.</summary>
public sealed partial class ProspectForm : CalvornComponent
{
    /// <summary>Where each position plays on the drawn court.</summary>
    private static readonly (double X, double Y)[] Spots = [(200, 218), (76, 180), (324, 180), (282, 74), (118, 74)];

    private readonly Func<string> drawName;
    private readonly RadioButton[] spots;

    public ProspectForm()
        : this(() => CustomProspects.DrawName(null))
    {
    }

    public ProspectForm(Func<string> drawName)
    {
        this.drawName = drawName;
        InitializeComponent();
        (string[] positions, string[] shortPositions, string[] labels) =
            (GetStringArray("player_positions"), GetStringArray("player_positions_acronyms"), GetStringArray("draft_custom_stats"));
        spots = [.. Spots.Select((_, position) => CreateSpot(position, shortPositions[position], positions[position]))];
        Court.Children.AddRange(spots);
        AgeField.ItemsSource = ListNumbers(CustomProspects.LeastAge, CustomProspects.HighestAge);
        PotentialField.ItemsSource = ListNumbers(0, CustomProspects.BestPotential);
        foreach ((int i, ListBox choice) in Grades.Index())
        {
            choice.ItemsSource = BasketballRatingHelper.Grades;
            AutomationProperties.SetName(choice, labels[i]);
        }

        foreach ((int i, TextBlock label) in new[] { ShootingLabel, Shooting3Label, ReboundsLabel, PassingLabel, DefenseLabel }.Index())
        {
            label.Text = labels[i];
        }

        AutomationProperties.SetName(DefenseField, labels[^1]);
        DefenseField.ValueChanged += (_, _) => ShowDefense();
    }

    private ListBox[] Grades => [ShootingSpinner, Shooting3Spinner, ReboundsSpinner, PassingSpinner];

    public void Fill(BasketCustomRosterDataPlayer prospect)
    {
        NameField.Text = prospect.Name;
        spots[prospect.GetPosition()].IsChecked = true;
        AgeField.SelectedIndex = Math.Clamp(prospect.Age, CustomProspects.LeastAge, CustomProspects.HighestAge) - CustomProspects.LeastAge;
        (ShootingSpinner.SelectedIndex, Shooting3Spinner.SelectedIndex) = (prospect.GetShooting(), prospect.GetShooting3());
        (ReboundsSpinner.SelectedIndex, PassingSpinner.SelectedIndex) = (prospect.GetRebounds(), prospect.GetPassing());
        (DefenseField.Value, PotentialField.SelectedIndex) = (prospect.GetDefense(), prospect.GetPotential());
        ShowDefense();
    }

    public BasketCustomRosterDataPlayer Read() => new()
    {
        Name = NameField.Text,
        Position = Array.FindIndex(spots, spot => spot.IsChecked == true),
        Age = CustomProspects.LeastAge + AgeField.SelectedIndex,
        Shooting = ShootingSpinner.SelectedIndex,
        Shooting3 = Shooting3Spinner.SelectedIndex,
        Rebounds = ReboundsSpinner.SelectedIndex,
        Passing = PassingSpinner.SelectedIndex,
        Defense = (int)DefenseField.Value,
        Potential = PotentialField.SelectedIndex,
    };

    public void OnFullRandomClick() => Fill(CustomProspects.CreateRandom(drawName()));

    private static List<string> ListNumbers(int first, int last) =>
        [.. Enumerable.Range(first, last - first + 1).Select(number => number.ToString(CultureInfo.CurrentCulture))];

    private static RadioButton CreateSpot(int position, string text, string name)
    {
        RadioButton spot = new() { Content = text, Classes = { "spot" }, GroupName = "Position" };
        AutomationProperties.SetName(spot, name);
        ToolTip.SetTip(spot, name);
        Canvas.SetLeft(spot, Spots[position].X - 23);
        Canvas.SetTop(spot, Spots[position].Y - 23);
        return spot;
    }

    private void ShowDefense()
    {
        int defense = (int)DefenseField.Value;
        DefenseChip.Text = defense.ToString(CultureInfo.CurrentCulture);
        DefenseChip.Tone = ToneExtensions.OfGrade(BasketballRatingHelper.GetRatingLetter(defense));
    }

    private void OnRandomNameClick(object? sender, RoutedEventArgs e) => NameField.Text = drawName();

    private void OnRandomAgeClick(object? sender, RoutedEventArgs e) => AgeField.SelectedIndex = CustomProspects.DrawAge() - CustomProspects.LeastAge;
}
