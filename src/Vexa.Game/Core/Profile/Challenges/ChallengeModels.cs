/*
 * Holds the challenge templates and finds one by its exact id: the first match, or null when there
 * is none.
 */
namespace Vexa.Game.Core;

public class ChallengeModels
{
    public List<ChallengeModel> ListChallengeModels { get; init; } = [];

    public ChallengeModel? GetTemplateModelById(string modelTemplateId) => ListChallengeModels.Find(model => model.Id == modelTemplateId);
}
