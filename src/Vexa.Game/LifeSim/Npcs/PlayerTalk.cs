/*
 * Carries out one talk between the coach and a player, from the drawn line to the answer. Say lets
 * RecallNews or React find the reply, saves the feelings and only then lets LeakToPress publish
 * the matter. The answer comes as a task: finished at once for memories and missing replies,
 * otherwise from AskStudio, which may swap the written words for the studio's.
 */
namespace Vexa.Game.LifeSim;

/// <summary>The coach takes one of his players aside and says one thing. The player answers as he feels, and sometimes the press hears of it.</summary>
public sealed class PlayerTalk(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer player)
{
    /// <summary>In percent.</summary>
    private const int StudioChance = 50;

    private const int ShortestStudioAnswer = 6;

    private readonly FeelingsEngine people = FeelingsEngine.GetInstance();

    public enum Subject
    {
        News,
        Praise,
        Criticism,
    }

    private FeelingsMetadata Texts => people.FeelingsMetadata;

    /// <summary>What the coach says has its effect at once; the player's answer comes a moment later, and may come from the studio.</summary>
    public (string Line, Task<string?> Answer) Say(Subject subject)
    {
        string line = ToldTexts.GetInstance().Draw(subject switch
        {
            Subject.News => Texts.ListAskWhatsNewMessages,
            Subject.Praise => Texts.ListCongratulateMessages,
            _ => Texts.ListCriticizeMessages,
        });
        NpcPersonality personality = people.GetNpcPersonality(player.Id);
        (NpcMessage? reply, string? answer, bool isMemory) = subject == Subject.News ? RecallNews(personality) : React(subject, personality);
        personality.OnNpcTalkedTo();
        people.SaveFeelings();
        LeakToPress(reply);
        // A memory is told as it stands and never goes to the studio; null means that there is no
        // answer. The studio gets the line as drawn, the caller the one with the names filled in.
        return (PlayerVoice.Tell(line, player, coachTeam), isMemory || answer is null ? Task.FromResult(answer) : AskStudio(line, answer));
    }

    /// <summary>
    /// Falls back to a no-memory text when there is no memory, no reply for it, or its team has
    /// left the league. The fallback carries no reply, so it can't leak.
    /// </summary>
    private (NpcMessage? Reply, string Answer, bool IsMemory) RecallNews(NpcPersonality personality) =>
        personality.GetBestMemory() is { } memory
        && people.GetMemoryReplyMessage(memory) is { } reply
        && PlayerVoice.TellMemory(season, coachTeam, player, memory, reply.Message) is { } told
            ? (reply, told, true)
            : (null, PlayerVoice.Tell(ToldTexts.GetInstance().Draw(Texts.ListNoMemoryReplies), player, coachTeam), false);

    private (NpcMessage? Reply, string? Answer, bool IsMemory) React(Subject subject, NpcPersonality personality)
    {
        bool isPraise = subject == Subject.Praise;
        // The deed goes first, so that it already counts when the reply is looked up.
        personality.ApplyDeed(new NpcDeed(isPraise ? NpcDeed.DeedType.Congratulate : NpcDeed.DeedType.Criticize), Texts, player.Id);
        NpcMessage? reply = isPraise ? people.GetCongratulateReplyMessage(player) : people.GetCriticizeReplyMessage(player);
        return (reply, reply is null ? null : PlayerVoice.Tell(reply.Message, player, coachTeam), false);
    }

    /// <summary>Half of the players find words that nobody here has written. The others keep theirs, as does anybody whom the studio can't help.</summary>
    private async Task<string?> AskStudio(string line, string answer)
    {
        if (RandomExtension.RollD100() >= StudioChance)
        {
            return answer;
        }

        // Doubled braces insert a value, single ones belong to the JSON, as in {"temperament":
        // "Bored"}.
        string mood = $$"""{"temperament": "{{people.GetNpcPersonality(player.Id).GetCurrentTemperament()}}"}""";
        MpApiResponse? reply = await StudioApi.PostPlayerTalkMessage(
            BackendAccount.Instance.GetGamerTag(), coachTeam.City, coachTeam.Name, coachTeam.CoachName, line, mood).OrNothing();
        // Five characters or fewer count as no answer.
        return reply is { Success: true, Message: { Length: >= ShortestStudioAnswer } words } ? words : answer;
    }

    private void LeakToPress(NpcMessage? reply)
    {
        if (reply is not { CanBeLeakedToPress: true } || RandomExtension.RollD100() >= Texts.ProbabilityToLeakToPress)
        {
            return;
        }

        // The player's own post is used only if no report is found; with neither, nothing is
        // published.
        if (reply.ListLeakedPressMessages.Sample() is { Length: > 0 } report)
        {
            Career.Feed.AddGenericMessage(Career.Feed.GetRandomReporter(), PlayerVoice.Tell(report, player, coachTeam).AsName(), true, 0, null);
        }
        else if (reply.ListPlayerTweetMessages.Sample() is { Length: > 0 } post)
        {
            Career.Feed.AddGenericMessage(player.Name, PlayerVoice.Tell(post, player, coachTeam).AsName(), true, 0, coachTeam.Id);
        }
    }
}
