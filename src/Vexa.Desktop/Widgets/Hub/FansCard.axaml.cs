/*
 * Shows a team's popularity as a number, a bonus and a bar with the level names along it. Show
 * fills the texts and keeps the share of the bar; PlaceMarks turns that share and the track's
 * width into positions. It runs from Show and again on each change of the track's size, because
 * the width is known only after layout.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>How many people follow the team, which level that is, and what it is worth.</summary>
public sealed partial class FansCard : GameControl
{
    private const int PlatinumLevelFans = 200;
    /// <summary>
    /// Level i begins at i times this, so at 0, 66, 132 and so on, on a bar that ends at 200.
    /// </summary>
    private const int LevelStep = 66;
    private const int CollegeFactor = 10;

    private readonly TextBlock[] levels;
    private double share;

    public FansCard()
    {
        InitializeComponent();
        levels = [.. GetStringArray("fans_levels").Select(name => new TextBlock { Text = name, Classes = { "caption" } })];
        Levels.Children.AddRange(levels);
        Track.SizeChanged += (_, _) => PlaceMarks();
    }

    /// <summary>In millions, or in thousands for a university.</summary>
    public static int CountFans(SportsTeam team) => Career.Mode.IsCollege ? team.Popularity * CollegeFactor : team.Popularity;

    public void Show(SportsTeam team)
    {
        int popularity = team.Popularity;
        // Kept in a field because PlaceMarks also runs on a resize, when no team is at hand.
        share = RatioBar.GetRatio(popularity, 0, PlatinumLevelFans);
        FansLabel.Text = GetString("fans_number", Figures.Grouped(CountFans(team)));
        int appeal = FanBase.GetAppeal(popularity);
        CurrentBonusLabel.Text = GetString("fans_current_bonus", appeal);
        CurrentBonusLabel.Classes.Set("good", appeal > 0);
        FansTeamIcon.Source = TeamUiUtils.GetTeamLogo(team);
        PopularityProgressBar.UpdateBar(popularity, 0, PlatinumLevelFans, animate: true);
        for (int i = 0; i < levels.Length; i++)
        {
            bool isReached = popularity >= i * LevelStep;
            levels[i].Classes.Set("second", isReached);
            levels[i].Classes.Set("strong", isReached);
        }

        PlaceMarks();
    }

    private void PlaceMarks()
    {
        double width = Track.Bounds.Width;
        // Before the first layout there is no width to place anything on; SizeChanged calls again
        // once there is.
        if (width == 0)
        {
            return;
        }

        FansTeamIcon.Margin = new Thickness(Math.Clamp(share * width - FansTeamIcon.Width / 2, 0, width - FansTeamIcon.Width), 0, 0, 0);
        for (int i = 0; i < levels.Length; i++)
        {
            // DesiredSize is valid only after measuring, and the classes set in Show may have
            // changed the text's width.
            levels[i].Measure(Size.Infinity);
            // On a track 400 wide, level 1 is wanted at 66 / 200 * 400 = 132, and a label 40 wide
            // starts at 112 to be centred there. Level 0 would start at -20 and is held at 0.
            double wanted = (double)i * LevelStep / PlatinumLevelFans * width;
            Canvas.SetLeft(levels[i], Math.Clamp(wanted - levels[i].DesiredSize.Width / 2, 0, Math.Max(0, width - levels[i].DesiredSize.Width)));
        }
    }
}
