namespace Vexa.Game.LifeSim;

/// <summary>The young talent whom the player leads from high school to the coach's team.</summary>
[SavedRecord]
public class ProdigyCharacter
{
    public string? FirstName;
    public string? Name;

    /// <summary>0 in high school, then the university year, 1 to 3.</summary>
    public int Level;

    /// <summary>0 to 4, as for every basketball player.</summary>
    public int Position { get; set; }

    public string? University { get; set; }

    /// <summary>The three gauges run from 0 to 10.</summary>
    public int LevelSkills { get; set; } = 5;

    public int LevelMorale { get; set; } = 5;
    public int LevelConfidence { get; set; } = 5;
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
    public List<string> ListEquipedItems = [];

    /// <summary>The story events shown so far, oldest first.</summary>
    public List<string> ListPreviousEventsId = [];

    public ProdigyGameResult? LastGameResult;

    /// <summary>Local time, as every date of the prodigy.</summary>
    public DateTime NextGameTime = GameWorld.Current.Clock.GetLocalNow().DateTime;

    public DateTime NextShopRefreshTime = GameWorld.Current.Clock.GetLocalNow().DateTime;
    public int GamesSinceLastPotentialEvent;
    public string? XurDiscountItemId;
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
}
