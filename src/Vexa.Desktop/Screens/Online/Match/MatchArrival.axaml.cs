using System.Diagnostics;
using Avalonia.Automation;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A match comes across the street: its points are counted on two jerseys, while both coaches watch. Any key or click leads to the end.</summary>
public sealed partial class MatchArrival : GameDialog
{
    private static readonly TimeSpan Frame = TimeSpan.FromMilliseconds(16);

    /// <summary>The last basket is read, and the coach breathes out.</summary>
    private static readonly TimeSpan LastLook = TimeSpan.FromSeconds(1.2);

    private readonly OnlineMatch match;
    private readonly bool hasWon;
    private readonly (SportsTeam Club, StudioUser? Owner) home;
    private readonly (SportsTeam Club, StudioUser? Owner) visitor;
    private readonly MatchTape tape;
    private readonly PlayByPlay commentary;
    private readonly int[] boardPoints;
    private readonly MatchSounds sounds = new();
    private readonly TaskCompletionSource ended = new();
    private int told;
    private int? mood;

    /// <param name="match">Just played, with its plays.</param>
    /// <param name="other">The other coach; nothing for one who isn't known in the street.</param>
    /// <param name="isVisitor">The player's own team plays away.</param>
    public MatchArrival(OnlineMatch match, StudioUser? other, bool isVisitor)
    {
        InitializeComponent();
        (this.match, hasWon) = (match, match.HasWon != isVisitor);
        // Whatever team the player brings, he is the one who watches it.
        (SportsTeam, StudioUser?) player = (CoachedTeam.Find() ?? match.Home, StudioCache.GetInstance().GetUserAccount());
        (SportsTeam, StudioUser?) opponent = (isVisitor ? match.Home : match.Opponent, other);
        (home, visitor) = isVisitor ? (opponent, player) : (player, opponent);
        BasketballGame game = match.Game!;
        (tape, commentary) = (new MatchTape(game), new PlayByPlay(game));
        int sum = 0;
        boardPoints = [.. match.Score.ListGameActions.Select(action => sum += action.Points)];
        (Color homeColor, Color visitorColor) = MatchColors.Of(match.Home, match.Opponent);
        HomeJersey.Show(match.Home, homeColor);
        VisitorJersey.Show(match.Opponent, visitorColor);
        (HomeName.Text, VisitorName.Text) = (match.Home.ToString(), match.Opponent.ToString());
        Board.Show(match.Score, match.Home, match.Opponent, hasWon, game.IsBlacktopGame);
        AutomationProperties.SetName(this, $"{HomeName.Text}, {VisitorName.Text}");
        Tell(TimeSpan.Zero);
    }

    public override void OnBackPressed() => End();

    /// <summary>Ends with the match, or as soon as the coach has seen enough.</summary>
    public async Task Show()
    {
        Appear();
        long start = Stopwatch.GetTimestamp();
        while (!ended.Task.IsCompleted && Stopwatch.GetElapsedTime(start) is var time && time < MatchTape.Length)
        {
            Tell(time);
            await Task.Delay(Frame);
        }

        if (!ended.Task.IsCompleted)
        {
            Tell(MatchTape.Length);
            MatchSounds.PlayEnd();
            await Task.WhenAny(ended.Task, Task.Delay(LastLook));
            DialogLayer.Instance.IgnoreEnter();
        }

        MatchEnd.CheerFor(hasWon);
        Disappear().Watch();
    }

    /// <summary>Shows the match as it stood then.</summary>
    public void Tell(TimeSpan time)
    {
        TapeMoment moment = tape.GetMoment(time);
        Period.Text = match.Game!.IsBlacktopGame ? "" : Figures.Period(moment.Period);
        Clock.Text = moment.SecondsLeft is { } left ? ScoreBoard.FormatClock(left) : "";
        Dusk.Classes.Set("tense", moment.IsTense);
        List<MatchPlay> news = [.. tape.Plays.Skip(told).Take(moment.PlaysTold - told).Where(play => play.Kind != MatchPlay.PlayKind.EndOfPeriod)];
        told = moment.PlaysTold;
        if (news.Count == 0)
        {
            React(mood ?? 0);
            return;
        }

        Count(news[^1], moment.IsTense);
        sounds.Play(news, moment.IsTense ? news[^1] : null);
        if (moment.IsTense || told >= tape.Plays.Count - 1)
        {
            Words.Text = commentary.Tell(news[^1]).Headline;
        }
    }

    private void Count(MatchPlay last, bool isTense)
    {
        int lead = last.HomeScore - last.VisitorScore;
        HomeJersey.Count(last.HomeScore, lead, isTense && last.IsHomeTeam);
        VisitorJersey.Count(last.VisitorScore, -lead, isTense && !last.IsHomeTeam);
        Board.Progress = boardPoints.Length == 0 ? 1 : (double)boardPoints.Count(points => points <= last.HomeScore + last.VisitorScore) / boardPoints.Length;
        React(Math.Sign(lead));
    }

    /// <summary>Both coaches see who is ahead.</summary>
    private void React(int side)
    {
        if (mood != side)
        {
            mood = side;
            HomeWindow.Show(home.Club, 0.7, GetMouth(side), home.Owner);
            VisitorWindow.Show(visitor.Club, -0.6, GetMouth(-side), visitor.Owner);
        }
    }

    private static string? GetMouth(int side) => side switch
    {
        > 0 => "smile",
        < 0 => "frown",
        _ => null,
    };

    private void End() => ended.TrySetResult();

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        End();
    }

    private void OnEndClick(object? sender, RoutedEventArgs e) => End();
}
