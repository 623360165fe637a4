/*
 * Lays a franchise's contest figures and its description side by side in one row. Show rebuilds
 * the row at each call, so it can be used again for another franchise.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>How a franchise stands in the contest, and what its members say about themselves.</summary>
public sealed class FranchiseFigures : StackPanel
{
    private const double WidthOfAbout = 400;

    public FranchiseFigures() => (Orientation, Spacing, VerticalAlignment) = (Orientation.Horizontal, 36, VerticalAlignment.Center);

    public void Show(MpFranchise franchise, MpTournament? contest)
    {
        Children.Clear();
        // The franchise's Id serves as the index into FranchisePoints, so that list has to be in
        // the order of the ids. Without a contest, or with an id outside the list, the three
        // figures are left out and the description stands alone.
        if (contest?.FranchisePoints.ElementAtOrDefault(franchise.Id) is { } standing)
        {
            Children.Add(CreateFigure(Figures.Whole(standing.Wins), "mp_tournament_franchise_contest_wins"));
            Children.Add(CreateFigure(Figures.Place(standing.Ranking), "mp_franchise_this_week"));
            Children.Add(CreateFigure(Figures.Grouped(standing.Points), "mp_franchise_points"));
        }

        TextBlock about = new()
        {
            Text = TranslationService.Instance.GetString(franchise.About),
            Classes = { "body", "second" },
            TextWrapping = TextWrapping.Wrap,
            MaxWidth = WidthOfAbout,
            VerticalAlignment = VerticalAlignment.Center,
        };
        Look.SetIsWideOnly(about, true);
        Children.Add(about);
    }

    private static StackPanel CreateFigure(string figure, string caption) => new()
    {
        VerticalAlignment = VerticalAlignment.Center,
        Children = { new TextBlock { Text = figure, Classes = { "figure" } }, new TextBlock { Text = TranslationService.Instance.GetString(caption), Classes = { "caption" } } },
    };
}
