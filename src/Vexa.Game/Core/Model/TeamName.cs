namespace Vexa.Game.Core;

/// <summary>A club's name with its logo.</summary>
public class TeamName
{
    public string name = "";
    public string logo = "";
    public bool isLocked;
    public bool isVip;
    public bool IsSelectableByAi = true;

    /// <summary>In training points.</summary>
    public int LogoPrice;
}
