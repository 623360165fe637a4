namespace Vexa.Game.Services;

/// <summary>The user-made content that is installed on this computer.</summary>
[NotBuiltYet]
public sealed class UserContentService
{
    public static UserContentService Instance => GameWorld.Current.Single<UserContentService>();

    public IReadOnlyList<InstalledMod> ListInstalledMods() => [];

    /// <summary>The file that an installed item consists of; an empty path when there is none.</summary>
    public string FindFile(int modId) =>
        ListInstalledMods().FirstOrDefault(mod => mod.ModId == modId) is { } installed && Directory.Exists(installed.InstallFolder)
            ? Directory.EnumerateFiles(installed.InstallFolder, "*.json").Order(StringComparer.Ordinal).FirstOrDefault() ?? ""
            : "";
}
