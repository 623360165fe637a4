/*
 * Draws shots as dots on a half court and writes the field goals beside them. Each way in clears
 * the old dots first, then lets AddShots turn the recorded positions into dots through a shared
 * ShotPlaces, and sets the label last. A single player's dots appear one after another, a team's
 * all at once.
 */
using Avalonia.Controls;
using Avalonia.Controls.Shapes;

namespace Vexa.Desktop.Widgets;

/// <summary>Half a court with the shots of a game: a full dot went in, a ring did not.</summary>
public sealed partial class CourtShots : GameControl
{
    private static readonly TimeSpan GrowTime = TimeSpan.FromSeconds(0.2);
    private static readonly TimeSpan FirstDelay = TimeSpan.FromSeconds(0.1);
    private static readonly TimeSpan NextDelay = TimeSpan.FromSeconds(0.08);

    /// <summary>
    /// Serves all dots drawn since the last Clear, across the players of a team, and is replaced
    /// together with them.
    /// </summary>
    private ShotPlaces places = new();

    public CourtShots() => InitializeComponent();

    /// <summary>One player's shots, which appear in the order in which he took them.</summary>
    public void Show(BasketballPlayer player, BasketGameStats gameStats)
    {
        Clear();
        AddShots(player, gameStats, withAnimation: true);
        ShowFieldGoals(gameStats.GetFieldGoals(), gameStats.GetFieldGoalsAttempts());
    }

    public void ShowForTeam(BasketballTeam team, BasketballGameScore gameScore) => ShowForTeam(team, gameScore.GetTeamStats(team.Id));

    public void ShowForTeam(BasketballTeam team, Dictionary<string, BasketGameStats> teamStats)
    {
        Clear();
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        int made = 0, attempts = 0;
        foreach (BasketballPlayer player in team.ListPlayers)
        {
            // Players without a line in the statistics, or who haven't played, add neither dots
            // nor attempts.
            if (teamStats.TryGetValue(player.Id, out BasketGameStats? line) && line.HasPlayed())
            {
                AddShots(player, line, withAnimation: false);
                made += line.GetFieldGoals();
                attempts += line.GetFieldGoalsAttempts();
            }
        }

        ShowFieldGoals(made, attempts);
    }

    private void Clear()
    {
        Shots.Children.Clear();
        places = new ShotPlaces();
    }

    private void ShowFieldGoals(int made, int attempts) => FieldGoalsLabel.Text = GetString("shot_chart_fg", made, attempts, BoxScoreTotals.GetPercentage(made, attempts));

    private void AddShots(BasketballPlayer player, BasketGameStats gameStats, bool withAnimation)
    {
        for (int i = 0; i < gameStats.ListShotPositions.Count; i++)
        {
            AddShotCell(i, player, gameStats, gameStats.ListShotPositions[i], withAnimation);
        }
    }

    private void AddShotCell(int shotIndex, BasketballPlayer player, BasketGameStats gameStats, int positionIndex, bool withAnimation)
    {
        // One number holds both zone and result: MadeShotOffset + 3 is a made shot from zone 3, a
        // plain 3 a miss from there.
        bool isMade = positionIndex >= BasketGameStats.MadeShotOffset;
        int zone = isMade ? positionIndex - BasketGameStats.MadeShotOffset : positionIndex;
        // Without a place the shot gets no dot, but it still counts in the label, which is taken
        // from the statistics and not from the dots.
        if (places.Find(shotIndex, zone, gameStats.TwoPointsFGAttempts, player.Age) is not { } place)
        {
            return;
        }

        // Places may lie on fractions of a unit, and layout rounding would shift the dots to whole
        // pixels.
        Ellipse dot = new() { Classes = { "shot" }, Width = ShotPlaces.DotSize, Height = ShotPlaces.DotSize, UseLayoutRounding = false };
        dot.Classes.Set("made", isMade);
        // The place is the dot's middle, while the canvas positions its top left corner.
        Canvas.SetLeft(dot, place.X - ShotPlaces.DotSize / 2);
        Canvas.SetTop(dot, place.Y - ShotPlaces.DotSize / 2);
        Shots.Children.Add(dot);
        if (withAnimation)
        {
            // The delay follows the shot's index, so shot 0 waits 0.1 s and shot 5 waits 0.1 + 5 ×
            // 0.08 = 0.5 s. A shot without a dot leaves its pause in the sequence.
            Growth.Start(dot, 0, GrowTime, FirstDelay + NextDelay * shotIndex);
        }
    }
}
