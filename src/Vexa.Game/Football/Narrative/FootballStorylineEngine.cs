namespace Vexa.Game.Football;

/// <summary>The story of a football coach.</summary>
public sealed class FootballStorylineEngine : BaseStorylineEngine
{
    protected override IEnumerable<SportsPlayer> ListLegends() =>
        FootballDataContainer.Instance.GetExistingPlayers(SportsTeam.FreeAgentsName).Select(RecordCopy.Of);
}
