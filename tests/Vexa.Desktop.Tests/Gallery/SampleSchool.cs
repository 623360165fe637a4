/*
 * Creates a high school season and plays its first thirteen games. Visit and Invite both lead to
 * Play, which does nothing when a season exists. Visit holds back on day 0, while Invite plays
 * even then.
 */
namespace Vexa.Desktop.Tests.Gallery;

/// <summary>A high school in the middle of its year.</summary>
public static class SampleSchool
{
    private const int GamesPlayed = 13;

    private static HighSchoolEngine Engine => HighSchoolEngine.GetInstance();

    /// <summary>On the career's first day nobody coaches it yet.</summary>
    public static INavigationArgs? Visit() => BasketballDataContainer.Instance.GetSeason()!.CurrentDay == 0 ? null : Play();

    public static INavigationArgs? Play()
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        if (Engine.GetSeason() is null)
        {
            Engine.CreateSeason(season, SampleSeason.Coached);
            Engine.SetBudget(new HighSchoolBudget(1, 1, 2, 1));
            Engine.HireFreeAgent(Engine.GetSeason()!.ListFreeAgents[0]);
            for (int game = 0; game < GamesPlayed; game++)
            {
                // Runs the game on a pool thread and blocks until it is over, so games stay in
                // order and do not need the waiting thread to continue. A failure surfaces here as
                // an AggregateException.
                Task.Run(() => Engine.PlayNextGame(season)).Wait();
            }
        }

        return null;
    }

    public static INavigationArgs? Invite()
    {
        Play();
        return new LineupArgs { IsFreeAgents = true };
    }
}
