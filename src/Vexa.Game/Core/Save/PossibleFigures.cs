/*
 * Checks the figures of a single team or a whole career against tables of bounds, and names the
 * first that lies outside. Each table pairs a name and a way to read one number with the least and
 * the greatest value allowed. Both entry points hand their records and the fitting table to the
 * same search, which yields a sentence for a fault and null for none. A team is judged by its own
 * figures and then its players'; a career adds its own figures before those.
 */
namespace Vexa.Game.Core;

/// <summary>
/// What figures a career from elsewhere may bring. Rules count on theirs: a position that doesn't exist ends a match, and a budget that is no
/// number spoils every contract. The bounds are far wider than any game comes.
/// </summary>
public static class PossibleFigures
{
    /// <summary>
    /// Being finite, it also turns away infinity, which no comparison with NaN in mind would catch.
    /// </summary>
    private const double Much = 1_000_000;
    private const double VeryMuch = 1_000_000_000;

    /// <summary>
    /// A missing contract reads as 0, which lies within the bounds, so players without one pass.
    /// The upper bounds taken from constants move with them, but a personality numbered above
    /// Creator is refused until its bound is raised.
    /// </summary>
    private static readonly Bound<BasketballPlayer>[] OfPlayers =
    [
        new("position", player => player.Position, 0, BasketballPlayer.PositionCenter),
        new("level", player => player.PlayerLevel, 0, SportsPlayer.PlayerLevelAllStar),
        new("gender", player => player.Gender, SportsPlayer.GenderFemale, SportsPlayer.GenderMale),
        new("personality", player => player.Personality, 0, (int)Npc.PersonalityArchetype.Creator),
        new("age", player => player.Age, 10, 200),
        new("potential", player => player.Potential, -1, 10),
        new("morale", player => player.Morale, 0, 100),
        new("energy", player => player.Energy, 0, 100),
        new("injury", player => player.InjuryDays, -1000, 1000),
        new("greed", player => player.Greediness, 0, 100),
        new("least salary", player => player.MinAskedPriceForContract, 0, Much),
        new("salary", player => player.CurrentContract?.Money ?? 0, 0, Much),
        new("next salary", player => player.NextContract?.Money ?? 0, 0, Much),
        new("contract", player => player.CurrentContract?.RemainingDuration ?? 0, -100, 100),
        new("points", player => player.BasePointsPerGame, -Much, Much),
        new("shots", player => player.BaseFieldGoalPercentage, -Much, Much),
        new("threes", player => player.Base3FieldGoalPercentage, -Much, Much),
        new("free throws", player => player.BaseFreeThrowsPercentage, -Much, Much),
        new("offensive rebounds", player => player.BaseOffenseReboundsPerGame, -Much, Much),
        new("rebounds", player => player.BaseDefenseReboundsPerGame, -Much, Much),
        new("assists", player => player.BaseAssistsPerGame, -Much, Much),
        new("fouls", player => player.BaseFoulsPerGame, -Much, Much),
        new("steals", player => player.BaseStealsPerGame, -Much, Much),
        new("blocks", player => player.BaseBlocksPerGame, -Much, Much),
        new("turnovers", player => player.BaseTurnoversPerGame, -Much, Much),
    ];

    /// <summary>
    /// A roster of 0 passes, so a team without players is possible here.
    /// </summary>
    private static readonly Bound<BasketballTeam>[] OfTeams =
    [
        new("conference", team => team.Conference, SportsTeam.ConferenceWest, SportsTeam.ConferenceCentral),
        new("budget", team => team.TeamMoney, -Much, Much),
        new("training points", team => team.TrainingPoints, 0, VeryMuch),
        new("skill points", team => team.SkillPoints, 0, VeryMuch),
        new("popularity", team => team.Popularity, -Much, Much),
        new("rating", team => team.Elo, -Much, Much),
        new("roster", team => team.ListPlayers.Count, 0, 200),
    ];

    /// <summary>
    /// The "!" checks nothing at run time: season, profile and minor team must be there, or reading
    /// them throws instead of naming a fault.
    /// </summary>
    private static readonly Bound<GameSave>[] OfCareers =
    [
        new("number of teams", save => save.Season!.ListTeams.Count, 2, 100),
        new("day", save => save.Season!.CurrentDay, 0, 1000),
        new("summer day", save => save.Season!.OffseasonDay, 0, 1000),
        new("playoffs day", save => save.Season!.PlayoffsDay, 0, 1000),
        new("number of seasons", save => save.PlayerProfile!.SeasonsCount, 0, Much),
        new("credits", save => save.PlayerProfile!.StoreCredits, 0, VeryMuch),
        new("minor team's money", save => save.MinorTeam!.Money, -1e15, 1e15),
        new("minor team's fans", save => save.MinorTeam!.Fans, -1e15, 1e15),
    ];

    /// <summary>Whether another coach's team can play.</summary>
    public static bool Has(BasketballTeam team) => (Find("a team", [team], OfTeams) ?? Find("a player", team.ListPlayers, OfPlayers)) is null;

    /// <summary>The first impossible figure in words; nothing when all are possible.</summary>
    internal static string? FindFault(GameSave save)
    {
        // Free agents and a draft class may be missing and then count as empty. The query only
        // runs when the search for a player's fault enumerates it.
        IEnumerable<BasketballPlayer> players = save.Season!.ListTeams.SelectMany(team => team.ListPlayers)
            .Concat(save.Season.FreeAgentsTeam?.ListPlayers ?? [])
            .Concat(save.MinorTeam!.ListPlayers)
            .Concat(save.DraftClass?.ListPlayers ?? []);
        // Each search starts only when the one before found nothing: a career with one team stops
        // at "number of teams", whatever its players hold.
        return Find("the career", [save], OfCareers) ?? Find("a team", save.Season.ListTeams, OfTeams) ?? Find("a player", players, OfPlayers);
    }

    /// <summary>
    /// Goes record by record, and through the bounds in table order within each, so the order of
    /// both decides which of several faults is told.
    /// </summary>
    private static string? Find<T>(string owner, IEnumerable<T> records, Bound<T>[] bounds)
    {
        foreach (T record in records)
        {
            // What is no number lies within nothing.
            if (Array.Find(bounds, bound => !(bound.Read(record) >= bound.Least && bound.Read(record) <= bound.Most)) is { } broken)
            {
                // A player aged 250 gives "no game can bring a player's age to 250".
                return $"no game can bring {owner}'s {broken.Name} to {broken.Read(record)}";
            }
        }

        // An empty list of records ends here too, as one without fault.
        return null;
    }

    /// <summary>
    /// Both ends belong to the range. It has to stay a reference type: the search takes null for
    /// "no bound broken", and a struct's default value would pass for a broken one.
    /// </summary>
    private sealed record Bound<T>(string Name, Func<T, double> Read, double Least, double Most);
}
