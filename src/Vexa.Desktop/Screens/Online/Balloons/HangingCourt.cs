/*
 * Draws one arena court as a button, with a plate below that tells its name and its rules, or the
 * rating it needs while it is locked. Court, place and openness are fixed in the constructor,
 * which also builds the plate; Show then gives the picture its source and can be called again for
 * another club or choice. GetPlace and CreateClouds work in the plan's units, and the caller adds
 * the clouds to the page. Rules are codes that serve as indexes into two translated lists, one of
 * names and one of explanations.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Avalonia.Media.Transformation;
using Avalonia.Threading;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>One of today's courts, as high as the rating that it asks for. Below it stands what is different there.</summary>
public sealed class HangingCourt : Button
{
    /// <summary>
    /// Index of the street game's entry in both translated lists, where it is used like a
    /// modifier's code.
    /// </summary>
    private const int StreetRule = 10;
    private const double PlateHeight = 46;
    private const double MostPlateHeight = 30;

    /// <summary>Where the front edges of the courts begin, from the lowest.</summary>
    private static readonly Point[] Corners = [new(22, 655), new(300, 420), new(578, 185)];

    /// <summary>From a court's corner, and where they go when they part.</summary>
    private static readonly (Rect Place, int Way)[] Clouds = [(new Rect(-58, -89, 346, 92), -220), (new Rect(62, -35, 288, 77), 220)];

    private static readonly TimeSpan TimeOfParting = TimeSpan.FromSeconds(1.6);

    private readonly MpArenaCourt court;
    private readonly int place;
    private readonly PictureView picture = new();

    /// <param name="court">One of today's.</param>
    /// <param name="place">0 for the lowest.</param>
    /// <param name="isOpen">Whether the player's rating is enough.</param>
    public HangingCourt(MpArenaCourt court, int place, bool isOpen)
    {
        (this.court, this.place, IsOpen) = (court, place, isOpen);
        Name = "Court" + place;
        Classes.AddRange(["drawn", "court"]);
        TranslationService words = TranslationService.Instance;
        string rule = isOpen ? DescribeRules(words) : words.GetString("mp_arena_courts_locked", Figures.Grouped(MpArenaCourts.GetHeight(place)));
        AutomationProperties.SetName(this, $"{words.GetString(court.Name)}, {rule}");
        // The explanation is given for a locked court too, since its plate shows only the rating.
        ToolTip.SetTip(this, ExplainRules(words));
        Border plate = CreatePlate(words.GetString(court.Name), rule);
        // Shrinks a plate that is too wide for the court but never enlarges a short one.
        Viewbox fitting = new() { Child = plate, StretchDirection = StretchDirection.DownOnly, VerticalAlignment = VerticalAlignment.Top, Margin = new Thickness(0, 6, 0, 0), MaxHeight = MostPlateHeight };
        Grid.SetRow(fitting, 1);
        // Star rows in the same proportion as the height in GetPlace, so picture and plate keep
        // their shares at any scale of the plan.
        Content = new Grid { RowDefinitions = new RowDefinitions($"{HangingCourtPicture.Height}*,{PlateHeight}*"), Children = { picture, fitting } };
    }

    public bool IsOpen { get; }

    public MpArenaCourt Court => court;

    /// <summary>
    /// Without this, styles made for Button wouldn't match the derived type, and it would lack the
    /// button's template.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>
    /// Shifted by the picture's own corner so that the court's corner, not the picture's edge,
    /// lands on the entry in Corners. The place must be 0 to 2.
    /// </summary>
    public Rect GetPlace() => new(Corners[place] - HangingCourtPicture.Corner, new Size(HangingCourtPicture.Width, HangingCourtPicture.Height + PlateHeight));

    /// <summary>What hides a court that is too high. Over one that has just opened, they part.</summary>
    public IEnumerable<Control> CreateClouds()
    {
        // Runs anew on each enumeration, so listing the result twice makes two sets of clouds.
        foreach ((Rect cloud, int way) in Clouds)
        {
            SceneView view = new() { Scene = "air.cloud" };
            // The first cloud of the lowest court lies at (22 - 58, 655 - 89), which is (-36,
            // 566).
            PlanPanel.SetPlace(view, cloud.Translate(Corners[place]));
            if (IsOpen)
            {
                view.Transitions =
                [
                    new DoubleTransition { Property = OpacityProperty, Duration = TimeOfParting },
                    new TransformOperationsTransition { Property = RenderTransformProperty, Duration = TimeOfParting, Easing = new SineEaseIn() },
                ];
                // The change has to come after the cloud is on the page, or there would be no
                // parting to see; the low priority lets it appear in place first.
                view.AttachedToVisualTree += (_, _) => Dispatcher.UIThread.Post(
                    () => (view.Opacity, view.RenderTransform) = (0, TransformOperations.Parse($"translateX({way}px)")), DispatcherPriority.Background);
            }

            yield return view;
        }
    }

    /// <param name="club">Who warms up there.</param>
    /// <param name="isChosen">The next game is played here.</param>
    public void Show(SportsTeam club, bool isChosen)
    {
        EmblemDesign design = TeamUiUtils.GetDesign(club);
        picture.Source = new HangingCourtPicture(
            court.Image,
            (Color.Parse(court.FloorColor), Color.Parse(court.PaintColor)),
            (Color.Parse(court.BalloonColor), Color.Parse(court.StripeColor)),
            IsOpen ? (TeamUiUtils.GetTeamColor(club), design.Second) : null,
            place * 2,
            isChosen);
    }

    private IEnumerable<int> ListRules() => court.IsStreetGame ? [StreetRule, .. court.Modifiers] : court.Modifiers;

    private string DescribeRules(TranslationService words)
    {
        string[] names = words.GetStringArray("mp_modifiers");
        // A code beyond the list gives null, which Join writes as nothing, so an unknown code
        // alone falls back to the usual rules.
        string rules = string.Join(", ", ListRules().Select(code => names.ElementAtOrDefault(code)));
        return rules.Length > 0 ? rules : words.GetString("mp_arena_usual_rules");
    }

    private string? ExplainRules(TranslationService words)
    {
        string[] texts = words.GetStringArray("mp_modifiers_descriptions");
        string rules = string.Join('\n', ListRules().Select(code => texts.ElementAtOrDefault(code)));
        // Null leaves the button without a tip.
        return rules.Length > 0 ? rules : null;
    }

    private Border CreatePlate(string name, string rule)
    {
        TextBlock title = new() { Text = name, FontSize = 13, FontWeight = FontWeight.Bold, [!TextBlock.ForegroundProperty] = new DynamicResourceExtension("t1") };
        TextBlock hint = new() { Text = rule, FontSize = 13, FontWeight = FontWeight.Medium, [!TextBlock.ForegroundProperty] = new DynamicResourceExtension("t2") };
        StackPanel line = new() { Orientation = Orientation.Horizontal, Spacing = 7, VerticalAlignment = VerticalAlignment.Center };
        if (!IsOpen)
        {
            line.Children.Add(new Icon { Kind = MaterialIconKind.Lock, Size = 14, [!Icon.ForegroundProperty] = new DynamicResourceExtension("text") });
        }

        line.Children.AddRange([title, hint]);
        return new Border
        {
            Height = 28,
            Padding = new Thickness(12, 0),
            CornerRadius = new CornerRadius(14),
            Child = line,
            [!Border.BackgroundProperty] = new DynamicResourceExtension("s1-arena"),
        };
    }
}
