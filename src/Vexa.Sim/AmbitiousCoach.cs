namespace Vexa.Sim;

/// <summary>A coach as a decent player is one: he does what the tour says, and keeps trading for players who win games.</summary>
public sealed class AmbitiousCoach : ISimulatedCoach
{
    private const int Proposals = 400;
    private const int DaysBetweenTrades = 7;
    private const double LeastGain = 1.01;
    private const int MostSkillsGivenAway = 3;

    private static readonly double[] ShareOfMinutes = [1, 0.4];

    private readonly TourCoach tour = new(spendsPoints: true);

    public async Task BeginDay(BasketballSeason season)
    {
        if (!season.IsPreseason)
        {
            BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) ?? throw new InvalidOperationException("The career has no coach.");
            if (season.CurrentDay == 0)
            {
                TenGames.Accept();
            }

            if (season.CurrentDay % DaysBetweenTrades == 0 && season.AreTradesOpen())
            {
                List<BasketballTeam> others = season.ListTeams.FindAll(other => other != team);
                for (int i = 0; i < Proposals; i++)
                {
                    Propose(season, team, others.Sample()!);
                }
            }

            if (season.AreSkillsEnabled())
            {
                SkillLessons.Learn(team);
            }
        }

        await tour.BeginDay(season);
    }

    public void EndDay(BasketballSeason season) => tour.EndDay(season);

    /// <summary>One or two players for one, if the other club agrees and the team gets better.</summary>
    private static void Propose(BasketballSeason season, BasketballTeam team, BasketballTeam other)
    {
        List<BasketballPlayer> roster = team.ListPlayers.FindAll(player => EpicEngine.GetInstance().GetPlayerLevel(player) <= MostSkillsGivenAway);
        if (roster.Count < 2)
        {
            return;
        }

        roster.Shuffle();
        List<BasketballPlayer> given = roster.GetRange(0, RandomExtension.NextInt(1, 2));
        List<BasketballPlayer> wanted = [other.ListPlayers.Sample()!];
        if (GetStrength(team.ListPlayers.Except(given).Concat(wanted)) > LeastGain * GetStrength(team.ListPlayers)
            && BasketballTrader.IsTradeAcceptableWithMoneyAndRoster(team, other, wanted, given)
            && Trader.IsTradeAcceptableForSecondTeam(season.GetSeasonConfig(), given, wanted, null, null, null, -1, -1) < 1)
        {
            BasketballTrader.ValidateTrade(team, other, given, wanted, [], []);
        }
    }

    /// <summary>The rating is what the market pays; he looks at what wins games. Each position needs a starter, and somebody who relieves him.</summary>
    private static double GetStrength(IEnumerable<BasketballPlayer> players) => players
        .GroupBy(player => player.Position)
        .Sum(position => position.Select(player => player.GetPointsOfPossession()).OrderDescending().Take(ShareOfMinutes.Length).Zip(ShareOfMinutes, (worth, share) => worth * share).Sum());
}
