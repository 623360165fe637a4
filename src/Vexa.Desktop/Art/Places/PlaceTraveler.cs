namespace Vexa.Desktop.Art;

/// <summary>Somebody or something on the way from one point to another, and back.</summary>
public sealed record PlaceTraveler(string Scene, double X, double Y, double ToX, double ToY, double Seconds, double Scale = 1) : PlaceThing(Scene, X, Y, Scale);
