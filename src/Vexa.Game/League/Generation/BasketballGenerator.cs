namespace Vexa.Game.League;

/// <summary>Founds the league of a new career around the coach's team.</summary>
public static partial class BasketballGenerator
{
    private const int CreationMetaId = 15;
    private const int Conferences = 2;
    private const int RivalTeams = 29;
    private const int RivalTeamsInSmallLeague = 15;
    private const double ExtraMoney = 5;
    private const double IntermediateMalus = 10;
    private const double GodModeMoney = 300;
    private const double DearestRecruit = 20;

    /// <summary>Builds the league with its players, calendar, arenas and universities. The caller stores it.</summary>
    public static async Task<BasketballSeason> CreateNewSeason(
        BasketballTeam playerTeam, SeasonConfig seasonConfig, Dictionary<string, BasketCustomRosterDataTeam>? scenarioModData, IProgress<double>? progress = null)
    {
        DataContainer container = DataContainer.Instance;
        List<string> lastNames = container.GetListLastNames();
        BasketballSeason season = new();
        season.SetConfig(seasonConfig);
        season.StartSeason();
        season.IsWomenLeague = seasonConfig.IsWomenLeague;
        season.IsUsingRandomRoster = seasonConfig.IsUsingRandomRosters;
        season.CreationMetaId = CreationMetaId;

        Rosters rosters = new(
            ChooseExistingPlayers(seasonConfig, scenarioModData), seasonConfig.IsModdedConfig && scenarioModData is not null, scenarioModData, seasonConfig);
        playerTeam.GenerateTeam(true, lastNames, rosters.ExistingPlayers, rosters.IsCustom, seasonConfig);
        season.AddNewTeam(playerTeam);
        AddRivalTeams(season, playerTeam, rosters, progress);
        season.GetFreeAgentsTeam();
        if (!seasonConfig.IsWomenLeague)
        {
            season.GetAllListPlayers().ForEach(player => player.Gender = SportsPlayer.GENDER_MALE);
        }

        if (seasonConfig.IsSuperLegendsMode)
        {
            Legends.Sign(season, playerTeam);
        }

        if (seasonConfig.IsUsingFantasyDraft)
        {
            PlayFantasyDraftClass(season);
            // The salaries were dealt by chance too: each club gets the money for its own.
            season.ListTeams.ForEach(team => team.TeamMoney = team.currentPayroll + GameConsts.GAME_START_PAYROLL_BONUS);
        }

        AdjustCoachMoney(playerTeam, seasonConfig);
        if (season.Mode.IsCollege)
        {
            FitScholarships(playerTeam);
        }

        season.GenerateDaysForSeason(season.daysInSeason);
        await SetUpCareer(season, playerTeam);
        return season;
    }

    /// <summary>Deals the league's players anew: one to each club in random order, round after round.</summary>
    public static void PlayFantasyDraftClass(BasketballSeason season)
    {
        List<BasketballPlayer> players = [.. season.GetAllListPlayers()];
        season.ListTeams.ForEach(team => team.SetListPlayers([]));
        List<BasketballTeam> round = [];
        foreach (BasketballPlayer player in players)
        {
            if (round.Count == 0)
            {
                round = [.. season.ListTeams];
                round.Shuffle();
            }

            round[^1].AddNewPlayer(player, false);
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

        if (config.IsGodMode)
        {
            team.TeamMoney = Math.Max(GodModeMoney, team.TeamMoney);
        }

        team.TeamMoney = Math.Min(team.TeamMoney, CareerMode.Of(config).HighestBudget);
        if (isIntermediate)
        {
            team.TeamMoney -= IntermediateMalus;
        }
    }

    /// <summary>A university's coach begins within his budget, with room for any one recruit.</summary>
    private static void FitScholarships(BasketballTeam team)
    {
        double share = Math.Min(1, (team.TeamMoney - DearestRecruit) / team.currentPayroll);
        foreach (BasketballPlayer player in team.ListPlayers)
        {
            if (player.currentContract is { } contract)
            {
                player.currentContract = new SportsContract(contract.duration, Math.Floor(share * contract.money), false, false);
            }
        }
    }

    /// <summary>The minor division shares no name with the league, or the news would sound as if a rival had moved in.</summary>
    private static BasketballMinorTeam CreateMinorTeam(BasketballSeason season, TeamData teams, List<string> lastNames)
    {
        List<TeamName> names = teams.listTeamNames.FindAll(name => !season.ListTeams.Exists(team => team.name == name.name));
        BasketballMinorTeam minorTeam = MinorTeam.CreateNewMinorTeam<BasketballMinorTeam>(names, teams.listCities, lastNames);
        minorTeam.GenerateListTitlesIfNeeded();
        return minorTeam;
    }

    /// <summary>Everything around the league that starts with a career.</summary>
    private static async Task SetUpCareer(BasketballSeason season, BasketballTeam playerTeam)
    {
        // From here on letters are written, and they ask for the career's mode.
        BasketballDataContainer.Instance.season = season;
        DataContainer container = DataContainer.Instance;
        List<string> lastNames = container.GetListLastNames();
        container.SetMinorTeam(CreateMinorTeam(season, container.GetTeamData(), lastNames));
        UniversityEngine.GetInstance().GenerateUniversitiesForTeams(lastNames);
        UniversityEngine.GetInstance().SaveListUniversitiesSync();
        await StadiumEngine.GetInstance().GenerateStadiumsForTeams(season.ListTeams, lastNames, ["{0} Stadium"]);
        ChallengesEngine.GetInstance().InitFirstStarterChallenge();
        Career.Inbox.SendTutorialMessage(playerTeam, lastNames);
        if (season.Mode.IsCollege)
        {
            UniversityEngine.GetInstance().JoinMyUniversityInCollegeMode(playerTeam);
        }

        if (season.Mode.LeadsTeam)
        {
            Career.Feed.OnTeamCreated(playerTeam);
        }

        if (Career.Analytics.GetRemoteConfigBool("firebase_qhr_starting_assistant", true))
        {
            FrontOfficeEngine.GetInstance().GiveStartingAssistantCoach();
        }
    }

    /// <summary>Where the league's players come from.</summary>
    private sealed record Rosters(
        Dictionary<string, List<BasketballPlayer>> ExistingPlayers,
        bool IsCustom,
        Dictionary<string, BasketCustomRosterDataTeam>? ModData,
        SeasonConfig Config);
}
