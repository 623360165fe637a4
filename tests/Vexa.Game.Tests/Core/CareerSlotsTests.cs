/*
 * Checks that careers kept side by side in one process stay apart, and which of them comes up
 * next. The tests found careers with SampleCareer, which moves the container's last save id to the
 * new one, then switch with SetGameSaveId, delete or step back, and look at the list, the current
 * id and the files. State sits in singletons such as DataContainer.Instance, so each test opens
 * its own TestWorld first. Where the order of saves matters, a SteppingClock gives each save a
 * later time than the one before.
 */
using System.Text;

namespace Vexa.Game.Tests.Core;

public sealed class CareerSlotsTests
{
    private static DataContainer Container => DataContainer.Instance;

    [Fact]
    public async Task Two_careers_in_one_process_share_only_what_belongs_to_the_player()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        BasketballSeason first = await SampleCareer.Found();
        // Kept now, because founding the second career moves the last save id on.
        string firstId = Container.GetLastGameSaveId()!;
        await SampleCareer.Play(3);
        Container.AddNewNote(new PlayerNote { Title = "Ask about the left knee" });
        await Container.SaveGameSettings(new GameSettings { HasEnabledSlowGames = true });
        Container.GetWatchList().Add(first.ListTeams[1].ListPlayers[0].Id);
        Container.SaveWatchList();
        // These ids mark the first career: finding one in the second career's files would mean
        // that data leaked across.
        List<string> firstIds = [.. first.ListTeams.Select(team => team.Id), .. first.GetAllListPlayers().Select(player => player.Id), .. first.ListGamedaysIds];

        await SampleCareer.Found();
        string secondId = Container.GetLastGameSaveId()!;
        await SampleCareer.Play(3);
        // The files are read straight from disk below, so pending writes have to be finished
        // first.
        SaveManager.Flush();

        string[] files = Directory.GetFiles(Path.Combine(world.Folder, "QHR20", "Save_" + secondId), "*.binary");
        Assert.True(files.Length > 10);
        // Latin1 turns each byte into one character, so a binary file can be searched as text
        // without losing bytes.
        Assert.All(files, file => Assert.DoesNotContain(firstIds, Encoding.Latin1.GetString(File.ReadAllBytes(file)).Contains));
        // The watch list belongs to the career and starts empty, while the note and the settings
        // belong to the player and carry over.
        Assert.Empty(Container.GetWatchList());
        Assert.Equal("Ask about the left knee", Assert.Single(Container.GetNotes()).Title);
        Assert.True(Container.GetGameSettingsSync().HasEnabledSlowGames);

        Container.SetGameSaveId(firstId);
        // Going back to the first career must bring its own season at day 3, though the second one
        // was played to the same day.
        Assert.Equal((first.Id, 3), (BasketballDataContainer.Instance.GetSeason()!.Id, BasketballDataContainer.Instance.GetSeason()!.CurrentDay));
        Assert.Single(Container.GetWatchList());
    }

    [Fact]
    public async Task A_list_that_doesnt_tell_whether_the_last_career_has_ended_learns_it_from_the_career()
    {
        using TestWorld world = new(seed: 1);
        Container.Open(GameType.Basketball);
        await SampleCareer.Found();
        Container.CheckListGameSaves();
        Assert.False(Container.GetListGameSaves()![0].HasEnded);

        // A verdict is what marks a career as ended. Saving the player alone isn't what the list
        // is judged by; CheckListGameSaves runs again to carry the end over into it.
        Container.GetPlayer()!.Verdict = new CareerVerdict();
        Container.SavePlayer();
        Container.CheckListGameSaves();
        Assert.True(Container.GetListGameSaves()![0].HasEnded);
    }

    [Fact]
    public async Task After_a_look_at_a_career_that_has_ended_the_one_that_is_running_goes_on()
    {
        using TestWorld world = new(seed: 1, new SteppingClock());
        Container.Open(GameType.Basketball);
        await SampleCareer.Found();
        string running = Container.GetLastGameSaveId()!;
        await SampleCareer.Found();
        Assert.Equal(Container.GetLastGameSaveId(), Container.FindSaveToContinue());

        // End works on the current career, which is the second one here, so the search has to fall
        // back to the first.
        End();
        Assert.Equal(running, Container.FindSaveToContinue());

        Container.SetGameSaveId(running);
        End();
        // With a verdict in both careers there is nothing left to continue, which is null and not
        // an older save.
        Assert.Null(Container.FindSaveToContinue());

        static void End()
        {
            Container.GetPlayer()!.Verdict = new CareerVerdict();
            Career.Save(withGameDays: false);
        }
    }

    [Fact]
    public async Task Deleting_the_current_career_leads_to_the_one_played_last()
    {
        using TestWorld world = new(seed: 1, new SteppingClock());
        DataContainer.Instance.Open(GameType.Basketball);
        Assert.Null(Container.GetPlayer());
        List<string> ids = [];
        for (int i = 0; i < 3; i++)
        {
            await SampleCareer.Found();
            ids.Add(Container.GetLastGameSaveId()!);
        }

        // Saving the oldest career again makes it the one played last, ahead of ids[1]. Without
        // this save, deleting ids[2] should lead to ids[1], and the test couldn't tell play time
        // from founding order.
        Container.SetGameSaveId(ids[0]);
        Career.Save(withGameDays: false);
        Container.SetGameSaveId(ids[2]);

        await Delete(ids[2]);
        AssertIsCurrent(ids[0]);
        // ids[1] isn't the current career, so deleting it must leave the current one alone.
        await Delete(ids[1]);
        AssertIsCurrent(ids[0]);
        await Delete(ids[0]);

        Assert.Null(Container.GetLastGameSaveId());
        Assert.Null(Container.GetPlayer());
        Assert.Empty(Container.GetListGameSaves()!);
        SaveManager.Flush();
        // The folders named after the deleted ids are gone, and just the shared one stays.
        Assert.Equal(["Save"], Directory.GetDirectories(Path.Combine(world.Folder, "QHR20")).Select(Path.GetFileName));
        // Arguments are evaluated from left to right, so the new save exists before the last id is
        // read.
        Assert.Equal(Container.AddNewSave(), Container.GetLastGameSaveId());

        Task Delete(string id) => Container.DeleteGameSave(Container.GetListGameSaves()!.Find(save => save.GameId == id)!);

        void AssertIsCurrent(string id)
        {
            Assert.Equal((id, id), (Container.GetLastGameSaveId(), Container.DataSaver.GetCurrentGameId()));
            // Finding the player's team in the season shows that both were loaded from the same
            // career.
            Assert.NotNull(BasketballDataContainer.Instance.GetSeason()!.GetTeamById(Container.GetPlayerTeamId()));
        }
    }

    [Fact]
    public async Task Whoever_turns_back_twice_before_a_career_has_begun_goes_on_with_the_one_he_has_played()
    {
        using TestWorld world = new(seed: 1, new SteppingClock());
        DataContainer.Instance.Open(GameType.Basketball);
        List<string> ids = [];
        for (int i = 0; i < 3; i++)
        {
            await SampleCareer.Found();
            ids.Add(Container.GetLastGameSaveId()!);
            // The first career has none before it to go back to. The second and third are each
            // founded while ids[0] is current, so both times the way back leads there.
            if (i > 0)
            {
                Container.GoToFormerSave();
                Assert.Equal(ids[0], Container.GetLastGameSaveId());
            }
        }

        Container.SetGameSaveId(ids[1]);
        Container.GoToFormerSave();
        Assert.Equal(ids[0], Container.GetLastGameSaveId());
        // Turning back changes the current career but removes none from the list.
        Assert.Equal(3, Container.GetListGameSaves()!.Count);
    }

    [Fact]
    public void A_career_missing_in_the_list_enters_it_when_it_is_saved()
    {
        using TestWorld world = new(seed: 1);
        // Sets the id directly, without AddNewSave, so that the list has no entry for it.
        Container.DataSaver.SetCurrentGameId("lost");
        BasketballSeason season = SmallLeague.Found();

        Career.Save(withGameDays: false);

        Assert.Equal(("lost", season.ListTeams[0].ToString()), (Container.GetListGameSaves()!.Single().GameId, Container.GetListGameSaves()!.Single().TeamName));
    }

    [Fact]
    public async Task What_a_new_career_was_given_is_still_there_after_a_restart()
    {
        using TestWorld world = new(seed: 1);
        await SampleCareer.Found();
        string Describe() => string.Join('\n',
        [
            .. UniversityEngine.GetInstance().GetListUniversities().Select(university => university.CoachName),
            .. StadiumEngine.GetInstance().StadiumContainer.GetListStadiums()!.Select(stadium => stadium.Name + stadium.DirectorName),
            .. Container.GetMinorTeam<BasketballMinorTeam>()!.ListAiTeams.Select(team => team.Name),
            .. Career.Inbox.GetListAllMessages().Select(message => message.Subject),
            FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach?.Name,
        ]);

        // Describe asks the engines and the container anew on each call, so the second call sees
        // what was loaded after the restart and not objects held from before.
        string founded = Describe();
        Container.RestartGame();

        Assert.Equal(founded, Describe());
    }

    /// <summary>Every look at it finds it a minute later.</summary>
    private sealed class SteppingClock : TimeProvider
    {
        private DateTimeOffset now = new(2026, 1, 1, 0, 0, 0, TimeSpan.Zero);

        /// <summary>
        /// The assignment yields the new value, so the first look gives 00:01 and the second 00:02;
        /// two saves never share a time.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => now += TimeSpan.FromMinutes(1);
    }
}
