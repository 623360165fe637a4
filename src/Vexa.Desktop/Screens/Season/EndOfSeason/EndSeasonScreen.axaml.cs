/*
 * Shows the result of a finished season and decides what the player may do next. OnNavigateTo
 * builds a SeasonSummary and lets UpdateUi fill the screen from it; then it either closes the
 * season at once, when choices arrive with the arguments or a child is waiting, or calls Arrive on
 * a forward visit. UpdateUi works in a fixed order, since ShowHeadline writes texts that
 * ShowSpecialMode and ShowPlayersYear read or replace. The summary's End and PlayoffsRanking drive
 * most of the wording and the visible buttons.
 */
using System.Globalization;
using Avalonia.Interactivity;
using Avalonia.Media;
using Ending = Vexa.Game.Basketball.SeasonSummary.Ending;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>How the coach's season ended, and the way into the next one. It stands in the hub's place until then.</summary>
public sealed partial class EndSeasonScreen : AbstractPlayerScreen
{
    private const int MostStars = 3;

    /// <summary>So many of a conference are expected to win in the first round.</summary>
    private const int Favorites = 4;

    /// <summary>
    /// True while Close is at work; it keeps a second closing from starting.
    /// </summary>
    private bool isStartingSeason;

    public EndSeasonScreen()
    {
        InitializeComponent();
        Conference.TeamOpened += teamId => NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = teamId });
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Without a season, a profile or a coached team there is nothing to sum up, and the screen
        // stays as it is.
        if (Season is not { } current || PlayerProfile is not { } player || CoachTeam is not { } team)
        {
            return;
        }

        SeasonSummary summary = SeasonSummary.Of(current, player);
        UpdateUi(current, player, team, summary);
        if (IsChildWaiting || args is EndSeasonArgs)
        {
            // Without arguments, as with a waiting child, empty choices are used: same team, no
            // reward.
            Close((args as EndSeasonArgs)?.Choices ?? new SeasonChoices());
        }
        else if (!fromBack)
        {
            Arrive(current, team, summary);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_END_SEASON";

    /// <summary>It lies at the bottom of the stack, like the hub.</summary>
    public override void Finish(bool shouldEnablePreviousScreen)
    {
    }

    private void UpdateUi(BasketballSeason current, PlayerProfile player, BasketballTeam team, SeasonSummary summary)
    {
        SeasonConfig config = current.GetSeasonConfig();
        bool wasInPlayoffs = summary.PlayoffsRanking > 0;
        ShowHeadline(current, player, team, summary);
        // Ending.None means that the career continues. A coach for hire who may not keep his team
        // counts as fired and yet can go on, with another club.
        bool canGoOn = summary.End == Ending.None;
        bool isFired = IsFired(current, player, summary);
        RankingText.Text = isFired && canGoOn ? GetString("career_mode_fired") : GetRankingText(current, config, team, summary);
        WinsAndLosses.Text = string.Create(CultureInfo.CurrentCulture, $"{summary.Wins}-{summary.Losses}");
        WinPercentage.Text = Figures.Ratio(summary.WinPercentage);
        SeasonScore.Text = Figures.Whole(summary.Score);
        for (int i = 0; i < Stars.Children.Count; i++)
        {
            // The better the ranking, the more stars: 1 lights indexes 0 to 2, 2 lights two and 3
            // lights one. A ranking of 0 would pass the comparison for all of them, hence the
            // separate check for the playoffs.
            Stars.Children[i].Classes.Set("won", wasInPlayoffs && i <= MostStars - summary.PlayoffsRanking);
        }

        ShowSpecialMode(current, team, summary);
        ShowPlayersYear(current, team, summary);
        CreditsPanel.IsVisible = canGoOn;
        StoreCreditsEarned.Text = Figures.Signed(StoreCredits.GetPay(summary.IsChampion));
        NextSeasonButton.IsVisible = canGoOn;
        RetireButton.IsVisible = summary.End == Ending.FranchisePlayerRetired;
        // The menu is the way out when the career is over, except for a retired franchise player,
        // who gets the retire button in its place.
        MenuButton.IsVisible = !canGoOn && !RetireButton.IsVisible;
        // Hidden from a fired coach, because the button for the next season already makes him pick
        // a team.
        ChangeTeamButton.IsVisible = Career.Mode.IsCoachForHire && canGoOn && !isFired;
        CareerModeLabel.IsVisible = ChangeTeamButton.IsVisible || Career.Mode.IsRace;
        CareerModeLabel.Text = GetString(Career.Mode.IsRace ? "speedrun_rule" : "career_mode_keep_team");
        ShowConference(current, team, isFired, summary.IsChampion);
        ShowChampion(current, team);
    }

    /// <summary>The biggest words say what happened, the place comes second.</summary>
    private void ShowHeadline(BasketballSeason current, PlayerProfile player, BasketballTeam team, SeasonSummary summary)
    {
        TeamName.Text = team.ToString();
        // Being fired outranks whatever was reached in the playoffs.
        RankingTitle.Text = GetString(IsFired(current, player, summary) ? "end_season_fired_title" : GetHeadlineKey(summary));
        RankingCaption.Text = $"{Figures.Place(current.GetStandings().GetConferenceRank(team.Id))}, {GetStringArray("conferences")[team.Conference]}";
    }

    /// <summary>
    /// The order of the arms decides: a title comes before the outcome of a scenario, and that
    /// comes before a lost final. A finalist who won his scenario therefore reads scenarios_won.
    /// </summary>
    private static string GetHeadlineKey(SeasonSummary summary) => summary.PlayoffsRanking switch
    {
        1 => "end_season_champion",
        _ when summary.End == Ending.ScenarioWon => "scenarios_won",
        _ when summary.End == Ending.ScenarioLost => "scenarios_lost",
        2 => "end_season_finalist_title",
        3 => "end_season_playoffs_title",
        _ => "end_season_no_playoffs_title",
    };

    /// <summary>
    /// Fired either because the summary says so, or because a career that could go on does not let
    /// the coach keep this team.
    /// </summary>
    private static bool IsFired(BasketballSeason current, PlayerProfile player, SeasonSummary summary) => summary.End == Ending.Fired
        || (summary.End == Ending.None && Career.Mode.IsCoachForHire && !current.CanKeepTeamInCareerMode(player));

    /// <summary>Some careers are about something else than the place.</summary>
    private void ShowSpecialMode(BasketballSeason current, BasketballTeam team, SeasonSummary summary)
    {
        // Removes the brush a tier may have set on an earlier visit, so that the style's colour
        // applies again.
        RankingTitle.ClearValue(ForegroundProperty);
        SkillPointsPanel.IsVisible = Career.Mode.HasTiers;
        // A race has one score, which counts otherwise.
        SeasonScorePanel.IsVisible = !Career.Mode.IsRace;
        if (Career.Mode.IsRace)
        {
            // The caption with the place moves up beside the team's name. This must happen before
            // the caption is overwritten two lines below.
            TeamName.Text = GetString("label_and_text", team, RankingCaption.Text ?? "");
            RankingTitle.Text = Figures.Whole(summary.CareerScore);
            RankingCaption.Text = GetString("speedrun_score");
        }
        else if (Career.Mode.HasTiers)
        {
            Color tier = TeamUiUtils.ToColor(GameAssets.Get<EpicTiersMetadata>().GetColorForLevel(current.DdaLevel));
            // Levels count from zero, but the player reads them from one: level 0 is shown as 1.
            RankingTitle.Text = GetString("epic_tiers_season_end_tiers_title", current.DdaLevel + 1);
            RankingTitle.Foreground = new SolidColorBrush(AccentColors.ForTextOnDeep(tier, TeamUiUtils.GetTeamColor(team)));
            SkillPointsEarned.Text = $"+{Figures.Grouped(EpicEngine.GetInstance().GetSeasonPay(current, team, current.DdaLevel))}";
        }
    }

    private void ShowConference(BasketballSeason current, BasketballTeam team, bool isFired, bool isChampion)
    {
        StandingsCalculator<BasketballTeam> standings = current.GetStandings();
        List<StandingsRow> rows = StandingsView.MakeRows([.. standings.ListTeams.Where(other => other.Conference == team.Conference)], standings, team);
        Person hero = Career.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) is { } player ? Avatar.Of(player) : Person.CoachOf(team);
        // Integer division sets the limit: with 15 rows it is 5, so the figures move beside from
        // the sixth place down. If no row is the own one, FindIndex gives -1 and they stay where
        // they are.
        bool areFiguresBeside = (isFired || isChampion || Career.Mode.FollowsOnePlayer) && rows.FindIndex(row => row.IsOwn) >= rows.Count / 3;
        Balance.Classes.Set("beside", areFiguresBeside);
        Headline.Classes.Set("beside", areFiguresBeside);
        CareerModeLabel.Classes.Set("beside", !areFiguresBeside);
        // The box wins over the cup, so a champion who is fired carries the box.
        Conference.Show(rows, current, team, hero, isFired ? Stairs.Burden.Box : isChampion ? Stairs.Burden.Cup : Stairs.Burden.Nothing);
    }

    /// <summary>Who else has won the title.</summary>
    private void ShowChampion(BasketballSeason current, BasketballTeam team)
    {
        BasketballTeam? champion = current.ListTeams.Find(other => other.Id == current.PlayoffsChampionTeamId);
        // The own title is told by the headline, so the panel appears for another club's title
        // alone. If no team matches the champion's id, it stays hidden.
        ChampionPanel.IsVisible = champion is not null && champion != team;
        if (champion is not null)
        {
            ChampionLogo.Source = TeamUiUtils.GetTeamLogo(champion);
            ChampionName.Text = champion.ToString();
        }
    }

    /// <summary>
    /// Finds the sentence below the headline. Special endings return from the switch; those without
    /// a case there, such as None, go on to the tier text or to the one for the playoffs.
    /// </summary>
    private string GetRankingText(BasketballSeason current, SeasonConfig config, BasketballTeam team, SeasonSummary summary)
    {
        switch (summary.End)
        {
            case Ending.Fired:
                return GetString("end_season_fired");
            case Ending.ScenarioOver:
                return GetString("scenarios_end");
            case Ending.ScenarioWon or Ending.ScenarioLost:
                string? scenario = DataContainer.Instance.ScenarioMetadatas.GetScenarioById(config.ScenarioId)?.Name;
                return GetString(summary.End == Ending.ScenarioWon ? "scenarios_end_win" : "scenarios_end_loss", scenario).FromHtml();
            case Ending.SpeedrunOver:
                // The cast to a nullable number lets Max return null for an empty list instead of
                // throwing; together with a missing list that gives 0.
                int best = DataContainer.Instance.GetListGameSaves()?.Max(save => (int?)save.FinalScore) ?? 0;
                return best > summary.CareerScore ? GetString("speedrun_end_behind", Figures.Grouped(best)) : GetString("speedrun_end");
        }

        if (Career.Mode.HasTiers)
        {
            return GetString(GetTierKey(current, summary.IsChampion), current.DdaLevel + 1);
        }

        bool isClub = Career.Mode.LeadsClub;
        // The order matters: a club in the final gets its own text even from fifth place. The
        // outsider text needs a place beyond the fourth and a playoff format that is not open to
        // everybody.
        string key = summary.PlayoffsRanking switch
        {
            1 => "end_season_label_cup",
            2 when isClub => "end_season_label_final",
            > 1 when isClub && summary.Place > Favorites && !BasketballPlayoffsEngine.AreForEverybody(current) => "end_season_label_outsider",
            > 1 => "end_season_label_playoffs",
            _ => "end_season_label_no_playoffs",
        };
        string ownKey = Career.Mode.FollowsOnePlayer ? key + "_my_player" : key;
        string text = GetString(ownKey, Figures.Ratio(summary.WinPercentage));
        if (isClub && summary is { PlayoffsRanking: > 0, PayrollBonus: > 0 })
        {
            return $"{text} {GetString(config.IsDynamicDifficultyOn ? "end_season_payroll_dynamic" : "end_season_payroll", summary.PayrollBonus)}";
        }

        // In college, a team on the list of those changing division goes down if it is in the
        // western conference and up otherwise.
        return Career.Mode.IsCollege && current.ListTeamsChangingDivision().Contains(team)
            ? $"{text} {GetString(team.Conference == SportsTeam.ConferenceWest ? "end_season_relegated" : "end_season_promoted")}"
            : text;
    }

    /// <summary>
    /// The highest level is tested first, since the arm below it would match any title. Without a
    /// title, level 0 has its own text.
    /// </summary>
    private static string GetTierKey(BasketballSeason current, bool isChampion) => (isChampion, current.DdaLevel) switch
    {
        (true, int level) when level == GameAssets.Get<EpicTiersMetadata>().MaxLevel => "epic_tiers_season_end_win_max",
        (true, _) => "epic_tiers_season_end_win",
        (false, > 0) => "epic_tiers_season_end_loss",
        _ => "epic_tiers_season_end_loss_zero",
    };

    /// <summary>Once for every season: its honours, then the celebration of a title or the end of a franchise player's career.</summary>
    private async void Arrive(BasketballSeason current, BasketballTeam team, SeasonSummary summary)
    {
        // The stack finishes opening this screen before it may open another one.
        await Task.Yield();
        SeenSeason seen = GameWorld.Current.CareerSingle<SeenSeason>();
        if (seen.Index == current.SeasonIndex)
        {
            return;
        }

        // Noted before the honours are claimed and a screen opens, so that a later arrival in the
        // same season stops at the check above.
        seen.Index = current.SeasonIndex;
        SeasonHonours.Claim(current, team, summary);
        // Retirement comes before a title: a champion whose career ends sees the end of it, not
        // the celebration.
        Type? screen = summary.End == Ending.FranchisePlayerRetired ? typeof(MyPlayerEndScreen)
            : summary.IsChampion ? typeof(VictoryScreen)
            : null;
        if (screen is not null)
        {
            NavigateToScreen(screen);
        }
    }

    private void OnMenuClick(object? sender, RoutedEventArgs e) => ScreenManager.DisplayScene("MainMenuScene");

    /// <summary>The season whose end the player has already seen since the program started.</summary>
    private sealed class SeenSeason
    {
        /// <summary>
        /// Starts below zero, so that a season with index 0 still counts as unseen.
        /// </summary>
        public int Index { get; set; } = -1;
    }
}
