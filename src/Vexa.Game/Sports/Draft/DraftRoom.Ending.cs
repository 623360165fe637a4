/*
 * Turns the finished list of picks into signed players and closes the draft for the season.
 * PlayToEnd lets the computer make the remaining picks and then calls Finish, which needs a draft
 * day on which every turn is taken. Finish signs each drafted prospect, marks the season, deletes
 * the stored draft, sends reports and saves the career last. Reports read the shared picks list,
 * which signing leaves unchanged.
 */
namespace Vexa.Game.Sports;

/// <summary>After the last pick the prospects join their teams, and everyone talks about it.</summary>
public partial class DraftRoom
{
    private const int ProspectMorale = 50;
    /// <summary>
    /// Caps the grade shown in the ranking, not the points that decide the order.
    /// </summary>
    private const int BestGrade = 80;

    /// <summary>Plays what is left of the draft without the coach and ends it.</summary>
    public Task<CareerStepResult> PlayToEnd()
    {
        // Ends because every call adds one pick, even a pass: with 30 teams and 2 rounds, the 60th
        // pick makes Round 3.
        while (!IsOver)
        {
            PickByComputer();
        }

        return Finish();
    }

    /// <summary>Hands the prospects over and closes the draft for this year. When that fails, the picks can be handed over again.</summary>
    public Task<CareerStepResult> Finish() => CareerStep.Run(() =>
    {
        // A failed attempt has left this room with the teams of a career that is forgotten.
        DataContainer container = DataContainer.Instance;
        Season season = container.GetSeason() ?? throw new InvalidOperationException("The career has no season.");
        // HasDraftedPlayers is set further down, so a second call for the same season throws
        // instead of signing everybody twice.
        if (!IsDraftDay || !IsOver || season.HasDraftedPlayers)
        {
            throw new InvalidOperationException("The draft cannot end now.");
        }

        foreach (DraftPick pick in picks)
        {
            // Passes are skipped. The team is looked up by id because the pick may still hold the
            // team object of an abandoned career.
            if (pick.Player is { } player && season.GetTeamById<SportsTeam>(pick.Team.Id) is { } team)
            {
                SignProspect(season, team, player);
            }
        }

        foreach (SportsTeam team in season.Teams)
        {
            team.ForgetGivenPicks();
        }

        season.SetHasDraftedPlayers(true);
        // Steps inside Guard.Run are extras whose failure must not stop the draft from ending; the
        // unguarded ones make Finish fail.
        Guard.Run("the scouts' review", () => SendScoutsReview(season));
        container.DataSaver.Delete(DataContainer.PrefsDraft, true);
        // The picks go together with the class they refer to, or ResumePicks could find them
        // again.
        container.DataSaver.Delete(PrefsDraftPicks, true);
        Guard.Run("the universities' ranking", UniversityEngine.GetInstance().OnDraftEnded);
        UniversityEngine.GetInstance().SaveListUniversitiesSync();
        container.GetPlayer()?.OnDraftEnd();
        Guard.Run("the draft's ranking", SendRanking);
        Guard.Run("the draft's summary", () => Career.Articles.CreateArticleForDraftSummary(
            picks.ConvertAll(pick => (pick.Team, pick.Player))));
        if (season.GetSeasonConfig().IsAutoGeneratingAvatars)
        {
            container.SavePlayerAvatars();
        }

        Career.Save(withGameDays: false);
        Career.ReplaceEarlierVersions();
        return Task.CompletedTask;
    });

    private static void SignProspect(Season season, SportsTeam team, SportsPlayer player)
    {
        SeasonConfig config = season.GetSeasonConfig();
        player.CurrentContract = config.AreLongRookieContractsEnabled
            ? new SportsContract(3, 0, false, false)
            : new SportsContract(1, 0, false, true);
        player.AddOrRemoveMorale(ProspectMorale);
        player.DraftingTeamId = team.Id;
        team.AddNewPlayer(player);

        DataContainer container = DataContainer.Instance;
        if (config.IsAutoGeneratingAvatars)
        {
            container.SetDefaultAvatarToPlayer(player, season.IsWomenLeague, false, false);
        }

        Guard.Run("the university's credit", () => CommonDraftEngine.AddUniversityDraftedPlayer(player));
        // Only picks of the coach's own team enter the transaction history.
        if (team.Id == container.GetPlayerTeamId())
        {
            Guard.Run("the draft's transaction", () => container.AddTradeToHistory(
                new TransactionHistory(team, player, TransactionHistory.TransactionType.Draft)));
        }
    }

    private void SendScoutsReview(Season season)
    {
        DataContainer container = DataContainer.Instance;
        List<SportsPlayer> drafted =
            [.. picks.Where(pick => pick.Team.Id == container.GetPlayerTeamId()).Select(pick => pick.Player).OfType<SportsPlayer>()];
        // No report is made if the coach's team passed every time or had no turn.
        if (drafted.Count > 0 && season.GetTeamById<SportsTeam>(container.GetPlayerTeamId()) is { } coachTeam)
        {
            ScoutingEngine.GetInstance().GeneratePostDraftScoutingReport(coachTeam, DraftClass, drafted);
        }
    }

    /// <summary>Tells the coach who drafted best; a later round counts a prospect for more.</summary>
    private void SendRanking()
    {
        // Quality takes the round counted from 0, so a first-round pick passes 0. Each value is
        // truncated before adding: 41.7 and 38.9 give 79. A pass adds 0, and a team without any
        // turn is missing from the ranking.
        List<(SportsTeam team, List<SportsPlayer> players, int points)> ranking =
        [
            .. picks.GroupBy(pick => pick.Team)
                .Select(team => (
                    team.Key,
                    team.Select(pick => pick.Player).OfType<SportsPlayer>().ToList(),
                    team.Sum(pick => pick.Player is null ? 0 : DraftClass.GetDraftPickQuality(pick.Player, pick.Round - 1).TruncateToInt())))
                .OrderByDescending(team => team.Item3),
        ];
        // Teams and grades are parallel lists in ranking order, so both must come from the same
        // sorted list. Points are divided by the sport's rounds, not by the team's picks: with 2
        // rounds, three picks worth 70 give 105, capped to 80.
        Career.Inbox.SendPostDraftRankingMessage(
            picks.GroupBy(pick => pick.Team.Id).ToDictionary(
                team => team.Key, team => team.Select(pick => pick.Player).OfType<SportsPlayer>().ToList()),
            ranking.ConvertAll(team => team.team),
            ranking.ConvertAll(team => Math.Min(BestGrade, team.points / Career.Sport.DraftRounds)),
            DataContainer.Instance.GetPlayerTeamId());
    }
}
