using System.Text.Json.Serialization;

namespace Vexa.Game.Core;

/// <summary>What the player has reached across all careers: his level, the daily bonus, the online modes, and what he has already seen.</summary>
[SavedRecord]
public partial class GlobalPlayerProfile
{
    private const int MaxPlayerLevel = 20;
    private const int LastDailyBonusDay = 9;
    private const int MaxAccounts = 2;
    private const int PassXpForChampionship = 30;

    public SagaProgression SagaProgression = new();
    public BattlePassProgression BattlePassProgression = new();
    public BattlePassProgression SoloBattlePassProgression = new();
    public BattlePassProgression FpBattlePassProgression = new();
    public int SoloPassXp { get; set; }
    public int FpPassXp { get; set; }
    public List<string> ListEventPlayerPurchased { get; set; } = [];
    public int LastSeenLiveEventId = -1;
    public bool KnowsAboutJourney;
    public double LastDailyBonus = TimeUtils.GetCurrentTimestamp();

    /// <summary>0 to 9.</summary>
    public int CurrentDailyBonusDay;

    /// <summary>The gamer tags that have logged in on this device.</summary>
    public List<string> ListLoggedTags = [];

    /// <summary>The gamer tags whose owner was thanked for giving the account a password.</summary>
    public List<string> ListTagsWithPassword = [];

    public bool HasSeenReviewDialog;
    public bool HasSeenDungeonDialog;

    /// <summary>0 before the tutorial starts.</summary>
    public int CurrentTutorialStep { get; set; }

    public bool HasFinishedTutorial { get; set; }

    [SavedName("LastSeenVezoredId")]
    public int LastSeenTaskWeek = -1;

    public int SavesCreated { get; set; }
    public DateTime AccountCreationDate = GameWorld.Current.Clock.GetLocalNow().DateTime;

    /// <summary>1 with the first career, one more for each finished season, at most 20.</summary>
    public int PlayerLevel { get; set; }

    /// <summary>The studio's in-game messages that were already shown.</summary>
    public List<string> ListLiveOpsDisplayedIams = [];

    public OracleUserProfile? OracleUserProfile;

    /// <summary>What servers were asked for and have not answered yet. It belongs to the account, not to an exported career.</summary>
    [JsonIgnore]
    public List<ServerRequest> ListOpenRequests = [];

    /// <summary>The latest gifts that careers have got, by their ids: a backend that has forgotten it doesn't give them again.</summary>
    [JsonIgnore]
    public List<string> TakenGifts = [];

    // Part of the stored form only.
    public bool HasHadStarterPackOffer;
    public bool HasUsedReferralCode;

    public void OnSaveCreated()
    {
        SavesCreated++;
        PlayerLevel = Math.Max(1, PlayerLevel);
    }

    public void OnSeasonEnd()
    {
        if (PlayerLevel < MaxPlayerLevel)
        {
            PlayerLevel++;
            CareerStep.WhenStored(() => DevToDev.LevelUp(PlayerLevel));
        }
    }

    /// <summary>Notes that the player sees something, and answers whether it is new to him: a page explains itself once, an event is announced once.</summary>
    /// <param name="seen">What he saw last, one of this profile's own marks.</param>
    /// <param name="now">What he sees now.</param>
    public static bool NoteIfNew<T>(ref T seen, T now)
    {
        if (EqualityComparer<T>.Default.Equals(seen, now))
        {
            return false;
        }

        seen = now;
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return true;
    }

    public void StartTutorial()
    {
        CurrentTutorialStep = 1;
        HasFinishedTutorial = false;
    }

    public void CompleteTutorialStep() => CurrentTutorialStep++;

    public bool IsTutorialInProgress() => CurrentTutorialStep >= 1 && !HasFinishedTutorial;

    public void FinishTutorial() => HasFinishedTutorial = true;

    /// <summary>It comes with each day of the calendar: nobody who looks in every evening misses one for being early.</summary>
    public bool HasNewDailyBonus() => TimeUtils.HasDayPassed(since: LastDailyBonus);

    public bool CanClaimDailyBonus(Season season, bool hasGameInProgress) =>
        HasNewDailyBonus() && !hasGameInProgress && DailyBonus.IsOffered(season);

    /// <summary>Claims the daily bonus; true when it was the last of its cycle.</summary>
    public bool UpdateDailyChallengeTime()
    {
        LastDailyBonus = TimeUtils.GetCurrentTimestamp();
        bool isCycleComplete = CurrentDailyBonusDay == LastDailyBonusDay;
        CurrentDailyBonusDay = isCycleComplete ? 0 : CurrentDailyBonusDay + 1;
        return isCycleComplete;
    }

    public int GetCountOfLoggedInAccounts() => (ListLoggedTags ??= []).Count;

    public bool AddGamerTagToLoggedInIfNeeded(string tag)
    {
        if (HasAlreadyLoggedInWithAccount(tag))
        {
            return false;
        }

        ListLoggedTags.Add(tag);
        return true;
    }

    public bool HasAlreadyLoggedInWithAccount(string tag) => (ListLoggedTags ??= []).Contains(tag);

    /// <summary>Whether one more account may be used on this device.</summary>
    public bool CanLogInWithNewTag() => GetCountOfLoggedInAccounts() < MaxAccounts;

    public void OnEventPlayerPurchased(string playerId)
    {
        if (!HasUnlockedEventPlayer(playerId))
        {
            (ListEventPlayerPurchased ??= []).Add(playerId);
        }
    }

    public bool HasUnlockedEventPlayer(string playerId) => ListEventPlayerPurchased?.Contains(playerId) == true;

    public void OnGameWin(bool isSolo) => AddPassXp(isSolo, 1);

    public void OnChampionshipWon(bool isSolo) => AddPassXp(isSolo, PassXpForChampionship);

    /// <summary>Another season begins with none, or goes on where the clock had left it.</summary>
    public void ResetSoloPassXp(int xp = 0) => SoloPassXp = xp;

    /// <inheritdoc cref="ResetSoloPassXp"/>
    public void ResetFpPassXp(int xp = 0) => FpPassXp = xp;

    public bool HasSeenLiveOpsIam(string id) => (ListLiveOpsDisplayedIams ??= []).Contains(id);

    public void OnIamSeen(string id) => (ListLiveOpsDisplayedIams ??= []).Add(id);

    public OracleUserProfile GetOracleProfile() => OracleUserProfile ??= new OracleUserProfile();

    private void AddPassXp(bool isSolo, int xp)
    {
        PassOffice.OpenRunningSeason(isSolo ? BattlePass.BattlePassType.SOLO : BattlePass.BattlePassType.FP);
        if (isSolo)
        {
            SoloPassXp += xp;
        }
        else
        {
            FpPassXp += xp;
        }
    }
}
