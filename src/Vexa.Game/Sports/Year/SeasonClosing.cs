/*
 * Closes a complete season in one career step: Close notes the result, CloseNow gives the titles
 * and the storyline, applies the choices and lets NextSeason open the offseason, and CreditPlayer
 * then books the season in the player's global profile. Analytics follow only once the step is
 * done. The order matters, because the choices may change the club and the opening restarts the
 * season.
 */
using System.Globalization;

namespace Vexa.Game.Sports;

/// <summary>Ends a complete season with its titles and opens the next one, in its offseason.</summary>
public static class SeasonClosing
{
    public static async Task<ClosedSeason> Close(Season season, SeasonChoices? choices = null)
    {
        // Read before the step, which can move the coach to another club and restarts the season,
        // so the result could not be asked for afterwards.
        string teamId = Career.Team.Id;
        int score = season.GetSeasonScore(teamId);
        bool isChampion = season.PlayoffsChampionTeamId == teamId;
        bool canPlayMp = season.CanPlayMp();
        // A title reaches the global profile only from a season that can play MP or follows one
        // player; other champions are credited with the season's end alone.
        bool countsTitle = canPlayMp || season.Mode.FollowsOnePlayer;
        CareerStepResult outcome = await CareerStep.Run(async () =>
        {
            await CloseNow(season, choices ?? new SeasonChoices());
            // Runs after CloseNow, so an exception there leaves the global profile uncredited.
            CreditPlayer(isChampion && countsTitle, canPlayMp);
        });
        if (outcome.IsDone)
        {
            Guard.Run("the season's analytics", () => Report(season, score));
        }

        return new ClosedSeason(outcome, score, isChampion);
    }

    private static async Task CloseNow(Season season, SeasonChoices choices)
    {
        DataContainer.Instance.ExpectCurrent(season);
        if (!season.IsSeasonComplete())
        {
            throw new InvalidOperationException("The season is not over.");
        }

        // Judged while Career.Team is still the club of the finished season; ApplyChoices below
        // may change it.
        bool isChampion = season.PlayoffsChampionTeamId == Career.Team.Id;
        SportsTeam coachTeam = Career.Team;
        if (isChampion)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.WinTitle);
        }

        SeasonTitles.Give(season, coachTeam);
        bool isRivalryOn = season.GetSeasonConfig().IsRivalryEnabled && season.Mode is { LeadsTeam: true, IsCoachForHire: false };
        Guard.Run("the storyline", () => Career.Storyline.OnSeasonFinished(
            Career.Coach, coachTeam, season.GetTeamById<SportsTeam>(coachTeam.RivalTeamId), isChampion && season.Mode.LeadsTeam, isRivalryOn));

        // The honors are his whom he won them for; only then may he lead another club.
        season.ApplyChoices(choices);
        await NextSeason.Open(season, choices);
        season.OnSeasonClosed(choices);
        Career.Coach.CanUseCloudSaveThisSeason = true;
        // NextSeason.Open saves too, but before OnSeasonClosed and the cloud flag have changed
        // anything; this save keeps those.
        Career.Save(withGameDays: true);
    }

    /// <summary>What the season earned the player across all his careers.</summary>
    private static void CreditPlayer(bool hasWonTitle, bool canPlayMp)
    {
        DataContainer container = DataContainer.Instance;
        GlobalPlayerProfile globalPlayer = container.GetGlobalPlayerProfile();
        if (hasWonTitle)
        {
            globalPlayer.OnChampionshipWon(canPlayMp);
        }

        globalPlayer.OnSeasonEnd();
        container.SaveGlobalPlayerProfile();
    }

    private static void Report(Season season, int score)
    {
        const string name = "EVENT_END_SEASON_KEEP";
        bool isMyPlayer = season.Mode.FollowsOnePlayer;
        Career.Analytics.SendEvent(name);
        if (isMyPlayer)
        {
            Career.Analytics.SendEvent("EVENT_END_SEASON_KEEP_MY_PLAYER");
        }

        SeasonConfig config = season.GetSeasonConfig();
        SportsTeam team = Career.Team;
        // Training points go out as culture-invariant text, so the number reads the same whatever
        // language the device uses.
        BackendAccount.Instance.SendEvent(name, new Dictionary<string, object>
        {
            ["score"] = score,
            ["teamId"] = team.Id,
            ["isHard"] = season.IsHardMode(),
            ["isExtreme"] = season.IsExtremeMode(),
            ["isCareer"] = season.Mode.IsCoachForHire,
            ["isGod"] = config.IsGodMode,
            ["isMyPlayer"] = isMyPlayer,
            ["tp"] = team.TrainingPoints.ToString(CultureInfo.InvariantCulture),
        });
    }
}
