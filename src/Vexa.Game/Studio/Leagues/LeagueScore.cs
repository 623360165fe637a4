namespace Vexa.Game.Studio;

/// <summary>The box score of a league's game, as JSON.</summary>
/// <param name="Score">A whole <see cref="BasketballGameScore"/>.</param>
/// <param name="OwnTeam">The player's team as it has played; nothing for a game of others, whose teams can be made again.</param>
[SavedRecord]
internal sealed record LeagueScore(string Score, string? OwnTeam)
{
    private const string Folder = "LeagueScores";

    public static LeagueScore? Find(StreetLeague league, LeagueGame game) => SaveManager.Load<LeagueScore>(GetKey(league, game), Folder);

    public static void DeleteAll(StreetLeague league) => SaveManager.DeleteMatching(Folder, league.League.LeagueId, int.MaxValue);

    public void Save(StreetLeague league, LeagueGame game) => SaveManager.Save(this, GetKey(league, game), Folder);

    private static string GetKey(StreetLeague league, LeagueGame game) => $"{league.League.LeagueId}-{game.Day}-{game.Home}";
}
