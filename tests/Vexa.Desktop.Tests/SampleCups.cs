/*
 * Puts the sample season into a cup preseason, using reflection and the shared WorldCupEngine.
 * Both entry methods first let Announce drop the old cup and set the countdowns, and on day 0
 * nothing more happens. On a later day they open a cup, enter the coach's team and have Play run
 * it up to a chosen step.
 */
namespace Vexa.Desktop.Tests;

/// <summary>A preseason in which a cup is held. On a career's first day the coach is invited; later he is in the middle of it.</summary>
internal static class SampleCups
{
    private static BasketballSeason Current => BasketballDataContainer.Instance.GetSeason()!;

    public static INavigationArgs? BringNations()
    {
        Announce(nameof(Season.SeasonsBeforeWorldCup));
        if (Current.CurrentDay > 0)
        {
            List<TeamColor> countries = JsonConverter.FromResFile<List<TeamColor>>("Data/world_cup_countries");
            RealBasketWorldCup cup = WorldCupEngine.GetInstance().OpenWorldCup<RealBasketWorldCup>(Current);
            cup.AddCoachTeam(new BasketballTeam("United States", "", countries.Find(country => country.Name == "United States")!.Code), countries, isSkipping: false);
            cup.OnPlayersPicked(Current, []);
            Play(cup, WorldCupStep.CHAMPIONSHIP, 3);
        }

        return null;
    }

    public static INavigationArgs? BringAlumni()
    {
        Announce(nameof(Season.SeasonsBeforeAlumniCup));
        if (Current.CurrentDay > 0)
        {
            BasketAlumniCup cup;
            // A cup can go on without the coach's team, which is entry 0, so whole new cups are
            // played until one has it in the finale's playoffs.
            do
            {
                cup = WorldCupEngine.GetInstance().OpenWorldCup<BasketAlumniCup>(Current);
                cup.AcceptToCoachTeam(0);
                Play(cup, WorldCupStep.FINALE, 0);
            }
            while (!cup.ListFinalePlayoffs.Contains(cup.ListTeams[0].Id));
        }

        return null;
    }

    private static void Announce(string cup)
    {
        WorldCupEngine.GetInstance().DeleteWorldCup();
        Set(nameof(Season.IsPreseason), true);
        Set(nameof(Season.SeasonsBeforeWorldCup), 2);
        // Must come last: for the world cup this 0 replaces the 2 set just above, while for the
        // alumni cup the world cup stays at 2.
        Set(cup, 0);
    }

    private static void Play(BasketWorldCup cup, WorldCupStep step, int day)
    {
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        // Stops only when both the step and the day are reached. With 0 as the day, the step alone
        // decides.
        while (cup.CurrentStep != step || cup.CurrentChampionshipDay < day)
        {
            cup.PlayDay(Current);
        }
    }

    /// <summary>Several years have passed.</summary>
    private static void Set(string property, object value) => typeof(Season).GetProperty(property)!.SetValue(Current, value);
}
