/*
 * Brings a career from JSON text into the store in two separate calls: Read parses and checks it,
 * Import points the data saver at the target slot and installs it there. Both go through Check,
 * which turns the first fault that FindFault names into an InvalidDataException. Install runs
 * inside one career step and relies on that check, as it takes the season, the coach and the minor
 * team without testing for null again. The saver's current game id decides which folder the writes
 * go to, so the id has to change before Install runs.
 */
using System.Text.Json;

namespace Vexa.Game.Core;

/// <summary>
/// Puts an exported career into a slot, which then is the current one. The text is checked as a whole first; when anything
/// fails, the career before goes on. A live game is left out: its JSON lacks the clock and the players it shares with the rosters.
/// </summary>
public static class GameSaveImport
{
    /// <summary>Reads an exported career. A text that is none, or holds only half of one, fails with what is wrong.</summary>
    public static GameSave Read(string json)
    {
        GameSave save;
        try
        {
            // The JSON text "null" can parse without an error and still give no object. It is
            // refused here, and the handler below lets that exception through, as it takes only a
            // JsonException.
            save = JsonConverter.FromJson<GameSave>(json) ?? throw new InvalidDataException("The file holds no career.");
        }
        catch (JsonException exception)
        {
            // Callers get the same exception type for unreadable text as for a career with a
            // fault; the parser's error is kept as the inner one.
            throw new InvalidDataException("The file is no exported career.", exception);
        }

        Check(save);
        return save;
    }

    /// <param name="save">Checked again: it may come from anywhere.</param>
    /// <param name="slotId">The slot that it belongs to, in place of what is there; nothing for a new one.</param>
    public static async Task<CareerStepResult> Import(GameSave save, string? slotId = null)
    {
        Check(save);
        DataContainer container = DataContainer.Instance;
        using IDisposable work = GameWorld.Current.BeginWork();
        // The running career is stored while the saver still points at its folder, and its id is
        // read before Open replaces it.
        container.SaveCareer();
        string? formerId = container.DataSaver.GetCurrentGameId();
        string newId = slotId ?? RandomExtension.GenerateId();
        Open(newId);
        CareerStepResult result = await CareerStep.Run(() => Install(save));
        if (result.IsDone)
        {
            container.SetGameSaveId(newId);
        }
        else
        {
            // After a failed step the saver still has the new id, so the former one, which may be
            // null, is set again.
            Open(formerId);
        }

        return result;

        // The list and the next start know nothing of the new slot before there is a career in it.
        void Open(string? gameId)
        {
            container.DataSaver.SetCurrentGameId(gameId);
            container.RestartGame();
        }
    }

    private static Task Install(GameSave save)
    {
        DataContainer container = DataContainer.Instance;
        (container.DataSaver as DataSaver)?.ClearSaveFolder();
        BasketballSeason season = save.Season!;
        DefaultsAllowance allowance = CareerFileLimits.AllowDefaults();
        // These records go in first: a part that is saved further down under the same key then
        // replaces the one from here.
        foreach ((string key, byte[] content) in save.OtherRecords)
        {
            container.DataSaver.Save(key, SaveContent.Decode(key, content, allowance), true);
        }

        container.LoadGameSave(save.PlayerProfile!, save.MinorTeam!);
        container.SaveMinorTeam();
        // OfType drops null entries and days of another type.
        foreach (BasketballGameDay gameDay in save.ListGameDays.OfType<BasketballGameDay>())
        {
            container.SaveGameDay(gameDay);
        }

        foreach ((string teamId, List<BasketballPlayer> players) in save.MapHallOfFame)
        {
            players.ForEach(player => season.AddPlayerToHallOfFame(teamId, player));
        }

        BasketballDataContainer.Instance.Season = season;
        ImportEngines(save);
        ImportRecords(save, container.DataSaver);
        // A missing list is stored as an empty one, whereas a missing history in the next line
        // adds nothing.
        container.SaveListRetiredPlayers(save.ListRetiredPlayers ?? []);
        save.ListTransactionHistory?.ForEach(container.AddTradeToHistory);
        if (season.AreSkillsEnabled() && save.EpicTiersProgression is not null)
        {
            container.ImportEpicTiersProgression(save.EpicTiersProgression);
            container.SaveEpicTiersProgression();
        }

        if (season.Mode.FollowsOnePlayer && save.MyFranchisePlayer is not null)
        {
            MyPlayerEngine.GetInstance().ImportGameSave(save.MyFranchisePlayer);
        }

        // Spent credits are kept in the global profile by game id. A career exported as "a" and
        // put into slot "b" has its credits copied from "a" to "b", and the profile needs its own
        // save.
        if (save.GameId is not null)
        {
            container.GetGlobalPlayerProfile().CopyCreditsSpent(save.GameId, container.DataSaver.GetCurrentGameId());
            container.SaveGlobalPlayerProfile();
        }

        // The career is saved once the season, the engines and the records are in place, and only
        // then is the game restarted.
        Career.Save(withGameDays: true);
        Logger.Log("Gamesave imported");
        container.RestartGame();
        CareerStep.WhenStored(() => CareerPictures.Keep(save));
        return Task.CompletedTask;
    }

    /// <summary>What is stored as it stands, and read again when somebody asks for it.</summary>
    private static void ImportRecords(GameSave save, IDataSaver saver)
    {
        // These four go to the saver even when null, which deletes the key. The cup and the shoes
        // below leave their keys untouched when they are missing.
        saver.Save(DataContainer.PrefsDraft, save.DraftClass, true);
        saver.Save(DataContainer.PrefsAvatars, save.MapPlayerIdAndAvatars, true);
        saver.Save(BasePostmanEngine.PrefsPostman, save.ListPersonaMessages, true);
        saver.Save(HighSchoolEngine.PrefsHighSchool, save.HighSchoolSeason, true);
        if (save.WorldCup is { } cup)
        {
            saver.Save(WorldCupEngine.PrefsWorldCup, cup, true);
        }

        if (save.ListMyPlayerItems is { } shoes)
        {
            // Stored as JSON text, not as an object, so whoever loads this key gets a string to
            // parse.
            saver.Save(MyPlayerEngine.PrefsMyFranchiseCustomShoes, JsonConverter.ToJson(shoes), true);
        }
    }

    /// <summary>
    /// Missing parts are handled in two ways: some engines are not called at all, while souvenirs
    /// and stadiums get empty lists and the prodigy is passed on even when null.
    /// </summary>
    private static void ImportEngines(GameSave save)
    {
        if (save.ListUniversities is not null)
        {
            UniversityEngine.GetInstance().ImportGameSave(save.ListUniversities, save.MyUniversityData);
        }

        SouvenirEngine.GetInstance().ImportGameSave(save.ListSouvenirs ?? []);
        StadiumEngine.GetInstance().ImportGameSave(save.ListStadiums ?? [], save.ListStadiumSouvenirs ?? []);
        if (save.PlayerGoalData is not null)
        {
            PlayerGoalsEngine.GetInstance().ImportGameSave(save.PlayerGoalData);
        }

        if (save.ListDraftScouts is not null)
        {
            ScoutingEngine.GetInstance().ImportDraftGameSave(save.ListDraftScouts);
        }

        ProdigyEngine.GetInstance().ImportGameSave(save.ProdigyCharacter);

        if (save.AssistantCoaches is not null)
        {
            FrontOfficeEngine.GetInstance().SaveCoaches(save.AssistantCoaches);
        }
    }

    private static void Check(GameSave save)
    {
        if (FindFault(save) is { } fault)
        {
            throw new InvalidDataException($"The file is no whole career: {fault}.");
        }
    }

    /// <summary>
    /// Returns the first fault found, or null for a whole career. The order counts: later tests use
    /// the coach and the season that the first ones have shown to be there.
    /// </summary>
    private static string? FindFault(GameSave save)
    {
        if (save.PlayerProfile is not { } coach)
        {
            return "its coach is missing";
        }

        if (save.MinorTeam is null)
        {
            return "its minor team is missing";
        }

        // The pattern fails alike for a null season, a null team list and an empty one.
        if (save.Season is not { ListTeams.Count: > 0 } season)
        {
            return "its league is missing";
        }

        if (season.ListTeams.Exists(team => team.ListPlayers.Count == 0 || team.ListPlayers.Contains(null!)))
        {
            return "a team has no players";
        }

        if (season.GetTeamById(coach.TeamId) is null)
        {
            return "the coach's team is not in the league";
        }

        if (season.ListTeams.Exists(team => season.GetTeamStatsById(team.Id) is null))
        {
            return "a team is missing in the standings";
        }

        if ((CareerPictures.FindFault(save.Pictures) ?? PossibleFigures.FindFault(save)) is { } fault)
        {
            return fault;
        }

        // Added up as long, because a sum of int lengths would throw an overflow beyond
        // 2,147,483,647 instead of reaching this comparison.
        if (save.OtherRecords.Values.Sum(record => (long)record.Length) > CareerFileLimits.MostBytesOfRecords)
        {
            return "it holds more records than any career";
        }

        DefaultsAllowance allowance = CareerFileLimits.AllowDefaults();
        // When no record is at fault, FirstOrDefault gives a pair with a null key, which the
        // pattern does not match.
        if (save.OtherRecords.FirstOrDefault(record => !SaveFiles.IsName(record.Key) || !SaveContent.IsSound(record.Key, record.Value, allowance)) is { Key: { } damaged })
        {
            return $"\"{damaged}\" is damaged";
        }

        // Only days from the current one on are required. With 82 ids and CurrentDay 80, the last
        // two must be among the game days, while the 80 before them may be missing.
        IEnumerable<string> daysLeft = season.ListGamedaysIds.Skip(season.CurrentDay);
        return daysLeft.Except(save.ListGameDays.Select(day => day?.Id ?? "")).Any() ? "a part of its schedule is missing" : null;
    }
}
