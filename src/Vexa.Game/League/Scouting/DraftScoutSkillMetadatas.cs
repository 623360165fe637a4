/*
 * Looks lessons up by id or by type; both searches take the first match in list order and answer
 * null without one.
 */
namespace Vexa.Game.League;

/// <summary>Everything that draft scouts can learn.</summary>
public sealed class DraftScoutSkillMetadatas
{
    public List<DraftScoutSkillMetadata> ListSkills { get; init; } = [];

    public DraftScoutSkillMetadata? GetSkillById(string id) => ListSkills.Find(skill => skill.Id == id);

    public DraftScoutSkillMetadata? GetSkillByType(DraftScoutSkillMetadata.DraftScoutSkillType type) => ListSkills.Find(skill => skill.Type == type);
}
