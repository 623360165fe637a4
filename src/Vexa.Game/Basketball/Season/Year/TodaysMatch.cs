namespace Vexa.Game.Basketball;

/// <summary>
/// The coach's game of the day, played live. It runs on copies of both teams, so it can be left and stored at any step;
/// nothing of it counts before <see cref="MatchBooking"/> books it.
/// </summary>
public static class TodaysMatch
{
    /// <summary>The match left unfinished earlier today, or a new one; nothing when the team has no game left to play today.</summary>
    public static BasketballGame? Open(BasketballSeason season)
    {
        string? coachTeamId = DataContainer.Instance.GetPlayerTeamId();
        if (season.GetTodayTeamGameScore(coachTeamId) is not { } today || today.HasBeenPlayed())
        {
            return null;
        }

        BasketballGame game = LiveMatch.Resume(BasketballDataContainer.Instance.GetCurrentGame(), today, season.GetAllListPlayers()) ?? Create(season, today);
        game.CoachTeamId = coachTeamId;
        game.ChallengesEngine = ChallengesEngine.GetInstance();
        return game;
    }

    /// <summary>Plays it for a coach who only wants to know how it ends: his staff changes the players.</summary>
    public static BasketballGame? PlayToResult(BasketballSeason season)
    {
        if (Open(season) is not { } game)
        {
            return null;
        }

        game.HasManualSubsEnabled = false;
        game.PlayToEnd();
        return game;
    }

    private static BasketballGame Create(BasketballSeason season, BasketballGameScore today)
    {
        BasketballGame game = LiveMatch.Start(today, GetTeam(season, today.HomeTeamId), GetTeam(season, today.VisitorTeamId));
        SetRules(season, game, isStreetGame: false);
        if (DataContainer.Instance.GetPlayer() is { IsNextGameRedezazavaChallenge: true })
        {
            game.UpgradeDifficulty();
        }

        return game;
    }

    /// <summary>Gives a new match the rules of the career.</summary>
    internal static void SetRules(BasketballSeason season, BasketballGame game, bool isStreetGame)
    {
        SeasonConfig config = season.GetSeasonConfig();
        bool isResting = AiDirector.IsResting(season);
        bool isAdapting = config.IsDynamicDifficultyOn && !isResting;
        BasketGameConfig rules = GetLeagueRules(season);
        rules.Difficulty = config.Difficulty;
        rules.DDaLevel = season.Mode.HasTiers || (isAdapting && config.IsUsingDdaV2) ? season.DdaLevel : 0;
        rules.IsStreetGame = isStreetGame;
        game.InitGameConfig(rules, false);
        game.IsHardMode = !isResting && season.IsHardMode();
        game.IsChampionDifficulty = !isResting && season.IsChampionDifficulty;
        game.IsExtremeMode = !isResting && season.IsExtremeMode();
        game.IsEasyMode = !game.IsHardMode
            && !game.IsExtremeMode
            && !isAdapting
            && config.Difficulty == SeasonConfig.SeasonDifficulty.Regular;
        game.HasManualSubsEnabled = DataContainer.Instance.GetGameSettingsSync().HasEnabledManualControl && season.Mode.LeadsTeam;
    }

    /// <summary>By which everybody plays, whoever watches.</summary>
    internal static BasketGameConfig GetLeagueRules(BasketballSeason season)
    {
        SeasonConfig config = season.GetSeasonConfig();
        return new BasketGameConfig
        {
            IsSuperLegendsMode = config.IsSuperLegendsMode,
            IsSuperStealEnabled = config.IsSuperStealEnabled,
            IsSuperBlockEnabled = config.IsSuperBlockEnabled,
            AreSkillsEnabled = season.AreSkillsEnabled(),
        };
    }

    private static BasketballTeam GetTeam(BasketballSeason season, string teamId) =>
        season.GetTeamById(teamId) ?? throw new InvalidOperationException("A team of today's game is not in the league.");
}
