namespace Vexa.Game.League;

/// <summary>What the coach may do with a player right now.</summary>
/// <param name="season">The season.</param>
/// <param name="team">The team that holds the player; the free agents' for a free agent.</param>
/// <param name="player">The player.</param>
/// <param name="place">Where he was found.</param>
public sealed class PlayerOptions(BasketballSeason season, BasketballTeam team, BasketballPlayer player, PlayerPlace place)
{
    private const int FullTraining = 5;

    private readonly bool isGameInProgress = BasketballDataContainer.Instance.GetCurrentGame() is not null;
    private readonly CareerMode mode = season.Mode;

    public bool IsPlayerTeam { get; } = team.Id == DataContainer.Instance.GetPlayerTeamId();

    /// <summary>Nothing can be changed during a match, in a career that follows one player, or about the past.</summary>
    public bool IsEditable => IsPlayerTeam && !isGameInProgress && mode.LeadsTeam && place != PlayerPlace.HallOfFame;

    /// <summary>Who is without a club when the season is over gives up before he could answer.</summary>
    public bool CanSign => place == PlayerPlace.FreeAgents && CanNegotiate && !season.IsContractYearPlayed();

    public bool CanExtend => IsPlayerTeam && !IsCup && place != PlayerPlace.HallOfFame && !mode.IsCollege && CanNegotiate && player.IsContractSoonExpiring();

    public bool CanTrade => place == PlayerPlace.Team && !IsPlayerTeam && CanNegotiate && season.AreTradesOpen();

    /// <summary>Look for what other teams would give for him.</summary>
    public bool CanTradeAround => place == PlayerPlace.Team && IsEditable && season.AreTradesOpen();

    public bool CanTrain => IsEditable && !IsCup;

    public bool CanTrainDefense => CanTrain && !player.HasTrainedDefense;

    public bool CanChangePosition => CanTrain
        && !player.IsLegendary()
        && !player.HasChangedPosition
        && !player.IsCenter()
        && player.GetGeneralTrainingLevel() >= FullTraining;

    public bool CanPickStrategy => place == PlayerPlace.Team && IsEditable;

    public bool CanTalk => place == PlayerPlace.Team && IsEditable;

    public bool CanBeFavorite => place == PlayerPlace.Team && IsEditable;

    public bool CanSeeSkills => place == PlayerPlace.Team && (IsEditable
        ? season.AreSkillsEnabled()
        : !isGameInProgress && MyPlayerEngine.IsFranchisePlayer(player));

    public bool CanSendToMinorTeam => place == PlayerPlace.Team && IsEditable && mode.HasMinorTeam;

    public bool CanRecall => place == PlayerPlace.MinorTeam && IsEditable;

    public bool CanRename => !isGameInProgress && place is PlayerPlace.Team or PlayerPlace.HighSchoolCup;

    public bool CanRelease => place == PlayerPlace.Team && IsEditable
        && (mode.IsCollege ? season.IsOffseason : season.GetSeasonConfig().IsGodMode || player.IsReadyForRetirement());

    public bool CanWatch => !IsCup && place != PlayerPlace.HallOfFame;

    private bool IsCup => place is PlayerPlace.Cup or PlayerPlace.HighSchoolCup;

    private bool CanNegotiate => !isGameInProgress && mode.LeadsTeam;
}
