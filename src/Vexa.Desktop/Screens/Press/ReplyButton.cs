namespace Vexa.Desktop.Screens.Press;

/// <summary>An answer to the press, what comes of it, and whom it wins or loses.</summary>
public sealed class ReplyButton(PressInterviews.Answer answer, int number)
    : AnswerButton($"\"{answer.Text}\"", number, answer.Note, EventRewards.ListRewards(answer.ListRewards(), player: null));
