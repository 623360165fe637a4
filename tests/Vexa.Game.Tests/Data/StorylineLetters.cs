/*
 * Declares the checks of the storyline data: which tokens each letter or event may hold, whether
 * ids repeat, and whether each letter can be reached in play. The helpers flatten the data for
 * these checks: ListTellings adds a letter's second version, and GetRivalLetters brings several
 * lists into one shape. FindUnread plays the calendar through and returns the letters left over,
 * which None then reports.
 */
namespace Vexa.Game.Tests.Data;

/// <summary>What is filled into the story's letters, and how they follow each other.</summary>
internal static class StorylineLetters
{
    private const int LastDay = 81;
    private const int LongestChapter = 15;

    private static readonly TextPlace Plain = new() { IsExpanded = false };
    private static readonly TextPlace Rival = new("COACH RIVAL TEAM CITY PLAYER");
    /// <summary>
    /// COACH is a late name, so TextLint accepts it but, unlike PLAYER, lets it stand inside a
    /// choice.
    /// </summary>
    private static readonly TextPlace Event = new("PLAYER") { LateNames = "COACH", HasGenderWords = true };

    /// <summary>
    /// The sender is appended once for each letter and taken from the first telling, while subjects
    /// and messages are checked in both tellings.
    /// </summary>
    public static DataFile<StorylineData> File { get; } = DataFile.Of<StorylineData>()
        .Texts(Plain, data => data.ListHiddenPlotMessages.SelectMany(letter => ListTellings(letter).Select(telling => telling.Subject).Append(letter.Sender)))
        .Texts(new("COACH TEAM"), data => data.ListHiddenPlotMessages.SelectMany(ListTellings).Select(letter => letter.Message))
        .None(data => data.ListHiddenPlotMessages.SelectMany(ListTellings).Select(letter => letter.Message).Where(text => text.Contains(">TEAM", StringComparison.Ordinal)))
        .None(data => FindUnread(data.ListHiddenPlotMessages))
        .Texts(Plain, data => GetRivalLetters(data).Select(letter => letter.Subject))
        .Texts(Rival, data => GetRivalLetters(data).Select(letter => letter.Text))
        .None(data => GetRivalLetters(data).SelectMany(letter => InboxTemplates.FindMisplacedTeams(letter.Text, InboxTemplates.TeamName.Bare)))
        .None(data => FindUnread(data.ListRivalMessages.Skip(1)))
        .Unique(data => data.ListZuzovaTauntMessages.Select(taunt => taunt.Id))
        .Texts(new("COACH TEAM PLAYER"), data => new[] { data.RedezazavaFirstDialog })
        .Unique(data => data.RedezazavaRandomEvents.ListEvents.Select(happening => happening.Id))
        .Texts(Plain, data => data.RedezazavaRandomEvents.ListEvents.Select(happening => happening.Title))
        .Texts(Event, data => data.RedezazavaRandomEvents.ListEvents.SelectMany(happening =>
            happening.ListChoices.SelectMany(choice => new[] { choice.Text, choice.Consequence }).Append(happening.Text)))
        .None(data => data.RedezazavaRandomEvents.ListEvents.Where(happening => !happening.ListChoices.Exists(IsChallenge)).Select(happening => happening.Id));

    /// <summary>
    /// Taunts are of another type and have no second telling here, so everything is reduced to
    /// subject and text before the lists are joined.
    /// </summary>
    private static IEnumerable<(string Subject, string Text)> GetRivalLetters(StorylineData data) =>
        new[] { data.ListRivalMessages, data.ListZuzovaArrivalMessages, data.ListZuzovaFirstYearMessages, data.ListRedezazavaStartMessages }
            .SelectMany(letters => letters.SelectMany(ListTellings))
            .Select(letter => (letter.Subject, letter.Message))
            .Concat(data.ListZuzovaTauntMessages.Select(taunt => (taunt.Subject, taunt.Message)));

    /// <summary>
    /// Goes one step deep: a second telling that had a second telling of its own would not be
    /// followed.
    /// </summary>
    private static IEnumerable<PlotMessage> ListTellings(PlotMessage letter) => letter.SecondTelling is { } second ? [letter, second] : [letter];

    /// <summary>Lives through chapters that last for years: a letter that never comes has the wrong id or day.</summary>
    private static IEnumerable<string> FindUnread(IEnumerable<PlotMessage> letters)
    {
        // A copy, because letters are removed as they are read and the data must stay whole for
        // the other checks.
        List<PlotMessage> unread = [.. letters];
        // Carried over from chapter to chapter, so ids have to rise through the whole story and
        // not just within a chapter. Starting at -1 lets a letter with id 0 be read.
        int last = -1;
        foreach (int chapter in unread.Select(letter => letter.Chapter).Distinct().Order().ToList())
        {
            // 81 days times 15 seasons gives each chapter 1215 days, so a letter that misses its
            // day gets another chance in a later season.
            for (int day = 1; day <= LastDay * LongestChapter; day++)
            {
                // Wraps to 1 after day 81: day 81 stays 81, day 82 becomes 1 and day 91 becomes
                // 10. A letter dated 0 or 82 is therefore never read.
                int dayOfSeason = (day - 1) % LastDay + 1;
                // One letter at most is read a day, the first in list order that fits. With id 5
                // on day 40 and id 6 on day 10 of one chapter, 5 is read on day 40 and 6 on day
                // 91. Had they been dated the other way round, 6 would come first and 5 would stay
                // unread, as its id is no longer above the last.
                if (unread.Find(letter => letter.Chapter == chapter && letter.Day == dayOfSeason && letter.Id > last) is { } letter)
                {
                    last = letter.Id;
                    unread.Remove(letter);
                }
            }
        }

        return unread.Select(letter => $"{letter.Id}: {letter.Subject}");
    }

    /// <summary>
    /// One matching reward is enough. File reports an event by its id when none of its choices
    /// passes this test.
    /// </summary>
    private static bool IsChallenge(RandomEventChoice choice) =>
        choice.ListRewards.Exists(reward => reward.RewardValueType == RandomEventReward.RewardType.REDEZAZAVA_CHALLENGE);
}
