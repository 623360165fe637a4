namespace Vexa.Game.Narrative;

/// <summary>Something to say about a game, and after which games it is true.</summary>
public abstract class PersonaSample
{
    /// <summary>The author of every fan's post.</summary>
    public const string FanId = "f";

    /// <summary>The author of what a columnist posts who belongs to no desk of the league's journalists.</summary>
    public const string PressId = "j";

    public enum SampleTag
    {
        OneSided = 0,
        CloseGame = 1,
        Playoffs = 2,
        Overtime = 3,

        /// <summary>The coach's team played at home.</summary>
        Home = 4,
        Away = 5,

        /// <summary>The game decided a playoff series, but not yet the title.</summary>
        SeriesOver = 6,

        /// <summary>The game made one of the two champion.</summary>
        Title = 7,

        /// <summary>The game took one of the two to the finals.</summary>
        FinalsReached = 8,

        /// <summary>A game of the finals, after which there is another one.</summary>
        Finals = 9,
    }

    public string Message { get; init; } = "";

    /// <summary>All of them must hold; without any, the sample always fits.</summary>
    public List<SampleTag> ListTags { get; init; } = [];

    /// <summary>Nobody talks of anything else on the evening on which a series ends, or during the finals.</summary>
    public bool Fits(IReadOnlyCollection<SampleTag> game) =>
        ListTags.TrueForAll(game.Contains) && game.All(tag => tag is not (SampleTag.SeriesOver or SampleTag.Title or SampleTag.FinalsReached or SampleTag.Finals) || ListTags.Contains(tag));
}
