namespace Vexa.Game.Narrative;

/// <summary>As whom the coach posts to the feed.</summary>
public enum PostVoice
{
    /// <summary>His club; a franchise player speaks for himself.</summary>
    Club,
    Poll,
    Coach,

    /// <summary>Somebody whom nobody knows.</summary>
    Fan,
}
