namespace Vexa.Game.Sports;

/// <summary>What a player is in any sport: who he is, his level, form, contract and offers, and the rules on them.</summary>
[SavedRecord]
public abstract partial class SportsPlayer : IPerson
{
    public const int PlayerLevelRookie = 0;
    public const int PlayerLevelNormal = 1;
    public const int PlayerLevelElite = 2;
    public const int PlayerLevelAllStar = 3;
    public const float RookieLevelCoefficient = 0.85f;
    public const float EliteLevelCoefficient = 1.1f;
    public const int GenderFemale = 0;
    public const int GenderMale = 1;
    public const int MaxPopularity = 20;
    public const int MaxPotential = 5;

    private const double AllStarCoefficient = 1.3;
    private const int LastUniversityId = 15;

    public string Id { get; internal set; }
    public string FirstName = "";
    public string Name = "";
    public string Nickname = "";

    /// <summary>Somebody has named him himself, and no file gives him another name.</summary>
    public bool HasChosenName;

    public int Age = RandomExtension.NextInt(20, 32);
    public int PlayerLevel = PlayerLevelNormal;

    /// <summary>The legend this player embodies; nothing for everyone else.</summary>
    public string? UniqueId;

    public bool IsShiny { get; set; }
    public string? EventId;
    public int Morale { get; protected set; }
    public int Energy { get; protected set; }

    /// <summary>0 to 5; a rare generated talent reaches 6.</summary>
    public int Potential;

    public int TrainingBonus { get; protected set; }
    public double InitialGames;
    public int SeasonGames { get; protected set; }
    public int SeasonsCount = 1;

    /// <summary>One of the archetypes that everybody in the game is drawn from.</summary>
    public int Personality { get; protected set; } = (int)NpcRules.DrawPersonality();

    [SavedName("greedyness")]
    public double Greediness = RandomExtension.NextDouble(0.8, 1.2);

    /// <summary>The least he asks after turning several offers down; 0 while he has no such limit.</summary>
    public double MinAskedPriceForContract;

    public SportsContract? CurrentContract;

    /// <summary>A signed extension, which takes over when the current contract ends.</summary>
    public SportsContract? NextContract;

    public List<SportsContract> ListOfferedContract { get; private set; }
    public List<int> ListTitles { get; protected set; }
    public int DraftRound = -1;
    public int DraftPick = -1;
    public int DraftYear = -1;
    public string? DraftingTeamId;
    public int UniversityId { get; set; }
    public string? LastTeamId;
    public int Popularity { get; private set; }

    /// <summary>The career's year in which he was last traded; 0 when that is not known.</summary>
    public int YearOfLastTrade;

    public int JerseyNumber = 1;
    public int Gender = GenderMale;
    public int InjuryDays;
    public int CupTitles { get; protected set; }
    public int ContinentId = -1;
    public string? OriginCity;

    [SavedName("IsLqCoverAthlete")]
    public bool IsCoverAthlete { get; protected set; }

    public string? AvatarUrl { get; set; }
    public bool IsProdigy { get; protected set; }

    /// <summary>By a trade that nobody could refuse, or made of two players.</summary>
    [SavedName("IsNeter")]
    public bool CameByForce;

    protected SportsPlayer()
    {
        Id = RandomExtension.GenerateId();
        Morale = 50;
        Energy = 100;
        ListOfferedContract = [];
        ListTitles = [];
        UniversityId = RandomExtension.NextInt(0, LastUniversityId);
    }

    public double PlayedGames => InitialGames + SeasonGames;

    public abstract int GetPlayerPrice();

    /// <summary>The coach may end his career.</summary>
    public virtual bool IsReadyForRetirement() => Age >= GameConsts.PlayerRetirementMinAge;

    /// <summary>The wins that he will probably bring next season, above a substitute.</summary>
    public virtual double GetProjectedWar() => 0;

    /// <summary>Nobody signs him any more.</summary>
    public virtual bool ShouldRetireBecauseOfPerformance() => false;

    /// <summary>People have seen too much of him for a season without him.</summary>
    public virtual bool WouldBeMissed() => false;

    /// <summary>His position, as lists of needs name it.</summary>
    public abstract string GetPositionCode();

    /// <summary>What a prospect is really worth, on the scouts' scale; nothing in a sport without scouting.</summary>
    public virtual double? GetDraftRating() => null;

    /// <summary>Which of the two scouts for positions looks at him; neither in a sport without them.</summary>
    public virtual bool? IsForGuardsScout() => null;

    /// <summary>His university adds what it is known for.</summary>
    public virtual void StudyAt(UniversityData university)
    {
    }

    public virtual bool IsMvp() => false;

    public abstract int GetPlayerRating();

    /// <summary>What a year makes of him.</summary>
    public abstract void EvolvePlayerIfNeeded();

    public virtual bool IsPlayingAtPosition(string position) => GetPositionCode() == position;

    public virtual void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
    }

    public virtual bool IsHot() => false;

    public virtual bool IsCold() => false;

    /// <summary>How far a generated player's base figures lie above or below the ordinary ones.</summary>
    public virtual double GetCoeffByLevel()
    {
        switch (PlayerLevel)
        {
            case PlayerLevelRookie:
                int roll = RandomExtension.NextInt(0, 100);
                return roll switch
                {
                    < 20 => RookieLevelCoefficient,
                    < 40 => RandomExtension.NextDouble((double)RookieLevelCoefficient, EliteLevelCoefficient),
                    < 70 => 1.0,
                    < 95 => EliteLevelCoefficient,
                    _ => AllStarCoefficient,
                };
            case PlayerLevelElite:
                return EliteLevelCoefficient;
            case PlayerLevelAllStar:
                return AllStarCoefficient;
            default:
                return 1.0;
        }
    }

    public virtual float GetBasePrice() => PlayerLevel == PlayerLevelRookie ? Math.Min(5, Potential) : 1.5f;

    /// <summary>A year passes for the player; before the season starts only his form and counters are renewed.</summary>
    public virtual void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        Morale = 80;
        Energy = 100;
        if (!fromPreSeason)
        {
            SeasonsCount++;
            Age++;
            EvolvePlayerIfNeeded();
        }

        InitialGames += fromPreSeason ? 0 : SeasonGames;
        SeasonGames = 0;
        InjuryDays = 0;
    }

    /// <summary>How often he has won it.</summary>
    public int CountTitles(int title) => ListTitles.Count(won => won == title);

    public virtual void AddTitle(int title)
    {
        if (title >= 0)
        {
            ListTitles.Add(title);
        }
    }

    public virtual void BecomesAllStar()
    {
        if (PlayerLevel != PlayerLevelRookie)
        {
            PlayerLevel = PlayerLevelAllStar;
        }

        AddPopularity(1);
    }

    public virtual void GoesToFreeAgency()
    {
        Popularity /= 2;
        ListOfferedContract.Clear();
    }

    /// <summary>In training points.</summary>
    public virtual int GetNextTrainingLevelPrice() => 50 + 50 * (PlayerLevel + Math.Abs(TrainingBonus));

    public virtual void GeneratePotential()
    {
        Potential = RandomExtension.RollD100() switch
        {
            < 15 => 1,
            < 30 => 2,
            < 60 => 3,
            < 90 => 4,
            _ => RandomExtension.RollD100() == 1 ? 6 : 5,
        };
    }

    public virtual void BecomesCoverAthlete()
    {
        IsCoverAthlete = true;
        AddPopularity(1);
    }

    public static int GetRandomPlayerLevel() => RandomExtension.RollD100() switch
    {
        < 5 => PlayerLevelAllStar,
        < 20 => PlayerLevelRookie,
        < 30 => PlayerLevelElite,
        _ => PlayerLevelNormal,
    };

    /// <summary>Orders players by price, the dearest first.</summary>
    public static int ComparePrices(SportsPlayer a, SportsPlayer b) => b.GetPlayerPrice().CompareTo(a.GetPlayerPrice());

    public override bool Equals(object? obj) =>
        ReferenceEquals(this, obj) || obj is SportsPlayer other && other.GetType() == GetType() && other.Id == Id;

    public override int GetHashCode() => Id.GetHashCode();

    public override string ToString() => $"SportsPlayer{{id='{Id}', name='{Name}', rating='{GetPlayerRating()}'}}";

    public void GenerateNewId() => Id = RandomExtension.GenerateId();

    public bool IsFemale() => Gender == GenderFemale;

    /// <summary>As friends call him. Who has one name only is called by it.</summary>
    public string GetFirstName() => Name.Split(' ', 2)[0];

    public bool IsLegendary() => !string.IsNullOrEmpty(UniqueId);

    public void ChangeMorale(int newMoral) => Morale = Math.Clamp(newMoral, 0, 100);

    public void AddOrRemoveMorale(int moralBonus) => ChangeMorale(Morale + moralBonus);

    public void ChangeEnergy(int newEnergy) => Energy = Math.Clamp(newEnergy, 0, 100);

    public void AddOrRemoveEnergy(int bonus) => ChangeEnergy(Energy + bonus);

    public void AddPopularity(int bonus) => Popularity = Math.Clamp(Popularity + bonus, 0, MaxPopularity);

    public void UpgradePlayerLevel(int newLevel) => PlayerLevel = Math.Max(PlayerLevel, newLevel);

    public void AddCupTitle() => CupTitles++;

    /// <summary>One more training level. The season takes the price from the team first.</summary>
    public virtual void TrainPlayer() => TrainingBonus++;

    /// <summary>What it does for him to rise to this level as the coach's favourite.</summary>
    public virtual void LearnAsFavorite(int level)
    {
    }

    public bool IsInjured() => InjuryDays > 0;

    public bool ShouldRetireBecauseOfAge(int ageToRetire) =>
        Age >= (UniqueId is null ? ageToRetire : GameConsts.AgeToRetireForGoodLegendary);

    /// <summary>Whether age will end his career after the next season.</summary>
    public bool WillSoonRetireBecauseOfAge()
    {
        int nextAge = Age + 1;
        return nextAge >= GameConsts.AgeToRetireForGood
            && (UniqueId is null || nextAge >= GameConsts.AgeToRetireForGoodLegendary);
    }

    public void GetAnInjury(bool isHardCoreInjury)
    {
        int days = RandomExtension.NextInt(1, 7);
        if (isHardCoreInjury)
        {
            days = RandomExtension.NextInt(1, 80);
        }

        InjuryDays = Math.Max(InjuryDays, Age < 33 ? days : days + 10);
    }

    /// <summary>One day of healing. Who does not rest loses the day half of the time.</summary>
    public void RestForInjury(bool hasNotRested)
    {
        if (hasNotRested && RandomExtension.RollD100() < 50)
        {
            return;
        }

        InjuryDays = Math.Max(0, InjuryDays - 1);
    }

    /// <summary>What was his season's becomes his career's, unless he has only practised.</summary>
    protected static void CloseFigure(ref int career, ref int season, bool isCounted)
    {
        career += isCounted ? season : 0;
        season = 0;
    }
}
