/*
 * Runs the minor team's morning for a club whose season has one. BeginDay first calls back the
 * players who are ready, then sends down those outside the rotation, and on some days makes an
 * offer to a free agent. After that it builds until nothing more can be built, and LookAfterCoach
 * spends the club's training points on the minor coach.
 */
using Growth = Vexa.Game.CareerModes.Prospects.Growth;

namespace Vexa.Sim;

/// <summary>
/// What a keen coach does for his minor team: who doesn't play for him learns there and comes back when he is ready, its coach learns, too, and
/// whatever it earns is built into it.
/// </summary>
public static class Gardener
{
    private const int Rotation = 8;
    private const int MostProspects = 6;
    private const int DaysBetweenOffers = 5;

    /// <summary>A coach may cost this part of what the team has.</summary>
    private const int ShareForCoach = 2;

    private static readonly int[] Generators = [MinorTeam.RevenueTypeTraining, MinorTeam.RevenueTypeFans, MinorTeam.RevenueTypeMoney];

    public static void BeginDay(BasketballSeason season, BasketballTeam team)
    {
        if (!season.Mode.HasMinorTeam || DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is not { } minorTeam)
        {
            return;
        }

        Prospects.ListReady(team).ForEach(player => RosterMoves.Recall(team, player));
        // Everybody after the eight best by rating; a team of eight or fewer sends nobody. The
        // list is fixed before the first player leaves.
        foreach (BasketballPlayer player in team.ListPlayers.OrderByDescending(player => player.GetPlayerRating()).Skip(Rotation).ToList())
        {
            // The count is read anew for each player, so the limit also holds while this loop
            // fills the team. Whoever is Ready stays, or he would go straight back after his
            // recall.
            if (minorTeam.ListPlayers.Count < MostProspects && Prospects.GetGrowth(team, minorTeam, player) < Growth.Ready)
            {
                RosterMoves.SendToMinorTeam(team, player);
            }
        }

        if (season.CurrentDay % DaysBetweenOffers == 0 && minorTeam.ListPlayers.Count < MostProspects)
        {
            Invite(season, team);
        }

        // Any stops at the first generator that gets built, and the next pass starts again from
        // the first, so the order of Generators is the order of preference. The loop ends when all
        // three fail in one pass.
        while (Generators.Any(MinorTeamOffice.Build))
        {
        }

        LookAfterCoach(team, minorTeam);
    }

    private static void Invite(BasketballSeason season, BasketballTeam team)
    {
        BasketballTeam freeAgents = season.GetFreeAgentsTeam();
        double money = ContractTalks.GetRemainingMoney(season, team, isForExtensions: false);
        // If nobody's price fits the money, no offer goes out.
        if (freeAgents.ListPlayers.Where(player => player.GetAskedPrice() <= money).MinBy(player => player.Age) is { } youngest)
        {
            new ContractTalks(season, team, freeAgents, youngest).Send();
        }
    }

    private static void LookAfterCoach(BasketballTeam team, BasketballMinorTeam minorTeam)
    {
        // With 100 training points, coaches up to a price of 50 are considered.
        MinorCoach? candidate = minorTeam.GetListAvailableCoaches(false)
            .FindAll(coach => coach.GetPrice() <= team.TrainingPoints / ShareForCoach)
            .MaxBy(coach => coach.GetOverallRating());
        // A newcomer must be more than twice as good: against a 30, a 61 is hired and a 60 is not.
        // Without a candidate the comparison is false.
        if (candidate?.GetOverallRating() > 2 * minorTeam.GetCurrentCoach().GetOverallRating())
        {
            MinorTeamOffice.Hire(team, candidate);
        }

        MinorTeamOffice.Train(team);
        EpicEngine.GetInstance().MinorCoachSkillMetadatas.ListSkills.ForEach(skill => MinorTeamOffice.Teach(team, skill));
    }
}
