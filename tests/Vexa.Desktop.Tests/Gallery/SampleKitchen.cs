namespace Vexa.Desktop.Tests.Gallery;

/// <summary>A chef of the coach's own who is awaited in the studio, and a hall with monuments.</summary>
internal static class SampleKitchen
{
    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public static Stadium Arena => Engine.StadiumContainer.GetStadiumByTeamId(SampleSeason.Coached.id);

    public static INavigationArgs? Hire()
    {
        if (Arena.Chef is null)
        {
            StadiumChef chef = Engine.GetListAvailableChefs()[0];
            (chef.DravenicChefTitles, chef.ChefStars) = (2, 1);
            Engine.RecruitChef(Arena, chef, SampleSeason.Coached.id);
        }

        return null;
    }

    /// <summary>An evening of the contest, which may have begun weeks ago.</summary>
    public static INavigationArgs? AwaitChef()
    {
        Hire();
        (Arena.IsCuisineShowAvailable, Arena.IsCuisineShowFinished) = (true, false);
        Engine.FillEmptyChefsSpot(SampleSeason.Coached.id);
        if (Engine.StadiumContainer.GetChefChallenge() is null)
        {
            StadiumChefChallenge contest = new(Engine.StadiumData.StadiumChefData, Engine.StadiumContainer, Arena);
            Engine.StadiumContainer.SaveChefChallenge(contest);
        }

        return null;
    }
}
