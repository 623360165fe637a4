using System.Security.Cryptography;
using System.Text;

namespace Vexa.Game.Core;

/// <summary>A whole career in one file, which the game opens on any computer: JSON, and in a comment behind it the checksum of that.</summary>
public static class CareerFile
{
    public const string Extension = "dvx";

    private const int ChecksumLength = 2 + (2 * SHA256.HashSizeInBytes);

    /// <summary>What the record itself holds. A match in progress is left out: it shares its players with the rosters.</summary>
    private static readonly HashSet<string> RecordedKeys =
    [
        DataContainer.PrefsSeason,
        DataContainer.PrefsPlayer,
        DataContainer.PrefsMinorTeam,
        DataContainer.PrefsDraft,
        DataContainer.PrefsRetiredPlayers,
        DataContainer.PrefsAvatars,
        DataContainer.PrefsTradeHistory,
        BasketballDataContainer.PrefsCurrentGame,
        BasePostmanEngine.PrefsPostman,
        StadiumContainer.PrefsStadiums,
        StadiumContainer.PrefsStadiumSouvenirs,
        SouvenirEngine.PrefsSouvenirs,
        UniversityEngine.PrefsUniversities,
        UniversityEngine.PrefsMyUniversity,
        PlayerGoalsEngine.PrefsPlayerGoals,
        ProdigyEngine.PrefsProdigy,
        ScoutingEngine.PrefsScoutingDraft,
        FrontOfficeEngine.PrefsFrontOffice,
        HighSchoolEngine.PrefsHighSchool,
    ];

    /// <summary>A name for the file that tells the player later what is in it.</summary>
    public static string SuggestName(Season season, SportsTeam team)
    {
        string club = string.Concat($"{team}".Select(letter => char.IsLetterOrDigit(letter) ? letter : '-'));
        return $"{club}_season{DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1}_day{season.CurrentDay + 1}.{Extension}";
    }

    /// <summary>Puts the current career on record, with all that belongs to it.</summary>
    public static GameSave Record()
    {
        DataContainer container = DataContainer.Instance;
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("There is no career to put on record.");
        container.SaveCareer();
        GameSave save = new(container.GetPlayer()!, container.GetGlobalPlayerProfile(), season) { GameId = container.DataSaver.GetCurrentGameId() };
        if (container.DataSaver is DataSaver saver)
        {
            save.OtherRecords = SaveManager.ReadFolder(saver.GetFolderName(true), IsLeftToFiles);
            // It belongs to no career, but nobody wants to read everything once more on another computer.
            foreach (string key in ToldTexts.Keys)
            {
                if (saver.Load<object>(key, false) is { } told)
                {
                    save.OtherRecords[key] = SaveContent.Encode(key, told);
                }
            }

            save.Pictures = CareerPictures.Read(container, season);
        }

        return save;
    }

    /// <summary>Writes the current career to a file, which is there as a whole or stays as it was, even on a stick that is pulled out at once.</summary>
    public static void Write(string path)
    {
        string unfinished = path + ".new";
        try
        {
            using (FileStream file = File.Create(unfinished))
            {
                Write(Record(), file);
                file.Flush(flushToDisk: true);
            }

            SaveFiles.Move(unfinished, path);
            SaveFiles.Settle(path);
        }
        finally
        {
            File.Delete(unfinished);
        }
    }

    /// <param name="save">What the file holds.</param>
    /// <param name="file">Empty, and readable, too.</param>
    public static void Write(GameSave save, Stream file)
    {
        JsonConverter.ToJson(save, file);
        file.Position = 0;
        file.Write(Sum(SHA256.HashData(file)));
    }

    /// <exception cref="InvalidDataException">The file holds no whole career; the message says what is wrong.</exception>
    public static GameSave Read(string path)
    {
        using FileStream file = File.OpenRead(path);
        return Read(file, file.Length);
    }

    /// <inheritdoc cref="Read(string)" />
    public static GameSave Read(Stream file, long length)
    {
        CareerFileLimits.CheckLength(length);
        byte[] content = new byte[length];
        file.ReadExactly(content);
        ReadOnlySpan<byte> json = content.AsSpan(0, Math.Max(0, content.Length - ChecksumLength));
        ReadOnlySpan<byte> rest = content.AsSpan(json.Length);
        if (rest.StartsWith("//"u8) && !rest.SequenceEqual(Sum(SHA256.HashData(json))))
        {
            throw new InvalidDataException("The file has changed since it was written.");
        }

        CareerFileLimits.Check(content);
        return GameSaveImport.Read(Encoding.UTF8.GetString(content));
    }

    private static byte[] Sum(byte[] hash) => Encoding.ASCII.GetBytes("//" + Convert.ToHexString(hash));

    private static bool IsLeftToFiles(string key) => !RecordedKeys.Contains(key) && !key.StartsWith(DataContainer.PrefsGameDay, StringComparison.Ordinal);
}
