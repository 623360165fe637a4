/*
 * Covers a university's year and the coach who runs one. GenerateUniversitiesRanking closes a
 * year: it turns ranking points into places, moves universities between the leagues and changes
 * the reputation of the coach's own. CoachTakesOwnership or JoinMyUniversityInCollegeMode must
 * come before anything that reads GetMyUniversityData or GetMyUniversity. Budgets go through
 * DecideBudget, which may overrule the coach. The state lives in the UniversityEngine instance,
 * which the tests reach through one property.
 */
using Vexa.Game.Tests.League;

namespace Vexa.Game.Tests.CareerModes;

public sealed class UniversityYearTests
{
    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    [Fact]
    public void A_year_moves_two_universities_each_way_and_sends_their_coaches_home()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        // The places are taken before the year ends, so an index here still means the old place
        // afterwards: 0 to 9 are the first league.
        List<UniversityData> before = Engine.GetRankedListUniversities();
        before[8].AddRankingPoints(-50);
        before[9].AddRankingPoints(-60);
        before[9].Friendship = 5;
        before[15].AddRankingPoints(500);
        before[19].AddRankingPoints(400);
        // The name is kept as text, because the year gives this same object another coach.
        string coach = before[9].CoachName;
        (world.Inbox, List<string> letters) = ListeningInbox.Create();

        // The list has one name, so a newly appointed coach can be recognised by it.
        Engine.GenerateUniversitiesRanking(team, ["Ostrander"], isMyPlayerMode: false);

        // Without the eight who stayed, the first league must hold just the two climbers; places 8
        // and 9 went down.
        Assert.Equal([before[15], before[19]], Engine.GetListUniversities().Where(university => university.IsInFirstLeague).Except(before.Take(8)));
        Assert.Equal(("Ostrander", 0), (before[9].CoachName, before[9].Friendship));
        Assert.NotEqual(coach, before[9].CoachName);
        // The order counts too: the letter about the fired friend comes before the one about the
        // ranking.
        Assert.Equal([nameof(IPostmanEngine.SendUniversityBestFriendFiredMessage), nameof(IPostmanEngine.SendUniversityRankingMessages)], letters);
        // Points are worth one year; if any were left over, they would count again in the next.
        Assert.All(Engine.GetListUniversities(), university => Assert.Equal(0, university.RankingPoints));
    }

    [Fact]
    public void A_year_is_measured_against_the_end_of_the_last_one_whatever_the_draft_said_between()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        // This first year sets the places against which the next is measured.
        Engine.GenerateUniversitiesRanking(team, ["Ostrander"], isMyPlayerMode: false);
        UniversityData university = Engine.GetRankedListUniversities()[5];
        Engine.CoachTakesOwnership(university.Id);

        university.AddRankingPoints(90);
        // The draft comes between the points and the end of the year. It must not become the new
        // starting point, or the climb made with the 90 points would no longer count.
        Engine.OnDraftEnded();
        Engine.GenerateUniversitiesRanking(team, ["Ostrander"], isMyPlayerMode: false);

        Assert.Equal(6, Engine.GetMyUniversityData()!.Reputation);
        // Once the year is closed both rankings agree, which gives the next one its starting
        // point.
        Assert.Equal(university.Ranking, university.LastYearRanking);
    }

    [Fact]
    public void A_university_is_blamed_for_going_down_and_praised_for_coming_back()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        Engine.GenerateUniversitiesRanking(team, ["Ostrander"], isMyPlayerMode: false);
        List<UniversityData> ranked = Engine.GetRankedListUniversities();
        UniversityData university = ranked[9];
        Engine.CoachTakesOwnership(university.Id);

        // It leaves one behind, which doesn't save it.
        ranked[8].AddRankingPoints(-10);
        Engine.GenerateUniversitiesRanking(team, ["Ostrander"], isMyPlayerMode: false);
        // With two going down, ninth place of ten isn't enough, and the reputation falls to 4.
        Assert.Equal((false, 4), (university.IsInFirstLeague, Engine.GetMyUniversityData()!.Reputation));

        // The points went back to zero with the last year, so 10 are enough to lead the second
        // league and return, which lifts the reputation from 4 to 5.
        university.AddRankingPoints(10);
        Engine.GenerateUniversitiesRanking(team, ["Ostrander"], isMyPlayerMode: false);
        Assert.Equal((true, 5), (university.IsInFirstLeague, Engine.GetMyUniversityData()!.Reputation));
    }

    /// <summary>
    /// Below 100 wins even three titles don't help. With 100, ranking 12 asks for no title, ranking
    /// 6 for one and ranking 5 for two. The rows stand on both sides of each limit.
    /// </summary>
    [Theory]
    [InlineData(99, 3, 12, false)]
    [InlineData(100, 0, 12, true)]
    [InlineData(100, 0, 6, false)]
    [InlineData(100, 1, 6, true)]
    [InlineData(100, 1, 5, false)]
    [InlineData(100, 2, 5, true)]
    public void The_better_a_university_is_the_more_its_coach_must_have_won(int wins, int titles, int ranking, bool isWelcome)
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        team.OverallWins = wins;
        for (int i = 0; i < titles; i++)
        {
            team.AddAwardTitle(SportsTeam.AwardLeagueChampion);
        }

        UniversityData university = new(3, "Ostrander", ranking, ranking < 10);
        Assert.Equal(isWelcome, Engine.CanTakeOwnership(university, team));
        // Whoever has left a university isn't welcome at this one any more, be it the one he left
        // (id 3) or another (id 4). The rows that were welcome above turn to false here.
        foreach (int id in new[] { university.Id, university.Id + 1 })
        {
            Engine.CoachTakesOwnership(id);
            Engine.LeaveMyUniversity();
            Assert.False(Engine.CanTakeOwnership(university, team));
        }
    }

    /// <summary>
    /// Seattle leads to university 12, while a city that has none falls back to 0.
    /// </summary>
    [Theory]
    [InlineData("Seattle", 12)]
    [InlineData("Nowhere", 0)]
    public void A_college_coach_runs_the_university_of_his_team(string city, int id)
    {
        using TestWorld world = new(seed: 1);
        Engine.JoinMyUniversityInCollegeMode(new BasketballTeam(city, "Puget Tech", "#0A8F8F") { CoachName = "Dana Whitlock" });

        UniversityData university = Engine.GetMyUniversity()!;
        // The university takes city and team name together as its new name, and of the coach's
        // name it keeps the last part.
        Assert.Equal((id, $"{city} Puget Tech", "Whitlock"), (university.Id, university.OverrideName, university.CoachName));
    }

    [Fact]
    public void What_a_college_team_does_stands_on_its_universitys_page()
    {
        using TestWorld world = new(seed: 1);
        SmallLeague.Found(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });
        Engine.JoinMyUniversityInCollegeMode(new BasketballTeam("Seattle", "Puget Tech", "#0A8F8F"));

        Engine.OnCollegeSeasonFinished(ranking: 2, madePlayoffs: true, isChampion: true);
        Engine.OnCollegeSeasonFinished(ranking: 4, madePlayoffs: true, isChampion: false);

        UniversityData university = Engine.GetMyUniversity()!;
        // One title from two seasons, and the place follows the later one: ranking counts from 0,
        // so 4 is fifth place.
        Assert.Equal((1, 0, 5), (university.ChampionTitles, university.CoachYearAtUniversity, Engine.GetPlace(university)));
    }

    [Fact]
    public void A_coach_with_a_bad_name_is_overruled_but_no_point_gets_lost()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        Engine.CoachTakesOwnership(12);
        for (int student = 0; student < 6; student++)
        {
            Engine.RetirePlayerInCollegeMode();
        }

        // Six departures in a row bring the reputation down to 1, the bad name that lets the coach
        // be overruled.
        Assert.Equal(1, Engine.GetMyUniversityData()!.Reputation);
        // The work happens in the condition: the same budget is handed in until the answer is that
        // it was overruled.
        while (!Engine.DecideBudget(team, new UniversityBudget(1, 0, 0, 5), [], []).IsOverruled)
        {
        }

        // He asked for 1 in marketing and 5 in facilities and gets 5 and 1, which is still 6 in
        // all.
        Assert.Equal((5, 1), (Engine.GetMyUniversityData()!.BudgetMarketing, Engine.GetMyUniversityData()!.BudgetFacilities));
    }

    [Fact]
    public void Ten_years_at_a_university_build_something_and_different_choices_lead_to_different_places()
    {
        (int Built, int Marketing) builder = Run(points => new UniversityBudget(1, 0, 0, points - 1), buys: true);
        (int Built, int Marketing) talker = Run(points => new UniversityBudget(points, 0, 0, 0), buys: false);

        // At most one building is bought a year, so ten years can't give more than ten; the lower
        // limit makes sure that saving up pays.
        Assert.InRange(builder.Built, 3, 12);
        Assert.Equal(0, talker.Built);
        Assert.True(talker.Marketing > builder.Marketing);

        // Plays ten years in a world of its own with the same seed, so that the two runs differ by
        // their choices. The split is a function because the points to spend are known only when
        // the year comes.
        static (int Built, int Marketing) Run(Func<int, UniversityBudget> split, bool buys)
        {
            using TestWorld world = new(seed: 4);
            BasketballTeam team = SmallLeague.Found().ListTeams[0];
            Engine.CoachTakesOwnership(12);
            MyUniversityData mine = Engine.GetMyUniversityData()!;
            int marketing = 0;
            for (int year = 0; year < 10; year++)
            {
                mine.IncreaseReputation(5);
                // Takes the first building that the points can pay for, or none, in which case
                // they are left for later years.
                List<MyUniversityBuilding> affordable = buys
                    ? [.. mine.GetAvailableFacilities(Engine.GetMyUniversity()!, Engine.UniversityMetadatas).Where(building => building.Price <= mine.FacilityPoints).Take(1)]
                    : [];
                Assert.False(Engine.DecideBudget(team, split(mine.CollegePoints), [], affordable).IsFired);
                // Read between the decision and the end of the season; the last year's value is
                // the one returned.
                marketing = mine.BudgetMarketing;
                mine.OnSeasonEnd(Engine.GetMyUniversity()!, false, 10);
            }

            return (mine.ListBuiltFacilities.Count, marketing);
        }
    }
}
