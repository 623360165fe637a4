/*
 * Keeps the farm roster in two lists, batters and pitchers, which Players chains into one view for
 * payroll, lookup, yearly updates and the win chance. A player sent down is released by the club
 * and filed by his type. A recall finds him by id, strikes him off here and hands him to the club.
 */
namespace Vexa.Game.Baseball;

/// <summary>The coach's farm team: whom he sends down plays there, and may come back better.</summary>
[SavedRecord]
public class BaseballMinorTeam : MinorTeam
{
    private const float ChanceAfterBigWin = 0.6f;
    private const float ChanceAfterBigLoss = 0.45f;
    /// <summary>
    /// Each player sent down adds 1/20, or 0.05, to the base chance: with 8 players, a big league
    /// win gives 0.6 + 0.4 = 1.0.
    /// </summary>
    private const float PlayersForCertainWin = 20;
    private const int TrainingChance = 1;

    public List<BaseballBatter> ListBatters { get; private set; } = [];

    public List<BaseballPitcher> ListPitchers { get; private set; } = [];

    private IEnumerable<BaseballPlayer> Players => ListBatters.Concat<BaseballPlayer>(ListPitchers);

    public override double GetCurrentPayroll() => Players.Sum(player => player.CurrentContract?.Money ?? 0);

    public override List<T> GetListPlayers<T>() => [.. Players.OfType<T>()];

    public override T? GetPlayerById<T>(string? playerId) where T : class => Players.FirstOrDefault(player => player.Id == playerId) as T;

    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers)
    {
        // Matching goes by id, not by reference, so another object with the same id removes the
        // player too.
        ListBatters.RemoveAll(batter => listFreeAgentPlayers.Exists(removed => removed.Id == batter.Id));
        ListPitchers.RemoveAll(pitcher => listFreeAgentPlayers.Exists(removed => removed.Id == pitcher.Id));
    }

    public override void UpgradeTeamAfterSeason(bool isPreseason)
    {
        base.UpgradeTeamAfterSeason(isPreseason);
        // Players reads the two lists lazily, so the update must not add to or remove from them
        // during the loop.
        foreach (BaseballPlayer player in Players)
        {
            player.UpdatePlayerAfterSeason(isPreseason);
        }
    }

    public override void ChangeTeamInCareerMode(SportsTeam newTeam)
    {
        base.ChangeTeamInCareerMode(newTeam);
        ListBatters.Clear();
        ListPitchers.Clear();
    }

    /// <summary>Sends him down.</summary>
    public void AddPlayerToMinorTeam(BaseballTeam selectedTeam, BaseballPlayer selectedPlayer)
    {
        // Without this check a player of another club would join the farm.
        if (!selectedTeam.HasPlayer(selectedPlayer))
        {
            return;
        }

        selectedPlayer.ListOfferedContract.Clear();
        selectedTeam.ReleasePlayer(selectedPlayer);
        if (selectedPlayer is BaseballBatter batter)
        {
            ListBatters.Add(batter);
        }
        else if (selectedPlayer is BaseballPitcher pitcher)
        {
            ListPitchers.Add(pitcher);
        }
    }

    public void RecallPlayerFromMinorTeam(BaseballTeam selectedTeam, BaseballPlayer selectedPlayer)
    {
        // The farm's own record goes back to the club, not the object passed in; an unknown id
        // changes nothing.
        if (GetPlayerById<BaseballPlayer>(selectedPlayer.Id) is { } player)
        {
            RemoveGivenPlayers([player]);
            selectedTeam.AddNewPlayer(player);
        }
    }

    /// <summary>The more of his players the coach sends down, the better it plays.</summary>
    protected override float GetWinChance(bool hasBigLeagueWon, SeasonConfig seasonConfig) =>
        (hasBigLeagueWon ? ChanceAfterBigWin : ChanceAfterBigLoss) + Players.Count() / PlayersForCertainWin;

    protected override void TrainWinners(List<SportsPlayer> players)
    {
        foreach (BaseballPlayer player in players.OfType<BaseballPlayer>())
        {
            // The roll is made only for those who can be trained.
            if (player.CanBeTrained() && RandomExtension.RollD100() <= TrainingChance)
            {
                player.TrainPlayer();
            }
        }
    }
}
