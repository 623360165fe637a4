namespace Vexa.Game.Core;

/// <summary>The live match that was left unfinished, if any, under one key in every sport.</summary>
public sealed class UnfinishedGame<TGame> where TGame : class
{
    public const string PrefsCurrentGame = "PREFS_CURRENT_GAME";

    private TGame? game;
    private bool isLoaded;

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    public TGame? Get()
    {
        if (!isLoaded)
        {
            game = DataSaver.Load<TGame>(PrefsCurrentGame, true);
            isLoaded = true;
        }

        return game;
    }

    /// <summary>Stores the match as it stands now; nothing forgets it.</summary>
    public void Save(TGame? current)
    {
        game = current;
        isLoaded = true;
        DataSaver.Save(PrefsCurrentGame, current, true);
    }
}
