using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>What the coach has built at his university, and what it is good for every year.</summary>
public sealed partial class MyUniversityBuildingsScreen : AbstractPlayerScreen
{
    public MyUniversityBuildingsScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UniversityEngine engine = UniversityEngine.GetInstance();
        if (engine.GetMyUniversityData() is not { } mine || engine.GetMyUniversity() is not { } university)
        {
            Finish(true);
            return;
        }

        Subtitle = university.GetName();
        Look.SetTeamColor(this, university.GetColor());
        Campus.Show(CampusArt.Draw(mine, university));
        EmptyView.IsVisible = mine.ListBuiltFacilities.Count == 0;
        Houses.Children.Clear();
        Houses.Children.AddRange(mine.ListBuiltFacilities.Select(engine.UniversityMetadatas.GetBuildingById).OfType<MyUniversityBuilding>().Select(CreateHouse));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_UNIVERSITY_BUILDINGS";

    private static Border CreateHouse(MyUniversityBuilding building) => new()
    {
        Classes = { "panel" },
        Child = new StackPanel
        {
            Spacing = 4,
            Children =
            {
                new TextBlock { Text = building.Name, Classes = { "panel-title" }, TextWrapping = TextWrapping.Wrap },
                new TextBlock { Text = building.Description, Classes = { "caption", "second" }, TextWrapping = TextWrapping.Wrap },
                new TextBlock { Text = CampusArt.DescribeUse(building), Classes = { "caption" }, FontWeight = FontWeight.SemiBold, TextWrapping = TextWrapping.Wrap },
            },
        },
    };
}
