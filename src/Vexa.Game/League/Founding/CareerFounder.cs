/*
 * Turns a CareerPlan into a stored career. Found makes sure that a save slot exists and runs
 * Create as a career step, which builds the team and config, saves the coach, generates the
 * season, stores it and then reports it to analytics. The config is layered: scenario, then free
 * rules, then the mode's demands, then a mod's settings, and a later layer overwrites an earlier
 * one. CreateConfig is public and stores nothing, so it can also be called alone.
 */
namespace Vexa.Game.League;

/// <summary>Founds a career: the coach, his club, its league, and the entry in the list of saves.</summary>
public static class CareerFounder
{
    private const string ModConfigEntry = "qhr_config";

    private static DataContainer Container => DataContainer.Instance;

    /// <summary>Builds and stores the career in the current slot, on a worker. When it fails the slot stays as it was.</summary>
    /// <param name="plan">What the player has chosen.</param>
    /// <param name="progress">Hears how much of the league stands, from 0 to 1.</param>
    public static Task<CareerStepResult> Found(CareerPlan plan, IProgress<double>? progress = null)
    {
        // The slot is added before the step starts, so that Create has somewhere to save the coach
        // and the season.
        if (Container.DataSaver.GetCurrentGameId() is null)
        {
            Container.AddNewSave();
        }

        return CareerStep.Run(() => Create(plan, progress));
    }

    /// <summary>The career's options: the scenario's own ones, in a copy, or those that the player chose.</summary>
    public static SeasonConfig CreateConfig(CareerPlan plan)
    {
        // The remote flag for scrambled names only lasts without a scenario; a scenario's config
        // replaces this whole object.
        SeasonConfig config = new() { ShouldScrambleRealPlayerNames = Career.Analytics.GetRemoteConfigBool("firebase_qhr_scrambling_names", false) };
        if (plan.Scenario is { } scenario)
        {
            // The trip through JSON makes a separate object, so the changes below don't reach the
            // scenario's own config.
            config = JsonConverter.FromJson<SeasonConfig>(JsonConverter.ToJson(scenario.SeasonConfig)) ?? new SeasonConfig();
            config.ScenarioId = scenario.Id;
        }

        // The mode comes after the rules because its demands must win over them.
        if (plan.AreRulesFree)
        {
            Apply(plan.Rules, config);
            ApplyMode(plan.Mode, config);
        }

        // A mod changes the config only together with a scenario, and last, so its difficulty
        // flags replace those from the rules. Its teams go to the generator in either case.
        if (plan is { Scenario: not null, Mod: { } mod })
        {
            config.LoadMod(mod.ModId, mod.ModName);
            TakeOver(mod.Teams.GetValueOrDefault(ModConfigEntry)?.SeasonConfig, config);
        }

        return config;
    }

    private static async Task Create(CareerPlan plan, IProgress<double>? progress)
    {
        BasketballTeam team = plan.CreateTeam();
        SeasonConfig config = CreateConfig(plan);
        IntroduceCoach(plan);
        BasketballSeason season = await BasketballGenerator.CreateNewSeason(team, config, plan.Mod?.Teams, progress);
        season.IsChallengeMode = plan.Mode == GameMode.CHALLENGE;
        if (season.Mode.LeadsTeam)
        {
            // A negative remote value counts as 0, so it can't take points away.
            team.AddTrainingPoints(Math.Max(0, Career.Analytics.GetRemoteConfigInt("firebase_qhr_starting_tp", 0)));
        }

        Store(season);
        Report(plan, season);
    }

    private static void Apply(CareerRules rules, SeasonConfig config)
    {
        // A scenario that is already dynamic stays so, and dynamic rules out the hard and extreme
        // flags. With such a scenario and HARD chosen, IsDynamicDifficultyOn stays true and
        // IsHardMode becomes false.
        config.IsDynamicDifficultyOn |= rules.Difficulty == ConfigurationDifficulty.DYNAMIC;
        config.IsHardMode = rules.Difficulty == ConfigurationDifficulty.HARD && !config.IsDynamicDifficultyOn;
        config.IsExtremeMode = rules.Difficulty == ConfigurationDifficulty.EXTREME && !config.IsDynamicDifficultyOn;
        // HARD, EXTREME and DYNAMIC all give Regular here; only the flags above tell them apart.
        config.Difficulty = rules.Difficulty == ConfigurationDifficulty.INTERMEDIATE
            ? SeasonConfig.SeasonDifficulty.Intermediate
            : SeasonConfig.SeasonDifficulty.Regular;
        config.IsWomenLeague = rules.IsWomenLeague;
        config.IsUsingRandomRosters = rules.AreRostersRandom;
        config.AreInjuriesEnabled = rules.AreInjuriesEnabled;
        config.AreHardInjuriesEnabled = rules.AreHardInjuriesEnabled;
        config.IsGodMode = rules.IsGodMode;
        config.IsUsingFantasyDraft = rules.HasFantasyDraft;
        config.IsShortSeason = rules.IsShortSeason;
        config.Is16TeamsLeague = rules.Is16TeamsLeague;
        // Skills are forced only where the mode doesn't bring its own.
        config.AreSkillsForcedEnabled = rules.AreSkillsForced && !CareerMode.Of(rules.Mode).HasSkills;
    }

    /// <summary>What a mode demands, whatever the other rules say.</summary>
    private static void ApplyMode(GameMode mode, SeasonConfig config)
    {
        config.IsChallengeMode = mode == GameMode.CHALLENGE;
        config.IsCoachCareerMode = mode == GameMode.CAREER;
        config.IsMyFranchisePlayerMode = mode == GameMode.MY_PLAYER;
        // Modes without a case keep what the config already holds, such as a scenario's special
        // mode.
        config.SpecialSelectedGameMode = mode switch
        {
            GameMode.SPEEDRUN => SeasonConfig.SpecialGameMode.Speedrun,
            GameMode.JAM => SeasonConfig.SpecialGameMode.Jam,
            GameMode.EPIC_TIERS => SeasonConfig.SpecialGameMode.EpicTiers,
            GameMode.COLLEGE => SeasonConfig.SpecialGameMode.College,
            _ => config.SpecialSelectedGameMode,
        };
        // This can only switch rivalry off; a special mode never turns it on.
        config.IsRivalryEnabled &= !CareerMode.Of(mode).IsSpecial;
        ModeDemands demands = CareerMode.Of(mode).Demands;
        // A null demand leaves the rule alone: with injuries enabled, null keeps them and false
        // turns them off.
        config.AreInjuriesEnabled = demands.Injuries ?? config.AreInjuriesEnabled;
        config.AreHardInjuriesEnabled = demands.HardInjuries ?? config.AreHardInjuriesEnabled;
        config.IsUsingRandomRosters = demands.RandomRosters ?? config.IsUsingRandomRosters;
        config.IsShortSeason = demands.ShortSeason ?? config.IsShortSeason;
    }

    private static void TakeOver(SeasonConfig? mod, SeasonConfig config)
    {
        if (mod is null)
        {
            return;
        }

        config.IsHardMode = mod.IsHardMode;
        config.IsExtremeMode = mod.IsExtremeMode;
        config.IsDynamicDifficultyOn = mod.IsDynamicDifficultyOn;
        config.IsChallengeMode = mod.IsChallengeMode;
        config.IsTimeLimited = mod.IsTimeLimited;
        // The limit is taken only when it is in force and positive; otherwise the config keeps its
        // own MaxSeasons.
        if (mod is { IsTimeLimited: true, MaxSeasons: > 0 })
        {
            config.MaxSeasons = mod.MaxSeasons;
        }
    }

    private static void IntroduceCoach(CareerPlan plan)
    {
        PlayerProfile coach = new()
        {
            TeamId = plan.TeamId,
            IsWoman = plan.IsCoachWoman,
            ClubsCoach = CareerMode.Of(plan.Mode).FollowsOnePlayer ? plan.CoachName : null,
        };
        Container.SavePlayer(coach);
        if (Container.IsPlayerPlayingFirstSeasonEver() && Career.Analytics.GetRemoteConfigBool("shop_profile", true))
        {
            coach.InitFirstSaveShoppingProfile();
        }
    }

    private static void Store(BasketballSeason season)
    {
        // Career.Save is given no season, so the new one has to be the current one first. The
        // global profile hears of the save only afterwards; if saving throws, it isn't told.
        BasketballDataContainer.Instance.Season = season;
        Career.Save(withGameDays: true);
        GlobalPlayerProfile profile = Container.GetGlobalPlayerProfile();
        profile.OnSaveCreated();
        Container.SaveGlobalPlayerProfile(profile);
    }

    private static void Report(CareerPlan plan, BasketballSeason season)
    {
        // The season's config is the final one, so the injury and god mode events follow what the
        // scenario, mode and mod made of it, while the difficulty event follows the player's
        // choice.
        SeasonConfig config = season.GetSeasonConfig();
        List<string> events = [];
        if (plan.Scenario is { } scenario)
        {
            events.AddRange(["EVENT_TEAM_CREATION_SCENARIO", "EVENT_TEAM_CREATION_SCENARIO_" + scenario.Id]);
            events.AddRange(plan.Mod is null ? [] : ["EVENT_TEAM_CREATION_MOD"]);
        }

        events.AddRange(config.AreHardInjuriesEnabled ? ["EVENT_TEAM_CREATION_HARD_INJURIES"] : []);
        // The difficulty's name becomes part of the event, as in EVENT_HARD_MODE; other
        // difficulties send none.
        events.AddRange(plan.Rules.Difficulty is ConfigurationDifficulty.HARD or ConfigurationDifficulty.EXTREME or ConfigurationDifficulty.DYNAMIC
            ? [$"EVENT_{plan.Rules.Difficulty}_MODE"]
            : []);
        events.Add("EVENT_MODE_" + plan.Mode);
        events.AddRange(config.IsGodMode ? ["EVENT_GOD_MODE"] : []);
        events.Add("EVENT_TEAM_CREATED");
        events.ForEach(Career.Analytics.SendEvent);
        BackendAccount.Instance.SendEvent("EVENT_TEAM_CREATED");
        string city = season.GetTeamById(Container.GetPlayerTeamId())?.City ?? "";
        (string Name, string Value)[] properties =
        [
            ("City", city), ("crash_city", city), ("crash_team_name", plan.TeamName), ("crash_scenario", config.ScenarioId ?? ""), ("crash_mode", plan.Mode.ToString()),
        ];
        Array.ForEach(properties, property => Career.Analytics.SetUserProperty(property.Name, property.Value));
    }
}
