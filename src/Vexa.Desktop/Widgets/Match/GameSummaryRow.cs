using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>One statistic of a game, the visitor's at the left, the home team's at the right.</summary>
public sealed record GameSummaryRow(string Label, GameSummaryRow.Side Visitor, GameSummaryRow.Side Home, bool IsAnimated)
{
    public double VisitorRatio => RatioBar.GetRatio(Visitor.Value, 0, Math.Max(Visitor.Value, Home.Value));

    public double HomeRatio => RatioBar.GetRatio(Home.Value, 0, Math.Max(Visitor.Value, Home.Value));

    public bool IsVisitorBest => Visitor.Value >= Home.Value;

    public bool IsHomeBest => Home.Value >= Visitor.Value;

    /// <param name="Text">The value as it is read; nothing when only the bar tells it.</param>
    /// <param name="Player">Who stands for the team, when the statistic is one player's.</param>
    public sealed record Side(Color Color, int Value, string Text, string? Player = null, Picture? Portrait = null);
}
