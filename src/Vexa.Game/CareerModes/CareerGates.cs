namespace Vexa.Game.CareerModes;

/// <summary>Which doors of the game are open to a career.</summary>
public static class CareerGates
{
    private const int FirstDraftRoomDay = 20;
    private const int FirstProdigyDay = 10;

    public enum DraftDoor
    {
        Locked,
        NotOpenYet,
        Open,
        Over,
    }

    public enum ProdigyDoor
    {
        Locked,
        NotInFirstDays,
        Open,
        ComeBackLater,
        AlreadyPlayed,
    }

    /// <summary>Online opponents meet only teams that were built under the regular rules.</summary>
    public static bool CanPlayMp(Season season) => season.Mode.CanMeetOthers && season.GetSeasonConfig() is
    {
        CanPlayMpMode: true,
        IsGodMode: false,
        Difficulty: SeasonConfig.SeasonDifficulty.Regular,
        IsShortSeason: false,
        AreSkillsForcedEnabled: false,
        Is16TeamsLeague: false,
        ScenarioId: null or "",
    };

    /// <summary>The only way online for a career as one player.</summary>
    public static bool CanDuel(Season season) => season.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayer() is { IsChallengeMode: true };

    /// <summary>A career as one player may also pull, unless something in it was made up.</summary>
    public static bool CanPullRope(Season season) => season.Mode.FollowsOnePlayer
        ? string.IsNullOrEmpty(season.GetSeasonConfig().ScenarioId) && DataContainer.Instance.GetPlayer() is not { HasEverImportedACustomDraft: true }
        : CanPlayMp(season);

    /// <summary>A career as one player is compared with others if it was begun for that.</summary>
    public static bool CanPostOnLeaderboards(Season season) =>
        season.GetSeasonConfig() is { IsDynamicDifficultyOn: false, ScenarioId: null or "" } config
        && (season.Mode.FollowsOnePlayer ? CanDuel(season) : season.Mode.IsRanked && config is
        {
            IsGodMode: false,
            IsShortSeason: false,
            Difficulty: SeasonConfig.SeasonDifficulty.Regular,
            AreSkillsForcedEnabled: false,
            Is16TeamsLeague: false,
        });

    /// <summary>Why the coach can't trade now, as the key of a text; nothing when he can. God mode knows no deadline.</summary>
    public static string? GetTradesRefusal(Season season) =>
        !season.Mode.LeadsTeam ? "my_player_feature_locked"
        : !season.Mode.HasTrades || !season.GetSeasonConfig().AreTradesOpen ? "scenarios_trade_not_allowed"
        : !season.AreTradesOpen() && !season.GetSeasonConfig().IsGodMode ? "trades_closed"
        : BasketballDataContainer.Instance.GetCurrentGame() is not null ? "trade_error_game_progress"
        : null;

    public static DraftDoor GetDraftDoor(Season season)
    {
        if (!season.Mode.HasDraft)
        {
            return DraftDoor.Locked;
        }

        bool isOver = season.IsSummer() || season.HasDraftedPlayers || (season.CurrentDay > season.DraftDay && !season.IsDraftOpen);
        return isOver ? DraftDoor.Over : season.CurrentDay >= FirstDraftRoomDay ? DraftDoor.Open : DraftDoor.NotOpenYet;
    }

    public static bool CanManageMinorTeam(Season season) => season.Mode is { LeadsTeam: true, HasMinorTeam: true };

    public static bool CanManageStadium(Season season) =>
        season.Mode.HasStadium
        && !(season.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayer()?.DoesNotWantToManageStadium == true);

    public static ProdigyDoor GetProdigyDoor(PlayerProfile profile, BasketballSeason season)
    {
        if (!season.Mode.HasProdigy)
        {
            return ProdigyDoor.Locked;
        }

        if (!profile.HasPlayedProdigy)
        {
            return profile.SeasonsCount == 1 && season.CurrentDay < FirstProdigyDay ? ProdigyDoor.NotInFirstDays : ProdigyDoor.Open;
        }

        BasketballMinorTeam? minorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>();
        ProdigyEngine engine = ProdigyEngine.GetInstance();
        return engine.CanHaveFabulousPlayer(profile, season, minorTeam, true) ? ProdigyDoor.Open
            : engine.CanHaveFabulousPlayer(profile, season, minorTeam, false) ? ProdigyDoor.ComeBackLater
            : ProdigyDoor.AlreadyPlayed;
    }
}
