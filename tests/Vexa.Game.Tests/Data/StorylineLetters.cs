namespace Vexa.Game.Tests.Data;

/// <summary>What is filled into the story's letters, and how they follow each other.</summary>
internal static class StorylineLetters
{
    private const int LastDay = 81;
    private const int LongestChapter = 15;

    private static readonly TextPlace Plain = new() { IsExpanded = false };
    private static readonly TextPlace Rival = new("COACH RIVAL TEAM CITY PLAYER");
    private static readonly TextPlace Event = new("PLAYER") { LateNames = "COACH", HasGenderWords = true };

    public static DataFile<StorylineData> File { get; } = DataFile.Of<StorylineData>()
        .Texts(Plain, data => data.listHiddenPlotMessages.SelectMany(letter => new[] { letter.sender, letter.subject }))
        .Texts(new("COACH TEAM"), data => data.listHiddenPlotMessages.Select(letter => letter.message))
        .None(data => data.listHiddenPlotMessages.Select(letter => letter.message).Where(text => text.Contains(">TEAM", StringComparison.Ordinal)))
        .None(data => FindUnread(data.listHiddenPlotMessages))
        .Texts(Plain, data => GetRivalLetters(data).Select(letter => letter.Subject))
        .Texts(Rival, data => GetRivalLetters(data).Select(letter => letter.Text))
        .None(data => GetRivalLetters(data).SelectMany(letter => InboxTemplates.FindMisplacedTeams(letter.Text, InboxTemplates.TeamName.Bare)))
        .None(data => FindUnread(data.listRivalMessages.Skip(1)))
        .Unique(data => data.listZuzovaTauntMessages.Select(taunt => taunt.id))
        .Texts(new("COACH TEAM PLAYER"), data => new[] { data.RedezazavaFirstDialog })
        .Unique(data => data.RedezazavaRandomEvents.ListEvents.Select(happening => happening.Id))
        .Texts(Plain, data => data.RedezazavaRandomEvents.ListEvents.Select(happening => happening.Title))
        .Texts(Event, data => data.RedezazavaRandomEvents.ListEvents.SelectMany(happening =>
            happening.ListChoices.SelectMany(choice => new[] { choice.Text, choice.Consequence }).Append(happening.Text)))
        .None(data => data.RedezazavaRandomEvents.ListEvents.Where(happening => !happening.ListChoices.Exists(IsChallenge)).Select(happening => happening.Id));

    private static IEnumerable<(string Subject, string Text)> GetRivalLetters(StorylineData data) =>
        new[] { data.listRivalMessages, data.listZuzovaArrivalMessages, data.listZuzovaFirstYearMessages, data.ListRedezazavaStartMessages }
            .SelectMany(letters => letters)
            .Select(letter => (letter.subject, letter.message))
            .Concat(data.listZuzovaTauntMessages.Select(taunt => (taunt.subject, taunt.message)));

    /// <summary>Lives through chapters that last for years: a letter that never comes has the wrong id or day.</summary>
    private static IEnumerable<string> FindUnread(IEnumerable<PlotMessage> letters)
    {
        List<PlotMessage> unread = [.. letters];
        int last = -1;
        foreach (int chapter in unread.Select(letter => letter.chapter).Distinct().Order().ToList())
        {
            for (int day = 1; day <= LastDay * LongestChapter; day++)
            {
                int dayOfSeason = (day - 1) % LastDay + 1;
                if (unread.Find(letter => letter.chapter == chapter && letter.day == dayOfSeason && letter.id > last) is { } letter)
                {
                    last = letter.id;
                    unread.Remove(letter);
                }
            }
        }

        return unread.Select(letter => $"{letter.id}: {letter.subject}");
    }

    private static bool IsChallenge(RandomEventChoice choice) =>
        choice.ListRewards.Exists(reward => reward.RewardValueType == RandomEventReward.RewardType.REDEZAZAVA_CHALLENGE);
}
