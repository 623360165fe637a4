/*
 * Plays through the two turning points of a basketball year, the draft and the closing of the
 * season. The draft test picks through a BasketballDraftRoom, reopens it midway, lets its first
 * attempt to finish fail on the disk, and checks that the second books everything. The closing
 * test is refused in a season that is not complete, succeeds once after the champion is known, and
 * is refused again.
 */
namespace Vexa.Game.Tests.Basketball;

public class YearTests
{
    [Fact]
    public async Task The_draft_gives_every_team_its_picks_and_traded_ones_to_their_new_owner()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        while (!season.IsDraftOpen)
        {
            SmallLeague.FinishDay(season);
        }

        BasketballTeam coachTeam = season.ListTeams[0];
        BasketballDraftRoom room = await BasketballDraftRoom.Open(season);
        BasketballTeam giver = (BasketballTeam)room.Order.First(team => team != coachTeam);
        // The coach's team now owns this first-round pick besides its own two, which makes the 3
        // picks expected below.
        giver.FirstPickTeamGivenToId = coachTeam.Id;
        int prospects = room.DraftClass.ListPlayers.Count;
        room.PickByComputer();
        room.SaveScouting();
        // The stored class still contains the prospect who was picked, while the room's own list
        // is one shorter.
        Assert.Equal(prospects, DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!.ListPlayers.Count);
        Assert.Equal(prospects - 1, room.DraftClass.ListPlayers.Count);

        // The program is closed after two picks.
        room.PickByComputer();
        List<(int, int, string, string)> made = [.. room.Picks.Select(Describe)];
        // A new room must rebuild the same two picks, with the same numbers, teams and players.
        room = await BasketballDraftRoom.Open(season);
        Assert.Equal(made, room.Picks.Select(Describe));
        Assert.Equal(prospects - 2, room.DraftClass.ListPlayers.Count);
        static (int, int, string, string) Describe(DraftPick pick) => (pick.Number, pick.Player!.DraftPick, pick.Team.Id, pick.Player.Id);

        // The traded pick may be among the two already made, so the coach's picks are counted from
        // the room instead of starting at 0.
        int coachPicks = room.Picks.Count(pick => pick.Team == coachTeam);
        while (!room.IsOver)
        {
            if (room.IsCoachsTurn)
            {
                coachPicks++;
                Assert.Equal(coachTeam, room.DraftPlayer(room.DraftClass.ListPlayers[0]).Team);
            }
            else
            {
                room.PickByComputer();
            }
        }

        Assert.Equal(3, coachPicks);
        // 16 teams with two rounds make 32 picks, and index 16 is the first of the second round,
        // number 17.
        Assert.Equal(32, room.Picks.Count);
        Assert.Equal(32, room.Picks.Select(pick => pick.Player).Distinct().Count());
        Assert.Equal((17, 2), (room.Picks[16].Player!.DraftPick, room.Picks[16].Player!.DraftRound));

        // A broken disk costs nobody his picks.
        string journal = Path.Combine(SaveManager.BaseSavePath, "Save_") + ".journal";
        // A directory in the place of the journal file makes writing fail, so Finish must report a
        // SaveFileException.
        Directory.CreateDirectory(journal);
        Assert.IsType<SaveFileException>((await room.Finish()).Failure);
        // The season is fetched again after the failure and must not show the draft as done; the
        // same room can then finish once the directory is gone.
        season = BasketballDataContainer.Instance.GetSeason()!;
        Assert.False(season.HasDraftedPlayers);
        Directory.Delete(journal);
        CareerStepResult outcome = await room.Finish();

        Assert.True(outcome.IsDone, outcome.Failure?.ToString());
        Assert.True(season.HasDraftedPlayers);
        Assert.All(season.ListTeams, team => Assert.Null(team.FirstPickTeamGivenToId));
        Assert.Null(DataContainer.Instance.GetDraftClass<BasketballDraftClass>());
        Assert.All(room.Picks, pick => Assert.Contains(pick.Player, season.GetTeamById(pick.Team.Id)!.ListPlayers));
        // The trade history records only the three picks of the coach's team, whereas the
        // universities count all 32.
        Assert.Equal(3, DataContainer.Instance.GetTradeHistory().Count(entry => entry.Type == TransactionHistory.TransactionType.Draft));
        Assert.Equal(32, UniversityEngine.GetInstance().GetListUniversities().Sum(university => university.DraftedPlayers));
    }

    [Fact]
    public async Task A_year_closes_once_and_opens_the_next()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        season.IsCoachReplaced = true;
        Assert.False((await SeasonClosing.Close(season)).Outcome.IsDone);

        // After the refusal the season is fetched again, and the flag is set on that object
        // because it need not be the one from before.
        season = BasketballDataContainer.Instance.GetSeason()!;
        season.IsCoachReplaced = true;
        while (!season.IsSeasonComplete())
        {
            SmallLeague.FinishDay(season);
        }

        // Ages and champion are noted before closing, which makes the players a year older. A
        // player unknown at this point would make the lookup below throw.
        Dictionary<string, int> ages = season.GetAllListPlayers().ToDictionary(player => player.Id, player => player.Age);
        string championId = season.PlayoffsChampionTeamId!;
        ClosedSeason closed = await SeasonClosing.Close(season);

        Assert.True(closed.Outcome.IsDone, closed.Outcome.Failure?.ToString());
        Assert.Equal(championId == season.ListTeams[0].Id, closed.IsChampion);
        Assert.Equal([championId], season.ListTeams.Where(team => team.HasAward(SportsTeam.AwardLeagueChampion)).Select(team => team.Id));
        Assert.True(season.IsOffseason);
        Assert.Single(DataContainer.Instance.GetSeasonHistory<BasketHistory>());
        // The credits equal one season's pay exactly, so the profile must have had none before.
        Assert.Equal((2, StoreCredits.GetPay(closed.IsChampion)), (DataContainer.Instance.GetPlayer()!.SeasonsCount, DataContainer.Instance.GetPlayer()!.StoreCredits));
        Assert.All(season.GetAllListPlayers(), player => Assert.Equal(ages[player.Id] + 1, player.Age));
        Assert.False((await SeasonClosing.Close(season)).Outcome.IsDone);
    }
}
