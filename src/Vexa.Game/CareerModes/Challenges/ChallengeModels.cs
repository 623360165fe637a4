/*
 * Keeps the templates that ChallengeDraw draws from and AssistantsChallenge looks up by id.
 */
namespace Vexa.Game.CareerModes;

public class ChallengeModels
{
    public List<ChallengeModel> ListChallengeModels { get; init; } = [];

    public ChallengeModel? GetTemplateModelById(string modelTemplateId) => ListChallengeModels.Find(model => model.Id == modelTemplateId);
}
