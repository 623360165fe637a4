namespace Vexa.Game.Online;

public enum CustomLeagueStatus
{
    /// <summary>Some places are free.</summary>
    Draft,

    ReadyToStart,
    InProgress,
    Finished,
}

/// <summary>A league that a coach has founded for himself and others.</summary>
[SavedRecord]
public sealed class MpCustomLeague
{
    /// <summary>The counts of clubs and of days among which a founder chooses.</summary>
    public static readonly int[] Sizes = [6, 8, 10];

    /// <summary>Whoever knows it can join.</summary>
    public string LeagueId = "";

    public CustomLeagueStatus Status;

    /// <summary>The founder runs it.</summary>
    public string CreatorTag = "";

    public string LeagueName = "";

    /// <summary>Empty until it is over.</summary>
    public string WinnerTag = "";

    /// <summary>The places that it has.</summary>
    public int ParticipantsCount;

    public int DaysCount;

    /// <summary>From 0.</summary>
    public int CurrentDay;

    /// <summary>Everybody who has joined, the founder included.</summary>
    public List<string> PlayersTags = [];

    /// <summary>Clubs that the computer coaches.</summary>
    public List<string> AiTags = [];

    /// <summary>Everybody's lineup is sent again before each of his games.</summary>
    public bool ShouldForceSave;

    /// <summary>The house rules, as the codes that <see cref="BasketGameConfig.GetConfigFromModifier"/> knows.</summary>
    public int[] Modifiers = [];

    public bool IsAdmin(StudioUser? user) => user?.GamerTag is { Length: > 0 } tag && tag == CreatorTag;

    /// <summary>The places that are taken.</summary>
    public int GetParticipantsCount() => PlayersTags.Count + AiTags.Count;

    public string GetWinnerTag() => WinnerTag;

    /// <summary>Who plays a game: the coach at home, or the visitor where the computer is at home. Nothing between two of its clubs.</summary>
    public string? FindPlayer(MpCustomLeagueGamescore game) => !AiTags.Contains(game.HomeTeamId) ? game.HomeTeamId : !AiTags.Contains(game.VisitorTeamId) ? game.VisitorTeamId : null;

    public bool IsToBePlayedBy(StudioUser? user, MpCustomLeagueGamescore game) => !game.HasBeenPlayed && user?.GamerTag is { Length: > 0 } tag && tag == FindPlayer(game);
}
