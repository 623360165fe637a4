using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Styling;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The place around the arena. Pointing at something that the club owns outlines it and opens its sign, a click leads there.</summary>
public sealed partial class ArenaPlace : UserControl
{
    private const double SignWidth = 360;
    private const double SignHeight = 120;
    private const double HighestSign = 104;

    /// <summary>As in a film. People walk a third of a pixel meanwhile, and each picture is dear without a graphics chip.</summary>
    private static readonly TimeSpan Step = TimeSpan.FromSeconds(1 / 24.0);

    private readonly EndlessMotion walk;
    private Action? paint;

    public ArenaPlace()
    {
        InitializeComponent();
        walk = new EndlessMotion(this, Walk, Step);
        ActualThemeVariantChanged += (_, _) => paint?.Invoke();
    }

    /// <param name="team">The club, whose colours everything wears.</param>
    /// <param name="level">The arena's.</param>
    /// <param name="signs">For all that stands there, the arena included.</param>
    /// <param name="fullness">The share of the seats that were taken the last time, from 0 to 1.</param>
    /// <param name="numbers">The retired ones.</param>
    /// <param name="missed">What people look for in vain.</param>
    public void Show(SportsTeam team, int level, IReadOnlyList<PlaceSign> signs, double fullness, IReadOnlyList<int> numbers, IReadOnlyList<MaterialIconKind> missed)
    {
        paint = () =>
        {
            ScenePicture colors = ScenePicture.Of("place.free", team, isDay: ActualThemeVariant == ThemeVariant.Light) with { IsOutdoors = true };
            PlaceArt art = PlaceArt.Instance;
            Ground.Source = new PlacePicture(
                level,
                [.. signs.Select(sign => sign.Thing).Where(thing => !thing.Scene.StartsWith("arena.", StringComparison.Ordinal))],
                (art.Crowd.Length * fullness).TruncateToInt(),
                numbers,
                colors,
                TeamUiUtils.GetTeamLogo(team));
            Plan.Children.RemoveRange(1, Plan.Children.Count - 1);
            List<Traveler> walkers = [];
            foreach (PlaceTraveler travels in art.Travelers)
            {
                Traveler traveler = new(travels, colors);
                Plan.Add(traveler, PlacePlan.Frame(travels));
                if (travels.Scene == "place.person")
                {
                    walkers.Add(traveler);
                }
            }

            foreach ((Traveler walker, MaterialIconKind thing) in walkers.Where((_, index) => index % 2 == 0).Zip(missed))
            {
                walker.Miss(thing);
            }

            List<(Panel Thing, Button Sign, Rect Frame)> guides = [.. signs.OrderBy(sign => sign.Thing.X + sign.Thing.Y).Select(sign => Guide(sign, colors))];
            guides.ForEach(guide => Plan.Add(guide.Thing, guide.Frame));
            guides.ForEach(guide => Plan.Add(guide.Sign, new Rect(
                guide.Frame.Center.X - SignWidth / 2, Math.Max(HighestSign, guide.Frame.Top) - SignHeight, SignWidth, SignHeight)));
            Walk();
        };
        paint();
    }

    private void Walk()
    {
        foreach (Traveler traveler in Plan.Children.OfType<Traveler>())
        {
            traveler.Go(walk.Seconds);
        }
    }

    private (Panel Thing, Button Sign, Rect Frame) Guide(PlaceSign sign, ScenePicture colors)
    {
        PictureView outline = new() { IsVisible = false };
        // For the mouse; the keyboard goes from sign to sign.
        Panel thing = new() { Background = Brushes.Transparent, Cursor = new Cursor(StandardCursorType.Hand), Children = { outline } };
        thing.Tapped += (_, _) => sign.Open();
        Button name = new() { Classes = { "sign" }, Content = new PlaceSignText(sign) };
        name.Classes.Set("hidden", !sign.IsAlwaysShown);
        AutomationProperties.SetName(name, sign.Name);
        Look.SetIcon(name, sign.Icon);
        name.Click += (_, _) => sign.Open();
        foreach (Control part in new Control[] { thing, name })
        {
            part.PointerEntered += (_, _) => Point(true);
            part.PointerExited += (_, _) => Point(false);
        }

        name.GotFocus += (_, _) => Point(true);
        name.LostFocus += (_, _) => Point(false);
        return (thing, name, PlacePlan.Frame(sign.Thing));

        void Point(bool isPointed)
        {
            // Drawn when somebody first asks: most things are never pointed at.
            outline.Source ??= new PlaceThingPicture(sign.Thing, colors) { Outline = (Look.FindBrush(this, "t1") as ISolidColorBrush)?.Color };
            outline.IsVisible = isPointed;
            name.Classes.Set("pointed", isPointed);
        }
    }
}
