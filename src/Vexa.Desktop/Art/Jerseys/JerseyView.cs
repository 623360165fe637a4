using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>Shows a team's jersey.</summary>
public sealed class JerseyView : PictureView
{
    private const float CityTeamFactor = 0.85f;

    /// <summary>What the view shows; an editor changes it piece by piece.</summary>
    public JerseyPicture? Jersey
    {
        get => Source as JerseyPicture;
        set => Source = value;
    }

    /// <summary>With the number of the player who wears it, if any.</summary>
    public void DisplayTeamJersey(SportsTeam team, SportsPlayer? player = null) =>
        Jersey = TeamUiUtils.GetJersey(team) with { Word = team.City, Number = player?.JerseyNumber };

    /// <summary>The jersey of a team that only has one colour, as online teams do.</summary>
    public void DisplayTeamJersey(Color color)
    {
        Color darker = Tones.Mix(Colors.Black, color, CityTeamFactor);
        Jersey = new JerseyPicture(color, darker, darker, 0);
    }

    /// <summary>0 for none, up to <see cref="JerseyPicture.PatternCount"/>.</summary>
    public void UpdateJerseyPattern(int pattern) => Jersey = Jersey is { } jersey ? jersey with { Pattern = pattern } : null;
}
