/*
 * Fills two opposing bars and their figures for one statistic. SetPlayers sends each side through
 * SetPlayerUi first, because the highlight and the accessible name are then built from the texts
 * which that call has written.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>One statistic of two players as two bars that meet in the middle. The better figure stands out.</summary>
public sealed partial class ChartBarCompare : GameControl
{
    public ChartBarCompare() => InitializeComponent();

    public void SetPlayers(
        string label,
        SportsTeam firstTeam,
        SportsPlayer firstPlayer,
        float firstValue,
        SportsTeam secondTeam,
        SportsPlayer secondPlayer,
        float secondValue,
        float min,
        float max,
        Func<float, string> statValueConverter)
    {
        ChartLabel.Text = label;
        SetPlayerUi(firstTeam, firstValue, min, max, statValueConverter, FirstProgressBar, FirstStatsValue);
        SetPlayerUi(secondTeam, secondValue, min, max, statValueConverter, SecondProgressBar, SecondStatsValue);
        // Equality is judged by what the reader sees: if the converter rounds 10.04 and 10.01 to
        // the same text, neither stands out although the values differ.
        bool isEven = FirstStatsValue.Text == SecondStatsValue.Text;
        FirstStatsValue.Classes.Set("best", !isEven && firstValue > secondValue);
        SecondStatsValue.Classes.Set("best", !isEven && secondValue > firstValue);
        AutomationProperties.SetName(this, $"{label}: {firstPlayer.Name} {FirstStatsValue.Text}, {secondPlayer.Name} {SecondStatsValue.Text}");
    }

    /// <summary>
    /// Both sides get the same minimum and maximum, which is what makes the lengths of their bars
    /// comparable.
    /// </summary>
    private static void SetPlayerUi(SportsTeam team, float value, float min, float max, Func<float, string> statValueConverter, RatioBar bar, TextBlock figure)
    {
        figure.Text = statValueConverter(value);
        Look.SetTeamColor(bar, TeamUiUtils.GetTeamColor(team));
        bar.UpdateBar(value, min, max, animate: true);
    }
}
