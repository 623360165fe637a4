/*
 * Gathers the figures of the loaded career in one pass through the data containers, the season and
 * the inbox.
 */
namespace Vexa.Game.Core;

/// <summary>What there is in the current career, in figures: told when it came back or came from elsewhere.</summary>
public sealed record CareerContents(SportsTeam Team, int Season, int Day, int Wins, int Losses, int Players, int Letters, int PastSeasons)
{
    /// <summary>
    /// Throws when no season is loaded or the coach's team isn't found in it, so a career has to be
    /// in place first.
    /// </summary>
    public static CareerContents Count()
    {
        DataContainer container = DataContainer.Instance;
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("There is no career.");
        BasketballTeam team = season.GetTeamById(container.GetPlayerTeamId()) ?? throw new InvalidOperationException("The coach has no team.");
        SportsTeamStats? record = season.GetTeamStatsById(team.Id);
        // A CurrentDay of 0 is told as day 1. Without a profile the season is 1, without team
        // statistics the record is 0 to 0, and news doesn't count as letters.
        return new CareerContents(
            team,
            container.GetPlayer()?.SeasonsCount ?? 1,
            season.CurrentDay + 1,
            record?.Wins ?? 0,
            record?.Loses ?? 0,
            season.ListTeams.Sum(club => club.ListPlayers.Count),
            Career.Inbox.GetListAllMessages().Count(message => !message.IsNews),
            container.GetSeasonHistory<BasketHistory>().Count);
    }
}
