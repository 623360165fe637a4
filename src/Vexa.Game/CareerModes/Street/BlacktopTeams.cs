/*
 * Builds the five opponents of a street game from a crew's type. Bench and random crews are
 * gathered from the season's teams and pass through FillUp, which tops them up and copies them;
 * legends come from the stored player pool and are copied one by one. Create then puts the players
 * into a team made for this one game.
 */
namespace Vexa.Game.CareerModes;

/// <summary>The opponents of street games. They play with copies: nothing that happens on the blacktop reaches the league.</summary>
public sealed class BlacktopTeams
{
    /// <summary>
    /// Also the number of players at the head of the coach's list who are skipped when his bench
    /// plays.
    /// </summary>
    public const int TeamSize = 5;

    private const char NameMark = '-';

    public List<BlacktopTeam> ListTeams { get; init; } = [];

    public BlacktopTeam? GetTeamById(int id) => ListTeams.Find(team => team.Id == id);

    /// <summary>A team of five for one street game; nothing for a kind of crew that nobody knows.</summary>
    public static BasketballTeam? CreateBlacktopTeam(BasketballSeason season, BasketballTeam coachTeam, BlacktopTeam crew) => crew.Type switch
    {
        BlacktopTeam.TeamType.BENCH => Create(
            new BasketballTeam(coachTeam.City, "Bench", coachTeam.Color) { Logo = coachTeam.Logo, CustomLogoUrl = coachTeam.CustomLogoUrl },
            FillUp([.. coachTeam.ListPlayers.Skip(TeamSize)], season, coachTeam)),
        BlacktopTeam.TeamType.RANDOM => Create(
            new BasketballTeam(crew.Name, "", crew.TeamColor) { Logo = crew.Image },
            FillUp(DrawRivals(season, coachTeam, _ => true), season, coachTeam)),
        BlacktopTeam.TeamType.RANDOM_STARS => Create(
            new BasketballTeam(crew.Name, "", crew.TeamColor) { Logo = crew.Image },
            FillUp(DrawRivals(season, coachTeam, player => player.PlayerLevel == SportsPlayer.PlayerLevelAllStar), season, coachTeam)),
        BlacktopTeam.TeamType.LEGENDS => Create(
            new BasketballTeam(crew.City, crew.Name, crew.TeamColor) { Logo = crew.Image },
            CallLegends(crew, season)),
        _ => null,
    };

    private static BasketballTeam Create(BasketballTeam team, List<BasketballPlayer> players)
    {
        team.SetListPlayers(players);
        return team;
    }

    /// <summary>
    /// The list is a new one, so shuffling it leaves the order of the season's teams alone.
    /// </summary>
    private static List<BasketballPlayer> DrawRivals(BasketballSeason season, BasketballTeam coachTeam, Predicate<BasketballPlayer> isWanted)
    {
        List<BasketballPlayer> rivals = [.. season.ListTeams
            .Where(team => team.Id != coachTeam.Id)
            .SelectMany(team => team.ListPlayers)
            .Where(player => isWanted(player) && !coachTeam.HasPlayer(player))];
        rivals.Shuffle();
        return rivals;
    }

    /// <summary>Where fewer than five came, the best free agents join in, and after them whoever in the league has time.</summary>
    private static List<BasketballPlayer> FillUp(List<BasketballPlayer> players, BasketballSeason season, BasketballTeam coachTeam)
    {
        if (players.Count < TeamSize)
        {
            // The order decides who gets in: with three players given, the two best-rated free
            // agents follow, and rivals only if free agents run out. A rival who was already drawn
            // appears twice here, and DistinctBy keeps his first place.
            players = [.. players
                .Concat(season.GetFreeAgentsTeam().ListPlayers.OrderByDescending(player => player.GetPlayerRating()))
                .Concat(DrawRivals(season, coachTeam, _ => true))
                .DistinctBy(player => player.Id)];
        }

        // Even the topped-up list may hold fewer than five, and GetRange would throw without the
        // Min.
        return RecordCopy.Of(players.GetRange(0, Math.Min(TeamSize, players.Count)));
    }

    private static List<BasketballPlayer> CallLegends(BlacktopTeam crew, BasketballSeason season)
    {
        List<BasketballPlayer> pool = BasketballDataContainer.Instance.GetExistingPlayers()[SportsTeam.FreeAgentsName];
        List<BasketballPlayer> legends = [];
        // Needs at least five entries, as GetRange throws on fewer; further ones are ignored.
        foreach (string entry in crew.ListLegendIds.GetRange(0, TeamSize))
        {
            // Only the first mark splits, so "a1-Jay-Bo" gives the id "a1" and the name "Jay-Bo".
            string[] parts = entry.Split(NameMark, 2);
            // An id that the pool doesn't know is replaced by a random player. The copy comes
            // before the changes below, which would otherwise alter the pool.
            BasketballPlayer legend = RecordCopy.Of(pool.Find(player => player.UniqueId == parts[0]) ?? pool.Sample()!);
            if (parts.Length > 1)
            {
                (legend.FirstName, legend.Name) = ("", parts[1]);
            }

            legend.Gender = season.GetSeasonConfig().GetPlayersGender();
            legend.CalculateBaseStats();
            legends.Add(legend);
        }

        return [.. legends.OrderBy(legend => legend.Position)];
    }
}
