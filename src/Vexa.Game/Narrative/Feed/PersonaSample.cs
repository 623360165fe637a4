namespace Vexa.Game.Narrative;

/// <summary>Something to say about a game, and after which games it is true.</summary>
public abstract class PersonaSample
{
    /// <summary>The author of every fan's post.</summary>
    public const string FAN_ID = "f";

    public enum SampleTag
    {
        OneSided = 0,
        CloseGame = 1,
        Playoffs = 2,
        Overtime = 3,

        /// <summary>The coach's team played at home.</summary>
        Home = 4,
        Away = 5,
    }

    public string message { get; init; } = "";

    /// <summary>All of them must hold; without any, the sample always fits.</summary>
    public List<SampleTag> ListTags { get; init; } = [];

    public bool Fits(IReadOnlyCollection<SampleTag> game) => ListTags.TrueForAll(game.Contains);
}
