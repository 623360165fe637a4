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

    /// <summary>What the years before are worth: 0 for a newcomer, and never bad. Nobody judges him before a season's first game.</summary>
    private readonly int fame;

    public PlayersVoices(BasketballSeason season, BasketballTeam team, BasketballPlayer player)
    {
        int year = DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1;
        day = season.CurrentDay + year;
        int fans = MyPlayerEngine.GetInstance().GetApprovalFansScore(player);
        fame = fans < 1 ? 0 : Math.Max(Disliked, fans);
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
    /// <param name="score">From 1 to 100; 0 before a season's first game.</param>
    /// <param name="hasTime">For a talk. The coach says so once a week, and on other days what he thinks of the player.</param>
    public string GetLinesKey(string side, int score, bool hasTime)
    {
        int opinion = score < 1 ? fame : score;
        return $"my_player_say_{side}_{(hasTime && day % DaysAWeek == 0 ? "due" : opinion < 1 ? "first" : opinion < Disliked ? "low" : opinion < Liked ? "fair" : "high")}";
    }

    /// <summary>The same person, as he feels about the player.</summary>
    public static Picture Feel(Picture face, int score) =>
        Faces.Turn(face, 0, score < 1 ? "calm" : score < Disliked ? "frown" : score < Liked ? "smile" : "laugh")!;

    /// <summary>The next line each day, so that none comes back the same evening.</summary>
    public string Choose(string[] lines) => lines[day % lines.Length];
}
