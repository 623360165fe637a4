/*
 * Hands out the yearly awards and carries the arenas over into the next season. GiveAwards rates
 * the arenas, has an article about the winners written and mailed, and passes each winner to
 * AddAwardToStadium, which rewards the arena and its team. OnSeasonEnded walks through the arenas
 * it is given: a club led by the computer plans first, then the books close, then the chef ages.
 */
namespace Vexa.Game.LifeSim;

/// <summary>The arenas' yearly awards, and what changes in them from one season to the next.</summary>
public sealed partial class StadiumEngine
{
    /// <summary>The best arena of the year in seven matters. The coach's wins a tie, and nobody wins with nothing.</summary>
    public void GiveAwards(Season season, string? coachTeamId)
    {
        // FindBest relies on this check, since MaxBy throws when it gets an empty list of value
        // tuples.
        if (StadiumContainer.GetListStadiums() is not { Count: > 0 } listStadiums)
        {
            return;
        }

        // This order decides ties: true sorts before false, and MaxBy keeps the first of equals.
        // If a rival and the coach both rate 3, the coach's arena stands first and wins; if the
        // best rating is 0, FindBest gives null.
        List<Stadium> stadiums = [.. listStadiums.OrderByDescending(stadium => stadium.TeamId == coachTeamId)];
        Stadium? fullest = FindBest(stadium => stadium.GetAverageAttendance());
        Stadium? food = FindBest(stadium => stadium.GetFoodRating());
        Stadium? shopping = FindBest(stadium => stadium.GetShoppingRating());
        Stadium? family = FindBest(stadium => stadium.GetFamilyValue());
        Stadium? jerseys = FindBest(stadium => stadium.GetTotalJerseySales());
        Stadium? tourists = FindBest(stadium => stadium.GetOverallTouristsValue());
        Stadium? museum = FindBest(stadium => stadium.GetMuseumValue(stadium.TeamId == coachTeamId));

        AddAwardToStadium(season, tourists, Stadium.AwardBestTouristAttraction);
        AddAwardToStadium(season, museum, Stadium.AwardBestMuseum);
        Career.Inbox.SendStadiumAwardsMessage(Career.Articles.CreateArticleAboutStadiumAwards(
            Career.Feed.GetRandomReporter(), fullest, food, shopping, family, tourists, jerseys, museum));
        AddAwardToStadium(season, fullest, Stadium.AwardBestArena);
        AddAwardToStadium(season, food, Stadium.AwardBestFood);
        AddAwardToStadium(season, shopping, Stadium.AwardBestShopping);
        AddAwardToStadium(season, family, Stadium.AwardBestFamilyValue);
        AddAwardToStadium(season, jerseys, Stadium.AwardMostJerseys);
        food?.Chef?.OnBestFoodStadiumAwardWon();

        Stadium? FindBest(Func<Stadium, double> rate) =>
            stadiums.ConvertAll(stadium => (Stadium: stadium, Value: rate(stadium))).MaxBy(rated => rated.Value) is { Value: > 0 } best ? best.Stadium : null;
    }

    /// <summary>
    /// Without a winner nothing happens. The arena gets its award and money even if the season
    /// doesn't know its team; only the training points need the team.
    /// </summary>
    public void AddAwardToStadium(Season season, Stadium? winner, int award)
    {
        if (winner is not { } stadium)
        {
            return;
        }

        stadium.AddAward(award);
        stadium.AddMoney(StadiumData.AwardsStadiumReward, false);
        if (season.GetTeamById<SportsTeam>(stadium.TeamId) is not { } team)
        {
            return;
        }

        if (team.Id == DataContainer.Instance.GetPlayerTeamId())
        {
            team.EarnTrainingPoints(StadiumData.AwardsTpReward, "stadium_award");
        }
        else
        {
            team.AddTrainingPoints(StadiumData.AwardsTpReward);
        }
    }

    /// <summary>Every arena closes its books, and the league's taste changes. Clubs led by the computer invest, chefs grow old.</summary>
    public void OnSeasonEnded(List<Stadium> listStadiums, string? playerTeamId)
    {
        // Drawn once, ahead of the loop, so that the arenas share the same fashion.
        StadiumFood.FoodCategory trendy = StadiumFood.DrawCategory();
        StadiumFood.FoodCategory untrendy = StadiumFood.DrawCategory();
        foreach (Stadium stadium in listStadiums)
        {
            bool isCoachs = stadium.TeamId == playerTeamId;
            if (!isCoachs)
            {
                // Planning looks at the average attendance, so it has to run before the arena
                // closes its season.
                PlanNextYear(stadium);
            }

            stadium.OnSeasonEnded();
            stadium.TrendyFood = trendy;
            stadium.UntrendyFood = untrendy;
            stadium.IsCuisineShowAvailable = false;
            stadium.IsCuisineShowFinished = false;
            LetChefGrowOld(stadium, isCoachs);
        }

        // This waits for the end of the loop, so that places left by chefs who have just retired
        // are open too.
        FillEmptyChefsSpot(playerTeamId);
        StadiumContainer.ResetChefChallenge();
    }

    private void PlanNextYear(Stadium stadium)
    {
        // With room for 20,000, an average of 9,999 brings new strategies, while exactly 10,000
        // counts as well attended and may lead to an extension. The menu is reorganized either
        // way.
        if (stadium.GetAverageAttendance() < stadium.GetMaxAttendance() / 2)
        {
            stadium.InitStrategies();
        }
        else
        {
            ExtendIfRich(stadium);
        }

        ReorganizeStadiumMenu(stadium);
    }

    private static void LetChefGrowOld(Stadium stadium, bool isCoachs)
    {
        if (stadium.Chef is not { } chef)
        {
            return;
        }

        // The chef ages first, so ShouldRetire judges him with the finished season counted. Only
        // the coach gets a letter about it.
        chef.OnSeasonEnded();
        if (!chef.ShouldRetire())
        {
            return;
        }

        if (isCoachs)
        {
            Career.Inbox.SendChefRetiringMessage(chef);
        }

        stadium.RetireChef();
    }
}
