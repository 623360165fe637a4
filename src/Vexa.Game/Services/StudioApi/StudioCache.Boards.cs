namespace Vexa.Game.Services;

/// <summary>Who stood around the player on the ranked board when it was last seen.</summary>
public sealed partial class StudioCache
{
    public const string PREFS_MP_NEIGHBOURS = nameof(PREFS_MP_NEIGHBOURS);

    private List<StudioUser>? neighbours;

    public IReadOnlyList<StudioUser> GetNeighbours() => neighbours ??= DataSaver.Load<List<StudioUser>>(PREFS_MP_NEIGHBOURS, false) ?? [];

    public void SaveNeighbours(List<StudioUser>? board)
    {
        if (board is not null)
        {
            neighbours = board;
            DataSaver.Save(PREFS_MP_NEIGHBOURS, board, false);
        }
    }
}
