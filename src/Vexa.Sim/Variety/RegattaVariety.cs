/*
 * Lives through the seasons one after another on a single online account. Each round asks the
 * server for the league, counts its last winner, its candidates and its played games, and then
 * lets a whole season pass day by day, so that the next request meets a later one.
 */
namespace Vexa.Sim.Variety;

/// <summary>Seasons of the regatta in which nobody has anybody trained: who wins, and who has a good week.</summary>
internal static class RegattaVariety
{
    private const int Seasons = 100;

    public static Task Ask(VarietyBook book) => OnlineLife.Live(async clock =>
    {
        await BackendAccount.Instance.Login();
        // Drawn evenly, a hundred winners are enough to judge up to 21 clubs, as 100 / 21 is above
        // the book's 4.61.
        book.Expect("Who wins the regatta", GameAssets.Get<JourneyClubs>().ListTeams.Select(club => club.TeamId), VarietyBook.Alike);
        book.Expect("Positions (0 to 4) of those who had a good week", Enumerable.Range(0, BasketballPlayer.PositionCenter + 1));
        for (int season = 0; season < Seasons; season++)
        {
            JourneyLeagueInfo league = (await StudioApi.GetJourneyLeagueInfo(BackendAccount.Instance.GetSessionId()))!;
            book.Count("Who wins the regatta", league.LastWinnerId);
            league.ListCandidates.ForEach(player => book.Count("Positions (0 to 4) of those who had a good week", player.Position));
            league.ListScores.FindAll(score => score.IsPlayed()).ForEach(score => book.Count("Whether the home club wins", score.HomeScore > score.VisitorScore));
            for (int day = 0; day < RegattaYears.DaysOfSeason; day++)
            {
                clock.PassDay();
            }
        }
    });
}
