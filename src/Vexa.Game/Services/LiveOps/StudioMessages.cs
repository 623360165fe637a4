namespace Vexa.Game.Services;

/// <summary>What the studio says to coaches on this computer, as long as no server says it.</summary>
public sealed class StudioMessages
{
    /// <summary>These wait until their coach has come that far.</summary>
    public List<LiveOpsIam> ListMessages { get; init; } = [];

    /// <summary>One a week, over and over.</summary>
    public List<LiveOpsIam> ListWeeklyMessages { get; init; } = [];

    /// <param name="week">Its number says which message runs. It is part of the id, since whoever has seen a message never sees that id again.</param>
    public List<LiveOpsIam> ListAll(int week)
    {
        LiveOpsIam message = ListWeeklyMessages[week % ListWeeklyMessages.Count];
        return [.. ListMessages, message with { Id = $"{message.Id}_{week}" }];
    }
}
