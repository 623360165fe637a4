/*
 * Draws up to a handful of past results as jerseys on a drooping line, in a plan of 700 by 204
 * units. The constructor puts the line's scene in as the first child, and Show replaces what hangs
 * from it. GetHeight and GetTilt turn a horizontal place into a drop and a lean, so the jerseys
 * follow the same curve.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The last games against another coach, the newest at the right. Each hangs there as its winner's jersey, with his score for a number.</summary>
public sealed class WashingLine : Panel
{
    public const double LineMiddle = 350;

    private const double JerseyScale = 0.56;
    private const float PegScale = 1.4f;
    private const double First = 102;
    private const double Step = 124;
    /// <summary>
    /// Degrees at the left end, falling to 0 at the middle and to -4 at the right end; at 102 the
    /// lean is about 2.8.
    /// </summary>
    private const double MostTilt = 4;

    private static readonly Size Plan = new(700, 204);

    private readonly PlanPanel plan = new() { Plan = Plan };

    public WashingLine()
    {
        Children.Add(plan);
        plan.Add(new SceneView { Scene = "laundry.line" }, new Rect(0, 0, 700, 64));
    }

    /// <summary>How low the line hangs at a place.</summary>
    public static double GetHeight(double x) => 22 + 34 * (1 - Math.Pow(x / LineMiddle - 1, 2));

    /// <summary>What hangs there leans towards the middle.</summary>
    public static double GetTilt(double x) => (1 - x / LineMiddle) * MostTilt;

    public void Show(BasketballTeam own, BasketballTeam other, IReadOnlyList<PastScore> games)
    {
        // Child 0 is the line itself and has to stay, so clearing starts at 1.
        plan.Children.RemoveRange(1, plan.Children.Count - 1);
        // Centres the row: four games start at 350 - 124 * 3 / 2 = 164 and end at 536. From five
        // on it starts at First, which is also the centred start for five. The list has to run
        // from oldest to newest.
        double x = LineMiddle - Step * (games.Count - 1) / 2;
        x = games.Count > 4 ? First : x;
        foreach (PastScore game in games)
        {
            BasketballTeam winner = game.IsWon ? own : other;
            JerseyPicture jersey = TeamUiUtils.GetJersey(winner) with { Word = winner.City, Number = Math.Max(game.Own, game.Other) };
            double top = GetHeight(x);
            (double width, double height) = (jersey.Frame.Width * JerseyScale, (jersey.Frame.Height + HungJerseyPicture.Above) * JerseyScale);
            // Raised by the scaled Above, so that the jersey proper begins at the line's height.
            plan.Add(
                new PictureView
                {
                    Source = new HungJerseyPicture(jersey, PegScale),
                    RenderTransform = new RotateTransform(GetTilt(x)),
                    RenderTransformOrigin = new RelativePoint(0.5, 0, RelativeUnit.Relative),
                },
                new Rect(x - width / 2, top - HungJerseyPicture.Above * JerseyScale, width, height));
            plan.Add(
                new TextBlock { Classes = { "on-line" }, Text = TranslationService.Instance.GetString("mp_score_to", Math.Min(game.Own, game.Other)) },
                new Rect(x - Step / 2, top + height - 8, Step, 24));
            x += Step;
        }
    }
}
