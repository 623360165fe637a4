using System.Globalization;
using System.Text.Json.Serialization;

namespace Vexa.Game.Basketball;

/// <summary>
/// A basketball player. The base rates are what he can do: the match draws from them and the ratings are computed from them.
/// The season and career counters only record what happened. "Field goals" are two-pointers here; threes are counted apart.
/// </summary>
[SavedRecord]
public partial class BasketballPlayer : SportsPlayer
{
    public const int CollegeMaxAge = 22;
    public const int PositionPointGuard = 0;
    public const int PositionShootingGuard = 1;
    public const int PositionSmallForward = 2;
    public const int PositionPowerForward = 3;
    public const int PositionCenter = 4;

    public const int TitlePlayerWeek = 1;
    public const int TitlePlayerMonth = 2;
    public const int TitleMostImprovedPlayer = 3;
    public const int TitleLongRangeShow = 4;
    public const int TitleCupMvp = 5;
    public const int TitleAllStar = 6;
    public const int TitlePositionYear = 7;
    public const int TitleScoringTitle = 8;
    public const int TitleReboundsTitle = 9;
    public const int TitleRookieYear = 10;
    public const int TitleDefenderYear = 11;
    public const int TitleMvpCandidate = 12;
    public const int TitleAssistsTitle = 13;
    public const int TitleSixthMan = 14;
    public const int TitleMvp = 15;
    public const int TitleDunkShow = 16;
    public const int TitleCoverAthlete = 17;
    public const int TitleAllDefenseTeam = 18;
    public const int TitleCollegeFreshmanYear = 19;
    public const int TitleUltimateDuel = 20;

    /// <summary>Of a man at the same position.</summary>
    private const float HeightOfWomen = 0.92f;

    public int Position;
    public int SeasonStartedGames;

    public double BasePointsPerGame;
    public double BaseFieldGoalPercentage;
    public double Base3FieldGoalPercentage;
    public double BaseFreeThrowsPercentage;
    public double BaseOffenseReboundsPerGame;
    public double BaseDefenseReboundsPerGame;
    public double BaseAssistsPerGame;
    public double BaseFoulsPerGame;
    public double BaseStealsPerGame;
    public double BaseBlocksPerGame;
    public double BaseDefensePerGame;
    public double Base3DefensePerGame;
    public double BaseTurnoversPerGame;

    public int SeasonFieldGoalsAttempts;
    public int SeasonFieldGoalsMade;

    /// <summary>Shots that opponents took while he defended them.</summary>
    public int SeasonFg2AgainstAttempts;
    public int SeasonFg2AgainstMade;
    public int SeasonFg3AgainstAttempts;
    public int SeasonFg3AgainstMade;

    public int Season3FieldGoalsAttempts;
    public int Season3FieldGoalsMade;
    public int SeasonOffensiveRebounds;
    public int SeasonDefensiveRebounds;
    public int SeasonSteals;
    public int SeasonTurnovers;
    public int SeasonFreeThrowsAttempts;
    public int SeasonFreeThrowsMade;
    public int SeasonAssists;
    public int SeasonBlocks;
    public int SeasonTripleDoubles;

    /// <summary>The career counters hold the completed seasons, the generated past included.</summary>
    public int CareerTripleDoubles;
    public int CareerFieldGoalsAttempts;
    public int CareerFieldGoalsMade;
    public int Career3FieldGoalsAttempts;
    public int Career3FieldGoalsMade;
    public int CareerOffensiveRebounds;
    public int CareerDefensiveRebounds;
    public int CareerSteals;
    public int CareerTurnovers;
    public int CareerFreeThrowsAttempts;
    public int CareerFreeThrowsMade;
    public int CareerAssists;
    public int CareerBlocks;

    /// <summary>20 below the defence rating that players see.</summary>
    public int DefenseRating = RandomExtension.NextInt(10, 60);

    /// <summary>The best game score since the last vote for the player of the week.</summary>
    public int LastGameScore;

    /// <summary>Energy within the current match; the season's energy is <see cref="SportsPlayer.Energy"/>.</summary>
    public int GameEnergy;

    public bool IsCustomAllStar;

    /// <summary>Grows by one with each point of potential that he spends.</summary>
    public int PotentialBonus { get; private set; }

    public bool HasTrainedDefense { get; private set; }

    /// <summary>Wins above replacement of each completed season, oldest first.</summary>
    public List<double> ListSeasonWars { get; private set; } = [];

    public int TrainingReboundsLevel;
    public int TrainingAssistsLevel;
    public int TrainingDefenseLevel;
    public double SeasonXpoints { get; private set; }
    public double SeasonDunks { get; set; }
    public bool HasChangedPosition { get; private set; }

    /// <summary>In metres, as it is drawn for men; 0 until then.</summary>
    public float Height { get; set; }

    public IndividualStrategy Strategy;

    /// <summary>Career highs of one game. Shots are field goals made, threes included.</summary>
    public int MaxPoints;
    public int MaxShots;
    public int MaxThrees;
    public int MaxRebounds;
    public int MaxAssists;
    public int MaxSteals;
    public int MaxBlocks;

    public int SeasonFouls { get; set; }

    /// <summary>His figures when the playoffs began; nothing before.</summary>
    [JsonInclude]
    private BasketPlayerHistory? regularSeason;

    [SavedRecord]
    public enum TrainingType
    {
        Shooting = 0,
        Rebounds = 1,
        Assists = 2,
        Defense = 3,
    }

    /// <summary>What the coach asks of this player in a match.</summary>
    [SavedRecord]
    [SavedName("IndividualStategy")]
    public enum IndividualStrategy
    {
        Regular = 0,
        ScoreMore = 1,
        ReboundMore = 2,
        PassMore = 3,
        DefendMore = 4,
    }

    [SavedRecord]
    public enum PlayerArchetype
    {
        None = 0,
        Playmaker = 1,
        Sharpshooter = 2,
        PaintShooter = 3,
        Defender = 4,
        Rebounder = 5,
        Superstar = 6,
    }

    /// <summary>In metres; 0 when nobody knows.</summary>
    public float GetMeasuredHeight() => IsFemale() ? HeightOfWomen * Height : Height;

    public bool IsGuard() => Position is PositionPointGuard or PositionShootingGuard;

    public bool IsForward() => Position is PositionSmallForward or PositionPowerForward;

    public bool IsCenter() => Position == PositionCenter;

    public override string GetPositionCode() => Position.ToString(CultureInfo.InvariantCulture);

    public override double? GetDraftRating() => BasketballRatingHelper.GetDraftRating(this);

    public override bool? IsForGuardsScout() => IsGuard();

    public override void StudyAt(UniversityData university) => university.ApplySpecialtiesOnPlayer(this);

    public override string ToString() =>
        $"BasketballPlayer{{id='{Id}', name='{Name}', Position='{Position}', rating='{GetPlayerRating()}'}}";
}
