using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>A team a second after the buzzer: all cheer around whoever played best, or few stay, with towels over their heads.</summary>
public sealed class TeamAfterMatch : FillingPanel
{
    /// <summary>The height in which everything was drawn, and the room that the drawing had then.</summary>
    private const double DrawnHeight = 588;

    private const double DrawnWidth = 1012;

    /// <summary>The best stands a little left of the middle: fewer arms are up there.</summary>
    private const double Middle = 0.485;

    private const double SmallScale = 0.83;

    /// <summary>Where nothing stands beside them, they come nearer and spread out.</summary>
    private const double LargestScale = 1.1;

    private const double WidestSpread = 0.6;

    /// <summary>Whoever is nearer to the middle stays there, and covers the arms of the best.</summary>
    private const double InnerCircle = 150;

    /// <summary>A towel lies lower than the portrait begins.</summary>
    private const double TowelDrop = 8;

    /// <summary>So many points behind, one more hides under a towel, and from twice as many on somebody sweeps already.</summary>
    private const int PointsPerTowel = 7;

    private const int MostTowels = 2;

    /// <summary>With its hair, as a part of the portrait.</summary>
    private const double HalfHead = 0.27;

    /// <summary>From so many on somebody stands before the shoulders from which the best raises his arms.</summary>
    private const int WholeTeam = 7;

    /// <summary>From the middle, above the floor; the first for the best, then the others in the order in which they were seen.</summary>
    private static readonly Spot[] Joy =
    [
        new(0, 344, 290, 0, 2, "laugh"),
        new(-289, 212, 226, 4, 3, "laugh", -1, "title.fist"),
        new(285, 200, 232, -4, 3, "laugh", 1, "title.fist"),
        new(-202, 313, 190, 2, 0, "grin"),
        new(200, 320, 196, 4, 0, "laugh"),
        new(-142, 187, 222, -2, 3, "smile"),
        new(142, 190, 222, 4, 3, "laugh"),
        new(-356, 300, 190, 5, 0, "laugh", -1, "title.finger"),
        new(382, 313, 194, -4, 0, "grin", 1, "title.finger"),
    ];

    private static readonly Spot[] Grief =
    [
        new(39, 231, 271, 0, 3, "frown"),
        new(-226, 207, 246, 0, 3, "frown"),
        new(232, 257, 213, 3, 1, "frown"),
        new(-114, 256, 187, -2, 0, "frown") { HasScarf = true },
        new(374, 209, 230, 5, 3, "frown") { HasScarf = true },
        new(-336, 239, 195, -4, 0, "firm"),
    ];

    private static readonly Rect Sweeper = new(421, -276, 93, 145);

    private Spot[] spots = [];

    /// <summary>Each with its place: from the middle, and above the floor.</summary>
    private readonly List<(Control Part, Rect Place, double Spot)> parts = [];

    /// <summary>What is written above them, and not even high hair may cover.</summary>
    public Func<Rect>? FindWords { get; set; }

    /// <param name="team">Whose evening it is.</param>
    /// <param name="players">Those who were on the floor, the best first.</param>
    /// <param name="lead">By how many points they have won, below 0 when they have lost.</param>
    /// <param name="hero">Stands in the middle, whatever he did.</param>
    public void Show(BasketballTeam team, IReadOnlyList<BasketballPlayer> players, int lead, BasketballPlayer? hero)
    {
        bool hasWon = lead > 0;
        int towels = Math.Clamp(-lead / PointsPerTowel, 0, MostTowels);
        Children.Clear();
        parts.Clear();
        if (towels == MostTowels)
        {
            Add((new SceneView { Scene = "after.sweeper", Team = team }, Sweeper), Sweeper.X);
        }

        BasketballPlayer[] crew = [.. hero is null ? players : players.Where(player => player.Id != hero.Id).Prepend(hero)];
        HashSet<string> hidden = [.. players.Take(towels).Select(player => player.Id)];
        spots = [.. (hasWon ? Joy : Grief).Take(crew.Length)];
        foreach ((BasketballPlayer player, Spot spot) in crew.Zip(spots).OrderBy(pair => pair.Second.Depth))
        {
            Add(team, player, spot, hidden.Contains(player.Id), hasArmsUp: spot.IsBest && crew.Length >= WholeTeam);
        }
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        (double width, double height) = finalSize;
        // A strip more below them moves them up, and doesn't make them smaller.
        double scale = Look.GetIsCompact(this) ? SmallScale : Math.Min(1, (height + 50) / DrawnHeight);
        double free = width / (DrawnWidth * scale) - 1;
        scale *= Math.Clamp(1 + free / 2, 1, LargestScale);
        double spread = Math.Clamp(free, 0, WidestSpread);
        scale = spots.Where(spot => IsBelowWords(width * Middle + (spot.X + GetWayOut(spot.X)) * scale, spot.Size * scale))
            .Aggregate(scale, (fitting, spot) => Math.Min(fitting, (height - FindWords!().Bottom) / spot.Up));
        foreach ((Control part, Rect place, double spot) in parts)
        {
            part.Arrange(new Rect(width * Middle + (place.X + GetWayOut(spot)) * scale, height + place.Y * scale, place.Width * scale, place.Height * scale));
        }

        return finalSize;

        double GetWayOut(double spot) => Math.Sign(spot) * Math.Max(0, Math.Abs(spot) - InnerCircle) * spread;
    }

    private bool IsBelowWords(double middle, double size) =>
        FindWords?.Invoke() is { Width: > 0 } words && middle + size * HalfHead > words.Left && middle - size * HalfHead < words.Right;

    private void Add(BasketballTeam team, BasketballPlayer player, Spot spot, bool isHidden, bool hasArmsUp)
    {
        Person person = Avatar.Of(player);
        double top = -spot.Up;
        Face face = Casting.GetFace(person) with
        {
            Mouth = spot.Mouth,
            Tilt = spot.Tilt,
            Turn = Math.Clamp(-spot.X / 420, -1, 1),
            Nod = spot.IsGlad ? -0.5 : 1,
            BrowLift = spot.IsGlad ? 0.8 : -0.6,
        };
        if (isHidden)
        {
            face = face with { Hair = FindLowHair(face), Turn = 0, HasHeadband = false };
        }

        if (spot.Hand is { } hand)
        {
            Add(Bodies.RaiseArm(hand, team, face, spot.X, top, spot.Size, spot.Arm), spot.X);
        }
        else if (spot.IsBest)
        {
            Add(Bodies.RaiseArm("title.fist", team, face, spot.X, top, spot.Size, -1), spot.X);
            Add(Bodies.RaiseArm("title.fist", team, face, spot.X, top, spot.Size, 1), spot.X);
        }

        JerseyPicture jersey = TeamUiUtils.GetJersey(team);
        Add(Bodies.Stand(new PortraitPicture(face, Outfit.For(person, jersey.Base, jersey.Accent), null), spot.X, top, spot.Size, floor: 0, hasArmsUp), spot.X);
        if (isHidden || spot.HasScarf)
        {
            double unit = spot.Size / PortraitPicture.Side;
            Rect cloth = new(spot.X - spot.Size / 2, top + TowelDrop * unit, spot.Size, spot.Size);
            Add((new SceneView { Scene = isHidden ? "after.towel" : "after.scarf", Team = team }, cloth), spot.X);
        }
    }

    private void Add((PictureView Picture, Rect Place) part, double spot)
    {
        parts.Add((part.Picture, part.Place, spot));
        Children.Add(part.Picture);
    }

    /// <summary>Nothing stands up under a towel.</summary>
    private static string FindLowHair(Face face)
    {
        OrderedDictionary<string, PortraitArt.Hairstyle> styles = PortraitArt.Instance.Hair;
        return styles[face.Hair].IsLow ? face.Hair : styles.First(style => style.Value.IsLow && style.Value.Sex.Contains(face.IsFemale ? 'f' : 'm')).Key;
    }

    /// <param name="X">Of his face, from the middle.</param>
    /// <param name="Up">From the floor to the upper edge of his portrait.</param>
    /// <param name="Size">Of his portrait.</param>
    /// <param name="Tilt">Of his head, in degrees.</param>
    /// <param name="Depth">Whoever has more stands before the others.</param>
    /// <param name="Mouth">What it does.</param>
    /// <param name="Arm">-1 or 1 for the raised one.</param>
    /// <param name="Hand">What it ends in.</param>
    private sealed record Spot(double X, double Up, double Size, double Tilt, int Depth, string Mouth, int Arm = 0, string? Hand = null)
    {
        public bool HasScarf { get; init; }

        public bool IsGlad => Mouth is not ("frown" or "firm");

        public bool IsBest => IsGlad && X == 0;
    }
}
