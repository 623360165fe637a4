/*
 * Lists the quiz situations, each as its question and correct answer above three stills of the
 * play. Plays works out which moments to show, and Show draws the court at one of them.
 */
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The plays of the quiz: how each begins, the moment of the question, and what follows.</summary>
public sealed class QuizPlaysSheet() : ArtSheet(new WrapPanel { ItemSpacing = 8, LineSpacing = 8, Children = { Plays } })
{
    private static StackPanel Plays
    {
        get
        {
            StackPanel plays = new() { Spacing = 8 };
            foreach (OracleGameSituation situation in GameAssets.Get<OracleQuestions>().ListSituations)
            {
                OracleEvent play = situation.ReadEvent();
                // GetEnd gives the moment after the last one, hence the minus one. Ends of 41 and
                // 101 give 40 and 100, and so the stills 20, 40 and 70.
                int question = situation.GetEnd(play, hasAnswered: false) - 1;
                int end = situation.GetEnd(play, hasAnswered: true) - 1;
                StackPanel row = new() { Orientation = Avalonia.Layout.Orientation.Horizontal, Spacing = 8 };
                row.Children.AddRange(new[] { question / 2, question, (question + end) / 2 }.Select(moment => Show(play, moment)));
                plays.Children.Add(new TextBlock { Text = $"{situation.Question} {situation.ListAnswers[situation.CorrectAnswer]}." });
                plays.Children.Add(row);
            }

            return plays;
        }
    }

    // Makes a new court for each still, since a control can have only one parent. The court lies
    // over the floor picture, and the Viewbox scales both together.
    private static Viewbox Show(OracleEvent play, int moment)
    {
        OracleCourt court = new() { HomeFill = Brushes.Teal, HomeText = Brushes.White };
        court.Show(play, moment, 0);
        return new Viewbox { Width = 450, Child = new Panel { Children = { new PictureView { Source = new CourtPicture(false, Colors.Teal) }, court } } };
    }
}
