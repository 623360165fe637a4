/*
 * Checks, over several simulated leagues, that what the game tells the coach about trades agrees
 * with how the clubs answer. Ask founds each league, plays a year of it for even seeds, and puts a
 * TradeDesk on its season and team. Four checks then put players on the table, ask the club for
 * its answer, and note in the book whether the quoted sentence held. The book is shared by all
 * leagues and is the only result.
 */
namespace Vexa.Sim.Promises;

/// <summary>What the other clubs and the coach's own staff say of a trade while it is put together.</summary>
public static class TradePromises
{
    private const int Leagues = 8;
    private const int ProposalsPerLeague = 100000;

    /// <summary>
    /// These are draws, not different clubs: DrawClub keeps no memory, so a club can come up twice
    /// and its players are then noted twice.
    /// </summary>
    private const int ClubsPerLeague = 30;

    /// <summary>For weaker ones nobody needs help.</summary>
    private const int LeastWanted = 80;

    private const string OnBlock = "\"On their trade block: an equal rating is enough\"";
    private const string OffBlock = "\"A slightly higher one is enough\": of the others, nobody comes for an equal one";

    public static async Task Ask(PromiseBook book)
    {
        await SideBySide.Live(Leagues, async seed =>
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null);
            // Even seeds are checked a year later than odd ones, so first and second years can
            // both be covered.
            if (seed % 2 == 0)
            {
                // Picks are worth something from the second year on.
                await career.PlayYear();
            }

            // Career.Season and Career.Team are static, so they are read inside Use, after the
            // last await. This lambda can't await, which is why AskAround blocks on its search.
            career.Use(() =>
            {
                BasketballSeason season = (BasketballSeason)Career.Season!;
                season.IsCoachReplaced = false;
                TradeDesk desk = new(season, (BasketballTeam)Career.Team);
                for (int i = 0; i < ProposalsPerLeague; i++)
                {
                    AskForMoreAndLess(book, desk);
                }

                // Players whom the search would refuse are left out, because AskAround compares
                // its own finding with that search.
                foreach (BasketballPlayer player in desk.Team.ListPlayers.Where(player => BasketballTrader.GetSearchRefusal(player, season) is null))
                {
                    AskAround(book, desk, player);
                }

                for (int i = 0; i < ClubsPerLeague; i++)
                {
                    BasketballTeam club = desk.DrawClub();
                    AskForHelp(book, desk, club);
                    AskForDispensable(book, desk, club);
                }
            });
        });
    }

    /// <summary>Giving more, or asking for less, never makes a club less interested.</summary>
    private static void AskForMoreAndLess(PromiseBook book, TradeDesk desk)
    {
        TradeTalks talks = desk.DrawProposal();
        TradeAnswer first = talks.Ask();
        // Without interest, or with a reason for refusing, there is no starting point to compare
        // with, so the proposal is dropped.
        if (first.Interest == 0 || first.Reason is not null)
        {
            return;
        }

        if (talks.Own.HasRoom)
        {
            BasketballPlayer extra = desk.DrawOwn(talks.Own.Players);
            talks.Own.Players.Add(extra);
            Compare("\"Almost. Add a little\": a player more never lowers the interest", talks.Ask());
            // Taken back, so that the next comparison again differs from the first proposal by one
            // change only.
            talks.Remove(extra);
        }

        // Null means that the pick was added; any other answer leaves nothing to compare.
        if (talks.AddPick(talks.Own, 1) is null)
        {
            Compare("\"Almost. Add a little\": a pick more never lowers the interest", talks.Ask());
            // Clearing them all undoes just this one, since a drawn proposal holds players only.
            talks.Own.Picks.Clear();
        }

        // Comes last because it isn't undone. It needs two players, so that one is still asked for
        // afterwards.
        if (talks.Partner.Players.Count > 1)
        {
            talks.Remove(talks.Partner.Players.Sample()!);
            Compare("\"I see what you get\": asking for less never lowers the interest", talks.Ask());
        }

        void Compare(string sentence, TradeAnswer then)
        {
            if (then.Mood > TradeAnswer.Step.Impossible && then.Reason is null)
            {
                // The single | binds tighter than &&: interest mustn't fall, and a yes mustn't
                // turn into a no. From 60 and agreed to 70 and not agreed breaks the promise,
                // although the interest rose.
                book.Note(sentence, then.Interest >= first.Interest && then.IsAgreed | !first.IsAgreed);
            }
        }
    }

    /// <summary>"Make it work" finds an offer that holds, and if it finds none, there is none.</summary>
    private static void AskForHelp(PromiseBook book, TradeDesk desk, BasketballTeam club)
    {
        foreach (BasketballPlayer wanted in club.ListPlayers)
        {
            TradeTalks talks = new(desk.Season, desk.Team);
            talks.ChangePartner(club);
            // The rating is looked at first, so Pick isn't called for weaker players; an answer
            // other than null means that this one can't be asked for.
            if (wanted.GetPlayerRating() < LeastWanted || talks.Pick(club.Id, wanted.Id) is not null)
            {
                continue;
            }

            string who = wanted.GetPlayerRating() >= 90 ? "rated 90 or more" : wanted.GetPlayerRating() > 85 ? "rated 86 to 89" : "rated 80 to 85";
            if (talks.FindCompletion() is { } offer)
            {
                talks.Complete(offer);
                book.Note($"\"Make it work\", for a player {who}: the offer that it finds holds", talks.Ask().IsAgreed);
            }
            else
            {
                // CanBeHad empties the coach's side and tries each tradable player alone and each
                // pair, so a single agreed offer among these breaks the sentence.
                book.Note($"\"Whoever your staff adds to your offer, it won't work\": a player {who}", !desk.CanBeHad(talks));
            }
        }
    }

    /// <summary>Who is on the trade block comes for somebody with the same rating.</summary>
    private static void AskForDispensable(PromiseBook book, TradeDesk desk, BasketballTeam club)
    {
        TradeTalks talks = new(desk.Season, desk.Team);
        talks.ChangePartner(club);
        foreach (BasketballPlayer player in club.ListPlayers.Where(ClubTrader.CanBeTraded))
        {
            bool isOnBlock = talks.ListTradeBlock().Contains(player);
            foreach (BasketballPlayer equal in desk.Team.ListPlayers.Where(own => own.GetPlayerRating() == player.GetPlayerRating() && ClubTrader.CanBeTraded(own)))
            {
                // The same talks serve all pairs, so the players of the pair before have to go
                // first.
                talks.StartOver();
                talks.Own.Players.Add(equal);
                talks.Partner.Players.Add(player);
                if (talks.Ask() is { Mood: > TradeAnswer.Step.Impossible, Reason: null } answer)
                {
                    // On the block an equal rating must be enough, off it it must not. With 82 for
                    // 82, a yes keeps the first sentence and breaks the second.
                    book.Note(isOnBlock ? OnBlock : OffBlock, answer.IsAgreed == isOnBlock);
                }
            }
        }
    }

    /// <summary>"What would others give up?": the first idea holds, and nobody better can be had for this player alone.</summary>
    private static void AskAround(PromiseBook book, TradeDesk desk, BasketballPlayer player)
    {
        // The highest rating that any other club gives for him one for one; it stays 0 if all
        // refuse.
        int best = 0;
        foreach (BasketballTeam club in desk.Season.ListTeams.Where(club => club != desk.Team))
        {
            TradeTalks talks = new(desk.Season, desk.Team);
            talks.ChangePartner(club);
            talks.Own.Players.Add(player);
            foreach (BasketballPlayer wanted in club.ListPlayers.Where(ClubTrader.CanBeTraded))
            {
                talks.Partner.Players.Clear();
                talks.Partner.Players.Add(wanted);
                best = talks.Ask().IsAgreed ? Math.Max(best, wanted.GetPlayerRating()) : best;
            }
        }

        List<BasketballPlayer> ideas = BasketballTrader.TradeAroundGivenPlayer(desk.Season.GetSeasonConfig(), desk.Team, player, desk.Season, 1).GetAwaiter().GetResult();
        // Without ideas the rating is 0, which matches a best of 0 when nobody agreed. Otherwise
        // the two must be equal: with a best of 84, a first idea rated 86 fails just as one rated
        // 82 does.
        book.Note("\"Players you could have in return\": nobody better comes for him alone", ideas.Select(idea => idea.GetPlayerRating()).FirstOrDefault() == best);
    }
}
