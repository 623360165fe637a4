namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>Who speaks about the player today, and which of his lines. Teammate and fan change every week, the words every day.</summary>
internal sealed class PlayersVoices
{
    /// <summary>From this approval on somebody is on his side, and below the other one he isn't.</summary>
    private const int Liked = 70;

    private const int Disliked = 33;
    private const int DaysAWeek = 7;
    private const int YoungestFan = 16;
    private const int FanAges = 50;

    private readonly int day;
    private readonly bool isNew;

    public PlayersVoices(BasketballSeason season, BasketballTeam team, BasketballPlayer player)
    {
        int year = DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1;
        day = season.CurrentDay + year;
        isNew = player.PlayedGames < 1;
        string week = $"{player.Id}/{year}/{season.CurrentDay / DaysAWeek}";
        BasketballPlayer[] others = [.. team.ListPlayers.Where(other => other.Id != player.Id)];
        Coach = TeamUiUtils.GetPortrait(Person.CoachOf(team), team, hasGround: false);
        Teammate = TeamUiUtils.GetPortrait(others.Length == 0 ? player : others[KeyedChoice.Pick(week, "teammate", others.Length)], team, hasGround: false);
        Person fan = new(week, KeyedChoice.Chance(week, "woman", 50), YoungestFan + KeyedChoice.Pick(week, "age", FanAges), Role.Fan);
        Fan = TeamUiUtils.GetPortrait(fan, team, hasGround: false);
    }

    public Picture Coach { get; }

    public Picture Teammate { get; }

    public Picture Fan { get; }

    /// <param name="side">Its part of the texts' keys.</param>
    /// <param name="score">From 1 to 100; 0 before a season's first game, when only a newcomer is greeted as one.</param>
    /// <param name="hasTime">For a talk. The coach says so once a week, and on other days what he thinks of the player.</param>
    public string GetLinesKey(string side, int score, bool hasTime) =>
        $"my_player_say_{side}_{(hasTime && day % DaysAWeek == 0 ? "due" : score < 1 && isNew ? "first" : score is > 0 and < Disliked ? "low" : score < Liked ? "fair" : "high")}";

    /// <summary>The same person, as he feels about the player.</summary>
    public static Picture Feel(Picture face, int score) =>
        Faces.Turn(face, 0, score < 1 ? "calm" : score < Disliked ? "frown" : score < Liked ? "smile" : "laugh")!;

    /// <summary>The next line each day, so that none comes back the same evening.</summary>
    public string Choose(string[] lines) => lines[day % lines.Length];
}
