/*
 * Leads the coach through an event: Show presents the text and its answers, OnChoiceClick tells
 * the consequence, applies the answer and offers one button. That button closes the popup or calls
 * Show again with the next event, so one open view can carry a whole chain. hasPicked tells
 * whether the chain has ended, and OnBackPressed obeys it. Texts are written inside Tell, which
 * sets the person they are about.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Something happens to the coach, and he answers; an answer may lead on to the next event. There is no way around an answer.</summary>
public sealed partial class RandomEventView : GamePopup
{
    /// <summary>
    /// By default no event follows, so a view made without this function ends after its first
    /// answer.
    /// </summary>
    private readonly Func<string, RandomEvent?> prepareNext = _ => null;
    /// <summary>
    /// True once an answer has been dealt with and no event follows; until then going back does
    /// nothing.
    /// </summary>
    private bool hasPicked;

    public RandomEventView() => InitializeComponent();

    /// <param name="prepareNext">Finds the event that follows an answer, by its id, and prepares it.</param>
    public RandomEventView(Func<string, RandomEvent?> prepareNext)
        : this() => this.prepareNext = prepareNext;

    public void Show(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent)
    {
        Logger.Log($"Random event: {randomEvent.Id}");
        // The view is used again for a following event, which must be answered like the first.
        hasPicked = false;
        TeamLogo.Source = TeamUiUtils.GetTeamLogo(coachTeam);
        EventTitle.Text = randomEvent.Title;
        Rewards.IsVisible = false;
        ShowNextGame(season, coachTeam, randomEvent);
        ActionButtons.Children.Clear();
        Tell(randomEvent, season, coachTeam, write =>
        {
            EventText.Markup = write(randomEvent.Text);
            for (int i = 0; i < randomEvent.ListChoices.Count; i++)
            {
                // The handler needs its own copy: the loop variable is shared, and after the loop
                // each button would pass the number of choices as its index.
                int choice = i;
                AddButton(write(randomEvent.ListChoices[i].Text), isMain: false, () => OnChoiceClick(season, coachTeam, randomEvent, choice));
            }
        });
        // A following event arrives while the popup is still open; then just its content changes.
        if (!IsOpen)
        {
            Show();
        }
    }

    public override void OnBackPressed()
    {
        if (hasPicked)
        {
            base.OnBackPressed();
        }
    }

    private async void OnChoiceClick(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent, int index)
    {
        RandomEventChoice choice = randomEvent.ListChoices[index];
        // The answers go before anything is awaited, so that a second press can't apply another
        // one.
        ActionButtons.Children.Clear();
        NextGame.IsVisible = false;

        // The nickname that is shown is the one given; the event keeps its template for the next time.
        List<(RandomEventReward Reward, string Template)> nicknames =
            [.. choice.ListRewards.Where(reward => reward.RewardValueType == RandomEventReward.RewardType.NICKNAME).Select(reward => (reward, reward.RewardStringValue))];
        // Consequence and nickname are written in the same context, and the names must be filled
        // in before ShowRewards reads them.
        Tell(randomEvent, season, coachTeam, write =>
        {
            EventText.Markup = write(choice.Consequence);
            nicknames.ForEach(nickname => nickname.Reward.RewardStringValue = write(nickname.Template));
        });
        ShowRewards(choice.ListRewards);
        _ = AnimationUtils.FadeIn(EventText);

        RandomEvent? next = null;
        try
        {
            // Runs while the rewards still hold the written nicknames, so the name applied is the
            // one on the screen.
            string? nextId = await EventAnswer.Apply(season, coachTeam, randomEvent, index);
            next = nextId is null ? null : prepareNext(nextId);
        }
        catch (Exception exception)
        {
            // After a failure next is still null, so the coach gets the close button and isn't
            // locked in.
            Logger.LogException(exception);
            ToastWithTranslation("error_unexpected");
        }

        // Reached after success and failure alike, and not before Apply is done with the names.
        nicknames.ForEach(nickname => nickname.Reward.RewardStringValue = nickname.Template);
        hasPicked = next is null;
        AddButton(GetString(next is null ? "close" : "event_go_on"), isMain: true, next is null ? Hide : () => Show(season, coachTeam, next));
        ActionButtons.Children[0].Focus();
    }

    /// <summary>Who stakes his next game wants to know against whom it is.</summary>
    private void ShowNextGame(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent)
    {
        // The game is looked up just when one of the answers has the challenge among its rewards.
        bool isAtStake = randomEvent.ListChoices.Exists(choice => choice.ListRewards.Exists(reward => reward.RewardValueType == RandomEventReward.RewardType.REDEZAZAVA_CHALLENGE));
        BasketballGameScore? game = isAtStake ? season.GetTodayTeamGameScore(coachTeam.id) : null;
        // The opponent is the side that isn't the coach's: if his team plays at home, the visitor,
        // otherwise the home team.
        BasketballTeam? opponent = season.GetTeamById(game?.homeTeamId == coachTeam.id ? game?.visitorTeamId : game?.homeTeamId);
        NextGame.IsVisible = opponent is not null;
        if (opponent is not null && season.GetTeamStatsById(opponent.id) is { } record)
        {
            NextGame.Text = GetString("event_next_game", opponent.NameInTable(), record.wins, record.loses);
        }
    }

    private void ShowRewards(List<RandomEventReward> rewards)
    {
        Rewards.Children.Clear();
        foreach (RandomEventReward reward in rewards)
        {
            // Kinds without words get no chip, and if none is left the whole row is hidden below.
            if (EventRewards.GetRewardLabel(reward) is { Length: > 0 } label)
            {
                Rewards.Children.Add(new StatsChip { Text = label, Tone = EventRewards.IsLoss(reward) ? Tone.Bad : Tone.Good });
            }
        }

        Rewards.IsVisible = Rewards.Children.Count > 0;
    }

    private void AddButton(string text, bool isMain, Action act)
    {
        Button button = new() { Content = new TextBlock { Text = text, TextWrapping = Avalonia.Media.TextWrapping.Wrap }, Classes = { isMain ? "primary" : "event-choice" } };
        button.Click += (_, _) => act();
        ActionButtons.Children.Add(button);
    }

    /// <summary>While the texts are written they are about the event's person.</summary>
    private static void Tell(RandomEvent randomEvent, BasketballSeason season, BasketballTeam coachTeam, Action<Func<string, string>> tell)
    {
        // The context is set for an event that needs a person and has one. It is cleared as soon
        // as tell returns, so tell must write its texts at once and not keep the function for
        // later.
        if (randomEvent is { RequiresANpc: true, SelectedNpc: { } npc })
        {
            Career.Texts.SetContextNpc(npc);
        }

        tell(text => randomEvent.GetTransformedText(text, coachTeam));
        Career.Texts.ClearContext();
    }
}
