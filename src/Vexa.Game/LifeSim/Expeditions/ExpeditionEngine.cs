namespace Vexa.Game.LifeSim;

/// <summary>Sends the museum's archeologists on expeditions and keeps what they bring back.</summary>
public sealed partial class ExpeditionEngine
{
    public const string PrefsAvailableExpeditions = "PREFS_AVAILABLE_EXPEDITIONS";
    public const string PrefsCurrentExpedition = "PREFS_CURRENT_EXPEDITION";
    public const string PrefsAvailableArcheologists = "PREFS_AVAILABLE_ARCHEOLOGISTS";
    public const string PrefsExpeditionCrew = "PREFS_EXPEDITION_CREW";

    /// <summary>In percent.</summary>
    private const int EgyptChance = 9;

    private List<Expedition>? offers;
    private Expedition? current;
    private bool isCurrentRead;

    public static ExpeditionEngine GetInstance() => GameWorld.Current.CareerSingle<ExpeditionEngine>();

    public ExpeditionsData ExpeditionsData => GameAssets.Get<ExpeditionsData>();

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    /// <summary>The journeys that the coach can choose from; each stays until somebody has set off on it. Only a hard one brings the rarest things home.</summary>
    public List<Expedition> GetAvailableListExpeditions()
    {
        offers ??= DataSaver.Load<List<Expedition>>(PrefsAvailableExpeditions, true);
        while (offers?.Exists(offer => offer.Difficulty == Expedition.ExpeditionDifficulty.Hard) != true)
        {
            offers = [.. Enumerable.Range(0, ExpeditionsData.AvailableExpeditions).Select(_ => CreateOffer())];
            DataSaver.Save(PrefsAvailableExpeditions, offers, true);
        }

        return offers;
    }

    /// <summary>Nothing while everybody is at home.</summary>
    public Expedition? GetCurrentExpedition()
    {
        if (!isCurrentRead)
        {
            current = DataSaver.Load<Expedition>(PrefsCurrentExpedition, true);
            isCurrentRead = true;
        }

        return current;
    }

    public int GetMoraleForExpedition(Expedition expedition, Expedition.BudgetLevel budget) =>
        expedition.Difficulty switch
        {
            Expedition.ExpeditionDifficulty.Easy => 50,
            Expedition.ExpeditionDifficulty.Hard => 25,
            _ => 40,
        }
        + ExpeditionsData.GetBudget(budget).Morale
        + GetListCrewArcheologists().Sum(archeologist => archeologist.GetMoraleBonus());

    /// <summary>Whether the crew could ever give up when it sets off without money: on an easy trip not much can happen.</summary>
    public bool CanFailWithoutBudget(Expedition offer) =>
        GetMoraleForExpedition(offer, Expedition.BudgetLevel.Low) <= ExpeditionsData.GetStoriesCount(offer.Difficulty) * ExpeditionsData.GetWorstLoss();

    /// <summary>What very much or very little money does to a journey, if somebody has anything to say about it.</summary>
    public string? DrawBudgetRemark(Expedition.BudgetLevel budget) =>
        budget == Expedition.BudgetLevel.Medium || RandomExtension.RollD100() >= ExpeditionsData.ProbabilityBudgetFlavorText
            ? null
            : Career.Texts.ReplaceAllProceduralText(
                ToldTexts.GetInstance()
                    .Draw(budget == Expedition.BudgetLevel.High ? ExpeditionsData.ListHighBudgetFlavorMessages : ExpeditionsData.ListLowBudgetFlavorMessages)
                    .PutName("RANDCHAR", GetListCrewArcheologists().Sample()!.FirstName),
                '|');

    /// <summary>Sends the crew off, if the club can pay for it and nobody is away. The offer then leads somewhere else.</summary>
    public bool StartExpedition(SportsTeam coachTeam, Expedition offer, Expedition.BudgetLevel budget)
    {
        Expedition expedition = RecordCopy.Of(offer);
        bool hasLeft = GetCurrentExpedition() is null && ClubPurse.Pay(coachTeam, ExpeditionsData.GetBudget(budget).Price, "expedition_budget", () =>
        {
            expedition.StartExpedition(ExpeditionsData, GetMoraleForExpedition(offer, budget), GetExpeditionCrew());
            current = expedition;
            SaveCurrent();
            offer.SetCity(ExpeditionsData);
            DataSaver.Save(PrefsAvailableExpeditions, GetAvailableListExpeditions(), true);
        });
        if (!hasLeft)
        {
            return false;
        }

        PostAs(GetListCrewArcheologists()[0], ExpeditionsData.ListNewExpeditionPersonaMessages, expedition);
        return true;
    }

    /// <summary>Another day of travel.</summary>
    public void OnGameEnd()
    {
        if (GetCurrentExpedition() is { DaysUntilNextStep: > 0 } expedition)
        {
            expedition.OnGameEnd();
            SaveCurrent();
        }
    }

    /// <summary>What the crew is facing.</summary>
    public ExpeditionStory? GetCurrentStory() => GetCurrentExpedition() is { IsDead: false, HasChoiceToMake: true } expedition
        && expedition.NextStepIndex < expedition.ListStoriesId.Count
            ? ExpeditionsData.GetStoryById(expedition.ListStoriesId[expedition.NextStepIndex])
            : null;

    /// <summary>How likely a choice succeeds, in percent, with the one of the crew who is best at it.</summary>
    public int GetChanceOfSuccess(Expedition expedition, ExpeditionChoice choice) =>
        choice.BaseProbabilityOfSuccess
        + (choice.TestType == ExpeditionChoice.ChoiceTestType.Regular ? 0 : GetBestArcheologistForChoice(choice).GetBonusForChoice(choice))
        + ExpeditionsData.GetSuccessModifier(expedition.Difficulty);

    /// <summary>Answers whether it worked. Without anybody waiting for a decision nothing happens.</summary>
    public bool PlayStoryChoice(ExpeditionStory story, ExpeditionChoice choice)
    {
        if (GetCurrentStory() != story || GetCurrentExpedition() is not { } expedition)
        {
            return false;
        }

        bool isSuccess = expedition.Try(choice, GetChanceOfSuccess(expedition, choice));
        SaveCurrent();
        PostAs(GetListCrewArcheologists().Sample()!, story.ListPersonaMessages, expedition);
        return isSuccess;
    }

    /// <summary>Brings the crew home, with what it found if it wasn't lost. Answers whether it has come back by itself.</summary>
    public bool FinishExpedition()
    {
        if (GetCurrentExpedition() is not { } expedition || !(expedition.IsFinished || expedition.IsDead))
        {
            return false;
        }

        bool isSuccess = !expedition.IsDead;
        CareerStep.Do(() =>
        {
            GetExpeditionCrew().OnExpeditionFinished(expedition, isSuccess);
            current = null;
            SaveCurrent();
            SaveExpeditionCrew();
        });
        return isSuccess;
    }

    private Expedition CreateOffer()
    {
        int roll = RandomExtension.RollD100();
        int chance = ExpeditionsData.ProbabilityToHaveEasyOrHardDifficulty;
        Expedition offer = new()
        {
            Difficulty = roll < chance ? Expedition.ExpeditionDifficulty.Easy
                : roll < 2 * chance ? Expedition.ExpeditionDifficulty.Hard
                : Expedition.ExpeditionDifficulty.Regular,
            Theme = RandomExtension.RollD100() <= EgyptChance ? Expedition.ExpeditionTheme.Egypt : Expedition.ExpeditionTheme.US,
        };
        offer.SetCity(ExpeditionsData);
        return offer;
    }

    private void SaveCurrent()
    {
        if (current is null)
        {
            DataSaver.Delete(PrefsCurrentExpedition, true);
        }
        else
        {
            DataSaver.Save(PrefsCurrentExpedition, current, true);
        }
    }

    /// <summary>Somebody of the crew writes home, and about somebody else of it.</summary>
    private void PostAs(ExpeditionArcheologist author, List<string> messages, Expedition expedition)
    {
        if (messages.Count == 0)
        {
            return;
        }

        string other = GetListCrewArcheologists().FindAll(archeologist => archeologist.Id != author.Id).Sample()?.FirstName.EscapeTags() ?? ExpeditionsData.PorterName;
        string text = ToldTexts.GetInstance().Draw(messages).PutName("CITY", expedition.City.EscapeTags()).PutName("RANDCHAR", other);
        Career.Feed.AddGenericMessage(author.GetCompleteName(), text, true, 0, null);
    }
}
