namespace Vexa.Desktop.Widgets;

/// <summary>Something happens to the coach, and he answers; an answer may lead on to the next event.</summary>
/// <param name="prepareNext">Finds the event that follows an answer, by its id, and prepares it.</param>
public sealed class RandomEventView(Func<string, RandomEvent?> prepareNext) : StoryPopup
{
    private const string UsualPlace = "room.lockers";

    /// <summary>The coach's answer has been paid for, or has paid.</summary>
    public event Action? Answered;

    public void Show(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent)
    {
        Logger.Log($"Random event: {randomEvent.Id}");
        TurnPage(randomEvent.Place.Length > 0 ? randomEvent.Place : UsualPlace, randomEvent.Title);
        ShowPerson(season, coachTeam, randomEvent, randomEvent.Text);
        ShowNextGame(season, coachTeam, randomEvent);
        Tell(randomEvent, coachTeam, write =>
        {
            StoryText.Markup = write(randomEvent.Text);
            foreach ((int index, RandomEventChoice choice) in randomEvent.ListChoices.Index())
            {
                AddAnswer(write(choice.Text), EventRewards.ListPromises(choice, GetNamedPlayer(season, randomEvent)), () => OnChoiceClick(season, coachTeam, randomEvent, index));
            }
        });
        ShowPage();
    }

    private async void OnChoiceClick(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent, int index)
    {
        RandomEventChoice choice = randomEvent.ListChoices[index];
        NextGame.IsVisible = false;
        if (choice.Consequence.Contains(RandomEvent.PlayerToken, StringComparison.Ordinal))
        {
            ShowPerson(season, coachTeam, randomEvent, choice.Consequence);
        }

        // The nickname that is shown is the one given; the event keeps its template for the next time.
        List<(RandomEventReward Reward, string Template)> nicknames =
            [.. choice.ListRewards.Where(reward => reward.RewardValueType == RandomEventReward.RewardType.NICKNAME).Select(reward => (reward, reward.RewardStringValue))];
        string outcome = "";
        Tell(randomEvent, coachTeam, write =>
        {
            outcome = write(choice.Consequence);
            nicknames.ForEach(nickname => nickname.Reward.RewardStringValue = write(nickname.Template));
        });
        ShowOutcome(outcome, EventRewards.ListRewards(choice.ListRewards, GetNamedPlayer(season, randomEvent)));

        RandomEvent? next = null;
        try
        {
            string? nextId = await EventAnswer.Apply(season, coachTeam, randomEvent, index);
            next = nextId is null ? null : prepareNext(nextId);
            Answered?.Invoke();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            ToastWithTranslation("error_unexpected");
        }

        nicknames.ForEach(nickname => nickname.Reward.RewardStringValue = nickname.Template);
        OfferToGoOn(next is null ? null : () => Show(season, coachTeam, next));
    }

    /// <summary>A coach has many players; whoever lives the career of one knows who is meant.</summary>
    private static SportsPlayer? GetNamedPlayer(BasketballSeason season, RandomEvent randomEvent) => season.Mode.FollowsOnePlayer ? null : randomEvent.SelectedPlayer;

    /// <summary>Whom the text is about, or else whoever plays here.</summary>
    private void ShowPerson(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent, string text)
    {
        SportsPlayer? player = season.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayerFromSeason(season)
            : text.Contains(RandomEvent.PlayerToken, StringComparison.Ordinal) ? randomEvent.SelectedPlayer
            : null;
        string? name = null;
        string? job = null;
        if (IsChallenge(randomEvent))
        {
            name = "Redezazava";
            Face.Person = StoryPeople.Find(name);
        }
        else if (player is BasketballPlayer known)
        {
            (name, job) = (known.Name, PlayerUiHelper.GetLevelAndPositionLabel(this, known));
            Face.SetPlayer(known, coachTeam);
        }
        else if (randomEvent.SelectedNpc is { } npc)
        {
            name = npc.GetCompleteName();
            Face.SetNpc(npc);
        }
        else
        {
            Face.Person = Person.CoachOf(coachTeam);
        }

        // The coach listens, everybody else speaks.
        Face.Source = Faces.Turn(Face.Source, Faces.Left, name is null ? "smirk" : "parted");
        ShowName(name, job);
    }

    /// <summary>Who stakes his next game wants to know against whom it is.</summary>
    private void ShowNextGame(BasketballSeason season, BasketballTeam coachTeam, RandomEvent randomEvent)
    {
        BasketballGameScore? game = IsChallenge(randomEvent) ? season.GetTodayTeamGameScore(coachTeam.Id) : null;
        BasketballTeam? opponent = season.GetTeamById(game?.HomeTeamId == coachTeam.Id ? game?.VisitorTeamId : game?.HomeTeamId);
        NextGame.IsVisible = opponent is not null;
        if (opponent is not null && season.GetTeamStatsById(opponent.Id) is { } record)
        {
            NextGame.Text = GetString("event_next_game", opponent.NameInTable(), record.Wins, record.Loses);
        }
    }

    private static bool IsChallenge(RandomEvent randomEvent) =>
        randomEvent.ListChoices.Exists(choice => choice.ListRewards.Exists(reward => reward.RewardValueType == RandomEventReward.RewardType.REDEZAZAVA_CHALLENGE));

    /// <summary>While the texts are written they are about the event's person.</summary>
    private static void Tell(RandomEvent randomEvent, BasketballTeam coachTeam, Action<Func<string, string>> tell)
    {
        if (randomEvent is { RequiresANpc: true, SelectedNpc: { } npc })
        {
            Career.Texts.SetContextNpc(npc);
        }

        tell(text => randomEvent.GetTransformedText(text, coachTeam));
        Career.Texts.ClearContext();
    }
}
