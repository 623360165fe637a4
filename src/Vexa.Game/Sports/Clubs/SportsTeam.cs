using System.Globalization;
using System.Text.Json.Serialization;

namespace Vexa.Game.Sports;

/// <summary>What a club is in any sport: its identity, coach, budget, record, fans, rival and awards.</summary>
[SavedRecord]
public abstract partial class SportsTeam : ITeam
{
    public const int ConferenceWest = 0;
    public const int ConferenceEast = 1;
    public const int ConferenceCentral = 2;
    public const string FreeAgentsName = "Free Agents";
    public const string SpecialTeamName = "Special";
    public const int CoachingTeamBuilding = 0;
    public const string TeamNameFormatter = "The {0} {1}";
    public const string TeamNameLowerFormatter = "the {0} {1}";
    public const int AwardCoachYear = 5;
    public const int AwardWorldCup = 6;
    public const int AwardAlumniCup = 7;
    public const int AwardConferenceChampion = 8;

    /// <summary>The league title, one entry for each, in every sport.</summary>
    public const int AwardLeagueChampion = 10;

    public const int AwardSecondTitle = 11;
    public const int AwardThirdTitle = 12;
    public const int EconomyStrategyRegular = 0;
    public const int EconomyStrategyRestrictive = 1;
    public const int EconomyStrategyVeryRestrictive = 2;
    public const int EconomyStrategyNoLongContract = 3;
    public const int EconomyStrategyAnalytics = 4;
    public const int EconomyStrategyNegotiate = 5;

    private const int EloStart = 1200;
    private const int StartPopularity = 50;
    private const int ResultsInLastTen = 10;
    private const int CoachingMoraleBonus = 5;
    private const int HighestDrawnJerseyNumber = 98;
    private const int NotRanked = -1;

    /// <summary>The storyline's rival family, whose coach is never replaced.</summary>
    private const string RivalFamilyName = "Zuzova";

    public string Id = RandomExtension.GenerateId();
    public string City = "";
    public string Name = "";

    /// <summary>Somebody has named it himself, and no file gives it another name.</summary>
    public bool HasChosenName;

    public string Color = "";
    public string Logo = "";
    public string? CustomLogoUrl;
    public string? CustomBackgroundUrl;
    public int Conference;
    public int TrainingPoints { get; protected set; } = 500;
    public string CoachName = "coach";
    public int CoachingStyle;
    private double teamMoney = 180;
    public double OriginalTeamMoney { get; protected set; }

    /// <summary>The current run of results ("W3", "L1"); "/" before any game.</summary>
    public string Streak { get; private set; }

    /// <summary>The last ten results, oldest first, each followed by "#".</summary>
    public string? L10 { get; private set; }

    public List<int> ListTeamTitles { get; private set; }
    private int popularity;
    public int Elo { get; private set; }
    public string? RivalTeamId { get; private set; }
    public int RivalryWins { get; private set; }
    public int RivalryLosses { get; private set; }

    /// <summary>The last game's result when it was against the rival.</summary>
    public bool? HasRecentlyWonAgainstRival { get; private set; }

    public int OverallWins;
    public int OverallLosses;
    public int OverallPlayoffsWins;
    public int OverallPlayoffsLosses;

    /// <summary>The place in last year's standings, from 0 for the fewest wins; the playoffs set it anew. -1 before the first ones.</summary>
    public int DraftOrder = -1;

    public int EconomyStrategy { get; private set; }
    public bool EconomyIsRebuilding { get; private set; }
    public string? JerseyBaseColor { get; private set; }
    public string? JerseyMainColor { get; private set; }
    public string? JerseyAccentColor { get; private set; }
    public int JerseyPattern { get; set; }

    /// <summary>The place in the season's last power rankings.</summary>
    public int PreviousPowerRanking = NotRanked;

    public List<string> ListCollectedRings { get; private set; } = [];

    protected SportsTeam()
    {
        Streak = "/";
        ListTeamTitles = [];
        popularity = StartPopularity;
        Elo = EloStart;
    }

    public string Trigram => City[..Math.Min(3, City.Length)].ToUpperInvariant();

    public double MoneyForFreeAgents => teamMoney - CurrentPayroll;

    public double MoneyForExtension => teamMoney - NextYearPayroll;

    public double TeamMoney
    {
        get => teamMoney;
        set => teamMoney = Math.Max(0, value);
    }

    /// <summary>The fans, 1 to 10000.</summary>
    public int Popularity
    {
        get => popularity;
        set => popularity = Math.Clamp(value, 1, GameConsts.MaxFansPopularity);
    }

    public virtual string GetId() => Id;

    /// <summary>Everybody under contract, as the roster stands at each moment.</summary>
    [JsonIgnore]
    public IReadOnlyList<SportsPlayer> Players => GetRoster();

    public virtual string TeamCompleteName => string.IsNullOrEmpty(City) ? Name : GetTeamCompleteName(false);

    /// <summary>How much the team needs each position; nothing is needed at 0 or below.</summary>
    public abstract List<(string Position, double Need)> ListTeamNeeds { get; }

    /// <summary>The list itself, no copy.</summary>
    protected abstract IReadOnlyList<SportsPlayer> GetRoster();

    /// <summary>What the team has scored more than the others against it; decides between equal records.</summary>
    public virtual double GetPointDifferential() => 0;

    public virtual string GetTeamCompleteName(bool startsWithLowerCase) =>
        string.Format(CultureInfo.InvariantCulture, startsWithLowerCase ? TeamNameLowerFormatter : TeamNameFormatter, City.WithoutArticle(), Name.WithoutArticle());

    public virtual SportsPlayer? GetPlayerById(string? playerId) => Players.FirstOrDefault(player => player.Id == playerId);

    public virtual SportsPlayer? GetPlayerByName(string playerName) => Players.FirstOrDefault(player => player.Name == playerName);

    public virtual SportsPlayer? GetBestPlayer() => Players.MaxBy(player => player.GetPlayerRating());

    public List<SportsPlayer> GetListAllPlayers() => [.. Players];

    public abstract void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) where T : SportsPlayer;

    public abstract void AddNewPlayer(SportsPlayer newPlayer);

    /// <summary>Adds somebody while the team is playing, and gives him the place that he deserves.</summary>
    public virtual void Welcome(SportsPlayer player) => AddNewPlayer(player);

    /// <summary>Whether the computer looks for free agents like him.</summary>
    public virtual bool HasRoomFor(SportsPlayer player) => Players.Count <= Career.Sport.RosterWithRoom && HasPlaceFor(player);

    /// <summary>Whether he can come without anybody, himself included, having to sit on the bench who is too good for it.</summary>
    public virtual bool HasPlaceFor(SportsPlayer player) => true;

    /// <summary>Who begins the next game.</summary>
    public virtual IEnumerable<SportsPlayer> GetLineup() => Players;

    /// <summary>Puts everybody where the computer wants him.</summary>
    public virtual void OrganizePositions()
    {
    }

    public virtual bool IsLineupInOrder() => true;

    public abstract void SortPlayers(Func<SportsPlayer, double> key);

    /// <summary>A year passes for the team, or the preseason, after which only the figures start anew.</summary>
    public virtual void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason)
    {
        foreach (SportsPlayer player in Players)
        {
            if (reinitStatsForNewSeason)
            {
                player.UpdatePlayerAfterSeason(isPreseason);
            }
            else
            {
                player.EvolvePlayerIfNeeded();
            }
        }

        ReinitElo();
        PreviousPowerRanking = NotRanked;
    }

    /// <summary>Age ends careers, later on the coach's team than elsewhere; answers who left.</summary>
    public List<SportsPlayer> RetireOldPlayers(bool isPlayerTeam)
    {
        int limit = isPlayerTeam ? GameConsts.AgeToRetireForGood : GameConsts.AgeToRetireForGoodAi;
        List<SportsPlayer> retired = [.. Players.Where(player => player.ShouldRetireBecauseOfAge(limit))];
        RemoveGivenPlayers(retired);
        return retired;
    }

    public void ApplyMoraleBonus(int bonus)
    {
        foreach (SportsPlayer player in Players)
        {
            player.AddOrRemoveMorale(bonus);
        }
    }

    /// <summary>After a game, where the coach cares for the team more than for plays.</summary>
    public void ApplyCoachingTeamBuildingBonus()
    {
        if (CoachingStyle == CoachingTeamBuilding)
        {
            ApplyMoraleBonus(CoachingMoraleBonus);
        }
    }

    public void ApplyEnergyBonus(int bonus)
    {
        foreach (SportsPlayer player in Players)
        {
            player.AddOrRemoveEnergy(bonus);
        }
    }

    /// <summary>It does everybody good to play in a large arena, the guests too.</summary>
    public void ApplyStadiumBonus(int bonus)
    {
        ApplyEnergyBonus(bonus);
        if (Career.Sport.LiftsMoraleInArenas)
        {
            ApplyMoraleBonus(bonus);
        }
    }

    /// <summary>Who got the team's pick of this round in a trade.</summary>
    public virtual string? GetPickGivenToId(int round) => null;

    /// <summary>The draft is over: next year every team picks for itself again.</summary>
    public virtual void ForgetGivenPicks()
    {
    }

    /// <summary>A new coach brings his own way with money, and rebuilds.</summary>
    public virtual void ChangeCoach(string newCoachName)
    {
        if (!CoachName.Contains(RivalFamilyName, StringComparison.Ordinal))
        {
            CoachName = newCoachName;
        }

        EconomyStrategy = RandomExtension.RollD100() switch
        {
            >= 97 => EconomyStrategyRestrictive,
            > 90 => EconomyStrategyVeryRestrictive,
            > 80 => EconomyStrategyNoLongContract,
            > 70 => EconomyStrategyAnalytics,
            > 60 => EconomyStrategyNegotiate,
            _ => EconomyStrategyRegular,
        };
        EconomyIsRebuilding = true;
    }

    /// <summary>A college has no name besides that of its university.</summary>
    public override string ToString() => $"{City} {Name}".Trim();

    public void AddPopularity(int bonus) => Popularity = popularity + bonus;

    public void AddElo(double bonus) => Elo += bonus.TruncateToInt();

    public void ReinitElo() => Elo = EloStart;

    public void BookAllTimeResult(bool hasWon, bool isPlayoffs)
    {
        if (hasWon)
        {
            OverallWins++;
            OverallPlayoffsWins += isPlayoffs ? 1 : 0;
        }
        else
        {
            OverallLosses++;
            OverallPlayoffsLosses += isPlayoffs ? 1 : 0;
        }
    }

    /// <summary>Books one result into the current run and the last ten.</summary>
    public void UpdateStreak(bool win)
    {
        Streak = Streaks.Continue(Streak, win);
        L10 += win ? "W#" : "L#";
        if (L10.Length > ResultsInLastTen * 2)
        {
            L10 = L10[2..];
        }
    }

    public void CreateNewRival(string? teamId) => RivalTeamId = teamId;

    public void HasPlayedAgainstRival(bool hasPlayed, bool hasWon)
    {
        HasRecentlyWonAgainstRival = hasPlayed ? hasWon : null;
        if (hasPlayed && hasWon)
        {
            RivalryWins++;
        }
        else if (hasPlayed)
        {
            RivalryLosses++;
        }
    }

    public void AddAwardTitle(int award) => ListTeamTitles.Add(award);

    public bool HasAward(int award) => ListTeamTitles.Contains(award);

    public int GetAwardsCount(int award) => ListTeamTitles.Count(title => title == award);

    public void AddMoneyBonus(double bonusMoney) => teamMoney += bonusMoney;

    public void StartRebuilding() => EconomyIsRebuilding = true;

    public void StopRebuilding() => EconomyIsRebuilding = false;

    public bool HasPlayer(SportsPlayer newPlayer) => GetPlayerById(newPlayer.Id) is not null;

    public float GetWinningPercentage()
    {
        int games = OverallWins + OverallLosses;
        return games < 1 ? 0 : (float)OverallWins / games;
    }

    /// <summary>Negative points spend; the balance never falls below 0.</summary>
    public void AddTrainingPoints(int points) => TrainingPoints = (int)Math.Clamp((long)TrainingPoints + points, 0, int.MaxValue);

    /// <param name="points">How many.</param>
    /// <param name="source">Where they come from, for the analytics.</param>
    public void EarnTrainingPoints(int points, string source)
    {
        AddTrainingPoints(points);
        Career.Analytics.OnTrainingPointsEarned(points, source);
    }

    /// <summary>Keeps the jersey's colours, each as "RRGGBB".</summary>
    public void EditJerseyColors(GameColor baseColor, GameColor mainColor, GameColor accentColor)
    {
        JerseyBaseColor = baseColor.ToHexRgb();
        JerseyMainColor = mainColor.ToHexRgb();
        JerseyAccentColor = accentColor.ToHexRgb();
    }

    /// <summary>Rings are worn by whoever won them, and go where he goes.</summary>
    public void TakeRings(SportsTeam formerTeam)
    {
        ListCollectedRings.AddRange(formerTeam.ListCollectedRings.Except(ListCollectedRings).ToList());
        formerTeam.ListCollectedRings.Clear();
    }

    public void AddRing(string ringId)
    {
        if (!ListCollectedRings.Contains(ringId))
        {
            ListCollectedRings.Add(ringId);
        }
    }

    /// <summary>Whether a player wears it, or the club has retired it.</summary>
    public bool IsNumberTaken(int number) => Players.Any(player => player.JerseyNumber == number) || RetiredNumbers.ListNumbers(this).Contains(number);

    /// <summary>Whoever wears it gets another one.</summary>
    public void GiveUpNumber(int number)
    {
        foreach (SportsPlayer wearer in Players.Where(player => player.JerseyNumber == number))
        {
            wearer.JerseyNumber = DrawFreeJerseyNumber();
        }
    }

    /// <summary>One that no teammate wears and the club hasn't retired, or 0 when there is none.</summary>
    protected int DrawFreeJerseyNumber()
    {
        Span<bool> isWorn = stackalloc bool[HighestDrawnJerseyNumber + 1];
        isWorn.Clear();
        foreach (SportsPlayer player in Players)
        {
            if (player.JerseyNumber is > 0 and <= HighestDrawnJerseyNumber)
            {
                isWorn[player.JerseyNumber] = true;
            }
        }

        foreach (int retired in RetiredNumbers.ListNumbers(this))
        {
            if (retired is > 0 and <= HighestDrawnJerseyNumber)
            {
                isWorn[retired] = true;
            }
        }

        int freeCount = isWorn[1..].Count(false);
        int wanted = freeCount == 0 ? 0 : RandomExtension.NextInt(1, freeCount);
        int number = 0;
        while (wanted > 0)
        {
            number++;
            wanted -= isWorn[number] ? 0 : 1;
        }

        return number;
    }
}
