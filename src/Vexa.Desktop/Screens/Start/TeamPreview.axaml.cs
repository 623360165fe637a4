using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The club that is about to be founded, as the league will see it.</summary>
public sealed partial class TeamPreview : GameControl
{
    private const double EntranceSize = 0.2;
    private const double PlaceholderOpacity = 0.25;
    private const int JerseyNumber = 7;
    private static readonly TimeSpan EntranceTime = TimeSpan.FromSeconds(0.5);

    public TeamPreview() => InitializeComponent();

    public void ShowNames(string city, string team, string coach)
    {
        (CityLabel.Text, TeamNameLabel.Text) = (city, team);
        CoachLabel.Text = coach.Length == 0 ? "" : GetString("create_team_coach_label", coach);
        Wear(HomeJersey.Jersey, AwayJersey.Jersey, city);
    }

    /// <summary>At home the club plays in white, elsewhere in its colour.</summary>
    /// <param name="logo">The emblem.</param>
    /// <param name="isLogoChosen">Otherwise it only keeps the place of the one that is still to be chosen.</param>
    /// <param name="color">The club's colour.</param>
    public void ShowColors(string logo, bool isLogoChosen, Color color)
    {
        Logo.Opacity = isLogoChosen ? 1 : PlaceholderOpacity;
        EmblemDesign design = EmblemDesign.Of(logo, color);
        Logo.Source = new EmblemPicture(design);
        JerseyPicture away = TeamUiUtils.GetJersey(logo, design);
        Wear(new JerseyPicture(Tones.Paper, away.Base, away.Accent, 0), away, CityLabel.Text ?? "");
    }

    private void Wear(JerseyPicture? home, JerseyPicture? away, string word)
    {
        HomeJersey.Jersey = home is null ? null : home with { Word = word, Number = JerseyNumber };
        AwayJersey.Jersey = away is null ? null : away with { Word = word, Number = JerseyNumber };
    }

    /// <summary>The emblem jumps in, a little too large at first.</summary>
    public void Enter()
    {
        if (Motion.Instance.IsFull)
        {
            _ = AnimationUtils.FadeIn(Ground);
            Growth.Start(Logo, EntranceSize, EntranceTime);
        }
    }
}
