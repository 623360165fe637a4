using Step = Vexa.Game.Core.ShoppingPlayerProfile.FanhoodStep;

namespace Vexa.Game.League;

/// <summary>
/// What a new coach is offered while he finds his way in. Each offer has its day, and waits from then on until he has looked at it.
/// </summary>
public static class FirstOffers
{
    public const int WelcomePoints = 500;

    private static readonly (Step Step, int Day)[] Days =
    [
        (Step.TP_WELCOME, ShoppingPlayerProfile.DayTrainingPointsWelcome),
        (Step.FAN_CLUB_OFFER, ShoppingPlayerProfile.DayFanClub),
        (Step.MP_OFFER, ShoppingPlayerProfile.DayMpMode),
        (Step.STARTER_PACK, ShoppingPlayerProfile.DayStarterPack),
    ];

    /// <summary>The offer that waits now, if any.</summary>
    /// <param name="season">The career's season.</param>
    /// <param name="coach">Only a player's first coach gets offers.</param>
    /// <param name="isPossible">An offer that leads nowhere in this career gives way to the next one.</param>
    public static Step? Find(BasketballSeason season, PlayerProfile coach, Predicate<Step> isPossible)
    {
        if (coach.ShoppingPlayerProfile is not { } progress || season.Mode.FollowsOnePlayer)
        {
            return null;
        }

        bool isLater = coach.SeasonsCount > 1;
        return Days
            .Where(offer => offer.Step >= progress.NextStep && (isLater || (!season.IsPreseason && season.CurrentDay >= offer.Day)) && isPossible(offer.Step))
            .Select(offer => (Step?)offer.Step)
            .FirstOrDefault();
    }

    /// <summary>The coach has looked at the offer, which doesn't return. The welcome brings its points with it.</summary>
    public static void Close(Step step, BasketballTeam team, PlayerProfile coach)
    {
        CareerStep.Do(() =>
        {
            coach.ShoppingPlayerProfile!.NextStep = step + 1;
            if (step == Step.TP_WELCOME)
            {
                team.EarnTrainingPoints(WelcomePoints, "Onboarding");
            }

            Career.Save(withGameDays: false);
        });
    }
}
