/*
 * Tests what is left on the disk when a separate program, Vexa.SaveCrash.dll, is killed in the
 * middle of its saving. RunAndKill starts it in a given mode, lets it run for a short time after
 * its first report, kills it and returns the last number it printed. The test then opens the same
 * folder in a fresh GameWorld and compares the files with that number. The folder is kept between
 * rounds, so each round also starts from what the last kill left behind.
 */
using System.Diagnostics;
using System.Globalization;

namespace Vexa.Game.Tests.Core;

/// <summary>Kills a real process while it saves, again and again on the same files.</summary>
public sealed class SaveCrashTests
{
    /// <summary>
    /// The delay grows with the round, from 40 to 201 milliseconds in the first test and from 20 to
    /// 139 in the second, so that the kills fall at different moments.
    /// </summary>
    private const int Crashes = 8;
    private const int Keys = 12;

    [Theory]
    [InlineData("writes")]
    [InlineData("steps")]
    public void A_killed_process_leaves_whole_files(string mode)
    {
        string folder = Directory.CreateTempSubdirectory("vexa-crash-").FullName;
        int version = 2;
        for (int crash = 0; crash < Crashes; crash++)
        {
            // The world is entered only after the process has ended, and anew in each round, so
            // the values come from the files.
            int known = RunAndKill(mode, folder, version, milliseconds: 40 + crash * 23);
            using IDisposable entered = new GameWorld(folder, seed: 1).Enter();
            DataSaver saver = new() { CurrentGameId = "crash" };
            List<int> versions = [.. Enumerable.Range(0, Keys).Select(key => ReadVersion(saver, "KEY_" + key))];

            Assert.Empty(GameWorld.Current.Single<SaveProblems>().TakeAll());
            // The process may have stored one version more than it had time to report: after a
            // last report of 7, both 7 and 8 are right.
            Assert.All(versions, found => Assert.InRange(found, known, known + 1));
            if (mode == "steps")
            {
                // In this mode the keys change together, so a mix of 7 and 8 is wrong here, though
                // it passes the check above. EVEN exists at even versions only, and the profile
                // outside the career carries the same number.
                Assert.Single(versions.Distinct());
                Assert.Equal(versions[0] % 2 == 0, saver.Load<List<int>>("EVEN", true) is not null);
                Assert.Equal(versions[0], saver.Load<GlobalPlayerProfile>(DataContainer.PrefsPlayerGlobal, false)!.SavesCreated);
            }

            // The next process starts above the highest version found, so a leftover of this round
            // can't pass for one of its saves.
            version = versions.Max() + 1;
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Whenever the game ends, career and studio agree on every lesson: what was taught is paid, and what was paid is taught.</summary>
    [Fact]
    public async Task A_killed_process_leaves_no_lesson_half_paid()
    {
        int purse;
        string folder = Directory.CreateTempSubdirectory("vexa-crash-").FullName;
        using (new GameWorld(folder, seed: 1).Enter())
        {
            DataContainer.Instance.Open(GameType.Basketball);
            DataContainer.Instance.AddNewSave();
            BasketballTeam club = SmallLeague.Found().ListTeams[0];
            club.AddTrainingPoints(1_000_000);
            purse = club.TrainingPoints;
            Career.Save(withGameDays: true);
            // The other process sees only what is on the disk.
            SaveManager.Flush();
        }

        int taught = 0;
        for (int crash = 0; crash < Crashes; crash++)
        {
            int left = RunAndKill("lessons", folder, 0, milliseconds: 20 + crash * 17);
            using IDisposable entered = new GameWorld(folder).Enter();
            DataContainer.Instance.Open(GameType.Basketball);
            await BackendAccount.Instance.Login();
            await ServerRequests.FinishOpen();

            int points = DataContainer.Instance.GetSeason()!.GetTeamById<SportsTeam>(DataContainer.Instance.GetPlayerTeamId())!.TrainingPoints;
            StudioAccount account = ReadStudio(folder);
            List<int> prices = account.Answered.ListAnswers.ConvertAll(answer => JsonConverter.FromJson<MpApiResponse>(answer.Value)!.Points);
            // With a purse of 1,000 and prices of 100 and 150, the team must have 750 points left
            // and the studio two trainings.
            Assert.Equal((purse - points, prices.Count), (prices.Sum(), account.Journey.Trainings.Count));
            // One more lesson may have been paid after the last report, so the points can lie
            // below that number but not above it.
            Assert.InRange(points, 0, left);
            // Each round must add at least one lesson, or the test would prove nothing about
            // interrupted ones.
            Assert.InRange(prices.Count, taught + 1, int.MaxValue);
            taught = prices.Count;
            SaveManager.WriteWaiting();
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// The studio's files are a world of their own in a folder below the career's, entered just for
    /// this read.
    /// </summary>
    private static StudioAccount ReadStudio(string folder)
    {
        using IDisposable entered = new GameWorld(Path.Combine(folder, "Studio")).Enter();
        return SaveManager.Load<StudioAccount>(Assert.Single(SaveManager.ListKeys("Accounts")), "Accounts")!;
    }

    /// <summary>
    /// A state is a list that repeats its version, so two different numbers in it would mean a file
    /// mixed from two saves.
    /// </summary>
    private static int ReadVersion(DataSaver saver, string key)
    {
        List<int>? state = saver.Load<List<int>>(key, true);
        Assert.NotNull(state);
        return Assert.Single(state.Distinct());
    }

    /// <summary>The last version that the process knew to be on the disk.</summary>
    private static int RunAndKill(string mode, string folder, int firstVersion, int milliseconds)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Vexa.SaveCrash.dll");
        using Process process = Process.Start(new ProcessStartInfo("dotnet", ["exec", program, mode, folder, firstVersion.ToString(CultureInfo.InvariantCulture)])
        {
            RedirectStandardOutput = true,
        })!;
        // Waits for the first report, so the delay counts from a finished save and not from the
        // start of the program. A process that ends without a report throws.
        string last = process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The process did not save.");
        Thread.Sleep(milliseconds);
        process.Kill();
        process.WaitForExit();
        // Reports still in the pipe when the process died are read too; otherwise the known
        // version would be too low.
        while (process.StandardOutput.ReadLine() is { Length: > 0 } line)
        {
            last = line;
        }

        return int.Parse(last, CultureInfo.InvariantCulture);
    }
}
