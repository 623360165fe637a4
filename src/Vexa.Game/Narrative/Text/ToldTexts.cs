namespace Vexa.Game.Narrative;

/// <summary>
/// Remembers which texts the player has been told, in whichever career, so that all of a list are told before one returns, and one that was told
/// rests for long. A text is known by its words and not by its place: lists change from one version of the game to the next.
/// </summary>
public sealed class ToldTexts : IPlayerKeeper
{
    private const string Key = "told_texts";

    /// <summary>Nobody is told so much. A stranger's career that says so would spoil the count for all others.</summary>
    private const int MostTurns = 1 << 30;

    /// <summary>By the text's hash: how many had been told before it and with it, the last time.</summary>
    private readonly Dictionary<uint, int> turns = [];

    private int latestTurn;

    public ToldTexts()
    {
        DataContainer container = DataContainer.Instance;
        Recall(container.DataSaver.Load<long[]>(Key, false));
        if (container.DataSaver is DataSaver saver)
        {
            // Each career used to remember for itself, and those from that time still have their file. So has one that comes from another computer.
            container.GetListGameSaves()?.ForEach(career => Recall(SaveManager.Load<long[]>(Key, saver.GetFolderName(career.GameId))));
        }
    }

    public static string[] Keys => [Key];

    /// <summary>Made anew for each career that is opened, which may have brought something along.</summary>
    public static ToldTexts GetInstance() => GameWorld.Current.CareerSingle<ToldTexts>();

    public string Draw(IEnumerable<string> texts) => Draw(texts, text => text);

    /// <summary>One that was never told, or else one that was long ago. What speaks of another sport is only told for want of anything else.</summary>
    public T Draw<T>(IEnumerable<T> entries, Func<T, string> getText)
    {
        List<T> all = [.. entries];
        List<T> fitting = all.FindAll(entry => SportWords.GetInstance().Fits(getText(entry)));
        return Tell(fitting.Count > 0 ? fitting : all, getText);
    }

    /// <summary>Of texts that were written for this sport alone, whatever words they share with another.</summary>
    public string DrawOwn(IEnumerable<string> texts) => Tell([.. texts], text => text);

    /// <summary>Whether the player has been told it, as it stands in its list.</summary>
    public bool HasTold(string text) => turns.ContainsKey(Hash(text));

    private void Recall(long[]? memory)
    {
        foreach (long told in (memory ?? []).Where(told => told >> 32 < MostTurns))
        {
            int turn = (int)(told >> 32);
            turns[(uint)told] = Math.Max(turn, turns.GetValueOrDefault((uint)told));
            latestTurn = Math.Max(latestTurn, turn);
        }
    }

    private T Tell<T>(List<T> entries, Func<T, string> getText)
    {
        T drawn = FindDue(entries, getText).Sample() ?? throw new InvalidOperationException("There is nothing to tell.");
        turns[Hash(getText(drawn))] = ++latestTurn;
        DataContainer.Instance.DataSaver.Save(Key, turns.Select(told => ((long)told.Value << 32) | told.Key).ToArray(), false);
        return drawn;
    }

    /// <summary>
    /// What was never told, or else the quarter that was told longest ago. If only the oldest one were due, each year would tell the same things
    /// in the same order.
    /// </summary>
    private List<T> FindDue<T>(List<T> entries, Func<T, string> getText)
    {
        List<(T Entry, int Turn)> told = [.. entries.Select(entry => (entry, turns.GetValueOrDefault(Hash(getText(entry))))).OrderBy(entry => entry.Item2)];
        int untold = told.Count(entry => entry.Turn == 0);
        return [.. told.Take(untold > 0 ? untold : (told.Count + 3) / 4).Select(entry => entry.Entry)];
    }

    private static uint Hash(string text)
    {
        uint hash = 2166136261;
        foreach (char letter in text)
        {
            hash = (hash ^ letter) * 16777619;
        }

        return hash;
    }
}
