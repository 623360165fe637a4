namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The sample career as it stood at one moment, to which the tests can go back as often as they like.</summary>
internal sealed class KeptCareer : IDisposable
{
    private readonly DirectoryInfo copy = Directory.CreateTempSubdirectory("vexa-kept-");

    public KeptCareer()
    {
        Career.Save(withGameDays: true);
        DataContainer.Instance.SaveCareer();
        DataContainer.Instance.SaveGlobalPlayerProfile();
        SaveManager.WriteWaiting();
        Copy(Saves, copy);
    }

    private static DirectoryInfo Saves => new(SaveManager.BaseSavePath);

    /// <summary>Forgets whatever has happened since; no screen may still show it.</summary>
    public void Restore()
    {
        SaveManager.WriteWaiting();
        foreach (FileSystemInfo entry in Saves.EnumerateFileSystemInfos())
        {
            if (entry is DirectoryInfo folder)
            {
                folder.Delete(recursive: true);
            }
            else
            {
                entry.Delete();
            }
        }

        Copy(copy, Saves);
        DataContainer.Instance.RestartGame();
        GameWorld.Current.ForgetPlayer();
    }

    public void Dispose() => copy.Delete(recursive: true);

    private static void Copy(DirectoryInfo from, DirectoryInfo to)
    {
        foreach (FileInfo file in from.EnumerateFiles("*", SearchOption.AllDirectories))
        {
            string target = Path.Combine(to.FullName, Path.GetRelativePath(from.FullName, file.FullName));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            file.CopyTo(target, overwrite: true);
        }
    }
}
