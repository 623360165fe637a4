using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>A task of the week: a game against a given team by rules of its own.</summary>
[SavedRecord]
[SavedName("MpVezoredTask")]
public sealed class MpTask
{
    /// <summary>Its day, from 0 on Monday.</summary>
    public int Id;

    /// <summary>The key of its name.</summary>
    public string Name = "";

    public string ColorCode = "";
    public TaskType Type;
    public CompactTeam? Team;

    [JsonPropertyName("Conditions")]
    public List<MpTaskCondition> ListConditions = [];

    public int[] Modifiers = [];
    public int GoalScore;

    // What a game's score is made of.
    public int ScoringPerPoint;
    public int ScoringPerAssists;
    public int ScoringPerReb;

    [SavedRecord]
    public enum TaskType
    {
        Regular = 0,
        Blacktop = 1,
        NoBench = 2,

        /// <summary>Each starter must have trained.</summary>
        TrainedMode = 3,
        FirstTo100 = 4,
    }

    public BasketGameConfig GetRules()
    {
        BasketGameConfig rules = BasketGameConfig.GetConfigFromModifier(Modifiers);
        rules.IsStreetGame = Type == TaskType.Blacktop;
        rules.NoBenchMode |= Type == TaskType.NoBench;
        rules.IsScoringLimitedTo100 = Type == TaskType.FirstTo100;
        return rules;
    }

    /// <summary>Whether a club's roster meets its conditions.</summary>
    public bool IsOpenTo(BasketballTeam team) => ListConditions.TrueForAll(condition => condition.IsMetBy(team));

    /// <summary>Whether a club's five are trained as the task wants it.</summary>
    public bool IsTrainedEnough(BasketballTeam team) => Type != TaskType.TrainedMode || team.GetStarters().TrueForAll(player => player.GetTrainingStars() > 0);
}
