/*
 * Runs a made-up sport, TugOfWar, through three whole years to show that the shared season,
 * playoff, offseason and saving code works without knowing the sport. Found opens a career with
 * eight teams; each year then closes days until the season is complete, closes the season, starts
 * the preseason, writes the save and restarts the game. Season is read anew from Career at each
 * use, so the steps after a restart work on the current season and not on an old reference. Check
 * stops the test at the first step that reports a failure.
 */
namespace Vexa.Game.Tests.Sports;

public sealed class AnySportTests
{
    private const int Years = 3;

    private static TugSeason Season => (TugSeason)Career.Season!;

    private static string CoachTeamId => DataContainer.Instance.GetPlayerTeamId()!;

    [Fact]
    public async Task A_new_sport_lives_for_years_on_what_all_share()
    {
        using TestWorld world = new();
        await Found();
        List<string> champions = [];
        for (int year = 1; year <= Years; year++)
        {
            while (!Season.IsSeasonComplete())
            {
                // The first club of the second round has no game in the first one. It must not
                // count as out while it waits.
                Assert.False(Season is { IsInPlayoffs: true, PlayoffsDay: 1 } && Playoffs.IsOut(Season, Season.PlayoffRounds[1].TeamIds[0]), "It waits for its first game.");
                Check(await DayClosing.Close(Season));
            }

            // Two qualifiers play first, their winner joins three waiting clubs to make four, and
            // two reach the final.
            Assert.Equal([2, 4, 2], Season.PlayoffRounds.Select(round => round.TeamIds.Count));
            champions.Add(Season.PlayoffsChampionTeamId!);
            Check((await SeasonClosing.Close(Season)).Outcome);
            Check(await Offseason.StartPreseason(Season));
            // The write has to succeed before the restart, as the following year goes on from
            // there.
            Assert.True(SaveManager.WriteWaiting());
            DataContainer.Instance.RestartGame();
            await Sign(Season.FreeAgents.Players[0]);
            while (Season.IsPreseason)
            {
                Check(await DayClosing.Close(Season));
            }
        }

        // A club's id stands in the list once per title, so a club that won twice must appear
        // twice on both sides; sorting removes the order of years.
        Assert.Equal(champions.Order(), Season.ListTeams.SelectMany(ListTitles).Order());
        Assert.All(Season.ListTeams, team => Assert.InRange(team.ListPlayers.Count, 5, 15));
        // Counts the players of the teams, the free agents and the halls of fame. The number of
        // "JerseyNumber" keys in the JSON must match, so a player written twice or left out shows
        // up.
        int players = Season.Teams.Append(Season.FreeAgents).Sum(team => team.Players.Count) + Season.MapHallOfFame.Values.Sum(hall => hall.Count);
        Assert.Equal(players, JsonConverter.ToJson(Season).Split("\"JerseyNumber\"").Length - 1);
        // Letters and news fail alone, and only the log tells.
        Assert.DoesNotContain("[Error]", TestContext.Current.TestOutputHelper!.Output, StringComparison.Ordinal);
    }

    /// <summary>He takes what the coach offers, and writes him so.</summary>
    private static async Task Sign(SportsPlayer player)
    {
        // The coach's offer only lies in the player's list here; closing the day is what decides
        // on it.
        player.ListOfferedContract.Add(new SportsContract(1, player.GetPlayerPriceForTrade(), false, false, CoachTeamId, 50));
        Check(await DayClosing.Close(Season));
        Assert.NotNull(Season.GetTeamById(CoachTeamId)!.GetPlayerById(player.Id));
        Assert.Contains(Career.Inbox.GetListAllMessages(), letter => letter.TagId == player.Id);
    }

    private static IEnumerable<string> ListTitles(SportsTeam team) =>
        Enumerable.Repeat(team.Id, team.GetAwardsCount(SportsTeam.AwardLeagueChampion));

    private static async Task Found()
    {
        DataContainer container = DataContainer.Instance;
        container.Open(GameType.Basketball);
        container.Sport = new TugOfWar();
        container.AddNewSave();
        TugSeason season = LeagueSetup.CreateSeason<TugSeason>(new SeasonConfig());
        for (int i = 0; i < 8; i++)
        {
            // Alternating i % 2 puts four teams in each conference, and each starts with eight
            // players.
            season.AddNewTeam(new TugTeam { City = "City " + i, Name = "Ropes", Conference = i % 2, TeamMoney = 200 }.Fill(8));
        }

        container.SavePlayer(new PlayerProfile { TeamId = season.ListTeams[0].Id });
        await LeagueSetup.OpenCareer(season, season.ListTeams[0]);
        Career.Save(withGameDays: true);
    }

    private static void Check(CareerStepResult step) => Assert.Null(step.Failure);
}
