namespace Vexa.Game.Online;

/// <summary>The questions of the quiz, in their order.</summary>
public sealed class OracleQuestions
{
    public List<OracleGameSituation> ListSituations { get; init; } = [];

    public OracleGameSituation? GetSituationById(string id) => ListSituations.Find(situation => situation.Id == id);
}
