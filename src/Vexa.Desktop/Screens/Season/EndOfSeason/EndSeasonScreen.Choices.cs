/*
 * Gathers what must be settled before the next season begins, then has the finished season closed.
 * Both button handlers lead to StartNextSeason, which awaits Choose; a null answer at any question
 * ends the attempt with nothing changed, while a SeasonChoices goes on to Close. Close can also be
 * called directly by the navigation code, without any question. It shares the flag
 * isStartingSeason with the rest of the class, so that one closing runs at a time.
 */
using System.Globalization;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>What the player decides between two seasons, and the step into the next one.</summary>
public sealed partial class EndSeasonScreen
{
    /// <summary>
    /// The values double as positions in the text array my_player_end_season_choices, so both must
    /// keep the same order. Leave has to stay last, because ChooseFuture cuts it off the end.
    /// </summary>
    private enum Future
    {
        Stay,
        ChangeTeam,
        Leave,
    }

    private void OnStartNewSeasonClick(object? sender, RoutedEventArgs e) => StartNextSeason(wantsToChangeTeam: false);

    private void OnPickNewTeamForSeason(object? sender, RoutedEventArgs e) => StartNextSeason(wantsToChangeTeam: true);

    /// <summary>In an older version a franchise player retired for his child, whose first season begins without a question.</summary>
    private static bool IsChildWaiting => Career.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayer() is { ShouldPlayChildIntro: true };

    private async void StartNextSeason(bool wantsToChangeTeam)
    {
        if (Season is { } current && PlayerProfile is { } player && await Choose(current, player, wantsToChangeTeam) is { } choices)
        {
            Close(choices);
        }
    }

    /// <summary>Nothing when the player thinks it over.</summary>
    private async Task<SeasonChoices?> Choose(BasketballSeason current, PlayerProfile player, bool wantsToChangeTeam)
    {
        if (Career.Mode.FollowsOnePlayer)
        {
            return await ChooseFuture(current, player);
        }

        SeasonChoices choices = new();
        // A coach who cannot keep his team is asked for a new one even if he pressed the plain
        // button; dismissing the popup calls off the whole step.
        if (Career.Mode.IsCoachForHire && (wantsToChangeTeam || !current.CanKeepTeamInCareerMode(player)))
        {
            BasketballTeam? team = await TeamChoicePopup.Ask(GetString("career_mode_pick_new_team"), current.GetListAvailableTeamsForCoachCareer(player), current);
            if (team is null)
            {
                return null;
            }

            choices = choices with { NewTeam = team };
        }

        if (Career.Mode.HasTiers && EpicEngine.GetInstance().CanReceiveReward(current.PlayoffsChampionTeamId == player.TeamId, current.DdaLevel))
        {
            int reward = await new GenericStringPickerPopup().Show(GetString("epic_tiers_season_end_reward"), GetRewards());
            // The index picked is stored as it is, and a negative one means the popup was
            // dismissed. The with expression keeps a team chosen just before.
            return reward < 0 ? null : choices with { EpicReward = reward };
        }

        return choices;
    }

    private async Task<SeasonChoices?> ChooseFuture(BasketballSeason current, PlayerProfile player)
    {
        bool isYoung = MyPlayerEngine.GetInstance().GetPlayerFromSeason(current) is { Age: < MyFranchisePlayer.LeastRetirementAge };
        string[] futures = GetStringArray("my_player_end_season_choices");
        // Below the least retirement age the range ends before Leave, which is 2, so that two
        // entries remain: Stay and ChangeTeam.
        int choice = await new GenericStringPickerPopup().Show(GetString("my_player_next_season"), isYoung ? futures[..(int)Future.Leave] : futures);
        switch (choice)
        {
            case (int)Future.Stay:
                return new SeasonChoices();
            // Without a franchise player the guard fails and the case falls to the default, which
            // counts as no decision.
            case (int)Future.ChangeTeam when MyPlayerEngine.GetInstance().GetPlayer() is { } franchisePlayer:
                List<BasketballTeam> teams = current.GetListAvailableTeamsForFranchisePlayer(player, franchisePlayer);
                return await TeamChoicePopup.Ask(GetString("my_player_next_season_new_team"), teams, current) is { } team ? new SeasonChoices(team) : null;
            case (int)Future.Leave:
                NavigateToScreen<MyFranchisePlayerScreen>(new FranchisePlayerArgs(IsRetiring: true));
                return null;
            default:
                return null;
        }
    }

    private string[] GetRewards()
    {
        EpicTiersMetadata tiers = GameAssets.Get<EpicTiersMetadata>();
        // Texts and amounts are paired by position, so the text array may hold at most four
        // entries. The first has no amount and is formatted with null.
        object?[] amounts = [null, tiers.RewardPayrollBonus, Figures.Grouped(tiers.RewardTrainingPoints), Figures.Grouped(tiers.RewardSkillPoints)];
        return [.. GetStringArray("epic_tiers_rewards").Select((text, index) => string.Format(CultureInfo.CurrentCulture, text, amounts[index]))];
    }

    /// <summary>When it fails, the finished season stands as it was and can be closed again.</summary>
    private async void Close(SeasonChoices choices)
    {
        if (isStartingSeason || Season is not { } current)
        {
            return;
        }

        // Set before the first await, so a second click during the closing returns at the check
        // above. The finally block frees it after success, failure or an exception.
        isStartingSeason = true;
        try
        {
            CareerStepResult outcome = CareerStepResult.Done;
            await BusyOverlay.Instance.Run(GetString("end_season_closing"), async _ => outcome = (await SeasonClosing.Close(current, choices)).Outcome);
            if (!outcome.IsDone)
            {
                ToastWithTranslation("end_season_failed");
                return;
            }
        }
        finally
        {
            isStartingSeason = false;
        }

        // Reached after a successful closing: this screen is left before the next game opens.
        ScreenManager.GoBack(false);
        NavigateToScreen<NextGameScreen>();
    }
}
