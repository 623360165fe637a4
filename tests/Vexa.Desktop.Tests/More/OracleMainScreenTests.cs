using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.More;

public sealed class OracleMainScreenTests
{
    private static OracleUserProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile().GetOracleProfile();

    [AvaloniaFact]
    public async Task The_quiz_goes_on_where_it_was_left_and_is_taken_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        List<OracleGameSituation> questions = GameAssets.Get<OracleQuestions>().ListSituations;
        run.Open<OracleMainScreen>();
        await run.Press("StartButton");
        await run.Press($"Answer{questions[0].CorrectAnswer}");

        // The answer is given: its key does nothing any more.
        run.PressKey(Key.D1);
        Assert.Equal((1, 1), (Profile.StarterCurrentQuestionIndex, Profile.StarterCurrentScore));

        run.Open<OracleMainScreen>();
        await run.Press("StartButton");
        Assert.Equal(questions[1].Question, Read("QuestionLabel"));
        for (int i = 1; i < questions.Count; i++)
        {
            await run.Press($"Answer{(questions[i].CorrectAnswer + i % 2) % 4}");
            await run.Press("NextQuestionButton");
        }

        int right = 1 + (questions.Count - 1) / 2;
        Assert.Equal((true, right), (Profile.HasFinishedTest, Profile.StarterCurrentScore));
        run.Open<OracleMainScreen>();
        Assert.Contains($"{right * 20}", Read("ResultsScoreLabel"));
    }

    private static string? Read(string name) =>
        ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<TextBlock>().Single(text => text.Name == name && text.IsEffectivelyVisible).Text;
}
