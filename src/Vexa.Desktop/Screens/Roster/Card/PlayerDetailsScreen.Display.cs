/*
 * Fills the card with the player's present state. UpdateUi is the way in: it builds one
 * PlayerOptions and passes it through the header, training, life, contract and menu steps, so that
 * they agree on what is allowed. What lies in memory is shown at once, while UpdateForm loads
 * recent games and past seasons and adds them later. It is run again after moves that change the
 * player, so each step has to set its controls both ways and clear the lists it fills.
 */
using System.Globalization;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>What the card shows.</summary>
public sealed partial class PlayerDetailsScreen
{
    private const int TrainingStarsCount = 5;
    private const int GamesInForm = 14;
    private const int MostPastSeasons = 8;

    /// <summary>
    /// Does nothing without a season, team or player, so it can be called after any move.
    /// </summary>
    private void UpdateUi()
    {
        if (Season is not { } current || SelectedTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        PlayerOptions options = new(current, team, player, place);
        UpdateHeaderUi(team, player);
        UpdateRatings(player);
        UpdateTraining(player, options);
        UpdateTitles(player);
        UpdateLife(player, options);
        UpdateContract(current, player, options);
        // Has to come before UpdateForm: Show resets the seasons table to an empty past, and would
        // wipe out rows that were loaded already.
        SeasonPanel.Show(player, team, place);
        SetGameMenuOptions(options, player);
        // Not awaited, so the rest of the card doesn't wait for the files.
        UpdateForm(current, player).Watch();
    }

    private void UpdateHeaderUi(BasketballTeam team, BasketballPlayer player)
    {
        bool isFreeAgent = place == PlayerPlace.FreeAgents;
        if (!isFreeAgent)
        {
            // A free agent has no club whose color could be taken, so the color is left alone for
            // him.
            Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        }

        Face.SetPlayer(player, isFreeAgent ? null : team);
        PositionLine.Text = PlayerUiHelper.GetLevelAndPositionLabel(this, player);
        PlayerName.Text = player.Name;
        Nickname.Text = Figures.Nickname(player.Nickname);
        Nickname.IsVisible = !string.IsNullOrEmpty(player.Nickname);
        Rating.Text = player.GetFormattedRating();
        ToolTip.SetTip(Rating, LineupRow.ExplainRating(player));
        // A potential below 1 is not shown; his rings take its place beside the age.
        SecondaryLine.Text = player.Potential >= 1
            ? GetString("player_age_and_potential", player.Age, Figures.Potential(player))
            : GetString("player_age_and_rings", player.Age, SeasonTitles.CountRings(player));
        Condition.IsVisible = !IsRetired;
        (EnergyGauge.Value, EnergyValue.Text) = (player.Energy, Figures.Whole(player.Energy));
        (MoraleGauge.Value, MoraleValue.Text) = (player.Morale, Figures.Whole(player.Morale));
        InjuryBadge.IsVisible = player.IsInjured();
        InjuryText.Text = GetString("status_injured", Figures.Days(player.InjuryDays));
        ToolTip.SetTip(EnergyPanel, GetString(player.HasOldLegs() ? "energy_hint_old" : "energy_hint", player.Energy, player.Age));
        ToolTip.SetTip(MoralePanel, GetString("moral_s_hint", player.Morale));
        ToolTip.SetTip(InjuryBadge, GetString("status_injured_help", player.Name, Figures.Days(player.InjuryDays)));
        Jersey.IsVisible = !isFreeAgent;
        FreeAgentButtons.IsVisible = isFreeAgent;
        if (!isFreeAgent)
        {
            Jersey.DisplayTeamJersey(team, player);
        }
    }

    private void UpdateRatings(BasketballPlayer player)
    {
        Ratings.Children.Clear();
        Ratings.Children.AddRange(RatingLine.ListAll(player));
    }

    private void UpdateTraining(BasketballPlayer player, PlayerOptions options)
    {
        int level = player.GetGeneralTrainingLevel();
        TrainingStars.Level = level;
        TrainingCount.Text = Figures.Training(player);
        // A franchise player trains his five ratings, and these stars are his club's affair.
        TrainingStars.IsVisible = !MyPlayerEngine.IsFranchisePlayer(player);
        // Reads TrainingStars.IsVisible set just above, so the order counts. A franchise player
        // has no stars but keeps the panel if his skills can be seen.
        TrainingPanel.IsVisible = !IsRetired && (TrainingStars.IsVisible || options.CanSeeSkills);
        TrainingCount.IsVisible = TrainingStars.IsVisible && level < TrainingStarsCount;
        TrainingHint.Text = GetString(level >= TrainingStarsCount ? "player_training_full" : "player_training_hint");
        TrainingHint.IsVisible = options.CanTrain;
        TrainButton.IsVisible = options.CanTrain;
        DefenseButton.IsVisible = options.CanTrainDefense;
        SkillsButton.IsVisible = options.CanSeeSkills;
        // In the offseason a possible extension comes first: the train button gives up the Enter
        // key and its primary look, and UpdateContract gives both to the contract button. A
        // missing season counts as no offseason.
        bool isExtensionDue = options.CanExtend && Season?.IsOffseason == true;
        TrainButton.IsDefault = !isExtensionDue;
        TrainButton.Classes.Set("primary", !isExtensionDue);
    }

    private void UpdateTitles(BasketballPlayer player)
    {
        List<PlayerTitle> titles = PlayerTitles.List(player, IsRetired);
        Titles.Children.Clear();
        Titles.Children.AddRange(titles.Select(title =>
        {
            AwardChipCell chip = new() { Award = title.Text };
            Look.SetIcon(chip, title.Icon);
            return chip;
        }));
        Titles.IsVisible = titles.Count > 0;
        NoTitles.IsVisible = !Titles.IsVisible;
    }

    private void UpdateLife(BasketballPlayer player, PlayerOptions options)
    {
        TraitsButton.IsVisible = PlayerLife.ListTraits(player).Count > 0;
        TalkButton.IsVisible = options.CanTalk;
        Mood.Text = options.IsPlayerTeam ? PlayerLife.DescribeMood(player) : null;
        // A null text means there is nothing to tell, and the line is hidden so that it leaves no
        // gap. The partner's line works the same way.
        Mood.IsVisible = Mood.Text is not null;
        Partner.Text = PlayerLife.DescribePartner(player);
        Partner.IsVisible = Partner.Text is not null;
        LifePanel.IsVisible = TraitsButton.IsVisible || TalkButton.IsVisible;
    }

    /// <summary>He plays for a high school, and without a contract.</summary>
    private bool IsStudent => place == PlayerPlace.HighSchoolCup;

    private bool IsRetired => place == PlayerPlace.HallOfFame;

    private void UpdateContract(BasketballSeason current, BasketballPlayer player, PlayerOptions options)
    {
        Facts.Children.Clear();
        // Decides which facts apply. A paid player shows his salary and contract length, or his
        // asking price when he has no contract; a student or a retired player shows neither, nor a
        // next contract or an offer.
        bool isPaid = !IsStudent && !IsRetired;
        FactsTitle.Text = GetString(IsStudent ? "clubhouse_high_school" : IsRetired ? "hof_title" : "player_contract");
        // A franchise player signs anew every year, whatever his club has put aside for him.
        bool signsYearly = MyPlayerEngine.IsFranchisePlayer(player);
        if (isPaid && player.CurrentContract is { } contract)
        {
            double salary = PlayerMeasure.Salary.GetValue(player);
            Add("player_salary", contract.IsRestrictedByFa ? GetString("contract_restricted", Salary(salary)) : Salary(salary));
            Add("player_contract_years", contract.IsInternational ? GetString("contract_duration_international") : LineupRow.DescribeLength(contract));
        }
        else if (isPaid)
        {
            Add("player_asks_for", Money(player.GetAskedPrice()));
        }

        if (isPaid && !signsYearly && player.NextContract is { } next)
        {
            Add("player_next_contract", $"{Money(next.Money)}, {Figures.Years(next.Duration)}");
        }

        // Looks for an offer from the coach's own team, not from others. It is used twice: as a
        // fact here, and further down to lock the contract button.
        SportsContract? offer = isPaid ? player.GetContractOfferedByTeam(CoachTeam?.Id) : null;
        if (offer is not null)
        {
            Add("player_offer", $"{Money(offer.Money)}, {Figures.Years(offer.Duration)}");
        }

        Add("player_popularity", Figures.Popularity(player));
        Add("player_rings", Figures.Whole(SeasonTitles.CountRings(player)));
        // The city of origin wins over the university. The university is left out in college mode
        // and for students, and also when its id is not found.
        if (!string.IsNullOrEmpty(player.OriginCity))
        {
            Add("player_origin", player.OriginCity);
        }
        else if (!Career.Mode.IsCollege && !IsStudent && GameAssets.Get<UniversityMetadatas>().GetMetadataById(player.UniversityId) is { } university)
        {
            Add("player_university", UniversityEngine.GetInstance().GetUniversityName(university, null));
        }

        if (!IsStudent && HighSchoolEngine.GetInstance().HasTrained(player))
        {
            // HasTrained must be asked first, because the high school season is then read without
            // a null check.
            Add("clubhouse_high_school", HighSchoolEngine.GetInstance().GetSeason()!.CoachTeam?.City ?? "");
        }

        // Without a known drafting team both draft lines are left out; a pick below 1 drops just
        // the second.
        if (current.GetTeamById(player.DraftingTeamId) is { } drafter)
        {
            Add("player_drafted_by", drafter.City);
            if (player.DraftPick >= 1)
            {
                // Turns the year into the game's season number: the origin year itself is season
                // 1, two years later is season 3. A year before the origin gives 0 or less, and
                // then the plain year is shown.
                int season = player.DraftYear - current.GetSeasonConfig().OriginYear + 1;
                Add("player_draft", GetString("player_draft_pick", season > 0 ? Figures.Season(season) : Figures.Whole(player.DraftYear), player.DraftRound, player.DraftPick));
            }
        }

        ContractButton.IsVisible = options.CanSign || options.CanExtend;
        ContractButton.Content = GetString(options.CanSign ? "player_sign" : "player_extend");
        // With an offer already out, the button stays in sight but can't be pressed, and its
        // tooltip gets the reason.
        ContractButton.IsEnabled = offer is null;
        ToolTip.SetTip(ContractButton, offer is null ? null : GetString("contract_offer_already_sent", player.Name));
        // Counterpart of the train button's rule in UpdateTraining: signing is the main action at
        // any time, extending in the offseason.
        ContractButton.IsDefault = options.CanSign || current.IsOffseason;
        ContractButton.Classes.Set("primary", ContractButton.IsDefault);
        TradeButton.IsVisible = options.CanTrade;
        TeamButton.IsVisible = !options.IsPlayerTeam && place == PlayerPlace.Team;

        void Add(string key, string value) => Facts.Children.Add(new FactLine(GetString(key), value));
    }

    /// <summary>
    /// A salary of 0 stands for the minimum contract and is told in words.
    /// </summary>
    private string Salary(double amount) => amount == 0 ? GetString("contract_minimum") : Money(amount);

    private string Money(double amount) => GetString("contract_money", amount);

    /// <summary>Past games and seasons lie in files of their own and come in a moment later.</summary>
    private async Task UpdateForm(BasketballSeason current, BasketballPlayer player)
    {
        // Both lists start empty, so a failed load is logged and the card is still drawn with
        // whatever had arrived by then. If the games load and the seasons fail, the form still
        // shows.
        List<BasketGameStats> games = [];
        List<(int Year, BasketPlayerHistory Season)> past = [];
        try
        {
            // Without a game this season there is nothing to read, so the call is spared.
            games = player.SeasonGames == 0 ? [] : await RecentGames.List(current, player.Id, GamesInForm);
            past = await BasketballDataContainer.Instance.ListPastSeasons(player.Id, MostPastSeasons);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }

        // Once he has left the card, days may be passing.
        if (!IsOnTop || SelectedPlayer != player || SelectedTeam is not { } team)
        {
            // The selection was looked up again after the waiting, so figures loaded for one
            // player can't land on the card of another.
            return;
        }

        SeasonPanel.ShowForm(games);
        // Replaces the rows that Show put in with an empty past. The club of each season is looked
        // up by its id in the current season and may be null.
        SeasonPanel.ShowSeasons(player, team, place, [.. past.Select(entry => PlayerSeasonRow.OfHistory(entry.Season, entry.Year, current.GetTeamById(entry.Season.TeamId)))]);
        ZonesPanel.IsVisible = games.Count > 0;
        Zones.Values = [.. RecentGames.CountShots(games).Select((zone, index) =>
        {
            // The cast keeps the fraction, as whole division would give 0 for 2 of 5 instead of
            // 0.4. A zone without shots gets 0 and is not divided by zero.
            double share = zone.Taken == 0 ? 0 : (double)zone.Made / zone.Taken;
            // The league comparison counts zones from 1, the list from 0.
            int warmth = zone.Taken == 0 ? 0 : RecentGames.CompareWithLeague(index + 1, share);
            // 2 of 5 shows as 40, no shots as a dash. Adding 2 moves the comparison up, so a zone
            // without shots passes 2.
            return new ZoneValue(zone.Taken == 0 ? "–" : (share * 100).ToString("0", CultureInfo.CurrentCulture), warmth + 2);
        })];
    }
}
