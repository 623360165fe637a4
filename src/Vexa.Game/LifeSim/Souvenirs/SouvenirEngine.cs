/*
 * Loads the career's trophies on first use, holds them in one list, and writes it back whole after
 * each addition or import.
 */
namespace Vexa.Game.LifeSim;

/// <summary>Keeps the career's trophies.</summary>
public sealed class SouvenirEngine
{
    public const string PrefsSouvenirs = "PREFS_SOUVENIRS";

    private List<Souvenir>? listSouvenirs;

    public static SouvenirEngine GetInstance() => GameWorld.Current.CareerSingle<SouvenirEngine>();

    /// <summary>
    /// Hands out the live list: changes made outside are stored only with the next save.
    /// </summary>
    public List<Souvenir> GetListSouvenirs() =>
        listSouvenirs ??= DataContainer.Instance.DataSaver.Load<List<Souvenir>>(PrefsSouvenirs, true) ?? [];

    public void AddSouvenir(Souvenir.SouvenirType type, string labelOrPlayerId, string? playerName)
    {
        // The getter loads stored trophies first, so saving keeps them. Without a player the year
        // is 0.
        GetListSouvenirs().Add(new Souvenir(type, labelOrPlayerId, DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 0) { PlayerName = playerName });
        SaveSouvenirs();
    }

    public void ImportGameSave(List<Souvenir> souvenirs)
    {
        // Keeps the caller's list itself, not a copy.
        listSouvenirs = souvenirs;
        SaveSouvenirs();
    }

    private void SaveSouvenirs() => DataContainer.Instance.DataSaver.Save(PrefsSouvenirs, listSouvenirs, true);
}
