namespace Vexa.Game.Football;

/// <summary>A football club.</summary>
[NotBuiltYet]
public class FootballTeam : SportsTeam
{
    public List<FootballPlayer> ListPlayers { get; private set; } = [];

    public override List<(string position, double need)> listTeamNeeds => [];

    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) => ListPlayers.RemoveAll(player => listFreeAgentPlayers.Exists(gone => gone.id == player.id));

    public override void AddNewPlayer(SportsPlayer newPlayer, bool reorganizePitchingStaff)
    {
    }

    public override void OrganizePositions()
    {
    }

    public override void SortPlayers(Func<SportsPlayer, double> key) => ListPlayers = [.. ListPlayers.OrderBy(player => key(player))];

    public override void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason)
    {
    }

    protected override IReadOnlyList<SportsPlayer> GetRoster() => ListPlayers;
}
