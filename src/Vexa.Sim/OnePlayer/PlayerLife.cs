/*
 * Runs one career year by year until the simulated player retires. PlayYear calls EndYear back
 * while the season can still be read, which appends a year; the report that PlayYear returns then
 * completes that same year with its earnings.
 */
namespace Vexa.Sim;

/// <summary>One player's career and what came of it.</summary>
public sealed class PlayerLife(SimulatedPlayer.Temper temper, int position)
{
    private bool isOver;

    public SimulatedPlayer.Temper Temper => temper;

    public List<PlayerYear> Years { get; } = [];

    public int Score { get; private set; }

    public int Rings { get; private set; }

    public int Friends { get; private set; }

    public bool IsInHall { get; private set; }

    public async Task Live(SimulatedCareer career)
    {
        SimulatedPlayer player = new(temper, position);
        career.Coach = player;
        while (!isOver)
        {
            SeasonReport report = await career.PlayYear(() => EndYear(BasketballDataContainer.Instance.GetSeason()!, player));
            // Relies on EndYear having added a year during the call; until this line runs, the
            // Income of that year is zero.
            Years[^1] = Years[^1] with { Earned = report.Points?.Earned ?? [] };
        }
    }

    private void EndYear(BasketballSeason season, SimulatedPlayer simulated)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        MyFranchisePlayer own = engine.GetPlayer()!;
        BasketballPlayer player = engine.GetPlayerFromSeason(season)!;
        Years.Add(new PlayerYear(own.GetSumOfRatings(), player.GetSeasonPtsPerGame(), DataContainer.Instance.GetPlayerTeamId()));
        (Score, Rings, Friends) = (engine.GetCareerScore(season), SeasonTitles.CountRings(player), own.GetFriendsCount());
        IsInHall = season.IsPlayerWorthyOfTheHall(player);
        // More than a question: IsRetiring may force the retirement of a player who is old enough.
        isOver = simulated.IsRetiring(season);
    }
}
