namespace Vexa.Game.Baseball;

/// <summary>What commentators say during a game, after a home run or a strikeout.</summary>
public sealed class BaseballInGameMessages
{
    private const int FirstInning = 2;
    private const int LastInning = 8;

    /// <summary>In percent.</summary>
    public int ProbabilityForHomerunMessage { get; init; } = 50;

    public int ProbabilityForStrikeoutMessage { get; init; } = 10;
    public List<BaseballInGameMessage> ListMessages { get; init; } = [];

    /// <summary>A template that suits what has just happened, and who did it. Most of the time there is none.</summary>
    public string? ShouldShowMessage(BaseballGame game)
    {
        if (game.IsFinished || game.CurrentInning is < FirstInning or > LastInning || game.LastBatter is not { } batter || game.LastPitcher is not { } pitcher)
        {
            return null;
        }

        return game.IsLastHitOfType(GameHit.Homerun) && RandomExtension.RollD100() < ProbabilityForHomerunMessage ? Draw(BaseballInGameMessage.MessageTrigger.HOMERUN, batter)
            : game.IsLastHitOfType(GameHit.Strikeout) && RandomExtension.RollD100() < ProbabilityForStrikeoutMessage ? Draw(BaseballInGameMessage.MessageTrigger.STRIKEOUT, pitcher)
            : null;
    }

    private string? Draw(BaseballInGameMessage.MessageTrigger trigger, BaseballPlayer subject)
    {
        List<string> fitting =
        [
            .. ListMessages.Where(message => message.ListTriggers.Contains(trigger) && message.Suits(subject)).Select(message => message.Content),
        ];
        return fitting.Count == 0 ? null : ToldTexts.GetInstance().DrawOwn(fitting);
    }
}
