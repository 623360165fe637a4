using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What a coach is worth, in two figures. His players' ratings aren't told: on the street they mean something else than in a league.</summary>
public sealed class CoachFigures : StackPanel
{
    public CoachFigures() => (Orientation, Spacing, VerticalAlignment) = (Orientation.Horizontal, 40, VerticalAlignment.Center);

    /// <summary>Of whoever stands at the right.</summary>
    public bool IsMirrored { get; set; }

    public void Show(StudioUser coach)
    {
        TranslationService texts = TranslationService.Instance;
        List<StackPanel> figures =
        [
            Create(Figures.Grouped(coach.Elo), DescribeLeague(coach)),
            Create($"{coach.Wins}-{coach.Loses}", texts.GetString("mp_record")),
        ];
        if (IsMirrored)
        {
            figures.Reverse();
        }

        Children.Clear();
        Children.AddRange(figures);
    }

    /// <summary>His league and its division.</summary>
    public static string DescribeLeague(StudioUser coach)
    {
        TranslationService texts = TranslationService.Instance;
        return coach.IsPlaced ? $"{texts.GetStringArray("mp_league_levels").ElementAtOrDefault(coach.LeagueIndex)} {coach.DivisionIndex}" : texts.GetString("mp_no_league");
    }

    private StackPanel Create(string value, string name)
    {
        HorizontalAlignment side = IsMirrored ? HorizontalAlignment.Right : HorizontalAlignment.Left;
        return new StackPanel
        {
            Children =
            {
                new TextBlock { Text = value, Classes = { "figure" }, HorizontalAlignment = side },
                new TextBlock { Text = name, Classes = { "caption" }, HorizontalAlignment = side },
            },
        };
    }
}
