namespace Vexa.Game.LifeSim;

/// <summary>Something that a player still thinks of.</summary>
[NotBuiltYet]
public sealed class NpcMemory
{
    /// <summary>The other team, when a game is remembered.</summary>
    public string? OtherEntityTeamId;

    /// <summary>The other person, when somebody is remembered.</summary>
    public string? OtherEntityNpcName;

    public int OtherEntityNpcGender;

    public bool IsAboutTheGame() => false;
}
