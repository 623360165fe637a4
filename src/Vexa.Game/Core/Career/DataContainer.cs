/*
 * Hands out settings, notes, custom colours and the player's global profile through one
 * IDataSaver, along with name, team and generator data from resources. Settings, notes and the
 * profile load on first request, or start as an empty default, and later requests return the same
 * object; callers change it in place and then call the matching save method. Settings and notes
 * are held in fields here, while the profile sits in PlayerRecords, which the world can drop and
 * have read again.
 */
namespace Vexa.Game.Core;

/// <summary>
/// The way to the current career and to what the player keeps across careers. What belongs to one career lives in
/// <see cref="CareerRecords"/>, which goes as a whole when another career is loaded.
/// </summary>
public sealed partial class DataContainer
{
    /// <summary>
    /// These strings are the names under which data is stored, so changing a value leaves what was
    /// saved under the old one unread.
    /// </summary>
    public const string PrefsGameSaves = "PREFS_GAME_SAVES";
    public const string PrefsLastGameSave = "PREFS_LAST_GAME_SAVE";
    public const string PrefsPlayerGlobal = "PREFS_PLAYER_GLOBAL";
    public const string PrefsCustomColors = "PREFS_CUSTOM_COLORS";
    public const string PrefsNotes = "PREFS_NOTES";
    public const string PrefsPlayer = "PREFS_PLAYER";
    public const string PrefsSeason = "PREFS_SEASON";
    public const string PrefsGameDay = "PREFS_GAMEDAY";
    public const string PrefsMinorTeam = "PREFS_MINOR_TEAM";
    public const string PrefsDraft = "PREFS_DRAFT";
    public const string PrefsTradeOffers = "PREFS_TRADE_OFFERS";
    public const string PrefsWatchList = "PREFS_WATCH_LIST";
    public const string PrefsSeasonHistory = "PREFS_SEASON_HISTORY";
    public const string PrefsRetiredPlayers = "PREFS_RETIRED_PLAYERS";
    public const string PrefsAvatars = "PREFS_AVATARS";
    public const string PrefsEpicTiers = "PREFS_EPIC_TIERS";
    public const string PrefsTradeHistory = "PREFS_TRADE_HISTORY";
    public const string PrefsLegendContest = "PREFS_LEGEND_CONTEST";

    private GameSettings? gameSettings;
    private List<PlayerNote>? listNotes;
    private IDataSaver? dataSaver;
    private IStringProvider? stringProvider;

    public static DataContainer Instance => GameWorld.Current.Single<DataContainer>();

    public GameType Type { get; private set; } = GameType.Basketball;

    /// <summary>
    /// Looked up on first use, so a saver assigned before that replaces the default entirely.
    /// Assigning one later does not reload settings or notes that are already in memory.
    /// </summary>
    public IDataSaver DataSaver
    {
        get => dataSaver ??= GameWorld.Current.Single<DataSaver>();
        set => dataSaver = value;
    }

    public IStringProvider StringProvider
    {
        get => stringProvider ??= TranslationService.Instance;
        set => stringProvider = value;
    }

    public IAnalyticsSender AnalyticsSender { get; set; } = new AnalyticsSender();

    public BaseProceduralTextEngine ProceduralTextEngine { get; set; } = new();

    public ScenarioMetadatas ScenarioMetadatas => GameAssets.Get<ScenarioMetadatas>();

    /// <summary>
    /// Asked of the world on each access instead of being kept in a field, so no records of a
    /// forgotten career linger here.
    /// </summary>
    private static CareerRecords Records => GameWorld.Current.CareerSingle<CareerRecords>();

    private static PlayerRecords PlayerRecords => GameWorld.Current.PlayerSingle<PlayerRecords>();

    /// <summary>Forgets the career in memory, with the state of every engine, so that the current slot is read again.</summary>
    public void RestartGame() => GameWorld.Current.ForgetCareer();

    public TeamData GetTeamData() => StaticData.Teams;

    public List<string> GetListLastNames() => StaticData.LastNames;

    public IdleGeneratorsData GetIdleGeneratorsData() => StaticData.IdleGenerators;

    /// <summary>
    /// A default profile made here exists only in memory until one of the save methods runs.
    /// </summary>
    public GlobalPlayerProfile GetGlobalPlayerProfile() =>
        PlayerRecords.Profile ??= DataSaver.Load<GlobalPlayerProfile>(PrefsPlayerGlobal, false) ?? new GlobalPlayerProfile();

    /// <summary>
    /// Saves what the getter returns, so a call before the first load reads the stored profile
    /// instead of overwriting it with nothing.
    /// </summary>
    public void SaveGlobalPlayerProfile() => DataSaver.Save(PrefsPlayerGlobal, GetGlobalPlayerProfile(), false);

    public void SaveGlobalPlayerProfile(GlobalPlayerProfile profile)
    {
        // Must come before the save, which writes whatever profile PlayerRecords holds.
        PlayerRecords.Profile = profile;
        SaveGlobalPlayerProfile();
    }

    public GameSettings GetGameSettingsSync() =>
        gameSettings ??= DataSaver.Load<GameSettings>(AppConsts.PrefsSettings, false) ?? new GameSettings();

    /// <summary>
    /// Runs on a pool thread, so the file read of the first call does not hold up the caller.
    /// </summary>
    public Task<GameSettings> GetGameSettings() => Task.Run(GetGameSettingsSync);

    /// <summary>The new settings hold at once; the task ends when they are stored.</summary>
    public Task SaveGameSettings(GameSettings settings)
    {
        gameSettings = settings;
        return DataSaver.SaveAsync(AppConsts.PrefsSettings, settings, false);
    }

    /// <summary>
    /// No list is kept here: a changed list has to be passed to SaveCustomColors to be stored.
    /// </summary>
    public List<CustomColor> GetListCustomColors() => DataSaver.Load<List<CustomColor>>(PrefsCustomColors, false) ?? [];

    public void SaveCustomColors(List<CustomColor> colors) => DataSaver.Save(PrefsCustomColors, colors, false);

    /// <summary>
    /// Returns the live list, not a copy; SaveNotes writes this same list with whatever callers
    /// have changed in it.
    /// </summary>
    public List<PlayerNote> GetNotes() => listNotes ??= DataSaver.Load<List<PlayerNote>>(PrefsNotes, false) ?? [];

    public void SaveNotes() => DataSaver.Save(PrefsNotes, GetNotes(), false);

    public void AddNewNote(PlayerNote note)
    {
        GetNotes().Add(note);
        SaveNotes();
    }

    public void RemoveNote(PlayerNote note)
    {
        // Takes out the first equal note; when there is none the list stays as it is and is stored
        // all the same.
        GetNotes().Remove(note);
        SaveNotes();
    }

    /// <summary>Resources without a type of their own; read once, shared by every world.</summary>
    private static class StaticData
    {
        /// <summary>
        /// The three resources load together, so a failure in one makes the others unavailable too.
        /// Callers share these mutable objects: a change made by one is seen by the rest.
        /// </summary>
        public static readonly TeamData Teams = JsonConverter.FromResFile<TeamData>("Data/teams");
        public static readonly List<string> LastNames = JsonConverter.FromResFile<List<string>>("Data/lastnames");
        public static readonly IdleGeneratorsData IdleGenerators = JsonConverter.FromResFile<IdleGeneratorsData>("Data/generators");
    }
}
