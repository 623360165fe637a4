namespace Vexa.Game.Core;

/// <summary>A club's name with its logo.</summary>
public class TeamName
{
    public string Name = "";
    public string Logo = "";
    public bool IsLocked;
    public bool IsVip;
    public bool IsSelectableByAi = true;

    /// <summary>In training points.</summary>
    public int LogoPrice;
}
