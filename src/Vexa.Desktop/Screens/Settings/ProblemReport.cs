using System.Globalization;
using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.RegularExpressions;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>What helps to find a fault: the computer, the career in a few words, and the game's log. Its text is English, for whoever reads it.</summary>
public sealed class ProblemReport
{
    public const string Extension = "zip";

    private const int LogLines = 400;

    public ProblemReport(bool isInCareer) => Text = HideSecrets(Describe(isInCareer) + ReadLog());

    /// <summary>All that is written but the career itself.</summary>
    public string Text { get; }

    public static string SuggestName() => string.Create(CultureInfo.InvariantCulture, $"vexa-report-{GameWorld.Current.Clock.GetLocalNow():yyyy-MM-dd}.{Extension}");

    /// <summary>Writes the file; the career goes into it as it would for another computer, or the reason why it can't.</summary>
    public void Write(string path, bool hasCareer)
    {
        (GameSave? career, string text) = (null, Text);
        try
        {
            career = hasCareer ? CareerFile.Record() : null;
        }
        catch (Exception exception)
        {
            text += HideSecrets($"The career can't be put on record: {exception}");
        }

        using FileStream file = File.Create(path);
        using ZipArchive archive = new(file, ZipArchiveMode.Create);
        using (Stream entry = archive.CreateEntry("report.txt").Open())
        {
            entry.Write(Encoding.UTF8.GetBytes(text));
        }

        if (career is not null)
        {
            using Stream entry = archive.CreateEntry($"career.{CareerFile.Extension}").Open();
            JsonConverter.ToJson(career, entry);
        }
    }

    private static string Describe(bool isInCareer)
    {
        GameSettings settings = DataContainer.Instance.GetGameSettingsSync();
        StringBuilder text = new();
        text.AppendLine(CultureInfo.InvariantCulture, $"Vexa {typeof(ProblemReport).Assembly.GetName().Version}");
        text.AppendLine(CultureInfo.InvariantCulture, $"{RuntimeInformation.OSDescription}, {RuntimeInformation.OSArchitecture}, {RuntimeInformation.FrameworkDescription}");
        text.AppendLine(CultureInfo.InvariantCulture, $"{Environment.ProcessorCount} processors, {GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20} MB of memory");
        text.AppendLine(CultureInfo.InvariantCulture, $"Language {GameWorld.Current.SystemLanguage.EnglishName}, arena {OnOff(settings.PcHasEnabled3DStadium)}, sound {OnOff(settings.HasSoundEnabled)}, dark {OnOff(settings.IsDarkModeEnabled)}");
        if (BackendAccount.Instance.GetGamerTag() is { } tag)
        {
            text.AppendLine(CultureInfo.InvariantCulture, $"Gamer tag {tag}");
        }

        if (isInCareer)
        {
            text.AppendLine(DescribeCareer());
        }

        return text.AppendLine().ToString();
    }

    /// <summary>A career that can't be read is what many a report is about.</summary>
    private static string DescribeCareer()
    {
        try
        {
            CareerContents career = CareerContents.Count();
            return $"{career.Team}, season {career.Season}, day {career.Day}, {career.Wins}-{career.Losses}";
        }
        catch (Exception exception)
        {
            return $"The career can't be read: {exception}";
        }
    }

    private static string OnOff(bool isOn) => isOn ? "on" : "off";

    /// <summary>The end of this run's log and of the one before.</summary>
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

        return text.ToString();
    }

    /// <summary>The player's own folders go by "~", for their names are often his, and web addresses end where a key to them may follow.</summary>
    private static string HideSecrets(string text)
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        text = home.Length > 1 ? text.Replace(home, "~", StringComparison.OrdinalIgnoreCase) : text;
        string name = Environment.UserName;
        text = name.Length > 0 ? Regex.Replace(text, $@"(?<=[\\/]){Regex.Escape(name)}(?!\w)", "~", RegexOptions.IgnoreCase) : text;
        return Regex.Replace(text, @"(https?://[^\s?]+)\?\S*", "$1");
    }
}
