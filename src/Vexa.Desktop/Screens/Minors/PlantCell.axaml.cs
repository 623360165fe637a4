using Avalonia.Automation;
using Avalonia.Controls;
using Growth = Vexa.Game.CareerModes.Prospects.Growth;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>A player of the minor team on the bench of the greenhouse, with how far he is.</summary>
public sealed partial class PlantCell : GameControl
{
    public PlantCell() => InitializeComponent();

    /// <param name="player">The player.</param>
    /// <param name="growth">What has become of him.</param>
    /// <param name="xp">How far he is on the way to his next level.</param>
    /// <param name="pointsPerGame">For the best of the team.</param>
    public PlantCell(BasketballPlayer player, Growth growth, int xp, double? pointsPerGame)
        : this()
    {
        int needed = MinorTeam.GetNeededXp(player);
        Place.Children.Add(new Plant(player, growth >= Growth.Ready));
        PlayerName.Text = player.Name;
        Progress.Text = growth switch
        {
            Growth.FullyGrown => GetString("minor_team_fully_grown"),
            Growth.Ready => GetString("minor_team_ready"),
            _ => GetString("minor_team_xp", Math.Min(xp, needed), needed),
        };
        Progress.Classes.Set("grown", growth >= Growth.Ready);
        Bar.Ratio = RatioBar.GetRatio(xp, 0, needed);
        Bar.IsVisible = growth != Growth.FullyGrown;
        PotTag.IsVisible = pointsPerGame is not null;
        Points.Text = Figures.Average(pointsPerGame ?? 0);
        ToolTip.SetTip(CellButton, pointsPerGame is { } points ? GetString("minor_team_points_a_game", points) : null);
        AutomationProperties.SetName(CellButton, $"{player.Name}, {Progress.Text}");
        CellButton.Click += (_, _) => Opened?.Invoke();
    }

    public event Action? Opened;
}
