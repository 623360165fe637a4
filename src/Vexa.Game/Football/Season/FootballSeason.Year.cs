/*
 * Decides who enters the hall of fame, writes the season's history, and supplies draft classes,
 * fillers and the pool of free agents. The pool is built by the same GenerateTeam as a club,
 * without shipped players.
 */
namespace Vexa.Game.Football;

/// <summary>What football adds to the turning points of a year.</summary>
public partial class FootballSeason
{
    private const int TitlesOfAllStarInHall = 4;
    private const int MvpTitlesInHall = 1;
    private const int GamesInHall = 75;
    private const int RatingInHall = 90;

    /// <summary>
    /// Each limit must be exceeded: five all-star titles, two MVP titles, or an all-star with 76
    /// games and a rating of 91.
    /// </summary>
    public bool IsPlayerWorthyOfTheHall(FootballPlayer player) =>
        player.CountTitles(FootballPlayer.TitlePlayerAllStar) > TitlesOfAllStarInHall
        || player.CountTitles(FootballPlayer.TitlePlayerMvp) > MvpTitlesInHall
        || player.IsLegendary()
        || (player.PlayerLevel == SportsPlayer.PlayerLevelAllStar && player.PlayedGames > GamesInHall && player.GetPlayerRating() > RatingInHall);

    /// <summary>
    /// The call picks the overload for football players, not this method again.
    /// </summary>
    public override bool IsPlayerWorthyOfTheHall<T>(T player) => player is FootballPlayer footballPlayer && IsPlayerWorthyOfTheHall(footballPlayer);

    public override void OnYearEnding(SeasonChoices choices) => SportsSeasonHistory.Write(this, Career.Coach);

    public override async Task<DraftClass> GenerateDraftClass() => await DraftClass.GenerateDraftClass<FootballDraftClass>(IsWomenLeague);

    public override void FillRoster(SportsTeam team) => ((FootballTeam)team).FillEmptyPlayerSpots(ListFreeNames());

    protected override FootballTeam CreateFreeAgents()
    {
        // The name must be set before players join: AddNewPlayer leaves LastTeamId alone only
        // under this name.
        FootballTeam team = new() { Name = SportsTeam.FreeAgentsName, City = SportsTeam.FreeAgentsName, Color = "#b0120a" };
        team.GenerateTeam(ListFreeNames(), useRandomRosters: true);
        team.ListPlayers.ForEach(player => player.Gender = GetSeasonConfig().GetPlayersGender());
        return team;
    }
}
