using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>One statistic of two players as two bars.</summary>
public sealed partial class ChartBarCompare : CalvornComponent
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
        SetPlayerUi(firstTeam, firstPlayer, firstValue, min, max, statValueConverter, isFirstPlayer: true);
        SetPlayerUi(secondTeam, secondPlayer, secondValue, min, max, statValueConverter, isFirstPlayer: false);
        if (firstValue != secondValue)
        {
            Stress(firstValue > secondValue, FirstPlayerName, FirstStatsValue);
            Stress(secondValue > firstValue, SecondPlayerName, SecondStatsValue);
        }
    }

    public void SetPlayerUi(SportsTeam team, SportsPlayer player, float value, float min, float max, Func<float, string> statValueConverter, bool isFirstPlayer)
    {
        (TextBlock name, CorgiProgressBar bar, TextBlock figure) = isFirstPlayer
            ? (FirstPlayerName, FirstProgressBar, FirstStatsValue)
            : (SecondPlayerName, SecondProgressBar, SecondStatsValue);
        name.Text = player.name;
        figure.Text = statValueConverter(value);
        Look.SetTeamColor(bar, TeamUiUtils.GetTeamColor(team));
        bar.UpdateBar(value, min, max, animate: true);
    }

    private static void Stress(bool isBetter, params TextBlock[] texts)
    {
        foreach (TextBlock text in texts)
        {
            text.Classes.Set("best", isBetter);
        }
    }
}
