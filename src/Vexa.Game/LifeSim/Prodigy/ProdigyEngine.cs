namespace Vexa.Game.LifeSim;

/// <summary>Keeps the career's prodigy.</summary>
public sealed class ProdigyEngine
{
    public const string PREFS_PRODIGY = nameof(PREFS_PRODIGY);

    private ProdigyCharacter? currentCharacter;

    public static ProdigyEngine GetInstance() => GameWorld.Current.CareerSingle<ProdigyEngine>();

    /// <summary>Nothing before the player has created one.</summary>
    public ProdigyCharacter? GetCharacter() => currentCharacter ??= DataContainer.Instance.DataSaver.Load<ProdigyCharacter>(PREFS_PRODIGY, true);

    public void ImportGameSave(ProdigyCharacter character)
    {
        currentCharacter = character;
        DataContainer.Instance.DataSaver.Save(PREFS_PRODIGY, character, true);
    }
}
