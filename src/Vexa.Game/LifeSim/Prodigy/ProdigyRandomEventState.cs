namespace Vexa.Game.LifeSim;

/// <summary>Names that the texts of one event share.</summary>
public sealed record ProdigyRandomEventState(
    string Teammate = "", string University = "", string RandomName = "", string Book = "", string Team = "", string Movie = "");
