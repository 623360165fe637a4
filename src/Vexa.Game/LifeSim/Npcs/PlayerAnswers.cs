using static Vexa.Game.LifeSim.NpcPersonality;

namespace Vexa.Game.LifeSim;

/// <summary>What players say to their coach, by how they feel, where no server of the studio finds the words.</summary>
public sealed class PlayerAnswers
{
    public Dictionary<Temperament, List<string>> News { get; init; } = [];

    public Dictionary<Temperament, List<string>> Praise { get; init; } = [];

    public Dictionary<Temperament, List<string>> Criticism { get; init; } = [];

    public string Draw(string coachsLine, Temperament mood)
    {
        FeelingsMetadata lines = GameAssets.Get<FeelingsMetadata>();
        Dictionary<Temperament, List<string>> answers = lines.ListCongratulateMessages.Contains(coachsLine) ? Praise
            : lines.ListCriticizeMessages.Contains(coachsLine) ? Criticism
            : News;
        return ToldTexts.GetInstance().Draw(answers[mood]);
    }
}
