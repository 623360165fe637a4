namespace Vexa.Game.Core;

/// <summary>
/// How much may come into being for members that a file's records lack, all records together. An older file lacks a few; a stranger's could
/// hold a million tiny objects that lack everything, and each of them would bring whole teams.
/// </summary>
internal sealed class DefaultsAllowance(long left)
{
    /// <exception cref="InvalidDataException">The allowance is used up.</exception>
    public void Take(int bytes)
    {
        left -= bytes;
        if (left < 0)
        {
            throw new InvalidDataException("The records lack most of what they should hold.");
        }
    }
}
