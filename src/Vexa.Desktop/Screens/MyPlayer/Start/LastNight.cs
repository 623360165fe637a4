using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>What stands and hangs in the hall on a player's last evening, in the units of the page's drawing.</summary>
internal static class LastNight
{
    private const double Middle = 720;
    private const double Floor = 760;
    private const double PersonTop = 311;
    private const double PersonSize = 338;
    private const double JerseyWidth = 182;
    private const double JerseyTop = 72;
    private const double BannerWidth = 94;

    /// <summary>Between the middle and the nearest banners.</summary>
    private const double BannerGap = 87;

    /// <summary>Of a star and what it is sewn on.</summary>
    private const double LeastContrast = 1.5;

    private static readonly TimeSpan HaulTime = TimeSpan.FromSeconds(1);

    /// <summary>Where the shadow of a child stands, down to the words about it; likewise the coach's.</summary>
    public static Rect ChildPlace { get; } = new(150, 332, 436, 412);

    public static Rect CoachPlace { get; } = new(860, 234, 436, 510);

    /// <summary>On the wall, within the place of its button.</summary>
    public static PlanPanel MakeShadow(string scene, Rect button, Rect shadow)
    {
        PlanPanel wall = new() { Plan = button.Size };
        wall.Add(new SceneView { Scene = scene }, new Rect(shadow.Position - button.Position, shadow.Size));
        return wall;
    }

    /// <summary>He stands before everything else, with his old shoes around his neck.</summary>
    public static void AddPlayer(PlanPanel night, BasketballPlayer player, BasketballTeam team)
    {
        Person person = Avatar.Of(player);
        JerseyPicture jersey = TeamUiUtils.GetJersey(team);
        Face face = Casting.GetFace(person) with { Mouth = "smile", Turn = 0, Tilt = 0, HasHeadband = false };
        (PictureView picture, Rect place) = Bodies.Stand(new PortraitPicture(face, new Outfit(Clothes.Hood, jersey.Base, jersey.Accent), null), Middle, PersonTop, PersonSize, Floor);
        night.Add(picture, place);
        night.Add(new SceneView { Scene = "end.shoes", Team = team }, new Rect(Middle - PersonSize / 2, PersonTop, PersonSize, PersonSize * 1.2));
    }

    /// <summary>With the ropes on which it is hauled up.</summary>
    public static void AddJersey(PlanPanel night, JerseyPicture jersey)
    {
        double height = JerseyWidth * jersey.Frame.Height / jersey.Frame.Width;
        PictureView hung = new() { Source = jersey };
        Border[] ropes = [MakeRope(), MakeRope()];
        foreach ((int side, Border rope) in ropes.Index())
        {
            night.Add(rope, new Rect(Middle + (side == 0 ? -49 : 47), JerseyTop - Floor, 2, Floor + 6));
        }

        night.Add(hung, new Rect(Middle - JerseyWidth / 2, JerseyTop, JerseyWidth, height));
        if (Motion.Instance.IsFull)
        {
            foreach (Control part in (Control[])[hung, .. ropes])
            {
                Haul(part).Watch();
            }
        }
    }

    /// <summary>At both sides of the jersey, the first ones nearest to it.</summary>
    /// <param name="night">The drawing.</param>
    /// <param name="team">Whose colours they have.</param>
    /// <param name="honors">What is counted, with its number; without one it gets a star.</param>
    public static void AddBanners(PlanPanel night, BasketballTeam team, IReadOnlyList<(string Name, int? Count)> honors)
    {
        Color cloth = AccentColors.Of(TeamUiUtils.GetTeamColor(team), isDark: true).Mark;
        ScenePicture banner = new("title.banner", cloth, TeamUiUtils.GetJersey(team).Accent);
        Color ink = AccentColors.Contrast(Colors.White, cloth) >= 3 ? Tones.Paper : Tones.Print;
        // On yellow cloth nobody would see gold.
        Color star = AccentColors.Contrast(Tones.Gold, cloth) >= LeastContrast ? Tones.Gold : ink;
        int left = (honors.Count + 1) / 2;
        foreach ((int index, (string name, int? count)) in honors.Index())
        {
            double x = index < left ? Middle - BannerGap - (left - index) * BannerWidth : Middle + BannerGap + 19 + (index - left) * BannerWidth;
            Rect place = new(x, -12, BannerWidth, BannerWidth * banner.Frame.Height / banner.Frame.Width);
            night.Add(new PictureView { Source = banner }, place);
            night.Add(new Viewbox { Child = MakeHonor(name, count, new ImmutableSolidColorBrush(ink), new ImmutableSolidColorBrush(star)) }, place);
        }
    }

    private static StackPanel MakeHonor(string name, int? count, IBrush ink, IBrush star) => new()
    {
        Width = BannerWidth,
        Height = BannerWidth * 2.18,
        Children =
        {
            count is { } number
                ? new TextBlock { Text = Figures.Whole(number), Foreground = ink, FontSize = 50, FontWeight = Weights.Heavy, LetterSpacing = -2, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, 34, 0, 0) }
                : new Icon { Kind = Material.Icons.MaterialIconKind.Star, Size = 54, Foreground = star, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, 37, 0, 3) },
            new TextBlock { Text = name, Foreground = ink, FontSize = 12, LineHeight = 15, FontWeight = FontWeight.Bold, TextWrapping = TextWrapping.Wrap, TextAlignment = TextAlignment.Center, Margin = new Thickness(6, 8, 6, 0) },
        },
    };

    private static Border MakeRope() => new() { Background = new ImmutableSolidColorBrush(Tones.Paper, 0.5) };

    /// <summary>From behind his back up to the roof.</summary>
    private static Task Haul(Control part) => new Animation
    {
        Duration = HaulTime,
        Easing = new CubicEaseOut(),
        Children =
        {
            new KeyFrame { Cue = new Cue(0), Setters = { new Setter(TranslateTransform.YProperty, 420.0) } },
            new KeyFrame { Cue = new Cue(1), Setters = { new Setter(TranslateTransform.YProperty, 0.0) } },
        },
    }.RunAsync(part);
}
