using System.Globalization;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Transformation;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The grade lies on the plate. Figures run over the dome until they stop, and then it is lifted.</summary>
public sealed partial class GradePlate : UserControl
{
    private const int ShownFigures = 24;
    private const int HighestGrade = 10;
    private const double LiftedShare = 0.92;

    private static readonly TimeSpan FigureTime = TimeSpan.FromSeconds(2.0 / ShownFigures);

    public GradePlate() => InitializeComponent();

    /// <summary>Ends when the grade can be seen.</summary>
    public async Task Reveal(int grade)
    {
        Grade.Source = new GradePicture(grade, Colors.White);
        for (int i = 0; i < ShownFigures && !Motion.Instance.IsOff && TopLevel.GetTopLevel(this) is not null; i++)
        {
            Figure.Source = new GradePicture(Random.Shared.Next(1, HighestGrade + 1), Tones.Print);
            await Task.Delay(FigureTime);
        }

        Figure.Source = null;
        Grade.IsVisible = true;
        UpdateLayout();
        Classes.Add("open");
        Dome.RenderTransform = TransformOperations.Parse(string.Create(CultureInfo.InvariantCulture, $"translateY({-Dome.Bounds.Height * LiftedShare}px) rotate(-13deg)"));
    }
}
