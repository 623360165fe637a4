using System.Globalization;
using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Text;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>What helps to find a fault: the computer, the career in a few words, and the game's log. Its text is English, for whoever reads it.</summary>
public sealed class ProblemReport
{
    public const string Extension = "zip";

    private const int LogLines = 400;

    private readonly string log = ReadLog();

    public ProblemReport(bool isInCareer) => Text = Describe(isInCareer) + log;

    /// <summary>All that is written but the career itself.</summary>
    public string Text { get; }

    public static string SuggestName() => string.Create(CultureInfo.InvariantCulture, $"vexa-report-{GameWorld.Current.Clock.GetLocalNow():yyyy-MM-dd}.{Extension}");

    /// <summary>Writes the file; the career goes into it as it would for another computer.</summary>
    public void Write(string path, bool hasCareer)
    {
        GameSave? career = hasCareer ? Record() : null;
        using FileStream file = File.Create(path);
        using ZipArchive archive = new(file, ZipArchiveMode.Create);
        using (Stream entry = archive.CreateEntry("report.txt").Open())
        {
            entry.Write(Encoding.UTF8.GetBytes(Text));
        }

        if (career is not null)
        {
            using Stream entry = archive.CreateEntry($"career.{CareerFile.Extension}").Open();
            JsonConverter.ToJson(career, entry);
        }
    }

    /// <summary>A career may be so broken that it can't be put on record; the log then says why, and the report goes without it.</summary>
    private static GameSave? Record()
    {
        try
        {
            return CareerFile.Record();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }

    private static string Describe(bool isInCareer)
    {
        GameSettings settings = DataContainer.Instance.GetGameSettingsSync();
        StringBuilder text = new();
        text.AppendLine(CultureInfo.InvariantCulture, $"Vexa {typeof(ProblemReport).Assembly.GetName().Version}");
        text.AppendLine(CultureInfo.InvariantCulture, $"{RuntimeInformation.OSDescription}, {RuntimeInformation.OSArchitecture}, {RuntimeInformation.FrameworkDescription}");
        text.AppendLine(CultureInfo.InvariantCulture, $"{Environment.ProcessorCount} processors, {GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20} MB of memory");
        text.AppendLine(CultureInfo.InvariantCulture, $"Language {CultureInfo.InstalledUICulture.EnglishName}, arena {OnOff(settings.PcHasEnabled3DStadium)}, sound {OnOff(settings.HasSoundEnabled)}, dark {OnOff(settings.IsDarkModeEnabled)}");
        if (isInCareer)
        {
            CareerContents career = CareerContents.Count();
            text.AppendLine(CultureInfo.InvariantCulture, $"{career.Team}, season {career.Season}, day {career.Day}, {career.Wins}-{career.Losses}");
        }

        return text.AppendLine().ToString();
    }

    private static string OnOff(bool isOn) => isOn ? "on" : "off";

    /// <summary>The end of this run's log and of the one before. The player's own folder goes by "~": its name is often his.</summary>
    private static string ReadLog()
    {
        StringBuilder text = new();
        foreach (string path in (string[])[LogFile.Path, LogFile.Path + ".old"])
        {
            if (!File.Exists(path))
            {
                continue;
            }

            using StreamReader reader = new(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            string[] lines = reader.ReadToEnd().Split('\n');
            text.AppendLine(Path.GetFileName(path)).AppendJoin('\n', lines.TakeLast(LogLines)).AppendLine();
        }

        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        return home.Length > 1 ? text.Replace(home, "~").ToString() : text.ToString();
    }
}
