namespace Vexa.Desktop.Framework;

/// <summary>A dialog whose answer is awaited. It answers once, when it has closed.</summary>
/// <param name="none">The answer of every way out that gives none.</param>
public abstract class QuestionPopup<TAnswer>(TAnswer none) : GamePopup
{
    private TaskCompletionSource<TAnswer> answer = new();

    public override void Hide() => Close(none);

    protected Task<TAnswer> Ask()
    {
        answer = new TaskCompletionSource<TAnswer>();
        Show();
        return answer.Task;
    }

    protected void Answer(TAnswer given) => Close(given);

    private void Close(TAnswer given)
    {
        base.Hide();
        answer.TrySetResult(given);
    }
}
