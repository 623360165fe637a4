using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The night of the title: the players carry the one whose career it is, who lifts the cup, and a banner comes down for each title.</summary>
public sealed class Celebration : PlanPanel
{
    private const double Floor = 796;
    private const double Middle = 816;
    private const int MostBanners = 6;
    private const double BannerWidth = 84;
    private const double BannerStep = 96;

    /// <summary>Right of the cup.</summary>
    private const double BannersStart = 954;

    private const double BannersEnd = 1384;
    private const double HeroScale = 1.5;
    private const double LowCup = 110;

    /// <summary>It goes on at both sides and below the floor: a window is seldom as wide as the drawing.</summary>
    private static readonly Rect Hall = new(Middle - 950, 0, 1900, 900);

    private static readonly TimeSpan LiftTime = TimeSpan.FromMilliseconds(500);
    private static readonly string[] Mouths = ["laugh", "grin", "laugh", "smile", "laugh", "grin", "parted"];

    /// <summary>From behind to the front: who, where from the middle, how high above the floor, how large, how tilted, and which arm is up.</summary>
    private static readonly (int Who, double X, double Up, double Size, double Tilt, int Arm, string? Hand)[] Behind =
    [
        (12, -690, 320, 200, 4, 1, "title.finger"), (13, 640, 320, 200, -4, -1, "title.fist"), (7, -484, 324, 206, -5, -1, "title.fist"),
        (8, -282, 304, 206, 4, -1, "title.finger"), (9, 280, 304, 206, -3, 1, "title.fist"), (10, 470, 324, 206, 6, 1, "title.finger"),
    ];

    private static readonly (int Who, double X, double Up, double Size, double Tilt, int Arm, string? Hand)[] InFront =
    [
        (11, -790, 212, 262, 5, 0, null), (1, -600, 238, 262, 3, 1, "title.fist"), (2, -396, 218, 262, -4, 0, null), (14, 790, 222, 262, -4, 0, null),
        (6, 590, 238, 262, -3, -1, "title.fist"), (5, 392, 218, 262, 4, 0, null), (3, -200, 206, 262, 5, 0, null), (4, 198, 206, 262, -5, 0, null), (0, 0, 184, 262, 0, 0, null),
    ];

    public Celebration()
    {
        Plan = new Size(1440, Floor);
        ClipToBounds = true;
    }

    /// <param name="titles">The one of tonight included.</param>
    /// <param name="words">What is written over the picture.</param>
    /// <param name="hero">The player who is carried; else it is their coach.</param>
    public void Show(BasketballTeam team, int titles, Control words, BasketballPlayer? hero = null)
    {
        List<Person> players = [.. team.ListPlayers.Where(player => player != hero).OrderByDescending(player => player.GetPlayerRating()).Select(Avatar.Of)];
        Children.Clear();
        SceneView hall = new() { Scene = "title.hall", Team = team, Covers = true };
        // The crowd behind them is out of focus, and drawn in a quarter of the time.
        PictureView.SetPixelScale(hall, 0.5);
        Add(hall, Hall);
        // The paper falls behind the team: nothing crosses a face or a word.
        Confetti rain = Confetti.Of(team);
        rain.Words = words;
        Add(rain, Hall);
        foreach (var place in Behind)
        {
            AddPlayer(team, players, place);
        }

        AddHero(team, titles, hero is null ? Person.CoachOf(team) : Avatar.Of(hero));
        foreach (var place in InFront)
        {
            AddPlayer(team, players, place);
        }

        int banners = Math.Min(titles, MostBanners);
        double step = Math.Min(BannerStep, (BannersEnd - BannersStart) / banners), scale = step / BannerStep;
        for (int i = 0; i < banners; i++)
        {
            TitleBannerPicture banner = TitleBannerPicture.Of(team, titles - banners + i + 1);
            Add(new PictureView { Source = banner }, new Rect(BannersEnd - step * (banners - i), (i == banners - 1 ? 36 : -8) * scale, BannerWidth * scale, BannerWidth * scale * banner.Frame.Height / banner.Frame.Width));
        }
    }

    private static Face Cheer(Face face, string mouth, double turn, double tilt) => face with { Mouth = mouth, Turn = turn, Tilt = tilt, Nod = -0.5, BrowLift = 0.8 };

    private void AddPlayer(BasketballTeam team, List<Person> players, (int Who, double X, double Up, double Size, double Tilt, int Arm, string? Hand) place)
    {
        // Nobody celebrates in two places: a small team leaves those at the sides free.
        if (place.Who >= players.Count)
        {
            return;
        }

        Person who = players[place.Who];
        Face face = Casting.GetFace(who);
        double x = Middle + place.X, y = Floor - place.Up;
        if (place.Hand is { } hand)
        {
            Add(Bodies.RaiseArm(hand, team, face, x, y, place.Size, place.Arm));
        }

        JerseyPicture jersey = TeamUiUtils.GetJersey(team);
        Face cheering = Cheer(face, Mouths[place.Who % Mouths.Length], Math.Clamp(-place.X / 420, -1, 1), place.Tilt);
        Add(Bodies.Stand(new PortraitPicture(cheering, Outfit.For(who, jersey.Base, jersey.Accent), null), x, y, place.Size, Floor));
    }

    private void AddHero(BasketballTeam team, int titles, Person hero)
    {
        Face face = Casting.GetFace(hero);
        JerseyPicture jersey = TeamUiUtils.GetJersey(team);
        Outfit outfit = Outfit.For(hero, jersey.Base, jersey.Accent);
        double left = Middle - 100 * HeroScale, top = Floor - 486;
        Rect arms = new(left - 70 * HeroScale, top - 80 * HeroScale, 340 * HeroScale, 290 * HeroScale);
        TitleCupPicture cup = new(titles, TeamUiUtils.GetTeamColor(team));
        PictureView lifted = new() { Source = cup };
        Color skin = PortraitArt.Instance.Skins[face.Skin];
        // A jersey has no sleeves.
        Add(new PictureView { Source = ScenePicture.Of("title.arms", team) with { Clothes = hero.Role == Role.Player ? skin : outfit.Kit } }, arms);
        Add(lifted, new Rect(left + 16 * HeroScale, top - 176 * HeroScale, 168 * HeroScale, 168 * HeroScale * cup.Frame.Height / cup.Frame.Width));
        Add(new PictureView { Source = ScenePicture.Of("title.hands", team) with { Skin = skin } }, arms);
        Add(Bodies.Stand(new PortraitPicture(Cheer(face, "laugh", 0, 0), outfit, null), Middle, top, 200 * HeroScale, Floor, hero.Role == Role.Player));
        if (Motion.Instance.IsFull)
        {
            Lift(lifted).Watch();
        }
    }

    private void Add((PictureView Picture, Rect Place) part) => Add(part.Picture, part.Place);

    /// <summary>From behind his head.</summary>
    private static Task Lift(Control cup) => new Animation
    {
        Duration = LiftTime,
        Easing = new BackEaseOut(),
        Children =
        {
            new KeyFrame { Cue = new Cue(0), Setters = { new Setter(TranslateTransform.YProperty, LowCup) } },
            new KeyFrame { Cue = new Cue(1), Setters = { new Setter(TranslateTransform.YProperty, 0.0) } },
        },
    }.RunAsync(cup);
}
