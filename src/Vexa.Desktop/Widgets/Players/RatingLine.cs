using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Widgets;

/// <summary>One skill of a player: name, bar, figure and letter.</summary>
public sealed class RatingLine : Grid
{
    private const int Best = 100;

    /// <param name="title">The skill.</param>
    /// <param name="rating">From 0 to 100.</param>
    /// <param name="letter">Where it isn't the usual one of that rating.</param>
    public RatingLine(string title, int rating, string? letter = null)
    {
        ColumnDefinitions = new ColumnDefinitions("104,*,36,Auto");
        ColumnSpacing = 8;
        Height = 34;
        Add(new TextBlock { Text = title, Classes = { "second" } });
        Add(new RatioBar { Ratio = RatioBar.GetRatio(rating, 0, Best), IsAnimated = true });
        Add(new TextBlock { Text = Figures.Whole(rating), Classes = { "number", "strong" } });
        Add(new LetterChip { Grade = letter ?? BasketballRatingHelper.GetRatingLetter(rating) });
    }

    /// <summary>
    /// The five skills of a player; of the franchise player those that he has trained, even when he coaches by now. The letters compare him with the
    /// league, as in every list.
    /// </summary>
    public static IEnumerable<RatingLine> ListAll(BasketballPlayer player)
    {
        int[] ratings = BasketballRatingHelper.ListRatings(player);
        IEnumerable<int> shown = MyPlayerEngine.GetInstance().GetPlayer() is { } own && own.PlayerId == player.Id
            ? Enumerable.Range(0, MyFranchisePlayer.RatingsCount).Select(own.GetRatingByIndex)
            : ratings;
        return ListTitles().Zip(shown, ratings).Select(skill => new RatingLine(skill.First, skill.Second, BasketballRatingHelper.GetRatingLetter(skill.Third)));
    }

    /// <summary>The names of the five skills.</summary>
    public static IEnumerable<string> ListTitles() => PlayerMeasure.Skills.Select(skill => TranslationService.Instance.GetString(skill.Key));

    private void Add(Control control)
    {
        control.VerticalAlignment = VerticalAlignment.Center;
        SetColumn(control, Children.Count);
        Children.Add(control);
    }
}
