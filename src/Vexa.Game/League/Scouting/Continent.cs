namespace Vexa.Game.League;

/// <summary>A part of the world that players and scouts come from.</summary>
public sealed class Continent
{
    public int Id { get; init; }
    public string Name { get; init; } = "";
    public string Image { get; init; } = "";
    public List<string> ListCities { get; init; } = [];
    public List<string> ListNames { get; init; } = [];
}
