/*
 * Tests how a career is moved, restored and reported from the settings: export and import through
 * a file, the local copy, the storage unit and the text of a problem report. Each test presses the
 * real buttons, answers the dialogs and then compares CareerContents or the list of saves with
 * what was there before. The day is the main witness: a career begins at day 1 in CareerContents,
 * and closing a day makes it 2, so a restored copy is known by its 1.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Hub;

namespace Vexa.Desktop.Tests.Start;

public sealed class CareerTravelTests
{
    private static DataContainer Container => DataContainer.Instance;

    [AvaloniaFact]
    public async Task A_career_leaves_in_a_file_and_goes_on_where_only_the_file_came()
    {
        string file = Path.Combine(Directory.CreateTempSubdirectory().FullName, "career.dvx");
        CareerContents left;
        // The first run is disposed before the second begins without a career, so the exported
        // file is what links the two.
        using (ScreenRun run = await ScreenRun.Begin())
        {
            await HubRun.Open(run);
            await HubRun.PlayMatch(run);
            await run.WaitFor<NextGameScreen>();
            // Counted after the match and before the export, so it describes the state that the
            // file has to carry.
            left = CareerContents.Count();
            FileChooser.Instance.Answer = file;
            run.Open<SettingsScreen>();
            await run.Press("career_export");
            // The file alone is not enough to wait for, as it may exist while the overlay still
            // shows work going on.
            await run.WaitUntil(() => File.Exists(file) && !BusyOverlay.Instance.IsVisible);
        }

        using (ScreenRun run = ScreenRun.BeginWithoutCareer())
        {
            await ScreenManager.DisplaySceneAsync("MainMenuScene");
            // The terms come up over the main menu when there is no career, and they have to be
            // gone before the settings are opened.
            await run.WaitUntil(() => DialogLayer.Instance.Top is TermsPopup);
            DialogLayer.Instance.Top!.OnBackPressed();
            await run.WaitUntil(() => DialogLayer.Instance.Top is null);
            FileChooser.Instance.Answer = file;
            ScreenManager.Instance.LoadScreen<SettingsScreen>(true, new SettingsArgs());
            await run.Press("career_import");
            await run.WaitUntil(() => DialogLayer.Instance.Top is CareerArrivedPopup);
            await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.IsDefault));
            await run.WaitFor<NextGameScreen>();

            CareerContents arrived = CareerContents.Count();
            // The team is taken out of the record comparison by giving both sides the same one,
            // and is then compared by its Id. The day is 2 because one match was played from day
            // 1.
            Assert.Equal(left with { Team = arrived.Team }, arrived);
            Assert.Equal((left.Team.Id, 2), (arrived.Team.Id, arrived.Day));
            Assert.Equal(Container.GetLastGameSaveId(), Assert.Single(Container.GetListGameSaves()!).GameId);
            await HubRun.PlayMatch(run);
        }
    }

    [AvaloniaFact]
    public async Task A_file_that_is_no_career_changes_nothing()
    {
        using ScreenRun run = await ScreenRun.Begin();
        string file = Path.GetTempFileName();
        // The text is valid JSON with a season in it, so the import has to refuse it for its
        // content and not for its syntax.
        await File.WriteAllTextAsync(file, "{ \"Season\": {} }", TestContext.Current.CancellationToken);
        FileChooser.Instance.Answer = file;
        string before = Container.GetLastGameSaveId()!;
        run.Open<SettingsScreen>();

        await run.Press("career_import");
        await run.WaitUntil(() => DialogLayer.Instance.Top is not null);

        // The same single save at day 1 shows that the refused import neither added a slot nor
        // replaced the career.
        Assert.Equal(before, Assert.Single(Container.GetListGameSaves()!).GameId);
        Assert.Equal(1, CareerContents.Count().Day);
    }

    [AvaloniaFact]
    public async Task The_last_copy_takes_the_careers_place_when_the_player_has_seen_its_day()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<SettingsScreen>();
        await run.Press("danger_zone_restore");
        // No copy has been made yet, so the press must not open a question.
        Assert.Null(DialogLayer.Instance.Top);

        // The copy is taken at day 1 and the day is closed after it. In the other order both would
        // stand at day 2 and the restoring could not be seen.
        LoadingScene.BackUpCareer();
        await DayClosing.Close(BasketballDataContainer.Instance.GetSeason()!, true);
        Assert.Equal(2, CareerContents.Count().Day);
        await run.Press("danger_zone_restore");
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.Classes.Contains("danger")));
        await run.WaitUntil(() => DialogLayer.Instance.Top is CareerArrivedPopup);

        Assert.Equal(1, CareerContents.Count().Day);
        // The day before waits beside it.
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.IsDefault));
        await run.WaitFor<NextGameScreen>();
        // SeasonDay counts from 0 where CareerContents counts from 1: the restored career is at 0,
        // and the one it replaced is kept as a second save at 1.
        Assert.Equal([0, 1], Container.GetListGameSaves()!.Select(save => save.SeasonDay).Order());
    }

    [AvaloniaFact]
    public async Task A_career_comes_back_from_the_storage_unit_on_its_day()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<SettingsScreen>();
        await run.Press("cloud_saves_open");
        await run.Press("StoreButton");
        // Storing uses up this season's permission, which serves as the sign that it went through;
        // the world must also be idle before the next press.
        await run.WaitUntil(() => !DataContainer.Instance.GetPlayer()!.CanUseCloudSaveThisSeason && !GameWorld.Current.IsBusy);
        await run.Press("LoadButton");
        // The career still stands at the stored day, and loading opens no question. After the next
        // day is closed, the same button has to ask.
        Assert.Null(DialogLayer.Instance.Top);

        await DayClosing.Close(BasketballDataContainer.Instance.GetSeason()!, true);
        // The settings are left and the storage page is opened anew, so that LoadButton is pressed
        // on a page made after the day was closed.
        ScreenManager.Instance.GoBack(true);
        await run.Press("cloud_saves_open");
        await run.Press("LoadButton");
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.Classes.Contains("danger")));
        await run.WaitUntil(() => DialogLayer.Instance.Top is CareerArrivedPopup);
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.IsDefault));
        await run.WaitFor<NextGameScreen>();

        Assert.Equal(1, CareerContents.Count().Day);
    }

    [AvaloniaFact]
    public async Task Another_career_in_the_storage_unit_goes_only_when_the_player_says_so()
    {
        using ScreenRun run = await ScreenRun.Begin();
        string first = Container.GetLastGameSaveId()!;
        await Store();
        // Founding the second career makes it the last one played, while the storage unit still
        // holds the first.
        await SampleCareer.Found();
        string second = Container.GetLastGameSaveId()!;

        await Store();
        await run.Click(FindAnswer("danger", isIt: false));
        // After the refusal the unit still names the first career, and this season's permission
        // has not been spent.
        Assert.Equal((first, true), (CloudSaveHelper.GetCloudSaveMetadata()!.GameId, Container.GetPlayer()!.CanUseCloudSaveThisSeason));

        // It can only come back where it is played: nobody is asked first.
        await run.Press("LoadButton");
        Assert.Null(DialogLayer.Instance.Top);

        await run.Press("StoreButton");
        await run.Click(FindAnswer("danger", isIt: true));
        // The metadata changes only some time after the answer, so the test waits for the second
        // career's id instead of checking at once.
        await run.WaitUntil(() => CloudSaveHelper.GetCloudSaveMetadata()!.GameId == second);

        async Task Store()
        {
            run.Open<SettingsScreen>();
            await run.Press("cloud_saves_open");
            await run.Press("StoreButton");
        }

        // Picks one of two answers: isIt true finds the button with the class, false the one
        // without it. Single also requires that the dialog holds exactly one of the wanted sort.
        static Button FindAnswer(string look, bool isIt) =>
            DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.Classes.Contains(look) == isIt);
    }

    [AvaloniaFact]
    public async Task A_problem_report_keeps_the_players_name_and_keys_to_itself()
    {
        using ScreenRun run = await ScreenRun.Begin();
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        Directory.CreateDirectory(Path.GetDirectoryName(LogFile.Path)!);
        // Three lines, three things to hide: the home folder, which becomes ~, the user name in a
        // path outside it, and the query of an address with its key.
        await File.WriteAllTextAsync(
            LogFile.Path,
            $"No file {home}/one.dvx\nNo file '/media/{Environment.UserName}/two.dvx'\nDownloading at https://pictures.test/three.png?key=k3y\n",
            TestContext.Current.CancellationToken);

        string report = new ProblemReport(isInCareer: true).Text;

        Assert.Contains("No file ~/one.dvx\n", report);
        Assert.Contains("Downloading at https://pictures.test/three.png\n", report);
        // The slashes limit the check to a folder name, so a short user name that happens to be
        // part of another word does not fail it.
        Assert.DoesNotContain($"/{Environment.UserName}/", report);
        Assert.Contains("season 1, day 1", report);
    }
}
