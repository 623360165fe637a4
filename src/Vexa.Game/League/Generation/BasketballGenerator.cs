namespace Vexa.Game.League;

/// <summary>Founds the league of a new career around the coach's team.</summary>
public static partial class BasketballGenerator
{
    private const int RivalTeams = 29;
    private const int RivalTeamsInSmallLeague = 15;
    private const double ExtraMoney = 5;
    private const double IntermediateMalus = 10;
    private const double GodModeMoney = 1000;
    private const double DearestRecruit = 20;

    /// <summary>Builds the league with its players, calendar, arenas and universities. The caller stores it.</summary>
    public static async Task<BasketballSeason> CreateNewSeason(
        BasketballTeam playerTeam, SeasonConfig seasonConfig, Dictionary<string, BasketCustomRosterDataTeam>? scenarioModData, IProgress<double>? progress = null)
    {
        BasketballSeason season = LeagueSetup.CreateSeason<BasketballSeason>(seasonConfig);
        Rosters rosters = new(
            ChooseExistingPlayers(seasonConfig, scenarioModData), seasonConfig.IsModdedConfig && scenarioModData is not null, scenarioModData, seasonConfig);
        playerTeam.GenerateTeam(true, DataContainer.Instance.GetListLastNames(), rosters.ExistingPlayers, rosters.IsCustom, seasonConfig);
        season.AddNewTeam(playerTeam);
        AddRivalTeams(season, playerTeam, rosters, progress);
        season.GetFreeAgentsTeam();
        LeagueSetup.SetGender(season);
        if (seasonConfig.IsSuperLegendsMode)
        {
            Legends.Sign(season, playerTeam);
        }

        if (seasonConfig.IsUsingFantasyDraft)
        {
            PlayFantasyDraftClass(season);
            // Their salaries came along: each club gets the money for its own.
            season.ListTeams.ForEach(team => team.TeamMoney = team.CurrentPayroll + GameConsts.GameStartPayrollBonus);
        }

        AdjustCoachMoney(playerTeam, seasonConfig);
        if (season.Mode.IsCollege)
        {
            FitScholarships(playerTeam);
        }

        await LeagueSetup.OpenCareer(season, playerTeam);
        return season;
    }

    /// <summary>
    /// Deals the league's players anew, the dearest first: one to each club in random order, round after round. A club's budget follows from its first
    /// salaries for ever, and is no matter of luck.
    /// </summary>
    public static void PlayFantasyDraftClass(BasketballSeason season)
    {
        List<BasketballPlayer> players = [.. season.GetAllListPlayers().OrderByDescending(player => player.CurrentContract?.Money)];
        season.ListTeams.ForEach(team => team.SetListPlayers([]));
        List<BasketballTeam> round = [];
        foreach (BasketballPlayer player in players)
        {
            if (round.Count == 0)
            {
                round = [.. season.ListTeams];
                round.Shuffle();
            }

            round[^1].AddNewPlayer(player);
            round.RemoveAt(round.Count - 1);
        }

        foreach (BasketballTeam team in season.ListTeams)
        {
            team.FillEmptyPlayerSpots(DataContainer.Instance.GetListLastNames(), season.Mode.IsCollege);
            team.OrganizePositions();
        }
    }

    private static void AdjustCoachMoney(BasketballTeam team, SeasonConfig config)
    {
        bool isIntermediate = config.Difficulty == SeasonConfig.SeasonDifficulty.Intermediate;
        if (!isIntermediate)
        {
            team.TeamMoney += ExtraMoney;
        }

        if (config is { HasLimitedPayroll: true, MaxPayroll: > 0 })
        {
            team.TeamMoney = config.MaxPayroll;
        }

        // A mode's limit doesn't hold for gods.
        team.TeamMoney = config.IsGodMode ? Math.Max(GodModeMoney, team.TeamMoney) : Math.Min(team.TeamMoney, CareerMode.Of(config).HighestBudget);
        if (isIntermediate)
        {
            team.TeamMoney -= IntermediateMalus;
        }
    }

    /// <summary>A university's coach begins within his budget, with room for any one recruit.</summary>
    private static void FitScholarships(BasketballTeam team)
    {
        double share = Math.Min(1, (team.TeamMoney - DearestRecruit) / team.CurrentPayroll);
        foreach (BasketballPlayer player in team.ListPlayers)
        {
            if (player.CurrentContract is { } contract)
            {
                player.CurrentContract = new SportsContract(contract.Duration, Math.Floor(share * contract.Money), false, false);
            }
        }
    }

    /// <summary>Where the league's players come from.</summary>
    private sealed record Rosters(
        Dictionary<string, List<BasketballPlayer>> ExistingPlayers,
        bool IsCustom,
        Dictionary<string, BasketCustomRosterDataTeam>? ModData,
        SeasonConfig Config);
}
