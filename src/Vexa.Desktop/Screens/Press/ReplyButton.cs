namespace Vexa.Desktop.Screens.Press;

/// <summary>An answer to the press, what comes of it, and whom it wins or loses.</summary>
public sealed class ReplyButton(PressInterviews.Answer answer, int number, GameControl texts)
    : AnswerButton($"\"{answer.Text}\"", number, answer.Note, ListConsequences(answer, texts))
{
    private static IEnumerable<StatsChip> ListConsequences(PressInterviews.Answer answer, GameControl texts) =>
        from change in new[]
        {
            Career.Mode.FollowsOnePlayer
                ? (Key: "event_reward_my_player_skills", Value: answer.Players * RandomEventReward.SkillPointsPerMorale)
                : (Key: "interviews_players", Value: answer.Players),
            (Key: "interviews_press", Value: answer.Press),
        }
        where change.Value != 0
        select new StatsChip { Text = texts.GetString(change.Key, Figures.Signed(change.Value)), Tone = change.Value > 0 ? Tone.Good : Tone.Bad };
}
