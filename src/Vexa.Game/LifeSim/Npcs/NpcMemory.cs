namespace Vexa.Game.LifeSim;

/// <summary>Something that a player still thinks of, less with every game.</summary>
[SavedRecord]
public class NpcMemory
{
    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public MemoryType Type { get; private set; }

    /// <summary>How strong it still is.</summary>
    public int Duration { get; private set; }

    public int DecayRate { get; private set; }

    /// <summary>The other team, when a game is remembered.</summary>
    public string? OtherEntityTeamId;

    /// <summary>The other person's first name, when somebody is remembered.</summary>
    public string? OtherEntityNpcName;

    public int OtherEntityNpcGender;

    /// <summary>For reading a stored memory.</summary>
    public NpcMemory()
    {
    }

    public NpcMemory(MemoryType type, int duration, int decayRate)
    {
        Type = type;
        Duration = duration;
        DecayRate = decayRate;
    }

    [SavedRecord]
    public enum MemoryType
    {
        Win = 0,
        Loss = 1,
        Humiliation = 2,
        ContractFailure = 3,
        ContractSuccess = 4,
        Awards = 5,
        CupWon = 6,
        Divorce = 7,
        Breakup = 8,
        Dating = 9,
        Wedding = 10,
    }

    public void UpdateDecay() => Duration -= DecayRate;

    public bool IsDecayed() => Duration < 1;

    public bool IsAboutTheGame() => Type < MemoryType.Divorce;
}
