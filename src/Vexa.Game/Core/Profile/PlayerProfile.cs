namespace Vexa.Game.Core;

/// <summary>
/// The coach of one career: his team, record and reputations, his progress in the storyline, what he has collected,
/// and what he has already seen. His operations change him only; whoever calls them saves him.
/// A profile stored by an older version may lack a list, so whoever adds to one makes sure of it.
/// </summary>
[SavedRecord]
public partial class PlayerProfile
{
    private const int FriendshipPointsPerDraft = 5;

    public string? TeamId;

    /// <summary>Nothing for a coach who never played.</summary>
    public FormerPlayer? FormerPlayer;

    /// <summary>Only when the player has said so himself: otherwise the coach's name tells.</summary>
    public bool? IsWoman;

    /// <summary>Whom that was said of in a franchise player's career, where he is somebody else and may be replaced.</summary>
    public string? ClubsCoach;

    /// <summary>The current season included.</summary>
    public int SeasonsCount { get; set; } = 1;

    public double LastDailyChallengesGen { get; set; }
    public double LastWeeklyChallengesGen { get; set; }

    // Part of the stored form only.
    public int RemainingRewardedAds;
    public int DailyPlayerEndOfferTs;
    public int LimitedTimeOfferTs;

    /// <summary>The set of statistics that the lists of players show.</summary>
    public int FavoriteStatsDisplay { get; set; }

    public int Wins { get; set; }
    public int Loses { get; set; }

    /// <summary>Earned at each draft, spent on the friendship of universities.</summary>
    public int FriendshipPoints { get; set; }

    public List<string> ListUniqueEvents { get; set; } = [];
    public List<RandomEventSavedData> ListSavedEventsData { get; set; } = [];

    /// <summary>What has happened to the coach, while it waits for his answer.</summary>
    public string? OpenEventId;

    public bool HasPassedWelcomeMessage;
    public bool HasPlayedProdigy { get; set; }

    /// <summary>When the prodigy's workshop last made an all-star.</summary>
    public DateTime? AllStarMakerLastGenDate;

    public ShoppingPlayerProfile? ShoppingPlayerProfile { get; set; }
    public bool HasPersonaUnlockedPolls;
    public bool HasPersonaUnlockedCoachAccount;
    public bool HasPersonaUnlockedFanAccount;
    public bool HasTriedToDownloadCustomLogosAtCreation;
    public bool HasEverImportedACustomDraft;

    /// <summary>Each season allows one cloud save by hand.</summary>
    public bool CanUseCloudSaveThisSeason { get; set; } = true;

    /// <summary>Nothing while the career can go on.</summary>
    public CareerVerdict? Verdict;

    /// <summary>The last season whose honours he has received, counted from 1.</summary>
    public int LastHonouredSeason;

    [SavedName("WorldCupPreferedCountry")]
    public string? WorldCupPreferredCountry { get; set; }

    /// <summary>Games played since the profile was loaded.</summary>
    [NotStored]
    public int GamesInSession;

    /// <summary>So many of the career's seasons had passed when he became a coach.</summary>
    public int YearsAsPlayer => FormerPlayer?.LastSeason ?? 0;

    public void IncreaseSeasonsCount() => SeasonsCount++;

    /// <summary>Books a game of the coach's team. The coach's record never falls behind that of his team.</summary>
    public void OnGameEnded(SportsTeam team, bool hasWon)
    {
        if (hasWon)
        {
            Wins++;
        }
        else
        {
            Loses++;
        }

        Wins = Math.Max(Wins, team.OverallWins);
        Loses = Math.Max(Loses, team.OverallLosses);
    }

    public void OnDailyChallengesGenerated(double ts) => LastDailyChallengesGen = ts;

    public void OnWeeklyChallengesGenerated(double ts) => LastWeeklyChallengesGen = ts;

    public void OnDraftEnd() => FriendshipPoints += FriendshipPointsPerDraft;

    /// <summary>The caller has checked that the points suffice.</summary>
    public void UseFriendshipPoints(int cost) => FriendshipPoints -= cost;

    public void OnProdigyReceived() => HasPlayedProdigy = true;

    public void InitFirstSaveShoppingProfile() => ShoppingPlayerProfile = new ShoppingPlayerProfile();

    public bool HasShoppingProfile() => ShoppingPlayerProfile is not null;
}
