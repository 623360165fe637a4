namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The base of the screens of a career as one player. Like the career he is asked for at every use.</summary>
public abstract class AbstractMyFranchisePlayerScreen : AbstractPlayerScreen
{
    /// <summary>Everything that belongs to him alone.</summary>
    protected static MyFranchisePlayer? FranchisePlayer => MyPlayerEngine.GetInstance().GetPlayer();

    /// <summary>The same player as his team knows him.</summary>
    protected static BasketballPlayer? SelectedPlayer => CoachTeam is { } team ? MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) : null;

    protected static MyPlayerMetadata GetMetadata() => MyPlayerEngine.GetInstance().MyPlayerMetadata;
}
