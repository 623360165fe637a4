using Avalonia.Controls.Shapes;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>Who stands in the hall, and what is played there.</summary>
public sealed partial class DraftInvitationScreen
{
    private const double GuestPlace = 0.66;
    private const double OpponentPlace = 0.34;
    private const int CountingSteps = 30;

    private static readonly TimeSpan ShotTime = TimeSpan.FromSeconds(0.24);
    private static readonly TimeSpan ShortestAttack = TimeSpan.FromSeconds(0.09);

    /// <summary>Nobody wants to watch a game to 21 for longer.</summary>
    private static readonly TimeSpan DuelTime = TimeSpan.FromSeconds(6);

    private static readonly TimeSpan CountingTime = TimeSpan.FromSeconds(1.2);

    private void ShowHost(ProspectWorkout current)
    {
        if (current.Host is not { } host)
        {
            return;
        }

        if (host.Person is { } person)
        {
            HostFace.SetNpc(person);
        }
        else
        {
            HostFace.Person = Person.CoachOf(current.Team);
        }

        HostFace.Source = Faces.Turn(HostFace.Source, Faces.Right, "parted");
        IntroNpcName.Text = host.Person?.GetCompleteName() ?? host.Name;
        IntroNpcJob.Text = GetString(host.Job switch
        {
            WorkoutHost.Office.LeadingAssistant => "coaches_leader",
            WorkoutHost.Office.DefenseCoach => "coaches_defense",
            WorkoutHost.Office.LeadingScout => "draft_scouts_leader",
            _ => "workout_job_coach",
        });
    }

    private void ShowOpponent(ProspectWorkout current, BasketballPlayer opponent)
    {
        HostFace.Source = Faces.Turn(TeamUiUtils.GetPortrait(opponent, current.Team, false), Faces.Right, "firm");
        (IntroNpcName.Text, IntroNpcJob.Text) = (opponent.Name, GetStringArray("player_positions")[opponent.Position]);
    }

    /// <summary>He still wears the colours of his university.</summary>
    private void ShowGuest(string expression) =>
        GuestFace.Source = Faces.Turn(TeamUiUtils.GetPortrait(workout!.Prospect, null, false), Faces.Left, expression);

    private async Task PlayShots(IReadOnlyList<bool> shots)
    {
        ShotMarks.Children.Clear();
        ShotMarks.Children.AddRange(shots.Select(_ => new Ellipse { Width = 12, Height = 12, StrokeThickness = 2, Stroke = Look.FindBrush(this, "t3") }));
        ShotMarks.IsVisible = true;
        int made = 0;
        for (int i = 0; i < shots.Count; i++)
        {
            ScoreLabel.Text = GetString("workout_shots", made, shots.Count);
            await Hoop.Shoot(shots[i], GuestPlace, ShotTime);
            made += shots[i] ? 1 : 0;
            Ellipse mark = (Ellipse)ShotMarks.Children[i];
            mark.Stroke = Look.FindBrush(this, shots[i] ? "mark" : "line");
            mark.Fill = shots[i] ? mark.Stroke : Brushes.Transparent;
            PlayBall(shots[i]);
        }

        ScoreLabel.Text = GetString("workout_shots", made, shots.Count);
    }

    /// <summary>The team's player stands left, as the home team does.</summary>
    private async Task PlayDuel(OneOnOne game)
    {
        ShotMarks.IsVisible = false;
        ScoreLabel.Text = GetString("workout_duel", 0, 0);
        TimeSpan time = TimeSpan.FromTicks(Math.Clamp((DuelTime / game.Attacks.Count).Ticks, ShortestAttack.Ticks, ShotTime.Ticks));
        foreach (OneOnOne.Attack attack in game.Attacks)
        {
            await Hoop.Shoot(attack.Shot.IsMade, attack.IsFirsts ? GuestPlace : OpponentPlace, time);
            ScoreLabel.Text = GetString("workout_duel", attack.SecondScore, attack.FirstScore);
            if (attack.Shot.IsMade)
            {
                PlayBall(true);
            }
        }
    }

    private async Task CountUp(int rating)
    {
        for (int step = Motion.Instance.IsFull ? 1 : CountingSteps; step <= CountingSteps; step++)
        {
            ConclusionPlayerRating.Text = Figures.Whole(rating * step / CountingSteps);
            if (step < CountingSteps)
            {
                await Task.Delay(CountingTime / CountingSteps);
            }
        }
    }

    /// <summary>Who has left hears nothing of what goes on in the hall.</summary>
    private void PlayMessage(bool modulate)
    {
        if (IsEffectivelyVisible)
        {
            FxManager.Instance.PlaySound(FxManager.CourtMessageSounds, modulate);
        }
    }

    private void PlayBall(bool isMade)
    {
        if (!IsEffectivelyVisible)
        {
            return;
        }

        if (isMade)
        {
            FxManager.Instance.PlaySound(FxManager.BasketSounds, true);
        }
        else
        {
            FxManager.Instance.PlaySound(FxManager.MissSounds, true, 0.5f);
        }
    }
}
