using System.Globalization;

namespace Vexa.Game.Online;

/// <summary>A special player whom events, shops and rewards hand to the coach's team.</summary>
public sealed class MpEventPlayer
{
    public string EventId { get; init; } = "";
    public string Name { get; init; } = "";
    public string Nickname { get; init; } = "";
    public int Age { get; init; }
    public int JerseyNumber { get; init; }

    /// <summary>The position's index as text; below 0 for any position.</summary>
    public string Position { get; init; } = "";

    /// <summary>A picture's web address, or nothing.</summary>
    public string Avatar { get; init; } = "";

    /// <summary>The collection hides him until the player has him.</summary>
    public bool IsSecret { get; init; } = true;

    public int ShootingRating { get; init; }
    public int Shooting3Rating { get; init; }
    public int ReboundsRating { get; init; }
    public int PassingRating { get; init; }
    public int DefenseRating { get; init; }

    /// <summary>Whether he joins with his own ratings instead of generated ones.</summary>
    public bool HasRatings() =>
        ShootingRating >= 1 && Shooting3Rating >= 1 && ReboundsRating >= 1 && PassingRating >= 1 && DefenseRating >= 1;

    /// <summary>Nothing when he plays anywhere, or when another program has written what is no position.</summary>
    public int? FindPosition() =>
        int.TryParse(Position, CultureInfo.InvariantCulture, out int position) && position is >= 0 and <= BasketballPlayer.PositionCenter ? position : null;

    /// <summary>As he joins a team for single matches.</summary>
    public CompactPlayer ToCompactPlayer() => new()
    {
        Id = JerseyNumber,
        Name = Name,
        Position = FindPosition() ?? BasketballPlayer.PositionSmallForward,
        Level = SportsPlayer.PlayerLevelAllStar,
        Gender = Npc.GenderMale,
        Shooting = ShootingRating,
        Shooting3 = Shooting3Rating,
        Rebounds = ReboundsRating,
        Passing = PassingRating,
        Defense = DefenseRating,
        EventId = EventId,
    };
}
