namespace Vexa.Game.LifeSim;

/// <summary>Keeps the career's trophies.</summary>
public sealed class SouvenirEngine
{
    public const string PREFS_SOUVENIRS = nameof(PREFS_SOUVENIRS);

    private const int SouvenirsLimit = 200;

    private List<Souvenir>? listSouvenirs;

    public static SouvenirEngine GetInstance() => GameWorld.Current.CareerSingle<SouvenirEngine>();

    public List<Souvenir> GetListSouvenirs() =>
        listSouvenirs ??= DataContainer.Instance.DataSaver.Load<List<Souvenir>>(PREFS_SOUVENIRS, true) ?? [];

    public void AddSouvenir(Souvenir.SouvenirType type, string labelOrPlayerId, string? playerName)
    {
        List<Souvenir> souvenirs = GetListSouvenirs();
        souvenirs.Add(new Souvenir(type, labelOrPlayerId, DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 0) { PlayerName = playerName });
        if (souvenirs.Count > SouvenirsLimit)
        {
            souvenirs.RemoveAt(0);
        }

        SaveSouvenirs();
    }

    public void ImportGameSave(List<Souvenir> souvenirs)
    {
        listSouvenirs = souvenirs;
        SaveSouvenirs();
    }

    private void SaveSouvenirs() => DataContainer.Instance.DataSaver.Save(PREFS_SOUVENIRS, listSouvenirs, true);
}
