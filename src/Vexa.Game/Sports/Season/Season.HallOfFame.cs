namespace Vexa.Game.Sports;

public abstract partial class Season
{
    private const int SeasonsCountedForHall = 5;
    private const int SeasonsNeededForOtherTeam = 2;

    public void AddPlayerToHallOfFame(string teamId, SportsPlayer player)
    {
        if (!MapHallOfFame.TryGetValue(teamId, out List<SportsPlayer>? inducted))
        {
            MapHallOfFame[teamId] = inducted = [];
        }

        inducted.Add(player);
    }

    /// <summary>
    /// Inducts a retiring player for the team where he spent most of his last five seasons, and tells the coach when it is his.
    /// </summary>
    public void AddPlayerToHallOfFame(SportsTeam lastTeam, SportsTeam? coachTeam, SportsPlayer player, bool sendMessage)
    {
        DataContainer container = DataContainer.Instance;
        SportsTeam team = lastTeam;
        if (GetTeamOfMostRecentSeasons(player) is { } usualTeamId && usualTeamId != lastTeam.Id
            && GetTeamById<SportsTeam>(usualTeamId) is { } usualTeam)
        {
            Logger.Log($"{player.Name} was supposed to join the HOF for {lastTeam.City} but will join {usualTeamId} instead!");
            team = usualTeam;
            sendMessage = usualTeamId == coachTeam?.Id;
        }

        AddPlayerToHallOfFame(team.Id, player);
        if (!sendMessage)
        {
            return;
        }

        Guard.Run("the hall of fame's message", () => Career.Inbox.SendHofMessage(team, player));
        Guard.Run("the hall of fame's posts", () => Career.Feed.AddHofMessages(team, player));
        Guard.Run("the hall of fame's souvenir", () => SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.HOF, player.Id, player.Name));
        if (container.GetMinorTeam<MinorTeam>()?.OnPlayerRetires(player) == true)
        {
            container.SaveMinorTeam();
        }
    }

    /// <summary>For whom he played in a past year, if the league remembers.</summary>
    public virtual string? GetTeamIdInYear(string playerId, int year) => null;

    /// <summary>The team of at least two of the player's last five seasons, the latest among equals.</summary>
    private string? GetTeamOfMostRecentSeasons(SportsPlayer player)
    {
        if (player.SeasonsCount < SeasonsCountedForHall || DataContainer.Instance.GetPlayer() is not { } profile)
        {
            return null;
        }

        // The running season counts as soon as it is written down.
        int last = GetTeamIdInYear(player.Id, profile.SeasonsCount) is null ? profile.SeasonsCount - 1 : profile.SeasonsCount;
        Dictionary<string, int> seasonsByTeam = [];
        List<string> teamsLatestFirst = [];
        for (int year = last; year > last - SeasonsCountedForHall; year--)
        {
            if (GetTeamIdInYear(player.Id, year) is not { } teamId)
            {
                break;
            }

            if (!seasonsByTeam.TryAdd(teamId, 1))
            {
                seasonsByTeam[teamId]++;
            }
            else
            {
                teamsLatestFirst.Add(teamId);
            }
        }

        string? usual = teamsLatestFirst.MaxBy(teamId => seasonsByTeam[teamId]);
        return usual is not null && seasonsByTeam[usual] >= SeasonsNeededForOtherTeam ? usual : null;
    }
}
