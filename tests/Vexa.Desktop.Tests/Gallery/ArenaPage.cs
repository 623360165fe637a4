using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The arena from every place of its cameras, each time dressed for another team.</summary>
public sealed class ArenaPage : UserControl
{
    public ArenaPage()
    {
        SampleSeason.Reach();
        UniformGrid angles = new() { Columns = 2, ColumnSpacing = 8, RowSpacing = 8 };
        angles.Children.AddRange(ArenaCamera.All.Select((camera, index) =>
        {
            BasketballTeam team = SampleSeason.Season.ListTeams[index * 5];
            return new ArenaStill { Height = 450, Pose = camera.Pose, Dress = ArenaDress.Of(team, $"{team.City} Garden") };
        }));
        Content = angles;
    }
}
