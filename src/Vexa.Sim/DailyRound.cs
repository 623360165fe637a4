namespace Vexa.Sim;

/// <summary>What every coach does who comes back each day: he takes the gift that waits, plays his match live and takes what it brought.</summary>
internal static class DailyRound
{
    /// <summary>What the first challenges ask a new coach to look at.</summary>
    private static readonly StarterChallenge[] PlacesToSee =
    [
        StarterChallenge.SeeLineup, StarterChallenge.VisitFrontOffice, StarterChallenge.VisitMinorTeam, StarterChallenge.MarkProspect,
        StarterChallenge.SeeAwards, StarterChallenge.ChooseShop, StarterChallenge.ReadHelp,
    ];

    public static async Task Play(BasketballSeason season, BasketballTeam team)
    {
        ChallengesEngine.GetInstance().UpdateChallenges();
        Array.ForEach(PlacesToSee, ChallengesEngine.GetInstance().AccomplishStarterChallenge);
        if (DailyBonus.IsOffered(season))
        {
            DailyBonus.Claim(season, team);
        }

        await LiveMatches.Play(season);
        await WaitingRewards.TakeAll();
    }
}
