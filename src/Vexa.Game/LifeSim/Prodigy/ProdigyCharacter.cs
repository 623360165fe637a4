namespace Vexa.Game.LifeSim;

/// <summary>The young talent whom the player leads from high school to the coach's team.</summary>
[SavedRecord]
public class ProdigyCharacter : IPerson
{
    private const int HighestSkill = 100;
    private const int HighestPopularity = 100;
    private const int FullGauge = 10;
    private const int HalfGauge = FullGauge / 2;

    public string? FirstName;
    public string? Name;

    /// <summary>His face, written as a player's.</summary>
    public string? Avatar;

    /// <summary>0 in high school, then the university year, 1 to 3.</summary>
    public int Level;

    /// <summary>0 to 4, as for every basketball player.</summary>
    public int Position { get; set; }

    public string? University { get; set; }

    /// <summary>The three gauges run from 0 to 10.</summary>
    public int LevelSkills { get; set; } = HalfGauge;

    public int LevelMorale { get; set; } = HalfGauge;
    public int LevelConfidence { get; set; } = HalfGauge;
    public int ProdigyPoints { get; set; }
    public int SkillPoints { get; set; } = 25;
    public int EquipmentPoints { get; set; }

    /// <summary>Shooting. The four skills run from 1 to 100.</summary>
    public int Skill1 { get; set; } = 1;

    /// <summary>Rebounds.</summary>
    public int Skill2 { get; set; } = 1;

    /// <summary>Passing.</summary>
    public int Skill3 { get; set; } = 1;

    /// <summary>Defence.</summary>
    public int Skill4 { get; set; } = 1;

    public int Skill1Bonus;
    public int Skill2Bonus;
    public int Skill3Bonus;
    public int Skill4Bonus;
    public int Popularity { get; set; }
    public int LoveLevel { get; set; }
    public List<string> ListNicknames { get; set; } = [];
    public List<string> ListPersonalityTraits { get; set; } = [];
    public List<string> ListOwnedItemsId = [];
    public List<string> ListShopItemsId = [];

    [SavedName("ListEquipedItems")]
    public List<string> ListEquippedItems = [];

    /// <summary>The story events shown so far, oldest first.</summary>
    public List<string> ListPreviousEventsId = [];

    /// <summary>The last of them, while he waits for an answer.</summary>
    public string? OpenEventId;

    /// <summary>The texts of what he could do with the summer, from the day on which he has asked.</summary>
    public List<string> ListOfferedSummers = [];

    public ProdigyGameResult? LastGameResult;

    /// <summary>Local time, as every date of the prodigy.</summary>
    public DateTime NextGameTime = GameWorld.Current.Clock.GetLocalNow().DateTime;

    public DateTime NextShopRefreshTime = GameWorld.Current.Clock.GetLocalNow().DateTime;
    public int GamesSinceLastPotentialEvent;

    [SavedName("XurDiscountItemId")]
    public string? DiscountedItemId;

    public int GamesPlayedThisSeason;

    /// <summary>The year's statistics.</summary>
    public int SeasonGames;

    public int Points;
    public int Fg;
    public int Fga;
    public int Fg3;
    public int Fga3;
    public int OffRebounds;
    public int DefRebounds;
    public int Assists;
    public string? EntourageCoachName;
    public string? EntourageBestFriend;
    public string? EntourageGirlfriend;
    public List<string> ListEntourageTeammates = [];

    /// <summary>He grows up for the coach's league.</summary>
    public bool IsFemale() => BasketballDataContainer.Instance.GetSeason()?.GetSeasonConfig().IsWomenLeague == true;

    public void AddProdigyPoints(int points) => ProdigyPoints += points;

    public void AddSkillPoints(int points) => SkillPoints += points;

    /// <summary>What he makes of his skills on the court: 1 is neither more nor less than they are worth.</summary>
    public double GetSpirit() => 1 + ((LevelMorale + LevelConfidence + LevelSkills - (3 * HalfGauge)) / 50.0);

    /// <param name="skillIndex">0 to 3.</param>
    public int GetSkill(int skillIndex) => skillIndex switch
    {
        1 => Skill2,
        2 => Skill3,
        3 => Skill4,
        _ => Skill1,
    };

    public void ImproveSkill(int skillIndex, int levels)
    {
        int improved = Math.Min(HighestSkill, GetSkill(skillIndex) + levels);
        switch (skillIndex)
        {
            case 1:
                Skill2 = improved;
                break;
            case 2:
                Skill3 = improved;
                break;
            case 3:
                Skill4 = improved;
                break;
            default:
                Skill1 = improved;
                break;
        }
    }

    public void ChangeSkillsLevel(int change) => LevelSkills = Math.Clamp(LevelSkills + change, 0, FullGauge);

    public void ChangeMoraleLevel(int change) => LevelMorale = Math.Clamp(LevelMorale + change, 0, FullGauge);

    public void ChangeConfidenceLevel(int change) => LevelConfidence = Math.Clamp(LevelConfidence + change, 0, FullGauge);

    /// <summary>No feeling stays, good or bad: each gauge comes a step nearer to its middle.</summary>
    public void CalmDown()
    {
        LevelSkills -= Math.Sign(LevelSkills - HalfGauge);
        LevelMorale -= Math.Sign(LevelMorale - HalfGauge);
        LevelConfidence -= Math.Sign(LevelConfidence - HalfGauge);
    }

    public void AddPopularity(int change) => Popularity = Math.Min(HighestPopularity, Popularity + change);

    public void AddLoveLevel(int change) => LoveLevel = Math.Clamp(LoveLevel + change, 0, FullGauge);

    public double GetPointsPerGame() => GetPerGame(Points);

    public double GetRpg() => GetPerGame(OffRebounds + DefRebounds);

    public double GetApg() => GetPerGame(Assists);

    /// <summary>How many of his shots go in, from 0 to 1.</summary>
    public double GetShootingShare() => Fga + Fga3 == 0 ? 0 : (double)(Fg + Fg3) / (Fga + Fga3);

    /// <summary>Last year's figures are forgotten, and the next one begins.</summary>
    public void StartNextYear()
    {
        Level++;
        OpenEventId = null;
        ListOfferedSummers = [];
        LastGameResult = null;
        GamesPlayedThisSeason = 0;
        SeasonGames = 0;
        Points = 0;
        Fg = 0;
        Fga = 0;
        Fg3 = 0;
        Fga3 = 0;
        OffRebounds = 0;
        DefRebounds = 0;
        Assists = 0;
    }

    private double GetPerGame(int total) => SeasonGames == 0 ? 0 : (double)total / SeasonGames;
}
