namespace Vexa.Game.LifeSim;

/// <summary>A journey of the museum's archeologists. It advances by a day with every home game.</summary>
[SavedRecord]
public class Expedition
{
    public const int MinStoryLength = 8;
    public const int MaxStoryLength = 16;

    private const int HighestMorale = 100;

    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public string Name { get; private set; } = "";
    public string City { get; private set; } = "";
    public ExpeditionStory.StoryType Type { get; private set; } = ExpeditionStory.StoryType.Generic;
    public ExpeditionDifficulty Difficulty = ExpeditionDifficulty.Regular;
    public ExpeditionTheme Theme;
    public int CurrentMorale { get; private set; }
    public List<string> ListStoriesId { get; private set; } = [];
    public int NextStepIndex { get; private set; }

    /// <summary>Home games until something happens.</summary>
    public int DaysUntilNextStep { get; private set; }

    /// <summary>What it brings home.</summary>
    public string ArtefactRewardId { get; private set; } = "";

    /// <summary>The one of the crew whom the journey's texts are about.</summary>
    public ExpeditionArcheologist? LinkedCharacter { get; set; }

    [SavedRecord]
    public enum ExpeditionDifficulty
    {
        Easy = 0,
        Regular = 1,
        Hard = 2,
    }

    [SavedRecord]
    public enum ExpeditionTheme
    {
        US = 0,
        Canada = 1,
        Europe = 2,
        Asia = 3,
        Egypt = 4,
    }

    public enum BudgetLevel
    {
        Low = 0,
        Medium = 1,
        High = 2,
    }

    public bool IsDead => CurrentMorale == 0;

    /// <summary>The crew is back.</summary>
    public bool IsFinished => IsReturning && DaysUntilNextStep == 0;

    /// <summary>Nothing more will happen; they only have to walk back.</summary>
    public bool IsReturning => NextStepIndex >= ListStoriesId.Count;

    public bool HasChoiceToMake => DaysUntilNextStep == 0;

    /// <summary>Where it goes, which is never home. Egypt is always hard.</summary>
    public void SetCity(ExpeditionsData data)
    {
        if (Theme == ExpeditionTheme.Egypt)
        {
            City = ToldTexts.GetInstance().Draw(data.ExpeditionEgyptListCities);
            Difficulty = ExpeditionDifficulty.Hard;
        }
        else
        {
            City = ToldTexts.GetInstance().Draw(DataContainer.Instance.GetTeamData().ListCities.Where(city => city.Name != Career.Team.City), city => city.Name).Name;
        }

        Name = string.Format(System.Globalization.CultureInfo.InvariantCulture, ToldTexts.GetInstance().Draw(data.ListExpeditionNames), City);
    }

    public void StartExpedition(ExpeditionsData data, int morale, ExpeditionCrew crew)
    {
        CurrentMorale = morale;
        NextStepIndex = 0;
        DaysUntilNextStep = DrawDays();
        List<ExpeditionStory> stories = data.ListStories.FindAll(story =>
            (story.Type == ExpeditionStory.StoryType.Generic || story.Type == Type) && (story.Theme == ExpeditionTheme.US || story.Theme == Theme));
        ListStoriesId = [];
        for (int i = 0; i < data.GetStoriesCount(Difficulty); i++)
        {
            ExpeditionStory story = ToldTexts.GetInstance().Draw(stories, story => story.Id);
            stories.Remove(story);
            ListStoriesId.Add(story.Id);
        }

        ArtefactRewardId = DrawArtefact(data, crew);
    }

    /// <summary>How far from home the crew is, from 0 to 1. The last thing happens where it wanted to go.</summary>
    public double GetDistance()
    {
        double leg = 1 - Math.Min(1, (double)DaysUntilNextStep / MaxStoryLength);
        return IsReturning ? 1 - leg : (NextStepIndex + leg) / ListStoriesId.Count;
    }

    public void OnGameEnd() => DaysUntilNextStep = Math.Max(0, DaysUntilNextStep - 1);

    /// <summary>The crew tries it. Answers whether it worked; whoever has had enough doesn't go on.</summary>
    /// <param name="choice">What it does.</param>
    /// <param name="chance">How likely that works, in percent.</param>
    public bool Try(ExpeditionChoice choice, int chance)
    {
        bool isSuccess = RandomExtension.RollD100() <= chance;
        foreach (ExpeditionReward reward in isSuccess ? choice.ListSuccessRewards : choice.ListFailureRewards)
        {
            if (!IsDead)
            {
                AddMorale(reward.Morale);
            }
        }

        if (!IsDead)
        {
            OnStoryEnd();
        }

        return isSuccess;
    }

    public void AddMorale(int points) => CurrentMorale = Math.Clamp(CurrentMorale + points, 0, HighestMorale);

    /// <summary>The rarest thing that such a journey can bring home.</summary>
    public ExpeditionArtefact.ArtefactRarity GetBestRarity() => Difficulty switch
    {
        ExpeditionDifficulty.Easy => ExpeditionArtefact.ArtefactRarity.Rare,
        ExpeditionDifficulty.Regular => ExpeditionArtefact.ArtefactRarity.Epic,
        _ => ExpeditionArtefact.ArtefactRarity.Dravenic,
    };

    private void OnStoryEnd()
    {
        DaysUntilNextStep = DrawDays();
        NextStepIndex++;
    }

    private static int DrawDays() => RandomExtension.NextInt(MinStoryLength, MaxStoryLength);

    /// <summary>Something that the museum doesn't have yet, as long as there is such a thing.</summary>
    private string DrawArtefact(ExpeditionsData data, ExpeditionCrew crew)
    {
        ExpeditionArtefact.ArtefactRarity best = GetBestRarity();
        ExpeditionArtefact.ArtefactRarity drawn = data.DrawRarity();
        ExpeditionArtefact.ArtefactRarity rarity = drawn < best ? drawn : best;
        List<ExpeditionArtefact> unknown = data.ListArtefacts.FindAll(artefact => !crew.ListArtefactIds.Contains(artefact.Id));
        ExpeditionArtefact? found = unknown.FindAll(artefact => artefact.Rarity == rarity).Sample()
            ?? unknown.FindAll(artefact => artefact.Rarity <= best).Sample()
            ?? data.ListArtefacts.FindAll(artefact => artefact.Rarity == ExpeditionArtefact.ArtefactRarity.Common).Sample();
        return found!.Id;
    }
}
