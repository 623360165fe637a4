/*
 * Handles what happens in baseball when a year closes and the next is prepared: who is worthy of
 * the hall, what is saved of the season, the draft class and the free agents. OnYearEnding saves
 * each club's WAR before the history is written. Generated players take names from ListFreeNames.
 */
namespace Vexa.Game.Baseball;

/// <summary>What baseball adds to the turning points of a year.</summary>
public partial class BaseballSeason
{
    /// <summary>
    /// Compared with "more than", so it takes a seventh all-star title, or a second MVP title.
    /// </summary>
    private const int TitlesOfAllStarInHall = 6;
    private const int MvpTitlesInHall = 1;

    /// <summary>
    /// The all-star level is required in every case; after that any one of the five grounds is
    /// enough.
    /// </summary>
    public bool IsPlayerWorthyOfTheHall(BaseballPlayer player) =>
        player.PlayerLevel == SportsPlayer.PlayerLevelAllStar
        && (player.CountTitles(BaseballPlayer.TitleAllStar) > TitlesOfAllStarInHall
            || player.CountTitles(BaseballPlayer.TitleMvp) > MvpTitlesInHall
            || player.IsLegendary()
            || player.GetPlayerRating() >= GameConsts.HallOfFameRatingThreshold
            || (player is BaseballPitcher { IsStarter: true } starter && starter.GetCareerVorp() > GameConsts.HallOfFameVorpThreshold));

    /// <summary>
    /// The inner call binds to the overload for BaseballPlayer, so it doesn't recurse; players of
    /// another type get false.
    /// </summary>
    public override bool IsPlayerWorthyOfTheHall<T>(T player) => player is BaseballPlayer baseballPlayer && IsPlayerWorthyOfTheHall(baseballPlayer);

    public override void OnYearEnding(SeasonChoices choices)
    {
        // Both league averages are taken once, before the loop, so that all clubs are measured
        // against the same values.
        double runsPerOut = BaseballStatsEngine.GetAverageRunsPerOut(this);
        double runsInNineInnings = BaseballStatsEngine.GetAverageRuns9Average(this);
        ListTeams.ForEach(team => team.SaveSeasonWar(runsPerOut, runsInNineInnings));
        SportsSeasonHistory.Write(this, Career.Coach);
    }

    /// <summary>Some prospects have a famous name.</summary>
    public override async Task<DraftClass> GenerateDraftClass()
    {
        BaseballDraftClass draftClass = await DraftClass.GenerateDraftClass<BaseballDraftClass>(IsWomenLeague);
        Guard.Run("the famous prospects", () =>
        {
            // The class is saved again only if a famous prospect was added; it is returned either
            // way.
            if (draftClass.AddProspectsFromHallOfFame(this))
            {
                DataContainer.Instance.SaveDraftClass(draftClass);
            }
        });
        return draftClass;
    }

    public override void FillRoster(SportsTeam team) => ((BaseballTeam)team).FillEmptyPlayerSpots(ListFreeNames());

    protected override BaseballTeam CreateFreeAgents()
    {
        BaseballTeam team = new(SportsTeam.FreeAgentsName, SportsTeam.FreeAgentsName, "#b0120a");
        team.GenerateTeam(ListFreeNames(), useRandomRoster: true);
        foreach (SportsPlayer player in team.Players)
        {
            player.Gender = GetSeasonConfig().GetPlayersGender();
        }

        return team;
    }
}
