namespace Vexa.Game.CareerModes;

/// <summary>The world cup: eight nations, one of them led by the coach, with players of his choice from the league.</summary>
[SavedRecord]
public class RealBasketWorldCup : BasketWorldCup
{
    /// <summary>Besides the coach's own.</summary>
    public const int TeamsCount = 7;

    /// <summary>Players from the league whom each nation gets.</summary>
    public const int StarsPerTeam = 3;

    private const int StarsPool = 28;

    /// <summary>Everybody meets five others.</summary>
    private static readonly (int Home, int Visitor)[][] Schedule =
    [
        [(0, 1), (2, 3), (4, 5), (6, 7)],
        [(0, 2), (1, 7), (4, 3), (6, 5)],
        [(0, 3), (1, 6), (5, 2), (4, 7)],
        [(0, 7), (1, 2), (5, 3), (6, 4)],
        [(0, 5), (7, 3), (1, 4), (6, 2)],
    ];

    public string? CoachTeamId;

    /// <summary>Whom the coach has invited so far. They wait while he looks around for more.</summary>
    public List<string> ListInvitedPlayerIds = [];

    public override void GenerateTeams<T>(T season, ScoutingMetadata scoutingMetadata)
    {
        for (int i = 0; i < TeamsCount; i++)
        {
            ListTeams.Add(new BasketballTeam { City = "Future country" });
        }
    }

    /// <summary>Draws the other nations.</summary>
    /// <param name="coachedTeam">The last of the eight.</param>
    /// <param name="listCountries">All countries.</param>
    /// <param name="isSkipping">Whether nobody coaches it.</param>
    public void AddCoachTeam(BasketballTeam coachedTeam, IEnumerable<TeamColor> listCountries, bool isSkipping)
    {
        List<TeamColor> countries = [.. listCountries.Where(country => country.Name != coachedTeam.City)];
        countries.Shuffle();
        foreach ((BasketballTeam team, TeamColor country) in ListTeams.Zip(countries))
        {
            team.City = country.Name;
            team.Color = country.Code;
        }

        ListTeams.Add(coachedTeam);
        DrawLogos();
        if (!isSkipping)
        {
            CoachedContinentIdByPlayer = 0;
            CoachTeamId = coachedTeam.Id;
        }
    }

    /// <summary>The coach's nation gets whom he picked, the others three of the league's best each. They play as copies.</summary>
    public void OnPlayersPicked(BasketballSeason season, List<BasketballPlayer> picked)
    {
        List<BasketballPlayer> pool = [.. season.GetAllListPlayers().OrderByDescending(player => player.GetPlayerRating()).Take(StarsPool).Except(picked)];
        pool.Shuffle();
        foreach (BasketballTeam team in ListTeams)
        {
            List<BasketballPlayer> stars = team.Id == CoachTeamId ? picked : pool.GetRange(0, Math.Min(StarsPerTeam, pool.Count));
            pool.RemoveAll(stars.Contains);
            stars.ForEach(star => team.AddNewPlayer(RecordCopy.Of(star)));
            team.GenerateTeam(false, DataContainer.Instance.GetListLastNames(), null, false, season.GetSeasonConfig());
            team.ApplyEnergyBonus(100);
            team.OrganizePositions();
            PutOnTheFloor(team, stars);
        }
    }

    protected override IEnumerable<(int Home, int Visitor)[]> DrawSchedule() => Schedule;

    /// <summary>Nobody travels that far to sit on the bench: of stars with the same position, the others play as near to it as they can.</summary>
    private static void PutOnTheFloor(BasketballTeam team, List<BasketballPlayer> stars)
    {
        HashSet<string> ids = [.. stars.Select(star => star.Id)];
        foreach (BasketballPlayer star in team.ListPlayers.Except(team.GetStarters()).Where(player => ids.Contains(player.Id)).ToList())
        {
            BasketballPlayer local = team.GetStarters().Where(starter => !ids.Contains(starter.Id)).MinBy(starter => Math.Abs(team.ListPlayers.IndexOf(starter) - star.Position))!;
            team.SwapPlayers(local, star);
        }
    }

    public override T? GetCoachTeam<T>() where T : class => GetTeamById(CoachTeamId) as T;

    /// <summary>Every team that has no emblem yet gets one that nobody else wears.</summary>
    private void DrawLogos()
    {
        List<string> free = [.. ShuffleLogos().Except(ListTeams.Select(team => team.Logo))];
        foreach ((BasketballTeam team, string logo) in ListTeams.Where(team => team.Logo.Length == 0).Zip(free))
        {
            team.Logo = logo;
        }
    }
}
