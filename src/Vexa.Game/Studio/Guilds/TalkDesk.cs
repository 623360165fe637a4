/*
 * Serves the chat on the front steps. The coaches' lines are not stored: ListMessages works them
 * out on each request from the number of the three-minute slot, so they move on with the clock.
 * Only the player's own lines are saved, through account.Talk.Say, and their answers are worked
 * out again from the saved line. Both kinds are then merged by time.
 */
namespace Vexa.Game.Studio;

/// <summary>The front steps. Every few minutes somebody says something there, and whoever speaks gets an answer.</summary>
internal sealed class TalkDesk : StudioDesk
{
    private const long Pause = 3 * 60 * 1000;
    private const long TimeToAnswer = 6 * 1000;
    /// <summary>
    /// Also sets how far back the player's own lines are shown: 8 pauses of 3 minutes, so 24
    /// minutes.
    /// </summary>
    private const int LastLines = 8;
    private const int MostLetters = 140;

    /// <summary>Shares no divisor with the number of lines, so all are said before one comes again.</summary>
    private const int Step = 37;

    public override IReadOnlyList<string> Paths => ["users/chat"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        switch (request.Path)
        {
            case "users/chat":
                return new MpChatInfo { Success = true, IsOpen = true };
            case "users/chat/messages":
                return ListMessages(request.Visitor, account);
            case "users/chat/say":
                string text = request["text"].Trim();
                // The argument is evaluated first, so a text that is empty after trimming or too
                // long is refused before Say stores anything.
                account.Talk.Say(text.Length is > 0 and <= MostLetters ? text : throw new StudioRefusal("studio_refused_unreadable"));
                return new MpApiResponse { Success = true };
            default:
                throw Unknown();
        }
    }

    private static List<MpChatMessage> ListMessages(StudioVisitor visitor, StudioAccount account)
    {
        StreetTalk talk = GameAssets.Get<StreetTalk>();
        Coach[] coaches = [.. Coaches.Of(visitor.Rivals).All];
        long now = (long)TimeUtils.GetCurrentTimestamp();
        List<(long Time, MpChatMessage Message)> said = [];
        // The slot that is running now and the seven before it; in slot 1000, these are 993 to
        // 1000. Each line carries the time at which its slot began.
        for (long slot = now / Pause - LastLines + 1; slot <= now / Pause; slot++)
        {
            said.Add((slot * Pause, Write(DrawSpeaker(coaches, slot), talk.ListLines[(int)(slot * Step % talk.ListLines.Count)])));
        }

        // A line from the future, noted while the clock was ahead, stays hidden until its time
        // comes.
        foreach (TalkRecord.SaidLine line in account.Talk.Said.Where(line => line.Time <= now && line.Time > now - LastLines * Pause))
        {
            said.Add((line.Time, Write(visitor.Account!, line.Text)));
            // The answer appears only in a list fetched at least six seconds after the line.
            if (line.Time + TimeToAnswer <= now)
            {
                said.Add((line.Time + TimeToAnswer, Write(DrawSpeaker(coaches, line.Time), talk.Answer(line.Text, line.Number))));
            }
        }

        // Answers and slots were added out of order, so the list is sorted before the times are
        // dropped.
        return [.. said.OrderBy(line => line.Time).Select(line => line.Message)];
    }

    /// <summary>
    /// The draw is named after the slot or the time of the line, so a line keeps its speaker when
    /// the list is fetched again.
    /// </summary>
    private static StudioUser DrawSpeaker(Coach[] coaches, long when) =>
        GameWorld.Current.Random.DrawFor($"steps {when}", () => coaches[RandomExtension.NextInt(coaches.Length - 1)]).Person.ToUser();

    private static MpChatMessage Write(StudioUser speaker, string text) => new()
    {
        GamerTag = speaker.GamerTag ?? "",
        CoachName = speaker.Name ?? "",
        Text = text,
        Color = speaker.TeamColor ?? "",
        Logo = speaker.TeamLogo ?? "",
        UserId = speaker.Id ?? "",
    };
}
