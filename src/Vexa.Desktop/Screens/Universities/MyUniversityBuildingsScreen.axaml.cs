/*
 * Shows the campus hill with a description on the wall of each house that stands. The constructor
 * sets the size of the plan and lays the ground. Each arrival then clears the old descriptions and
 * writes new ones from the engine's data, so the screen keeps no state of its own. Picture and
 * words fit together because both go by the engine's list of buildings.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>What the coach has built at his university. The walls of its hill tell what each house is good for every year.</summary>
public sealed partial class MyUniversityBuildingsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// One brush serves every description, so it is made immutable.
    /// </summary>
    private static readonly IBrush Lit = new SolidColorBrush(Color.Parse("#FFD98A")).ToImmutable();

    public MyUniversityBuildingsScreen()
    {
        InitializeComponent();
        Hill.Plan = new Size(HillPicture.Width, HillPicture.Height);
        // The ground reaches beyond the plan by the same width on both sides: it starts that far
        // left of 0 and is twice that much wider. The walls can so be placed from 0.
        PlanPanel.SetPlace(Ground, new Rect(-HillPicture.Beyond, 0, HillPicture.Width + 2 * HillPicture.Beyond, HillPicture.Height));
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UniversityEngine engine = UniversityEngine.GetInstance();
        // Without a university there is nothing to show, so the screen closes before anything
        // below reads it.
        if (engine.GetMyUniversityData() is not { } mine || engine.GetMyUniversity() is not { } university)
        {
            Finish(true);
            return;
        }

        UniversityLabel.Text = university.GetName();
        Look.SetTeamColor(this, university.GetColor());
        Ground.Show(CampusArt.DrawHill(mine, university));
        // The first child comes from the markup and stays. Everything after it was added by an
        // earlier visit and would otherwise lie under the new words.
        Hill.Children.RemoveRange(1, Hill.Children.Count - 1);
        if (mine.ListBuiltFacilities.Count == 0)
        {
            // With nothing built, the notice borrows the place of the first wall, at twice its
            // width.
            Rect wall = HillPicture.GetWall(0);
            Hill.Add(
                new TextBlock { Text = GetString("university_my_built_empty"), Classes = { "name" }, TextWrapping = TextWrapping.Wrap, Margin = new Thickness(0, 8, 0, 0) },
                wall.WithWidth(2 * wall.Width));
        }

        // The index counts all buildings, those not built too, so a house keeps its wall whatever
        // else stands. If only the third is built, its words go to wall 2, not wall 0.
        foreach ((int i, MyUniversityBuilding building) in engine.UniversityMetadatas.ListBuildings.Index())
        {
            if (mine.ListBuiltFacilities.Contains(building.Id))
            {
                Hill.Add(Describe(building), HillPicture.GetWall(i));
            }
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_UNIVERSITY_BUILDINGS";

    /// <summary>
    /// The description is cut after two lines to fit the wall. The yearly use, in the lighter
    /// colour, may wrap freely.
    /// </summary>
    private static StackPanel Describe(MyUniversityBuilding building) => new()
    {
        Margin = new Thickness(0, 6, 0, 0),
        Children =
        {
            new NameText { Text = building.Name, Classes = { "name" } },
            new TextBlock { Text = building.Description, Classes = { "words" }, TextWrapping = TextWrapping.Wrap, MaxLines = 2 },
            new TextBlock { Text = CampusArt.DescribeUse(building), Classes = { "words" }, Foreground = Lit, TextWrapping = TextWrapping.Wrap },
        },
    };

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
