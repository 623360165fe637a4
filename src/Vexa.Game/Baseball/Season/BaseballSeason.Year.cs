namespace Vexa.Game.Baseball;

/// <summary>What baseball adds to the turning points of a year.</summary>
public partial class BaseballSeason
{
    private const int TitlesOfAllStarInHall = 6;
    private const int MvpTitlesInHall = 1;

    public bool IsPlayerWorthyOfTheHall(BaseballPlayer player) =>
        player.PlayerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR
        && (player.CountTitles(BaseballPlayer.TITLE_ALL_STAR) > TitlesOfAllStarInHall
            || player.CountTitles(BaseballPlayer.TITLE_MVP) > MvpTitlesInHall
            || player.IsLegendary()
            || player.GetPlayerRating() >= GameConsts.HOF_RATING_THRESHOLD
            || (player is BaseballPitcher { IsStarter: true } starter && starter.GetCareerVorp() > GameConsts.HOF_VORP_THRESHOLD));

    public override bool IsPlayerWorthyOfTheHall<T>(T player) => player is BaseballPlayer baseballPlayer && IsPlayerWorthyOfTheHall(baseballPlayer);

    public override void OnYearEnding(SeasonChoices choices)
    {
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
        BaseballTeam team = new(SportsTeam.FREE_AGENTS_NAME, SportsTeam.FREE_AGENTS_NAME, "#b0120a");
        team.GenerateTeam(ListFreeNames(), useRandomRoster: true);
        foreach (SportsPlayer player in team.Players)
        {
            player.Gender = GetSeasonConfig().GetPlayersGender();
        }

        return team;
    }
}
