using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Something happens to the coach, and he answers; an answer may lead on to the next event. There is no way around an answer.</summary>
public sealed partial class RandomEventView : GamePopup
{
    private static readonly Dictionary<string, int> Achievements = new()
    {
        ["d4b50934-0be5-4dd8-8f25-8bbdb676117e"] = 22,
        ["82dd2bad-954c-4810-b99f-0f1bf0a34ea1"] = 23,
        ["e978f3e7-4737-4d06-99f2-ebf74fc18a69"] = 24,
        ["9519e16a-d154-46c2-8321-c9a0f9130fc4"] = 25,
        ["cc3f07e0-4358-4fe8-8a07-f047cad068b4"] = 26,
        ["3fb7a762-3d6a-4f72-af80-6d03b744e90e"] = 27,
        ["5d1ee842-ce21-4bad-bf47-fb5b36dfa64c"] = 28,
        ["23706722-be1f-428b-9abb-dfc4cbffa24f"] = 29,
        ["8e0a55b8-494a-4d9f-8d68-de27348ae83e"] = 30,
        ["5d20f452-a8fe-4d67-a866-8ab9645be6d5"] = 31,
    };

    private readonly Func<string, RandomEvent?> prepareNext = _ => null;
    private bool hasPicked;

    public RandomEventView() => InitializeComponent();

    /// <param name="prepareNext">Finds the event that follows an answer, by its id, and prepares it.</param>
    public RandomEventView(Func<string, RandomEvent?> prepareNext)
        : this() => this.prepareNext = prepareNext;

    public void Show(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent)
    {
        Logger.Log($"Random event: {randomEvent.Id}");
        hasPicked = false;
        TeamLogo.Source = TeamUiUtils.GetTeamLogo(coachTeam);
        EventTitle.Text = randomEvent.Title;
        Rewards.IsVisible = false;
        ActionButtons.Children.Clear();
        Tell(randomEvent, season, coachTeam, write =>
        {
            EventText.Markup = write(randomEvent.Text);
            for (int i = 0; i < randomEvent.ListChoices.Count; i++)
            {
                int choice = i;
                AddButton(write(randomEvent.ListChoices[i].Text), isMain: false, () => OnChoiceClick(season, coachTeam, randomEvent, choice));
            }
        });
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
        ActionButtons.Children.Clear();

        // The nickname that is shown is the one given; the event keeps its template for the next time.
        List<(RandomEventReward Reward, string Template)> nicknames =
            [.. choice.ListRewards.Where(reward => reward.RewardValueType == RandomEventReward.RewardType.NICKNAME).Select(reward => (reward, reward.RewardStringValue))];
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
            string? nextId = await VexaEngine.ApplyRandomEventRewards(season, coachTeam, randomEvent, index);
            next = nextId is null ? null : prepareNext(nextId);
            if (Achievements.TryGetValue(randomEvent.Id, out int achievement))
            {
                AbstractPlayerScreen.UnlockAchievement(achievement, true);
            }
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }

        nicknames.ForEach(nickname => nickname.Reward.RewardStringValue = nickname.Template);
        hasPicked = next is null;
        AddButton(GetString(next is null ? "close" : "event_go_on"), isMain: true, next is null ? Hide : () => Show(season, coachTeam, next));
        ActionButtons.Children[0].Focus();
    }

    private void ShowRewards(List<RandomEventReward> rewards)
    {
        Rewards.Children.Clear();
        foreach (RandomEventReward reward in rewards)
        {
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
        BaseProceduralTextEngine texts = DataContainer.Instance.ProceduralTextEngine;
        if (randomEvent is { RequiresANpc: true, SelectedNpc: { } npc })
        {
            texts.SetContextNpc(npc);
        }

        tell(text => randomEvent.GetTransformedText(texts, text, season, coachTeam));
        texts.ClearContext();
    }
}
