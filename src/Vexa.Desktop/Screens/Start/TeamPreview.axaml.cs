using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The club that is about to be founded, as the league will see it.</summary>
public sealed partial class TeamPreview : CalvornComponent
{
    private const double EntranceScale = 0.2;
    private const double Overshoot = 1.05;
    private const int JerseyNumber = 7;
    private static readonly TimeSpan EntranceTime = TimeSpan.FromSeconds(0.5);

    public TeamPreview()
    {
        InitializeComponent();
        Logo.RenderTransform = new ScaleTransform();
    }

    public void ShowNames(string city, string team, string coach)
    {
        (CityLabel.Text, TeamNameLabel.Text) = (city, team);
        CoachLabel.Text = coach.Length == 0 ? "" : GetString("create_team_coach_label", coach);
        Wear(HomeJersey.Jersey, AwayJersey.Jersey, city);
    }

    /// <summary>At home the club plays in white, elsewhere in its colour.</summary>
    public void ShowColors(string logo, Color color)
    {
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
        if (Motion.Instance.IsOff || Motion.Instance.IsReduced)
        {
            return;
        }

        _ = AnimationUtils.FadeIn(Ground);
        Animation growth = new()
        {
            Duration = EntranceTime,
            Easing = new SineEaseOut(),
            Children = { Frame(0, EntranceScale), Frame(0.7, Overshoot), Frame(1, 1) },
        };
        _ = growth.RunAsync(Logo);
    }

    private static KeyFrame Frame(double cue, double scale) => new()
    {
        Cue = new Cue(cue),
        Setters = { new Setter(ScaleTransform.ScaleXProperty, scale), new Setter(ScaleTransform.ScaleYProperty, scale) },
    };
}
