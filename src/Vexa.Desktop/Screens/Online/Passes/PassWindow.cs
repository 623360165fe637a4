using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A window of the bus with one reward in it: dark, lit once it is reached, and pale when it was taken. The next one has its button.</summary>
public sealed class PassWindow : Panel
{
    public const double PaneWidth = 130;
    public const double PaneHeight = 160;

    private const double LargestReward = 84;
    private const double Pale = 0.28;
    private const double Dark = 0.5;

    private static readonly IBrush Print = Brush.Parse("#12161C");

    /// <param name="step">What lies in it.</param>
    /// <param name="isReached">The experience is enough for it.</param>
    /// <param name="isTaken">He has it already.</param>
    /// <param name="isNext">It may be taken now.</param>
    /// <param name="whyNot">Nothing when this career can take it.</param>
    /// <param name="buttonName">The same for all windows of a deck.</param>
    /// <param name="take">What the button does.</param>
    public PassWindow(BattlePassStep step, bool isReached, bool isTaken, bool isNext, string? whyNot, string buttonName, Action take)
    {
        (Width, Height) = (PaneWidth, PaneHeight);
        ToolTip.SetTip(this, whyNot is null ? PassReward.Describe(step) : PassReward.Describe(step) + "\n" + whyNot);
        if (isReached && !isTaken)
        {
            Children.Add(new SceneView { Scene = "pass.light" });
        }
        else
        {
            // The sky behind it is pale by day.
            Children.Add(new Border { Background = Brush.Parse(isTaken ? "#6E4A4A" : "#1A2233"), Opacity = isTaken ? 0.8 : 0.6, CornerRadius = new CornerRadius(6) });
        }

        Children.Add(new SceneView
        {
            Scene = PassReward.GetScene(step),
            Width = LargestReward,
            Height = LargestReward,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(0, isNext ? 10 : 20, 0, 0),
            // What one rides along for can be made out from afar.
            Opacity = isTaken ? Pale : isReached || step.IsFeatured ? 1 : Dark,
        });
        if (isTaken)
        {
            Children.Add(CreateCheck());
        }

        Children.Add(new TextBlock
        {
            Text = PassReward.GetLabel(step),
            FontSize = isNext ? 15 : 14,
            LineHeight = 17,
            FontWeight = isNext ? FontWeight.ExtraBold : FontWeight.Bold,
            Foreground = isReached && !isTaken ? Print : Brushes.White,
            Opacity = isTaken ? 0.7 : 1,
            MaxWidth = PaneWidth - 12,
            MaxLines = 2,
            TextWrapping = TextWrapping.Wrap,
            TextTrimming = TextTrimming.CharacterEllipsis,
            TextAlignment = TextAlignment.Center,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(0, 0, 0, isNext ? 45 : 19),
        });
        Children.Add(new SceneView { Scene = "pass.glass", IsHitTestVisible = false });
        if (isNext)
        {
            Children.Add(new Border { BorderBrush = Brushes.White, BorderThickness = new Thickness(3), CornerRadius = new CornerRadius(8), Margin = new Thickness(-3), IsHitTestVisible = false });
            Button button = new()
            {
                Name = buttonName,
                Classes = { "primary", "small" },
                Content = TranslationService.Instance.GetString("pass_take"),
                Margin = new Thickness(10, 0, 10, 7),
                HorizontalAlignment = HorizontalAlignment.Stretch,
                VerticalAlignment = VerticalAlignment.Bottom,
                IsEnabled = whyNot is null,
            };
            button.Click += (_, _) => take();
            Children.Add(button);
        }
    }

    private static Border CreateCheck() => new()
    {
        Width = 38,
        Height = 38,
        CornerRadius = new CornerRadius(19),
        Background = Brush.Parse("#5FC27E"),
        VerticalAlignment = VerticalAlignment.Top,
        Margin = new Thickness(0, 43, 0, 0),
        Child = new Icon { Kind = MaterialIconKind.CheckBold, Size = 22, Foreground = Brush.Parse("#0B2A14") },
    };
}
