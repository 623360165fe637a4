namespace Vexa.Game.Basketball;

/// <summary>
/// Stores the coach's match of the day while he plays it, and with it what it has done for the challenges: neither counts twice when he comes
/// back. A step alone is worth no disk; a quarter, a pause and a few seconds are.
/// </summary>
public sealed class MatchKeeper(BasketballGame game)
{
    private static readonly TimeSpan LongestGap = TimeSpan.FromSeconds(5);

    /// <summary>Another one belongs to another career, or to this one loaded anew.</summary>
    private readonly BasketballDataContainer career = BasketballDataContainer.Instance;

    private int quarter = game.CurrentQuarter;
    private long? storedAt;
    private bool hasNews;

    /// <summary>The end was stored. What comes after it is the booking's affair.</summary>
    private bool isOver;

    private static TimeProvider Clock => GameWorld.Current.Clock;

    /// <summary>To be told after every step.</summary>
    public void Follow()
    {
        hasNews = true;
        if (game.IsFinished || game.CurrentQuarter != quarter || storedAt is not { } last || Clock.GetElapsedTime(last) >= LongestGap)
        {
            Store();
        }
    }

    /// <summary>For a moment at which the match stands still, or is left.</summary>
    public void Store()
    {
        if (!hasNews || isOver || career != BasketballDataContainer.Instance)
        {
            return;
        }

        career.SaveCurrentGame(game);
        ChallengesEngine.GetInstance().SaveChallengesSync();
        (quarter, storedAt, hasNews, isOver) = (game.CurrentQuarter, Clock.GetTimestamp(), false, game.IsFinished);
    }
}
