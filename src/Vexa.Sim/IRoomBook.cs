namespace Vexa.Sim;

/// <summary>What a room of the game was found to be like. Careers that run side by side may write into the same one.</summary>
public interface IRoomBook
{
    /// <summary>Whether there is nothing in it that can't stay.</summary>
    bool IsSound { get; }

    void Print();
}
