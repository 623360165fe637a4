/*
 * Checks which matters CoachsDesk.GetItems puts before the coach, and when they go away again.
 * Each test shapes the team through its contracts, roster, money or points, asks for the items,
 * changes that one condition and asks again. Items are compared whole where their number counts,
 * and by their Matter where it doesn't.
 */
using Matter = Vexa.Game.Basketball.CoachsDesk.Matter;

namespace Vexa.Game.Tests.Basketball;

public sealed class CoachsDeskTests
{
    [Fact]
    public void Matters_wait_on_the_desk_while_they_can_be_decided()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        // One remaining year makes this a contract that ends with the season, which gives
        // EndingContracts something to report.
        team.ListPlayers[0].CurrentContract = new SportsContract(1, 5, false, false);
        DataContainer.Instance.SaveDraftClass(new BasketballDraftClass());
        ScoutingEngine.GetInstance().GetDraftScouts().LeaderScout = new DraftScout();
        // Each matter gets a list, even one that never comes up, so the loop can add days without
        // looking for the key first.
        Dictionary<Matter, List<int>> days = Enum.GetValues<Matter>().ToDictionary(matter => matter, _ => new List<int>());
        while (season.CurrentDay <= season.DraftDay)
        {
            // The items are read before the day is finished, so each is booked under the day on
            // which the coach would see it.
            CoachsDesk.GetItems(season, team).ForEach(item => days[item.What].Add(season.CurrentDay));
            SmallLeague.FinishDay(season);
        }

        Assert.Equal([40, 41], days[Matter.AllStarDays]);
        Assert.NotNull(Career.Articles.GetArticleById(BasketballArticlesEngine.AllStarGameId));
        Assert.Equal([41, 42, 43, 44], days[Matter.TradeDeadline]);
        Assert.Equal(Enumerable.Range(BasketGameConsts.DraftOpeningDay, 40), days[Matter.IdleScouts]);
        Assert.Equal(50, days[Matter.EndingContracts][0]);

        // An offer from his own club settles a player's case. All players get one, so no other
        // contract can keep the matter on the desk.
        team.ListPlayers.ForEach(player => player.ListOfferedContract.Add(new SportsContract(2, 6, false, false) { TeamId = team.Id }));

        Assert.DoesNotContain(CoachsDesk.GetItems(season, team), item => item.What == Matter.EndingContracts);
    }

    [Fact]
    public void Whoever_began_with_rookies_nobody_wanted_is_sent_to_the_free_agents_while_he_can_pay_one()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        season.GetFreeAgentsTeam().ListPlayers.Add(season.ListTeams[1].ListPlayers[0]);
        team.ListPlayers.RemoveRange(6, team.ListPlayers.Count - 6);
        team.FillEmptyPlayerSpots(["Nobody"], isCollegeMode: false);
        team.TeamMoney = team.CurrentPayroll + 100;
        Assert.Contains(new CoachsDesk.Item(Matter.StandIns, 4), CoachsDesk.GetItems(season, team));

        team.TeamMoney = team.CurrentPayroll;
        Assert.DoesNotContain(CoachsDesk.GetItems(season, team), item => item.What == Matter.StandIns);
    }

    [Fact]
    public void Free_chairs_are_no_matter_for_a_coach_who_could_pay_nobody()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        int cheapest = StaffOffice.GetCandidates().Min(coach => coach.GetPrice());
        // Brings the balance to one point below the cheapest candidate, whatever it was before:
        // with a price of 50 and 20 points it adds 29 and ends at 49. The single point added later
        // is then enough.
        team.AddTrainingPoints(cheapest - 1 - team.TrainingPoints);
        Assert.DoesNotContain(CoachsDesk.GetItems(season, team), item => item.What == Matter.FreeChairs);

        team.AddTrainingPoints(1);
        Assert.Contains(CoachsDesk.GetItems(season, team), item => item.What == Matter.FreeChairs);
    }

    [Fact]
    public void A_badge_is_announced_when_its_points_are_near_and_when_they_are_there()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, AreSkillsForcedEnabled = true });
        BasketballTeam team = season.ListTeams[0];
        team.AddSkillPoints(60);

        // The item carries the points still missing: 60 of 100 are there, so 40 are left.
        Assert.Contains(new CoachsDesk.Item(Matter.SkillAlmostEarned, 40), CoachsDesk.GetItems(season, team));

        team.AddSkillPoints(40);
        List<CoachsDesk.Item> items = CoachsDesk.GetItems(season, team);

        Assert.Contains(items, item => item.What == Matter.SkillToLearn);
        Assert.DoesNotContain(items, item => item.What == Matter.SkillAlmostEarned);
    }
}
