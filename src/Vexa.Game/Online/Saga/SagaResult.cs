namespace Vexa.Game.Online;

/// <summary>What a game has brought on the road.</summary>
/// <param name="IsSeriesOver">Nothing else has happened otherwise.</param>
public sealed record SagaResult(bool IsSeriesOver)
{
    public bool HasWonSeries { get; init; }

    public bool IsMapFinished { get; init; }

    /// <summary>How clear the series was: 1 to 3.</summary>
    public int Stars { get; init; }

    public int Tokens { get; init; }

    /// <summary>What lay at the stop; mostly nothing.</summary>
    public string? ItemId { get; init; }
}
