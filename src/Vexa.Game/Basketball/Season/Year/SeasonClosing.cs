/*
 * Closes a complete season as one career step and reports how it went. Close first notes the
 * score, the title and multiplayer eligibility, then runs CloseNow and credits the player's global
 * profile inside the step; analytics follow only when the step is done. CloseNow settles the
 * coach's or franchise player's future, hands out rewards and titles, and only then lets
 * NextSeason.Open restart the season. A franchise player's move and the final save come after
 * that.
 */
using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>Ends a complete season with its titles and opens the next one, in its offseason.</summary>
public static class SeasonClosing
{
    private const int TitleChallenge = 16;

    public static async Task<ClosedSeason> Close(BasketballSeason season, SeasonChoices? choices = null)
    {
        string teamId = DataContainer.Instance.GetPlayerTeamId() ?? throw new InvalidOperationException("The career has no coach.");
        // These values must be read before the step, which restarts the season and may change the
        // coach's team.
        int score = season.GetSeasonScore(teamId);
        bool isChampion = season.playoffsChampionTeamId == teamId;
        bool canPlayMp = season.CanPlayMp();
        CareerStepResult outcome = await CareerStep.Run(async () =>
        {
            await CloseNow(season, choices ?? new SeasonChoices());
            CreditPlayer(season, isChampion, canPlayMp);
        });
        // The caller gets the outcome either way, but a closing that failed is not reported as a
        // finished season.
        if (outcome.IsDone)
        {
            Guard.Run("the season's analytics", () => Report(season, score));
        }

        return new ClosedSeason(outcome, score, isChampion);
    }

    private static async Task CloseNow(BasketballSeason season, SeasonChoices choices)
    {
        BasketballDataContainer.Instance.ExpectCurrent(season);
        if (!season.IsSeasonComplete())
        {
            throw new InvalidOperationException("The season is not over.");
        }

        PlayerProfile player = DataContainer.Instance.GetPlayer() ?? throw new InvalidOperationException("The career has no coach.");
        BasketballTeam coachTeam = season.GetTeamById(player.TeamId) ?? throw new InvalidOperationException("The coach's team is not in the league.");
        CareerMode mode = season.Mode;
        // Kept because coachTeam may become the new club below, while this season's title still
        // belongs to the old one.
        string formerTeamId = coachTeam.id;
        // Null when no club was chosen, and also when the chosen one is not in this league.
        BasketballTeam? newTeam = season.GetTeamById(choices.NewTeam?.id);
        // A franchise player who stays gets his contract prolonged, and a coach for hire moves at
        // once. A franchise player who leaves waits until the next season is open, and in other
        // modes a chosen club moves nobody.
        if (mode.FollowsOnePlayer && newTeam is null)
        {
            MyPlayerEngine.GetInstance().ProlongateContract(coachTeam, true);
        }
        else if (mode.IsCoachForHire && newTeam is not null)
        {
            ClubChange.MoveCoach(season, coachTeam, newTeam);
            coachTeam = newTeam;
        }

        // Applied after a coach's move, so the reward goes to his new club.
        if (choices.EpicReward is { } reward)
        {
            EpicEngine.GetInstance().ApplyEpicReward(coachTeam, reward);
        }

        if (season.playoffsChampionTeamId == formerTeamId)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(TitleChallenge);
        }

        // Has to come before NextSeason.Open, which clears the season that the titles are drawn
        // from.
        SeasonTitles.Give(season, coachTeam);
        bool isRivalryOn = season.GetSeasonConfig().IsRivalryEnabled && mode is { LeadsTeam: true, IsCoachForHire: false };
        Guard.Run("the storyline", () => Career.Storyline.OnSeasonFinished(
            player, coachTeam, season.GetTeamById(coachTeam.rivalTeamId), season.playoffsChampionTeamId == formerTeamId, isRivalryOn));
        if (mode.IsCoachForHire)
        {
            // Records the club he coached this season, whether he stays or leaves.
            player.AddTeamPlayedForCareerMode(formerTeamId);
        }

        await NextSeason.Open(season, coachTeam);
        // The year ends with him still at his old club; only then does he move. Without a player
        // in the engine the move is skipped.
        if (mode.FollowsOnePlayer && newTeam is not null && MyPlayerEngine.GetInstance().GetPlayer() is { } franchisePlayer)
        {
            ClubChange.MoveFranchisePlayer(season, franchisePlayer, coachTeam, newTeam);
        }

        if (mode.FollowsOnePlayer && choices.NewTeam is null)
        {
            Guard.Run("the coach's letter", () => SendCoachsLetter(coachTeam));
        }

        player.CanUseCloudSaveThisSeason = true;
        // NextSeason.Open has already saved, but before the franchise player's move and the cloud
        // save flag, so both need this second save.
        Career.Save(withGameDays: true);
    }

    /// <summary>A franchise player who stays hears from his coach.</summary>
    private static void SendCoachsLetter(BasketballTeam team)
    {
        IStringProvider texts = DataContainer.Instance.StringProvider;
        // With no letter to pick from, nothing is sent.
        if (texts.GetStringArray("my_player_end_season_letters").Sample() is { } letter)
        {
            string sender = string.Format(CultureInfo.CurrentCulture, texts.GetString("my_player_end_season_sender"), CoachNames.GetFamilyName(team.coachName));
            Career.Inbox.SendGenericMessage(sender, texts.GetString("my_player_end_season_message"), letter, null, false);
        }
    }

    /// <summary>What the season earned the player across all his careers.</summary>
    private static void CreditPlayer(BasketballSeason season, bool isChampion, bool canPlayMp)
    {
        DataContainer container = DataContainer.Instance;
        GlobalPlayerProfile globalPlayer = container.GetGlobalPlayerProfile();
        // Uses the title and eligibility noted before the closing. A title in a one-player career
        // without multiplayer still counts, passed as false; the season's end is counted below
        // with or without a title.
        if (isChampion && (canPlayMp || season.Mode.FollowsOnePlayer))
        {
            globalPlayer.OnChampionshipWon(canPlayMp);
        }

        globalPlayer.OnSeasonEnd();
        container.SaveGlobalPlayerProfile();
    }

    private static void Report(BasketballSeason season, int score)
    {
        const string name = "EVENT_END_SEASON_KEEP";
        bool isMyPlayer = season.Mode.FollowsOnePlayer;
        Career.Analytics.SendEvent(name);
        if (isMyPlayer)
        {
            Career.Analytics.SendEvent("EVENT_END_SEASON_KEEP_MY_PLAYER");
        }

        SeasonConfig config = season.GetSeasonConfig();
        // Looked up after the closing, unlike the score, which was taken before it. If no team is
        // found, the event carries an empty id and 0 training points.
        BasketballTeam? team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId());
        PlayfabService.Instance.SendEvent(name, new Dictionary<string, object>
        {
            ["score"] = score,
            ["teamId"] = team?.id ?? "",
            ["isHard"] = season.IsHardMode(),
            ["isExtreme"] = season.IsExtremeMode(),
            ["isCareer"] = config.IsCoachCareerMode,
            ["isGod"] = config.IsGodMode,
            ["isMyPlayer"] = isMyPlayer,
            ["tp"] = (team?.TrainingPoints ?? 0).ToString(CultureInfo.InvariantCulture),
        });
        Career.Analytics.OnActivityDone("season_end");
        Career.Analytics.ReportActivityScore("last_season_score", score);
    }
}
