using Avalonia.Media;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>The cover of an issue with the player it is about, in the colours of his club. It is always 600 by 900: a Viewbox gives it its size.</summary>
public sealed partial class MagazineCover : GameControl
{
    private const int LongHeadline = 44;

    public MagazineCover() => InitializeComponent();

    /// <param name="issue">What it says.</param>
    /// <param name="season">Where its player is found.</param>
    /// <param name="seasonNumber">When it came out.</param>
    public void Show(MagazineIssue issue, BasketballSeason season, int seasonNumber)
    {
        BasketballPlayer? star = season.GetPlayerById(issue.CoverStory.PlayerId);
        BasketballTeam? club = season.GetPlayerTeamById(star?.Id) ?? season.GetTeamById(DataContainer.Instance.GetPlayerTeamId());
        Ground.Team = Shadow.Team = Club.Team = club;
        Star.Source = star is null ? null : TeamUiUtils.GetPortrait(star, club, hasGround: false);
        Emblem.Source = star is null && club is not null ? TeamUiUtils.GetTeamLogo(club) : null;

        Color ground = club is null ? Tones.Paper : TeamUiUtils.GetDesign(club).Second;
        SolidColorBrush print = new(AccentColors.Contrast(Tones.Print, ground) >= AccentColors.Contrast(Colors.White, ground) ? Tones.Print : Colors.White);
        MagazineName.Text = MagazineIssue.Name;
        MagazineName.Foreground = Teaser.Foreground = print;
        Teaser.Text = string.Join("  •  ", issue.Stories.Where(story => story != issue.CoverStory).Take(2).Select(story => story.Title));
        Headline.Text = issue.Headline.WithoutWidow();
        if (issue.Headline.Length > LongHeadline)
        {
            (Headline.FontSize, Headline.LineHeight) = (44, 47);
        }

        Issue.Text = GetString("mail_issue", issue.Number);
        Season.Text = Figures.Season(seasonNumber);
    }
}
