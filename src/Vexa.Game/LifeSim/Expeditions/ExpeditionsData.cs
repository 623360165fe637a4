namespace Vexa.Game.LifeSim;

/// <summary>Where expeditions go, what happens to them, who travels, and what can be found. Chances are in percent, prices in training points.</summary>
public sealed class ExpeditionsData
{
    public int AvailableExpeditions { get; init; }
    public int ProbabilityToHaveEasyOrHardDifficulty { get; init; }

    /// <summary>{0} stands for the city.</summary>
    public List<string> ListExpeditionNames { get; init; } = [];

    public int ExpeditionMediumBudgetMoraleBonus { get; init; }
    public int ExpeditionMediumBudgetPrice { get; init; }
    public int ExpeditionHighBudgetMoraleBonus { get; init; }
    public int ExpeditionHighBudgetPrice { get; init; }
    public List<string> ExpeditionEgyptListCities { get; init; } = [];
    public int EasyDifficultyStoriesCount { get; init; }
    public int RegularDifficultyStoriesCount { get; init; }
    public int HardDifficultyStoriesCount { get; init; }
    public int EasyDifficultySuccessModifier { get; init; }
    public int HardDifficultySuccessModifier { get; init; }
    public List<ExpeditionStory> ListStories { get; init; } = [];

    public int AvailableArcheologists { get; init; }
    public int RefreshCrewCandidatesPrice { get; init; }

    /// <summary>The heroes; a new crew follows the first.</summary>
    public List<ExpeditionArcheologist> ListPredefinedArcheologists { get; init; } = [];

    /// <summary>Comes along with every crew, and is mentioned when there is nobody else.</summary>
    public string PorterName { get; init; } = "";

    /// <summary>Eight: without a skill, with charisma, wit, both, history, and so on.</summary>
    public List<string> ListSubtitles { get; init; } = [];

    public List<string> ListBios { get; init; } = [];

    public List<ExpeditionArtefact> ListArtefacts { get; init; } = [];
    public int MaxExposedArtefacts { get; init; }

    // How often each rarity is found, in relation to the others.

    public int ProbabilityDropCommon { get; init; }
    public int ProbabilityDropUncommon { get; init; }
    public int ProbabilityDropRare { get; init; }
    public int ProbabilityDropEpic { get; init; }
    public int ProbabilityDropDravenic { get; init; }

    public int ProbabilityBudgetFlavorText { get; init; }
    public List<string> ListHighBudgetFlavorMessages { get; init; } = [];
    public List<string> ListLowBudgetFlavorMessages { get; init; } = [];
    public List<string> ListNewExpeditionPersonaMessages { get; init; } = [];

    public ExpeditionStory? GetStoryById(string id) => ListStories.Find(story => story.Id == id);

    public ExpeditionArcheologist? GetMainArcheologistById(string id) => ListPredefinedArcheologists.Find(archeologist => archeologist.Id == id);

    public ExpeditionArtefact? GetArtefactById(string id) => ListArtefacts.Find(artefact => artefact.Id == id);

    public int GetStoriesCount(Expedition.ExpeditionDifficulty difficulty) => difficulty switch
    {
        Expedition.ExpeditionDifficulty.Easy => EasyDifficultyStoriesCount,
        Expedition.ExpeditionDifficulty.Hard => HardDifficultyStoriesCount,
        _ => RegularDifficultyStoriesCount,
    };

    public int GetSuccessModifier(Expedition.ExpeditionDifficulty difficulty) => difficulty switch
    {
        Expedition.ExpeditionDifficulty.Easy => EasyDifficultySuccessModifier,
        Expedition.ExpeditionDifficulty.Hard => HardDifficultySuccessModifier,
        _ => 0,
    };

    /// <summary>What a budget costs, and how much it lifts the crew's morale.</summary>
    public (int Price, int Morale) GetBudget(Expedition.BudgetLevel level) => level switch
    {
        Expedition.BudgetLevel.Medium => (ExpeditionMediumBudgetPrice, ExpeditionMediumBudgetMoraleBonus),
        Expedition.BudgetLevel.High => (ExpeditionHighBudgetPrice, ExpeditionHighBudgetMoraleBonus),
        _ => (0, 0),
    };

    /// <summary>The morale that a single failure can cost.</summary>
    public int GetWorstLoss() => ListStories.SelectMany(story => story.ListChoices).Max(choice => -choice.ListFailureRewards.Sum(reward => reward.Morale));

    public ExpeditionArtefact.ArtefactRarity DrawRarity()
    {
        int[] weights = [ProbabilityDropCommon, ProbabilityDropUncommon, ProbabilityDropRare, ProbabilityDropEpic, ProbabilityDropDravenic];
        int drawn = RandomExtension.NextInt(0, weights.Sum());
        int rarity = 0;
        while (rarity < weights.Length - 1 && drawn >= weights[rarity])
        {
            drawn -= weights[rarity++];
        }

        return (ExpeditionArtefact.ArtefactRarity)rarity;
    }
}
