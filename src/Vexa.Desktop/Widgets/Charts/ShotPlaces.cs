using Avalonia;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// Finds a place on the half court for every shot of a game. The game only knows the zone; where in the zone follows from the shot's number,
/// the player's age and his tries, so that the same game always gives the same picture. No shot hides another one.
/// </summary>
public sealed class ShotPlaces
{
    public const int Zones = 9;

    /// <summary>The size of a shot's dot, in feet.</summary>
    public const double DotSize = 1.15;

    private const int FirstMidRangeZone = 4;
    private const int FirstThreePointZone = 7;

    private const int HighestSum = 80;
    private const int FirstShotsRising = 11;
    private const int FirstShotsFalling = 7;

    private const int MostTries = 600;
    private const double Edge = 1;
    private const double MiddleGrowth = 0.58;
    private const double LongestThree = HalfCourt.ArcRadius + 4.5;

    /// <summary>Steps that never gather in one spot, however many are taken.</summary>
    private const double StepAcross = 0.7548776662466927;
    private const double StepAlong = 0.5698402909980532;

    private readonly List<Point> taken = [];

    /// <summary>The place of a shot; nothing for a zone that doesn't exist.</summary>
    /// <param name="index">The shot's number among the player's shots, from 0.</param>
    public Point? Find(int index, int zone, int twoPointTries, int age)
    {
        if (zone is < 1 or > Zones)
        {
            return null;
        }

        int across = Math.Min((index < FirstShotsRising ? 2 : -2) * index + zone + twoPointTries, HighestSum);
        int along = Math.Min((index < FirstShotsFalling ? -2 : 2) * index + zone + age, HighestSum);
        int start = (across + HighestSum) * 2 * HighestSum + along + HighestSum;
        Point place = default;
        for (int i = 0; i < MostTries; i++)
        {
            place = GetCandidate(start + i);
            if (IsInZone(place, zone) && taken.TrueForAll(other => Point.Distance(other, place) >= DotSize))
            {
                break;
            }
        }

        taken.Add(place);
        return place;
    }

    /// <summary>Whether the place lies in the zone of the court's plan, far enough from its lines.</summary>
    public static bool IsInZone(Point place, int zone)
    {
        const double dot = DotSize / 2;
        double toSide = Math.Abs(place.X - HalfCourt.Basket.X);
        double toBasket = Point.Distance(place, HalfCourt.Basket);
        bool isRange = zone switch
        {
            < FirstMidRangeZone => toSide < HalfCourt.KeyWidth / 2 - dot && place.Y < HalfCourt.KeyDepth - dot,
            < FirstThreePointZone => toSide < HalfCourt.CornerDistance - dot && toBasket < HalfCourt.ArcRadius - dot
                && (toSide > HalfCourt.KeyWidth / 2 + dot || place.Y > HalfCourt.KeyDepth + dot),
            _ => toBasket < LongestThree && (toSide > HalfCourt.CornerDistance + dot || toBasket > HalfCourt.ArcRadius + dot),
        };
        return isRange && zone == (zone < FirstMidRangeZone ? GetPaintZone(place.Y) : GetOuterZone(place, zone));
    }

    /// <summary>The zone in which somebody stands who is about to shoot.</summary>
    public static int GetZone(Point place, BasketballGame.TimeShiftChoice shot) => shot switch
    {
        BasketballGame.TimeShiftChoice.ShotPaint => GetPaintZone(place.Y),
        BasketballGame.TimeShiftChoice.ShotMidrange => GetOuterZone(place, FirstMidRangeZone),
        _ => GetOuterZone(place, FirstThreePointZone),
    };

    private static Point GetCandidate(int number)
    {
        double across = number * StepAcross % 1;
        double along = number * StepAlong % 1;
        return new Point(Edge + across * (HalfCourt.CourtWidth - 2 * Edge), Edge + along * (HalfCourt.CourtDepth - 2 * Edge));
    }

    /// <summary>The paint is cut by the distance from the baseline.</summary>
    private static int GetPaintZone(double depth) => depth < 8.5 ? 1 : depth < 14 ? 2 : 3;

    /// <summary>The other ranges have a left, a middle and a right zone; the middle one widens with the distance.</summary>
    private static int GetOuterZone(Point place, int zone)
    {
        (int first, double width, double depth) = zone < FirstThreePointZone ? (FirstMidRangeZone, 8.0, 19.0) : (FirstThreePointZone, 11.95, 25.79);
        double across = place.X - HalfCourt.Basket.X;
        bool isMiddle = place.Y > depth && Math.Abs(across) < width + (place.Y - depth) * MiddleGrowth;
        return isMiddle ? first + 1 : across < 0 ? first : first + 2;
    }
}
