using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>One day of the bonus's cycle: behind the player, the next one, or still to come.</summary>
public sealed partial class DailyBonusCell : GameControl
{
    public DailyBonusCell() => InitializeComponent();

    public DailyBonusCell(int day, int currentDay, int points, bool isLegend)
        : this()
    {
        DayLabel.Text = GetString("daily_bonus_day", day + 1);
        PointsLabel.Text = isLegend ? GetString("legendary_player_title") : Figures.Grouped(points);
        Gift.Kind = day < currentDay ? MaterialIconKind.Check : isLegend ? MaterialIconKind.StarFourPoints : MaterialIconKind.Dumbbell;
        Tile.Classes.Set("elapsed", day < currentDay);
        Tile.Classes.Set("next", day == currentDay);
        Tile.Classes.Set("legend", isLegend);
    }
}
