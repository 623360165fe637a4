/*
 * Turns a prospect into the state of the controls with Fill, and that state into a new prospect
 * with Read. Both work with positions in lists that the constructor sets up: the age counts from
 * LeastAge, while potential and the four grades are the positions themselves. A random prospect
 * also goes through Fill, so nothing here writes to the prospect that was passed in.
 */
using System.Globalization;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>All that one can say about a prospect of one's own.</summary>
public sealed partial class ProspectForm : GameControl
{
    private readonly Func<string> drawName;

    public ProspectForm()
        : this(() => CustomProspects.DrawName(null))
    {
    }

    public ProspectForm(Func<string> drawName)
    {
        this.drawName = drawName;
        InitializeComponent();
        string[] labels = GetStringArray("draft_custom_stats");
        // The lists need their entries before Fill can select one by its index.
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

    /// <summary>
    /// The constructor pairs these with the first labels of "draft_custom_stats" by index, so the
    /// order has to stay shooting, threes, rebounds, passing.
    /// </summary>
    private ListBox[] Grades => [ShootingSpinner, Shooting3Spinner, ReboundsSpinner, PassingSpinner];

    public void Fill(BasketCustomRosterDataPlayer prospect)
    {
        NameField.Text = prospect.Name;
        Court.Position = prospect.GetPosition();
        // An age out of range selects the nearest end of the list, and Read then returns that end,
        // not the former age.
        AgeField.SelectedIndex = Math.Clamp(prospect.Age, CustomProspects.LeastAge, CustomProspects.HighestAge) - CustomProspects.LeastAge;
        (ShootingSpinner.SelectedIndex, Shooting3Spinner.SelectedIndex) = (prospect.GetShooting(), prospect.GetShooting3());
        (ReboundsSpinner.SelectedIndex, PassingSpinner.SelectedIndex) = (prospect.GetRebounds(), prospect.GetPassing());
        (DefenseField.Value, PotentialField.SelectedIndex) = (prospect.GetDefense(), prospect.GetPotential());
        // Setting the value that the field already has raises no ValueChanged, so the chip is
        // brought up to date here.
        ShowDefense();
    }

    /// <summary>
    /// Call Fill first: a list without a selection has index -1, which would become a grade of -1
    /// or an age one below LeastAge.
    /// </summary>
    public BasketCustomRosterDataPlayer Read() => new()
    {
        Name = NameField.Text,
        Position = Court.Position,
        Age = CustomProspects.LeastAge + AgeField.SelectedIndex,
        Shooting = ShootingSpinner.SelectedIndex,
        Shooting3 = Shooting3Spinner.SelectedIndex,
        Rebounds = ReboundsSpinner.SelectedIndex,
        Passing = PassingSpinner.SelectedIndex,
        Defense = (int)DefenseField.Value,
        Potential = PotentialField.SelectedIndex,
    };

    public void OnFullRandomClick() => Fill(CustomProspects.CreateRandom(drawName()));

    /// <summary>
    /// Both ends are included: 0 to 5 gives 5 - 0 + 1 = 6 entries, and the entry's index is its
    /// number less the first.
    /// </summary>
    private static List<string> ListNumbers(int first, int last) =>
        [.. Enumerable.Range(first, last - first + 1).Select(number => number.ToString(CultureInfo.CurrentCulture))];

    private void ShowDefense()
    {
        int defense = (int)DefenseField.Value;
        DefenseChip.Text = defense.ToString(CultureInfo.CurrentCulture);
        DefenseChip.Tone = ToneExtensions.OfGrade(BasketballRatingHelper.GetRatingLetter(defense));
    }

    private void OnRandomNameClick(object? sender, RoutedEventArgs e) => NameField.Text = drawName();

    private void OnRandomAgeClick(object? sender, RoutedEventArgs e) => AgeField.SelectedIndex = CustomProspects.DrawAge() - CustomProspects.LeastAge;
}
