using Avalonia;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>How the score of a match grew, basket by basket.</summary>
public sealed class GameProgressLineChart : LineChart
{
    /// <summary>A street game ends here.</summary>
    private const int BlacktopPoints = 22;

    /// <param name="listActions">The scoring log.</param>
    /// <param name="homeColor">The home team's colour in this match.</param>
    /// <param name="visitorColor">The visitor's.</param>
    /// <param name="isBlacktop">A street game.</param>
    /// <param name="breaks">The first entry of the log after each break.</param>
    public void SetGame(IReadOnlyList<GameAction> listActions, Color homeColor, Color visitorColor, bool isBlacktop, IReadOnlyList<int> breaks) =>
        Data = new LineChartData(
            new ChartLine(CountPoints(listActions, isHomeTeam: true)) { TeamColor = homeColor },
            new ChartLine(CountPoints(listActions, isHomeTeam: false)) { TeamColor = visitorColor, IsDotted = true })
        { MaxY = isBlacktop ? BlacktopPoints : 0, Moments = [.. breaks] };

    /// <summary>The side's score after every basket of either team.</summary>
    private static List<Point> CountPoints(IReadOnlyList<GameAction> listActions, bool isHomeTeam)
    {
        int total = 0;
        return [.. listActions.Select((action, index) =>
        {
            total += action.IsHomeTeam == isHomeTeam ? action.Points : 0;
            return new Point(index, total);
        })];
    }
}
