namespace Vexa.Game.LifeSim;

/// <summary>The arenas' yearly awards, and what changes in them from one season to the next.</summary>
public sealed partial class StadiumEngine
{
    /// <summary>The best arena of the year in seven matters. Whoever comes first in the list wins a tie.</summary>
    public void GiveAwards(BasketballSeason season, string? coachTeamId)
    {
        if (StadiumContainer.GetListStadiums() is not { Count: > 0 } stadiums)
        {
            return;
        }

        Stadium ballpark = stadiums.MaxBy(stadium => stadium.GetAverageAttendance())!;
        Stadium food = stadiums.MaxBy(stadium => stadium.GetFoodRating())!;
        Stadium shopping = stadiums.MaxBy(stadium => stadium.GetShoppingRating())!;
        Stadium family = stadiums.MaxBy(stadium => stadium.GetFamilyValue())!;
        Stadium jerseys = stadiums.MaxBy(stadium => stadium.GetTotalJerseySales())!;
        Stadium tourists = stadiums.MaxBy(stadium => stadium.GetOverallTouristsValue())!;
        Stadium museum = stadiums.MaxBy(stadium => stadium.GetMuseumValue(stadium.TeamId == coachTeamId))!;

        AddAwardToStadium(season, tourists, Stadium.AWARD_BEST_TOURIST_ATTRACTION);
        AddAwardToStadium(season, museum, Stadium.AWARD_BEST_MUSEUM);
        Career.Inbox.SendStadiumAwardsMessage(Career.Articles.CreateArticleAboutStadiumAwards(
            Career.Feed.GetRandomReporter(), ballpark, food, shopping, family, tourists, jerseys, museum));
        AddAwardToStadium(season, ballpark, Stadium.AWARD_BEST_BALLPARK);
        AddAwardToStadium(season, food, Stadium.AWARD_BEST_FOOD);
        AddAwardToStadium(season, shopping, Stadium.AWARD_BEST_SHOPPING);
        AddAwardToStadium(season, family, Stadium.AWARD_BEST_FAMILY_VALUE);
        AddAwardToStadium(season, jerseys, Stadium.AWARD_MOST_JERSEYS);
        food.Chef?.OnBestFoodStadiumAwardWon();
    }

    public void AddAwardToStadium(BasketballSeason season, Stadium stadium, int award)
    {
        stadium.AddAward(award);
        stadium.AddMoney(StadiumData.AwardsStadiumReward, false);
        if (season.GetTeamById(stadium.TeamId) is not { } team)
        {
            return;
        }

        if (team.id == DataContainer.Instance.GetPlayerTeamId())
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
        StadiumFood.FoodCategory trendy = StadiumFood.DrawCategory();
        StadiumFood.FoodCategory untrendy = StadiumFood.DrawCategory();
        foreach (Stadium stadium in listStadiums)
        {
            bool isCoachs = stadium.TeamId == playerTeamId;
            if (!isCoachs)
            {
                PlanNextYear(stadium);
            }

            stadium.OnSeasonEnded();
            stadium.TrendyFood = trendy;
            stadium.UntrendyFood = untrendy;
            stadium.IsCuisineShowAvailable = false;
            stadium.IsCuisineShowFinished = false;
            LetChefGrowOld(stadium, isCoachs);
        }

        FillEmptyChefsSpot(playerTeamId);
        StadiumContainer.ResetChefChallenge();
    }

    private void PlanNextYear(Stadium stadium)
    {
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
