namespace Vexa.Game.Baseball;

/// <summary>The story of a baseball coach.</summary>
public sealed class BaseballStorylineEngine : BaseStorylineEngine
{
    protected override IEnumerable<SportsPlayer> ListLegends() =>
        BaseballDataContainer.Instance.GetExistingPlayers(SportsTeam.FreeAgentsName).Select(RecordCopy.Of);
}
