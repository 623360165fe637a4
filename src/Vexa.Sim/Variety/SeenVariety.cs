namespace Vexa.Sim.Variety;

/// <summary>Is there everything in this world that it has words, faces and kinds for?</summary>
internal static class SeenVariety
{
    private static readonly Rooms<VarietyBook> Rooms = new(
        ("league", LeagueVariety.Ask),
        ("words", WordVariety.Ask),
        ("museum", MuseumVariety.Ask),
        ("kitchen", KitchenVariety.Ask),
        ("prodigy", ProdigyVariety.Ask),
        ("school", SchoolVariety.Ask),
        ("online", OnlineVariety.Ask),
        ("dungeon", DungeonVariety.Ask));

    /// <param name="names">Of the rooms that are asked; all without any.</param>
    public static Task<int> Run(string[] names) => Rooms.Ask(names);
}
