namespace Vexa.Game.Online;

/// <summary>Who plays in leagues where coaches have left places free, and what the coaches across the street call theirs.</summary>
public sealed class StreetLeagues
{
    /// <summary>Ordered by strength.</summary>
    public List<Club> ListClubs { get; init; } = [];

    public List<string> ListNames { get; init; } = [];

    /// <summary>A club that the computer coaches. It keeps its players through a whole league.</summary>
    /// <param name="Tag">Takes the place of a gamer tag.</param>
    /// <param name="City">Where it plays.</param>
    /// <param name="Name">Without the city.</param>
    /// <param name="Color">With a leading "#".</param>
    /// <param name="Logo">The name of its emblem.</param>
    /// <param name="Strength">Of its players, from 1 to 99.</param>
    public sealed record Club(string Tag, string City, string Name, string Color, string Logo, int Strength);

    public Club? FindClub(string tag) => ListClubs.Find(club => club.Tag == tag);
}
