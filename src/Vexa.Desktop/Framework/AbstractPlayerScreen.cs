namespace Vexa.Desktop.Framework;

/// <summary>The base of every screen that works on the current career.</summary>
public abstract partial class AbstractPlayerScreen : AbstractScreen
{
    protected static PlayerProfile? playerProfile => DataContainer.Instance.GetPlayer();

    protected static BasketballSeason? season => BasketballDataContainer.Instance.GetSeason();

    protected static BasketballTeam? coachTeam => season?.getTeamById(DataContainer.Instance.getPlayerTeamId());

    /// <summary>Derived screens call this first.</summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
    }
}
