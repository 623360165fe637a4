namespace Vexa.Game.Sports;

/// <summary>A former player of the coach's team.</summary>
[SavedRecord]
public class RetiredPlayer : Npc
{
    /// <summary>The position's code as text.</summary>
    public string Position = "";

    public int JerseyNumber;
    public bool IsNumberRetired;
    public bool IsStarter;
    public bool IsHallOfFame;
    public bool IsMvp;
    public bool IsAllStar;

    public RetiredPlayer()
    {
    }

    public RetiredPlayer(string id, string name) : base(id) => Name = name;

    public override string ToString() => Name;
}
