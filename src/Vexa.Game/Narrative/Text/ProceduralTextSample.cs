namespace Vexa.Game.Narrative;

/// <summary>A list of words to draw from, or two whose draws stand side by side.</summary>
public sealed class ProceduralTextSample
{
    public enum SampleType
    {
        ONE_WORD = 0,
        TWO_WORDS = 1,
    }

    public SampleType Type { get; init; }
    public List<string> ListWords { get; init; } = [];
    public List<string> ListSecondWords { get; init; } = [];

    /// <summary>An empty list gives an empty text.</summary>
    public string GenerateText() =>
        Type == SampleType.TWO_WORDS ? $"{ListWords.Sample()} {ListSecondWords.Sample()}" : ListWords.Sample() ?? "";
}
