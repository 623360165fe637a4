namespace Vexa.Game.CareerModes;

/// <summary>
/// What the mode of a career means. Rules and screens ask <see cref="Season.Mode"/> or <see cref="Career.Mode"/>, never the stored options
/// behind it. What a mode doesn't say is as in a regular career.
/// </summary>
public sealed record CareerMode
{
    private static readonly CareerMode[] Modes = Array.ConvertAll(Enum.GetValues<GameMode>(), Describe);

    private CareerMode()
    {
    }

    // Who he is.

    /// <summary>He decides for his team: lineup, contracts, training. A franchise player only plays for it, and the computer leads it.</summary>
    public bool LeadsTeam { get; private init; } = true;

    /// <summary>One player's career is lived instead of a coach's.</summary>
    public bool FollowsOnePlayer => !LeadsTeam;

    /// <summary>Universities play instead of clubs: with students, who leave when they have graduated, and by a calendar of their own.</summary>
    public bool IsCollege { get; private init; }

    /// <summary>He coaches a club: neither a university, nor only his own career.</summary>
    public bool LeadsClub => LeadsTeam && !IsCollege;

    /// <summary>The owner's trust decides whether the coach stays, and other clubs may want him.</summary>
    public bool IsCoachForHire { get; private init; }

    // What there is.

    public bool HasTrades { get; private init; } = true;

    /// <summary>There is a draft room; students leave for the draft in summer, without one.</summary>
    public bool HasDraft { get; private init; } = true;

    public bool HasMinorTeam { get; private init; } = true;

    public bool HasStadium { get; private init; } = true;

    /// <summary>The players grow skills of the skill tree.</summary>
    public bool HasSkills { get; private init; }

    /// <summary>How fast skills grow.</summary>
    public float SkillPace { get; private init; } = 1;

    /// <summary>The league gets harder with each title of the coach, and easier without one.</summary>
    public bool HasTiers { get; private init; }

    /// <summary>The coach may buy what a strict commissioner would never allow.</summary>
    public bool BendsRules { get; private init; }

    public bool HasProdigy => LeadsTeam && !IsSpecial;

    /// <summary>A good season raises the payroll.</summary>
    public bool HasPayrollBonus { get; private init; } = true;

    // How long it lasts.

    /// <summary>Of the regular season.</summary>
    public int DaysInSeason { get; private init; } = BasketGameConsts.SeasonLength;

    /// <summary>After which the career is over.</summary>
    public int MostSeasons { get; private init; } = int.MaxValue;

    /// <summary>The career is a race for the highest score in a few seasons.</summary>
    public bool IsRace => MostSeasons < int.MaxValue;

    /// <summary>From 0 to 1: who wins less of a season's games is fired.</summary>
    public double LeastWins { get; private init; }

    // Words and units.

    /// <summary>What stands behind a sum: clubs pay millions, universities thousands.</summary>
    public string MoneyUnit => IsCollege ? "K" : "M";

    // How it is founded and compared.

    /// <summary>The mode plays by rules of its own, and knows no rival coach.</summary>
    public bool IsSpecial { get; private init; }

    public bool AllowsGodMode { get; private init; } = true;

    public ModeDemands Demands { get; private init; } = new();

    /// <summary>What the coach can spend at first, at most, in millions a year.</summary>
    public double HighestBudget { get; private init; } = double.MaxValue;

    /// <summary>His team is built as everybody else's and may meet them online.</summary>
    public bool CanMeetOthers => LeadsTeam && !IsSpecial && !IsCoachForHire;

    /// <summary>His seasons can be compared on the leaderboards, if need be on one of their own.</summary>
    public bool IsRanked => !IsSpecial || IsCollege;

    public static CareerMode Of(GameMode mode) => Modes[(int)mode];

    public static CareerMode Of(Season season) => season.IsChallengeMode ? Of(GameMode.CHALLENGE) : Of(season.SeasonConfig);

    /// <summary>For a league that has no season yet. Whether it is a challenge only the season knows.</summary>
    public static CareerMode Of(SeasonConfig? options) => options is null
        ? Of(GameMode.REGULAR)
        : Of(Find(options.IsMyFranchisePlayerMode, options.IsCoachCareerMode, options.SpecialSelectedGameMode));

    /// <summary>The mode behind stored options.</summary>
    public static GameMode Find(bool isOnePlayers, bool isCoachForHire, SeasonConfig.SpecialGameMode special) => special switch
    {
        _ when isOnePlayers => GameMode.MY_PLAYER,
        SeasonConfig.SpecialGameMode.Speedrun => GameMode.SPEEDRUN,
        SeasonConfig.SpecialGameMode.Jam => GameMode.JAM,
        SeasonConfig.SpecialGameMode.EpicTiers => GameMode.EPIC_TIERS,
        SeasonConfig.SpecialGameMode.College => GameMode.COLLEGE,
        _ when isCoachForHire => GameMode.CAREER,
        _ => GameMode.REGULAR,
    };

    private static CareerMode Describe(GameMode mode) => mode switch
    {
        GameMode.CHALLENGE => new CareerMode { LeastWins = 0.5 },
        GameMode.CAREER => new CareerMode { IsCoachForHire = true },
        GameMode.MY_PLAYER => new CareerMode { LeadsTeam = false, HasSkills = true, SkillPace = 0.9f, AllowsGodMode = false },
        GameMode.SPEEDRUN => new CareerMode { IsSpecial = true, MostSeasons = 20, HighestBudget = 120, AllowsGodMode = false },
        GameMode.JAM => new CareerMode { IsSpecial = true, BendsRules = true, Demands = new ModeDemands { Injuries = true, HardInjuries = true } },
        GameMode.EPIC_TIERS => new CareerMode
        {
            IsSpecial = true,
            HasTiers = true,
            HasSkills = true,
            HasPayrollBonus = false,
            HighestBudget = 120,
        },
        GameMode.COLLEGE => new CareerMode
        {
            IsSpecial = true,
            IsCollege = true,
            HasTrades = false,
            HasDraft = false,
            HasMinorTeam = false,
            HasStadium = false,
            HasSkills = true,
            SkillPace = 0.75f,
            HasPayrollBonus = false,
            DaysInSeason = BasketGameConsts.SeasonLengthCollege,
            HighestBudget = 90,
            Demands = new ModeDemands { RandomRosters = true, Injuries = true, ShortSeason = false },
        },
        _ => new CareerMode(),
    };
}
