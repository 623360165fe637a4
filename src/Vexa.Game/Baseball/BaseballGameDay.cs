namespace Vexa.Game.Baseball;

/// <summary>One day of baseball games.</summary>
[NotBuiltYet]
public class BaseballGameDay : GameDay
{
    public override void PrepareForSave()
    {
    }
}
