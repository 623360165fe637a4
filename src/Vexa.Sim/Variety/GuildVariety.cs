/*
 * Tallies who lives in the existing guilds, which answers chat messages receive, and how a newly
 * founded guild fills up. Ask logs in and runs the three parts one after another against the
 * online service. VisitAll only reads, while Talk moves the clock on with each message, so the new
 * guild is founded after the time that Talk has used. Its members are then counted on sixty days.
 */
namespace Vexa.Sim.Variety;

/// <summary>The guilds: who lives there, who moves in with somebody new, and what he hears when he says something on the front steps.</summary>
internal static class GuildVariety
{
    private const int Days = 60;

    private static string? Session => BackendAccount.Instance.GetSessionId();

    public static Task Ask(VarietyBook book) => OnlineLife.Live(async clock =>
    {
        await BackendAccount.Instance.Login();
        await VisitAll(book);
        await Talk(book, clock);
        string own = (await StudioApi.CreateGuild(Session, "Half Past"))!.Message!;
        for (int day = 0; day < Days; day++, clock.PassDay())
        {
            // Counted before the day passes, so the first number is the guild as it stands right
            // after its founding.
            book.Count("How many live in a new guild", (await StudioApi.GetGuildById(Session, own, withMembers: true))!.ListMembers!.Count);
        }
    });

    private static async Task VisitAll(VarietyBook book)
    {
        List<Guilds.House> houses = GameAssets.Get<Guilds>().ListGuilds;
        book.Expect("Where people live", houses.Select(house => house.Name), VarietyBook.Alike);
        foreach (Guilds.House house in houses)
        {
            // The house is fetched by its tag but counted under its name, since the expectation
            // above lists names.
            foreach (StudioUser member in (await StudioApi.GetGuildById(Session, house.Tag, withMembers: true))!.ListMembers!)
            {
                book.Count("Where people live", house.Name);
                book.Count("Levels of those who live there", member.PlayerLevel);
            }
        }
    }

    /// <summary>He speaks about everything that somebody has an answer to.</summary>
    private static async Task Talk(VarietyBook book, PassingClock clock)
    {
        StreetTalk talk = GameAssets.Get<StreetTalk>();
        List<string> answers = [.. talk.ListAnswers.SelectMany(group => group.ListTexts)];
        book.Expect("Answers on the front steps", answers, VarietyBook.Alike);
        foreach (StreetTalk.Group group in talk.ListAnswers)
        {
            // Each group gets as many tries as there are answers in all groups together: 3 groups
            // with 12 answers between them make 36 messages.
            for (int line = 0; line < answers.Count; line++)
            {
                // One word of the group is enough to address it; a group without words is
                // addressed with "...".
                await StudioApi.SendChatMessage(Session, group.ListWords.FirstOrDefault("..."));
                clock.PassGameDay();
                // The chat holds other lines too, so the latest one whose text is a known answer
                // is taken. If there is none, this try counts nothing.
                if ((await StudioApi.GetChatMessages(Session))!.FindLast(message => answers.Contains(message.Text)) is { } answer)
                {
                    book.Count("Answers on the front steps", answer.Text);
                }
            }
        }
    }
}
