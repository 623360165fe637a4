namespace Vexa.Sim;

/// <summary>
/// A newcomer who does what the tour and his assistant tell him: the best five start, every match is played live, rewards are taken, empty chairs
/// filled, and points go to the players. The thrifty one does the same, but never spends a point.
/// </summary>
public sealed class TourCoach(bool spendsPoints) : ISimulatedCoach
{
    /// <summary>The assistant speaks of contracts from here on.</summary>
    private const double BigContract = 8;

    /// <summary>Older players ask for years in which they can't play any more.</summary>
    private const int OldestToKeep = 30;

    private static readonly int[] Generators = [MinorTeam.RevenueTypeTraining, MinorTeam.RevenueTypeMoney, MinorTeam.RevenueTypeFans];

    public async Task BeginDay(BasketballSeason season)
    {
        // The computer would spend his points.
        season.IsCoachReplaced = false;
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) ?? throw new InvalidOperationException("The career has no coach.");
        team.OrganizePositions();
        if (season.IsPreseason)
        {
            return;
        }

        await DailyRound.Play(season, team);
        ExtendContracts(season, team);
        while (Generators.Any(MinorTeamOffice.Build))
        {
        }

        if (spendsPoints)
        {
            EmptyChairs.HireScouts(team);
            EmptyChairs.HireAssistants(team);
            ReboundLessons.Give(season, team);
        }
    }

    public void EndDay(BasketballSeason season) => season.IsCoachReplaced = true;

    /// <summary>Whoever earns much gets what he asks for as soon as his last year begins.</summary>
    private static void ExtendContracts(BasketballSeason season, BasketballTeam team)
    {
        foreach (BasketballPlayer player in team.ListPlayers.Where(player =>
            new PlayerOptions(season, team, player, PlayerPlace.Team).CanExtend && player.CurrentContract!.Money > BigContract && player.Age <= OldestToKeep))
        {
            ContractTalks talks = new(season, team, team, player);
            if (talks.GetRefusal() is null)
            {
                talks.Send();
            }
        }
    }
}
