/*
 * Answers the requests about the regatta: the league table, a club's players, training and the
 * weekly vote. The league is computed anew from account.Journey for each request and never changed
 * directly. Train and Vote only add entries to the record's Trainings through Raise, and the next
 * league that is opened takes them into account.
 */
namespace Vexa.Game.Studio;

/// <summary>Keeps the regatta, and takes what players spend on it.</summary>
internal sealed class JourneyDesk : StudioDesk
{
    private const string League = "journey";

    public override IReadOnlyList<string> Paths => [League];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        if (request.Path == League)
        {
            // FillPurse runs on each look at the league. The |= keeps a mark that something else
            // has already set.
            account.HasToBeStored |= account.Journey.FillPurse();
            return JourneyLeague.Describe(account.Journey);
        }

        JourneyLeague league = JourneyLeague.Open(account.Journey);
        // The fixed paths have to come before the prefix, which would otherwise take "train" for
        // the id of a club.
        return request.Path switch
        {
            "journey/train" => Train(request, account.Journey, league),
            "journey/vote/week" => Vote(request, account.Journey, league),
            _ when request.Path.StartsWith(League + "/", StringComparison.Ordinal) =>
                new JourneyTeamResponse { Success = true, ListPlayers = league.FindRoster(request.GetRest(League + "/")) ?? throw Unknown() },
            _ => throw Unknown(),
        };
    }

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) =>
        (user.JourneyCurrency, user.JourneyHasVotedThisWeek) = (account.Journey.GetCoins(), account.Journey.HasVoted);

    private static MpApiResponse Train(StudioRequest request, JourneyRecord record, JourneyLeague league)
    {
        int rating = request.GetInt("ratingIndex");
        // FindPlayer returns him with all his training so far, today's included, so the price
        // below rises with what was already bought.
        if (rating is < 0 or >= JourneyPlayer.RatingsCount || league.FindPlayer(request["playerId"]) is not { } player)
        {
            throw Unknown();
        }

        // No price for his present rating means that it can't be raised further.
        int price = JourneyPricingUpdate.Find(GameAssets.Get<JourneyClubs>().ListPrices, player.GetRating(rating)) ?? throw new StudioRefusal("studio_refused_journey_best");
        // Comes after all other checks, because Pay may take the coins.
        if (request.IsSet("isUsingJourneyCurrency") ? !record.Pay(price) : request.GetInt("trainingPoints") < price)
        {
            throw new StudioRefusal("studio_refused_journey_price");
        }

        Raise(record, player, rating);
        return new MpApiResponse { Success = true, Points = price };
    }

    /// <summary>Whoever is chosen gets better at everything.</summary>
    private static MpApiResponse Vote(StudioRequest request, JourneyRecord record, JourneyLeague league)
    {
        if (league.FindPlayer(request["playerId"]) is not { } player)
        {
            throw Unknown();
        }

        // Tested before Vote is called, as is the player above, so a refusal doesn't use up the
        // vote.
        if (record.HasVoted)
        {
            throw new StudioRefusal("studio_refused_journey_voted");
        }

        record.Vote();
        // Goes round all ratings twice, so each one rises by 2.
        for (int i = 0; i < JourneyPlayer.RatingsCount * 2; i++)
        {
            Raise(record, player, i % JourneyPlayer.RatingsCount);
        }

        return new MpApiResponse { Success = true };
    }

    /// <summary>
    /// Each entry is worth one point in one rating. Games count it from the day after, since they
    /// look for trainings with an earlier day, while rosters show it at once. It also lengthens the
    /// player's stay in JourneyCrew.
    /// </summary>
    private static void Raise(JourneyRecord record, JourneyPlayer player, int rating) =>
        record.Trainings.Add(new JourneyTraining { PlayerId = player.PlayerId, Rating = rating, Day = StudioClock.Today });
}
