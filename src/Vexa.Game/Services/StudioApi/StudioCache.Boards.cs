namespace Vexa.Game.Services;

/// <summary>Who stood around the player on the ranked board when it was last seen.</summary>
public sealed partial class StudioCache
{
    public const string PrefsMpNeighbours = "PREFS_MP_NEIGHBOURS";

    private List<StudioUser>? neighbours;

    public IReadOnlyList<StudioUser> GetNeighbours() => neighbours ??= DataSaver.Load<List<StudioUser>>(PrefsMpNeighbours, false) ?? [];

    public void SaveNeighbours(List<StudioUser>? board)
    {
        if (board is not null)
        {
            neighbours = board;
            DataSaver.Save(PrefsMpNeighbours, board, false);
        }
    }
}
