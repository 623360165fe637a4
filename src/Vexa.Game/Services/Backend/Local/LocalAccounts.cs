namespace Vexa.Game.Services;

/// <summary>All that the backend of this computer remembers, stored as one file.</summary>
[SavedRecord]
internal sealed class LocalAccounts
{
    public List<LocalAccount> ListAccounts = [];

    /// <summary>The other players are drawn from it, the same at each start.</summary>
    public int RivalsSeed = RandomExtension.NextInt(1, int.MaxValue - 1);
}
