namespace Vexa.Game.LifeSim;

/// <summary>The coach books the show of his next home game.</summary>
public static class ArenaShows
{
    /// <summary>Those with wishes of their own first, then by price.</summary>
    public static List<StadiumEvent> ListShows() =>
        [.. StadiumEngine.GetInstance().StadiumData.ListEvents.OrderByDescending(show => show.HasAdvancedCustomization).ThenBy(show => show.Price)];

    public static bool IsAffordable(Stadium stadium, StadiumEvent show) => stadium.Money >= show.Price;

    /// <summary>What is asked and answered before a great show signs.</summary>
    public static string Tell(string text, string attraction, SportsTeam coachTeam) => Career.Texts.ReplaceAllProceduralText(
        text.PutName(Stadium.EventNameToken, attraction).PutCoach(BaseProceduralTextEngine.CoachToken, coachTeam),
        '|');

    /// <summary>Books it under the name of its band, film or player. Only one show fits into an evening.</summary>
    /// <param name="stadium">Where it takes place.</param>
    /// <param name="show">From the catalogue.</param>
    /// <param name="attraction">The name.</param>
    /// <param name="audience">For whom it is played, where the show wants to know.</param>
    public static bool Book(Stadium stadium, StadiumEvent show, string attraction, StadiumEvent.Audience? audience = null)
    {
        if (stadium.UpcomingEvent is not null || !stadium.OrganizeEvent(show.Starring(attraction, audience)))
        {
            return false;
        }

        StadiumEngine.GetInstance().StadiumContainer.SaveListStadiumsSync();
        Career.Analytics.OnStadiumMoneySpent(show.Price);
        ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.BookShow);
        return true;
    }
}
