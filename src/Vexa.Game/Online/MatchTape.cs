namespace Vexa.Game.Online;

/// <summary>
/// A finished match as it is told to a coach who couldn't watch: its baskets, as they came, in a few seconds. When the end could still have
/// gone the other way, it takes its time.
/// </summary>
public sealed class MatchTape
{
    private const double WholeTime = 5.4;
    private const double TenseTime = 2.6;

    /// <summary>Closer than that, nobody looks away in the last minute.</summary>
    private const int TenseLead = 7;

    private const int TenseLeadInStreet = 4;

    private const double LastMinute = 60;

    /// <summary>What counts as the last minute where no clock ends the match.</summary>
    private const int LastBaskets = 4;

    private readonly double[] places;
    private readonly int periods;
    private readonly bool hasClock;
    private readonly double endFrom;
    private readonly double usualTime;

    /// <param name="game">Its plays have been written down.</param>
    public MatchTape(BasketballGame game)
    {
        Plays = [.. (game.ListPlays ?? []).Where(play => play.Points > 0 || play.Kind == MatchPlay.PlayKind.EndOfPeriod || IsLateChance(play, game))];
        hasClock = !game.IsBlacktopGame && Plays is [.., { Kind: MatchPlay.PlayKind.EndOfPeriod }];
        periods = hasClock ? Plays.Count(play => play.Kind == MatchPlay.PlayKind.EndOfPeriod) : 1;
        places = FindPlaces();
        double endShare = hasClock ? LastMinute / BasketballGame.QuarterDuration / periods : Math.Min(0.5, (double)LastBaskets / Math.Max(1, Plays.Count));
        endFrom = 1 - endShare;
        MatchPlay? before = Plays.ElementAtOrDefault(Array.FindLastIndex(places, place => place <= endFrom));
        IsTense = before is not null && Math.Abs(before.HomeScore - before.VisitorScore) <= (game.IsBlacktopGame ? TenseLeadInStreet : TenseLead);
        usualTime = WholeTime - (IsTense ? TenseTime : WholeTime * endShare);
    }

    /// <summary>Baskets, free throws and the ends of periods; in the last minute also what didn't fall.</summary>
    public IReadOnlyList<MatchPlay> Plays { get; }

    /// <summary>The match was open when its last minute began.</summary>
    public bool IsTense { get; }

    public static TimeSpan Length => TimeSpan.FromSeconds(WholeTime);

    /// <summary>What has been told after a while.</summary>
    public TapeMoment GetMoment(TimeSpan time)
    {
        double seconds = time.TotalSeconds;
        bool isEnd = seconds >= usualTime;
        double place = isEnd ? Math.Min(1, endFrom + (seconds - usualTime) / (WholeTime - usualTime) * (1 - endFrom)) : seconds / usualTime * endFrom;
        int told = place >= 1 ? Plays.Count : places.Count(known => known <= place);
        int period = Math.Min(periods - 1, (int)(place * periods));
        return new TapeMoment(
            told,
            hasClock ? period + 1 : Plays.ElementAtOrDefault(told - 1)?.Quarter ?? 1,
            hasClock ? (int)Math.Ceiling((period + 1 - place * periods) * BasketballGame.QuarterDuration) : null,
            isEnd && IsTense);
    }

    private static bool IsLateChance(MatchPlay play, BasketballGame game) => !game.IsBlacktopGame && play.Quarter >= GamePlan.Quarters && play.SecondsLeft <= LastMinute
        && play.Kind is MatchPlay.PlayKind.Miss or MatchPlay.PlayKind.Block or MatchPlay.PlayKind.Steal or MatchPlay.PlayKind.FreeThrows;

    /// <summary>Where each play lies between tip-off, 0, and the end, 1: by the clock, or one after the other.</summary>
    private double[] FindPlaces()
    {
        int ended = 0;
        double[] found = new double[Plays.Count];
        foreach ((int index, MatchPlay play) in Plays.Index())
        {
            ended += play.Kind == MatchPlay.PlayKind.EndOfPeriod ? 1 : 0;
            double left = play.Kind == MatchPlay.PlayKind.EndOfPeriod ? 1 : (double)play.SecondsLeft / BasketballGame.QuarterDuration;
            found[index] = hasClock ? (ended + 1 - left) / periods : (index + 1.0) / found.Length;
        }

        return found;
    }
}
