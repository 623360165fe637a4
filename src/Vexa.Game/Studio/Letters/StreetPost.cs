/*
 * Composes the inbox anew whenever it is asked for. The public Write joins letters derived from
 * contests, towers, seasons, leagues, rides and a long absence with those kept in the account's
 * LetterBox, drops the ones that are thrown away or not yet due, and sorts the rest. The private
 * Write then turns each StreetLetter into a message, filling placeholders in texts from the
 * assets. Derived letters aren't stored, so the same event has to yield the same occasion and
 * number again; otherwise its id changes and the read and thrown marks no longer match.
 */
using When = Vexa.Game.Online.LetterOccasion;

namespace Vexa.Game.Studio;

/// <summary>
/// Brings the player's letters. Most follow from the calendar: how his franchise did last week, how the tower and the ladder's season ended.
/// Whoever writes had to do with it.
/// </summary>
internal static class StreetPost
{
    /// <summary>
    /// Contests and kept letters reach back eight weeks. Towers and seasons are counted by their
    /// own numbers and use a quarter of this, so the last two of them.
    /// </summary>
    private const int MostWeeks = 8;
    /// <summary>
    /// Places 2 and 3 count as nearly won; place 1 is tested before.
    /// </summary>
    private const int NearlyWon = 3;

    /// <summary>After that many days somebody tells him about what he hasn't seen yet.</summary>
    private const int DaysOfGrace = 3;

    /// <summary>Letters are written at night.</summary>
    private const long LongestNight = 3 * 60 * 60 * 1000;

    /// <summary>The newest first, without those that he has thrown away.</summary>
    public static List<MpInboxMessage> Write(StudioAccount account, StudioVisitor visitor)
    {
        Coaches coaches = Coaches.Of(visitor.Rivals);
        double now = TimeUtils.GetCurrentTimestamp();
        // A letter may be derived before its night has come, with a date still ahead; the
        // comparison with now holds it back until then. Putting into words comes last, so only
        // letters that are shown cost a look at the assets and the tables.
        return
        [
            .. ListContests(account, coaches).Concat(ListTowers(account)).Concat(ListSeasons(account, coaches)).Concat(LeaguePost.List(account, visitor)).Concat(RidePost.List(account, coaches)).Concat(account.Letters.FindAbsence(account) is { } missed ? [missed] : [])
                .Concat(account.Letters.Letters.Where(letter => letter.Date > now - (double)MostWeeks * TimeUtils.WeekMilliseconds))
                .Where(letter => letter.Date <= now && !account.Letters.Thrown.Contains(letter.Id))
                .OrderByDescending(letter => letter.Date)
                .Select(letter => Write(letter, account, coaches)),
        ];
    }

    private static IEnumerable<StreetLetter> ListContests(StudioAccount account, Coaches coaches)
    {
        ContestRecord contest = account.Contest;
        // Begins with the last week that is over and stops at the week in which the account began.
        // In week 20, an account from week 5 gets weeks 19 down to 12, one from week 17 gets 19
        // down to 17.
        for (int week = StudioClock.ThisWeek - 1; week >= Math.Max(StudioClock.ThisWeek - MostWeeks, StudioClock.GetWeek(account.FirstDay)); week--)
        {
            if (contest.Shares.GetValueOrDefault(week) is { } share)
            {
                int[] points = ContestTable.GetPoints(coaches, account, week);
                // Only franchises with more points count, so equals share the better place: with
                // 70, 70 and 50 points the places are 1, 1 and 3. Two that are level at the bottom
                // therefore don't get the letter for the last place.
                int place = 1 + points.Count(other => other > points[share.Franchise]);
                When result = place == 1 ? When.ContestWon : place <= NearlyWon ? When.ContestNearlyWon : place == points.Length ? When.ContestLast : When.ContestInTheMiddle;
                yield return Sign(result, week, ContestTable.FindBest(coaches, share.Franchise, week), share.Franchise);
            }
            else if (week == StudioClock.ThisWeek - 1 && contest.Franchise >= 0 && contest.Shares.Keys.Any(played => played < week))
            {
                // Written for last week alone, and only to somebody who has a franchise and played
                // in an earlier week. A newcomer who has yet to play isn't reproached.
                yield return Sign(When.ContestMissed, week, ContestTable.FindBest(coaches, contest.Franchise, week), contest.Franchise);
            }
        }

        if (contest.Franchise < 0 && contest.Shares.Count == 0)
        {
            // Nobody has a franchise to report on yet, so the invitation comes from the winner of
            // the week before the account began. That week stays the same, and so does the
            // letter's writer however late it is composed.
            int house = ContestTable.GetWinner(ContestTable.GetPoints(coaches, account, StudioClock.GetWeek(account.FirstDay) - 1));
            yield return new StreetLetter(When.ContestOpen, 0, GetNight(account.FirstDay + 1, 0.2), ContestTable.FindBest(coaches, house, StudioClock.GetWeek(account.FirstDay) - 1).GamerTag, house);
        }

        // The week serves as the number, which keeps the id steady. The date falls in the night
        // after the week's last day, at an hour that the writer's roll decides.
        static StreetLetter Sign(When when, int week, Coach writer, int franchise) => new(when, week, GetNight(StudioClock.GetMonday(week + 1), writer.Roll("letter", week)), writer.GamerTag, franchise);
    }

    private static IEnumerable<StreetLetter> ListTowers(StudioAccount account)
    {
        // Only towers that are over and on which at least one floor was climbed; the current one
        // may still change.
        foreach ((int tower, int floors) in account.Tower.Floors.Where(past => past.Key < TowerDesk.ThisTower && past.Key >= TowerDesk.ThisTower - MostWeeks / 4 && past.Value > 0))
        {
            yield return new StreetLetter(When.TowerEnded, tower, GetNight(TowerDesk.GetEnd(tower), 0), "", floors);
        }

        if (account.Tower.Floors.Count == 0)
        {
            // The date lies three days after the first one, so Write holds the letter back until
            // then, and it is no longer derived once a floor has been recorded.
            yield return new StreetLetter(When.TowerUnknown, 0, GetNight(account.FirstDay + DaysOfGrace, 0.5), "", MpTower.LevelsCount);
        }
    }

    private static IEnumerable<StreetLetter> ListSeasons(StudioAccount account, Coaches coaches)
    {
        foreach ((int season, int elo) in account.Ranked.Seasons.Where(past => past.Key < RankedSeasons.Current && past.Key >= RankedSeasons.Current - MostWeeks / 4))
        {
            Coach best = coaches.FindBest(account, season);
            When how = coaches.HasWon(account, season) ? When.LadderSeasonWon : When.LadderSeasonEnded;
            // With part 1 the date is 10,800,000 milliseconds, or three hours, after the start of
            // that day. The value is the player's final rating, from which GetPlace later works
            // out his place.
            yield return new StreetLetter(how, season, GetNight(RankedSeasons.GetEnd(season), 1), best.GamerTag, elo);
        }
    }

    /// <param name="day">The day that had just begun.</param>
    /// <param name="part">How late it was, from 0 to 1.</param>
    public static long GetNight(int day, double part) => StudioClock.GetStart(day) + (long)(part * LongestNight);

    private static MpInboxMessage Write(StreetLetter letter, StudioAccount account, Coaches coaches)
    {
        // The assets need a group for the occasion, with at least one letter in it, or this method
        // fails.
        StreetLetters.Group group = GameAssets.Get<StreetLetters>().ListGroups.Find(known => known.When == letter.When)!;
        // Numbers beyond the list start over: with three texts, letter 7 takes index 1.
        // Consecutive letters for one reason thus differ as long as there are two texts or more.
        StreetLetters.Letter words = group.ListLetters[letter.Number % group.ListLetters.Count];
        Coach? writer = coaches.Find(letter.Writer);
        // A writer set for the whole group goes before the coach; without either the signature
        // stays empty.
        string signature = group.Writer ?? writer?.Person.CoachName ?? "";
        (string Code, string Name)? league = LeaguePost.Find(letter, account, coaches);
        return new MpInboxMessage
        {
            Id = letter.Id,
            Type = group.Type,
            Date = letter.Date,
            Title = Fill(words.Title),
            Text = $"{Fill(words.Text)}<br/><br/>{signature}",
            IsRead = account.Letters.Read.Contains(letter.Id),
            TagId = league?.Code ?? writer?.GamerTag,
        };

        // Replaces capitalised placeholders in a title or text. The values are functions because
        // many fit only some occasions: LEAGUE uses the letter's value as an index, which would
        // fail where that value is a rating.
        string Fill(string text)
        {
            foreach ((string name, Func<string> find) in new (string, Func<string>)[]
            {
                ("COACH", () => account.CoachName.Length > 0 ? account.CoachName.Split(' ')[0] : "Coach"),
                ("HOUSE", () => GetHouse(letter.Value)),
                ("WINNER", () => GetHouse(ContestTable.GetWinner(ContestTable.GetPoints(coaches, account, letter.Number)))),
                ("PLACE", () => Strings.GetOrdinalFor(GetPlace(letter, account, coaches))),
                ("POINTS", () => Write(RidePost.IsAbout(letter) ? letter.Value : account.Contest.Shares.GetValueOrDefault(letter.Number)?.Points ?? 0)),
                ("FLOOR", () => Strings.GetOrdinalFor(letter.Value)),
                ("RATING", () => Write(letter.Value)),
                ("FRIDGE", () => league?.Name ?? ""),
                ("CODE", () => league?.Code ?? ""),
                ("LEAGUE", () => GameAssets.Get<StreetLetters>().ListLeagues[letter.Value]),
            })
            {
                // The value is worked out only if the word occurs, in exactly this spelling.
                text = text.Contains(name, StringComparison.Ordinal) ? text.Replace(name, find(), StringComparison.Ordinal) : text;
            }

            return text;
        }
    }

    /// <summary>Of his franchise in a contest, or his own in a league, on the train, and on the ladder when a season ended.</summary>
    private static int GetPlace(StreetLetter letter, StudioAccount account, Coaches coaches)
    {
        // LeaguePost has already put the place into the value when it ranked the table.
        if (letter.When == When.LeagueEnded)
        {
            return letter.Value;
        }

        if (RidePost.IsAbout(letter))
        {
            return account.Weekly.Results.GetValueOrDefault(letter.Number)?.Place ?? 0;
        }

        if (letter.When == When.LadderSeasonEnded)
        {
            // For a season the value is the player's final rating and the number is the season.
            // Coaches level with him don't push him down.
            return 1 + coaches.All.Count(coach => coaches.GetFinalElo(coach, account, letter.Number) > letter.Value);
        }

        // From here the letter is read as one about a contest: its number is the week and its
        // value the franchise, the same count as in ListContests.
        int[] points = ContestTable.GetPoints(coaches, account, letter.Number);
        return 1 + points.Count(other => other > points[letter.Value]);
    }

    private static string GetHouse(int franchise) => GameAssets.Get<MpFranchises>().GetFranchiseById(franchise)?.Name ?? "";

    /// <summary>
    /// Groups thousands with a comma whatever the computer's language: 1234 becomes 1,234.
    /// </summary>
    private static string Write(int value) => value.ToString("N0", System.Globalization.CultureInfo.InvariantCulture);
}
