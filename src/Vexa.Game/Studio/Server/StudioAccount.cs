namespace Vexa.Game.Studio;

/// <summary>
/// All that the studio keeps of one player. Each mode has a record of its own in here, so that whatever a request changes is stored in one go.
/// </summary>
[SavedRecord]
internal sealed class StudioAccount
{
    public string Id = "";

    /// <summary>When he came first, as a day number. Weeks that are shown count from here.</summary>
    public int FirstDay = StudioClock.Today;

    /// <summary>What was given for requests that may come again.</summary>
    public AnsweredRequests Answered = new();

    /// <summary>As he sent it with his last lineup.</summary>
    public string CoachName = "";

    /// <summary>Games in all online modes: they bring him to the next level.</summary>
    public int GamesPlayed;

    /// <summary>Experience in the online pass.</summary>
    public WeeklyCount PassXp = new();

    /// <summary>Steps of passes whose reward is kept here and not at the player's: each is given once, however often it is asked for.</summary>
    public List<string> GivenPassSteps = [];

    /// <summary>By the other coach's gamer tag.</summary>
    public Dictionary<string, Meeting> Meetings = [];

    public RankedGames Ranked = new();
    public ContestRecord Contest = new();
    public TowerClimb Tower = new();
    public DuelRecord Duels = new();
    public MatchUpRecord MatchUp = new();
    public List<MatchUpRecord> LeftMatchUps = [];
    public LiveEventRecord LiveEvent = new();
    public List<LiveEventRecord> LeftLiveEvents = [];

    /// <summary>Of the event that he plays alone.</summary>
    public WeeklyCount SoloGames = new();

    public ArenaRecord Arena = new();
    public TaskRecord Tasks = new();
    public List<TaskRecord> LeftTasks = [];
    public DailyGames Saga = new();
    public JourneyRecord Journey = new();
    public CardRecord Cards = new();
    public CityRecord City = new();
    public DungeonRecord Dungeon = new();
    public WeeklyRecord Weekly = new();
    public LetterBox Letters = new();
    public GuildRecord Guild = new();
    public TalkRecord Talk = new();
    public LeagueRecord Leagues = new();

    /// <summary>Who has brought him here, once he has said it.</summary>
    public string? ReferrerGamerTag;

    /// <summary>In his window; -1 for none.</summary>
    public int Wallpaper = -1;

    /// <summary>A question was answered with something that wouldn't come out the same another day: it is stored like a form.</summary>
    [NotStored]
    public bool HasToBeStored;

    /// <summary>All that he ever won here.</summary>
    public List<StudioGift> Gifts = [];

    /// <summary>The week as it is shown: the player's first one is 1.</summary>
    public int Week => Show(StudioClock.ThisWeek);

    /// <summary>A week of the calendar as it is shown to the player.</summary>
    public int Show(int week) => week - StudioClock.GetWeek(FirstDay) + 1;

    /// <summary>The week of the calendar that is shown as a number.</summary>
    public int FindWeek(int shown) => shown + StudioClock.GetWeek(FirstDay) - 1;

    /// <summary>An account that was stored when other ratings belonged to a club's strength is brought up to date.</summary>
    public void Renew()
    {
        if (!Ranked.IsRatedAsToday)
        {
            Ranked.Renew();
            Letters.Renew(Ranked.Elo);
            Arena.ComeDown();
            ForgetOpponents();
        }
    }

    /// <summary>Nobody waits for a club of another strength.</summary>
    public void ForgetOpponents() => (Ranked.Opponent, Contest.Opponent, Weekly.Opponent, LiveEvent.Opponent) = (null, null, null, null);

    /// <summary>Once for each reason, whatever the clock was set to since.</summary>
    public void Give(string reason, string item)
    {
        if (!Gifts.Exists(gift => gift.Id == reason))
        {
            Gifts.Add(new StudioGift(reason, item));
        }
    }

    /// <summary>Counts a game of any mode that costs energy.</summary>
    public void OnGamePlayed(bool hasWon)
    {
        GamesPlayed++;
        if (hasWon)
        {
            PassXp.Add(1);
        }
    }
}
