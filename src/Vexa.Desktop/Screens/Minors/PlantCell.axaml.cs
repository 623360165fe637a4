using Avalonia.Automation;
using Avalonia.Controls;
using Growth = Vexa.Game.CareerModes.Prospects.Growth;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>A player of the minor team on the bench of the greenhouse, with how far he is and how long he stays.</summary>
public sealed partial class PlantCell : GameControl
{
    public PlantCell() => InitializeComponent();

    /// <param name="player">The player.</param>
    /// <param name="growth">What has become of him.</param>
    /// <param name="xp">How far he is on the way to his next level.</param>
    /// <param name="pointsPerGame">For the best of the team.</param>
    /// <param name="isLeaving">He is gone in summer unless he gets another contract.</param>
    public PlantCell(BasketballPlayer player, Growth growth, int xp, double? pointsPerGame, bool isLeaving)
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
        Bar.Opacity = growth == Growth.FullyGrown ? 0 : 1;
        ContractLength.Text = player.CurrentContract is { } contract ? LineupRow.DescribeLength(contract, player.NextContract) : null;
        Contract.Classes.Set("ending", isLeaving);
        PotTag.IsVisible = pointsPerGame is not null;
        Points.Text = Figures.Average(pointsPerGame ?? 0);
        string stay = GetString("minor_team_contract", ContractLength.Text.LcFirst());
        ToolTip.SetTip(CellButton, pointsPerGame is { } points ? $"{GetString("minor_team_points_a_game", points)}\n{stay}" : stay);
        AutomationProperties.SetName(CellButton, $"{player.Name}, {Progress.Text}, {stay}");
        CellButton.Click += (_, _) => Opened?.Invoke();
    }

    public event Action? Opened;
}
