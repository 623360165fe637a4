namespace Vexa.Sim.Variety;

/// <summary>Is there everything in this world that it has words, faces and kinds for?</summary>
internal static class SeenVariety
{
    private static readonly Rooms<VarietyBook> Rooms = new(
        ("league", LeagueVariety.Ask),
        ("commentary", CommentaryVariety.Ask),
        ("words", WordVariety.Ask),
        ("museum", MuseumVariety.Ask),
        ("kitchen", KitchenVariety.Ask),
        ("prodigy", ProdigyVariety.Ask),
        ("school", SchoolVariety.Ask),
        ("online", OnlineVariety.Ask),
        ("guild", GuildVariety.Ask),
        ("pass", PassVariety.Ask),
        ("city", CityVariety.Ask),
        ("regatta", RegattaVariety.Ask),
        ("dungeon", DungeonVariety.Ask));

    /// <param name="names">Of the rooms that are asked; all without any.</param>
    public static Task<int> Run(string[] names) => Rooms.Ask(names);
}
