using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>
/// What players have made: a collection that comes with the game, and files that the user brings along. What is installed lies in a folder
/// of its own beside the saves, the same for every career.
/// </summary>
public sealed class UserContentService
{
    public const string PrefsUserContent = "PREFS_USER_CONTENT";

    private const int FirstOwnId = 1_000_000;
    private const string FileName = "content.json";

    public static UserContentService Instance => GameWorld.Current.Single<UserContentService>();

    private static IDataSaver Saver => DataContainer.Instance.DataSaver;

    /// <summary>The user's own ones first.</summary>
    /// <param name="tag">Only these; else all.</param>
    public List<UserContentItem> ListItems(string? tag = null) =>
    [
        .. LoadInstalled().Where(item => item.Id >= FirstOwnId).Reverse()
            .Concat(GameAssets.Get<UserContentCatalog>().ListItems)
            .Where(item => tag is null || item.Tag == tag),
    ];

    public IReadOnlyList<InstalledMod> ListInstalledMods() =>
        [.. LoadInstalled().Select(item => new InstalledMod(item.Id, GetFolder(item.Id))).Where(mod => Directory.Exists(mod.InstallFolder))];

    public bool IsInstalled(int modId) => ListInstalledMods().Any(mod => mod.ModId == modId);

    /// <summary>The file that an installed item consists of; an empty path when there is none.</summary>
    public string FindFile(int modId) =>
        ListInstalledMods().FirstOrDefault(mod => mod.ModId == modId) is { } installed
            ? Directory.EnumerateFiles(installed.InstallFolder, "*.json").Order(StringComparer.Ordinal).FirstOrDefault() ?? ""
            : "";

    /// <summary>Installs an item of the collection, or puts its original back.</summary>
    public void Install(UserContentItem item) =>
        Store(item, GameAssets.GetFilePath(Path.Combine("UserContent", item.Id.ToString(CultureInfo.InvariantCulture) + ".json")));

    /// <summary>Takes a file from outside into the collection.</summary>
    /// <exception cref="UserFileException">It is none of the three kinds.</exception>
    public UserContentItem Add(string path)
    {
        string tag = UserFile.Recognize(path);
        string name = Strings.CleanInput(Path.GetFileNameWithoutExtension(path));
        UserContentItem item = new()
        {
            Id = LoadInstalled().Select(installed => installed.Id).Append(FirstOwnId).Max() + 1,
            Tag = tag,
            Name = name.Length > 0 ? name : tag,
        };
        Store(item, path);
        return item;
    }

    public void Delete(int modId)
    {
        List<UserContentItem> installed = LoadInstalled();
        installed.RemoveAll(item => item.Id == modId);
        Saver.Save(PrefsUserContent, installed, false);
        if (Directory.Exists(GetFolder(modId)))
        {
            Directory.Delete(GetFolder(modId), true);
        }
    }

    private static string GetFolder(int modId) =>
        Path.Combine(GameWorld.Current.SaveRoot, "UserContent", modId.ToString(CultureInfo.InvariantCulture));

    private static List<UserContentItem> LoadInstalled() => Saver.Load<List<UserContentItem>>(PrefsUserContent, false) ?? [];

    /// <summary>The file is whole before the list names it.</summary>
    private static void Store(UserContentItem item, string source)
    {
        string target = Path.Combine(Directory.CreateDirectory(GetFolder(item.Id)).FullName, FileName);
        File.Copy(source, target + ".new", true);
        SaveFiles.Settle(target + ".new");
        SaveFiles.Move(target + ".new", target);
        List<UserContentItem> installed = LoadInstalled();
        installed.RemoveAll(known => known.Id == item.Id);
        installed.Add(item);
        Saver.Save(PrefsUserContent, installed, false);
    }
}
