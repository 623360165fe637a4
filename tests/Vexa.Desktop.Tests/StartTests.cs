/*
 * Covers the start and the end of the program: which screen a GameScene leads to for a new, sound,
 * damaged or unwritable career, and how the window closes and remembers its place. The tests
 * prepare the stored data or the disk first, then call Start and look at the current screen.
 * Several depend on LoadingScene.BackUpCareer being called while the career is still whole, since
 * the copy is what the later steps restore, compare or expect to be missing.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

public sealed class StartTests
{
    private static DataContainer Container => DataContainer.Instance;

    [AvaloniaFact]
    public async Task The_first_start_founds_a_team_in_a_slot_of_its_own()
    {
        using ScreenRun run = ScreenRun.BeginWithoutCareer();

        await new GameScene().Start();

        Assert.IsType<CreateTeamScreen>(ScreenManager.Instance.CurrentScreen);
        // The slot being written to and the one that the next start would open have to be the
        // same.
        Assert.Equal(Container.GetLastGameSaveId(), Container.DataSaver.GetCurrentGameId());
    }

    [AvaloniaFact]
    public async Task A_career_goes_on_where_it_was_and_only_a_sound_one_is_copied()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Container.RestartGame();
        string copy = SaveManager.DetermineSavePath(((DataSaver)Container.DataSaver).GetBackupDestinationPath());

        LoadingScene.BackUpCareer();
        await new GameScene().Start();
        await run.WaitFor<NextGameScreen>();
        await run.Rest();
        Assert.NotEmpty(Directory.GetFiles(copy));

        // The copy is removed first, so that a folder found later could only come from a new
        // backup of the damaged career.
        Directory.Delete(copy, true);
        // The player now points to a team that this league does not have, so the parts no longer
        // fit together and no copy may be made.
        Container.SavePlayer(new PlayerProfile { TeamId = "in another league" });
        Container.RestartGame();
        LoadingScene.BackUpCareer();
        Assert.False(Directory.Exists(copy));

        // The second kind of damage: the season itself is missing.
        Container.DataSaver.Delete(DataContainer.PrefsSeason, true);
        Container.RestartGame();
        LoadingScene.BackUpCareer();
        Assert.False(Directory.Exists(copy));
    }

    [AvaloniaFact]
    public async Task A_first_career_begins_with_a_welcome_and_the_tour()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // A count of 1 makes this the player's first career, which brings the welcome page before
        // the hub. The tour must wait until the hub is shown.
        Container.GetGlobalPlayerProfile().SavesCreated = 1;

        await new GameScene().Start();
        await run.WaitFor<WelcomeToTeamScreen>();
        Assert.False(TutorialView.Instance.IsVisible);

        run.PressKey(Key.Enter);
        await run.WaitFor<NextGameScreen>();
        await run.WaitUntil(() => TutorialView.Instance.IsVisible);
        Assert.True(BackendAccount.Instance.IsLoggedIn);
    }

    [AvaloniaFact]
    public async Task A_start_that_fails_says_why_and_offers_a_way_on()
    {
        using ScreenRun run = ScreenRun.BeginWithoutCareer();

        await new BrokenScene().Start();

        StartFailedScreen failure = Assert.IsType<StartFailedScreen>(ScreenManager.Instance.CurrentScreen);
        Assert.Equal(BrokenScene.Reason, failure.FindControl<SelectableTextBlock>("Reason")!.Text);
        // Enter tries the start again. This succeeds only with the same scene object, because
        // BrokenScene remembers in its own field that it has failed.
        run.PressKey(Key.Enter);
        await run.WaitFor<SampleScreen>();
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_career_that_lost_its_coach_comes_back_from_its_copy_and_is_never_founded_over(bool isAnotherLeaguesThere)
    {
        using ScreenRun run = await ScreenRun.Begin();
        LoadingScene.BackUpCareer();
        // Damages only the player, after the copy was made: he either belongs to an unknown team
        // or is gone altogether.
        Container.DataSaver.Save(DataContainer.PrefsPlayer, isAnotherLeaguesThere ? new PlayerProfile { TeamId = "in another league" } : null, true);
        Container.RestartGame();

        await new GameScene().Start();
        // The start must stop here. Going to CreateTeamScreen instead would found a new team over
        // a career that can still be restored.
        Assert.IsType<StartFailedScreen>(ScreenManager.Instance.CurrentScreen);

        await run.Press("BackupButton");
        await run.WaitUntil(() => DialogLayer.Instance.Top is ConfirmPopup);
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.Classes.Contains("danger")));
        await run.WaitFor<NextGameScreen>();
        Assert.True(Container.IsWhole());
    }

    /// <summary>Nothing but the disk is wrong: the career's copy is older than the career.</summary>
    [AvaloniaFact]
    public async Task A_full_disk_neither_closes_the_hub_nor_offers_an_older_day()
    {
        using ScreenRun run = await ScreenRun.Begin();
        LoadingScene.BackUpCareer();
        DataSaver saver = (DataSaver)Container.DataSaver;
        // Where a step would be decided, nothing can be written.
        string blocked = SaveManager.DetermineSavePath(saver.GetFolderName(true)).TrimEnd('/') + ".journal.tmp";
        // A folder that bears the name of the journal's temporary file keeps that file from being
        // written, so a step fails while reading still works.
        Directory.CreateDirectory(blocked);

        await new GameScene().Start();
        await run.WaitFor<NextGameScreen>();
        // The hub opens, but the daily challenges could not be stored, so their mark must still be
        // 0 and not run ahead of the disk.
        Assert.Equal(0, Container.GetPlayer()!.LastDailyChallengesGen);

        SaveFileException failure = Assert.Throws<SaveFileException>(() => CareerStep.Do(Container.SavePlayer));
        run.Open<StartFailedScreen>(new StartFailedArgs(new GameScene(), failure));
        // A failed write says nothing against the career itself, so the older copy must not be
        // offered.
        Assert.False(ScreenManager.Instance.CurrentScreen!.FindControl<Button>("BackupButton")!.IsVisible);
        // Cleared away at the end, so that the blocked path does not hinder saving while the run
        // closes.
        Directory.Delete(blocked);
    }

    [AvaloniaFact]
    public async Task A_start_that_finds_a_damaged_career_offers_the_others()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SaveManager.Flush();
        string sound = Container.GetLastGameSaveId()!;
        Container.AddNewSave();
        // The new slot gets a player whose team does not exist. It is also the last one used, so
        // the start meets the damaged career first.
        Container.SavePlayer(new PlayerProfile { TeamId = "gone" });

        await new GameScene().Start();
        await run.Press("OtherCareerButton");
        LoadGamesScreen list = await run.WaitFor<LoadGamesScreen>();
        // The sound career is looked up by its id and handed to the list's own handler, without a
        // click on its row.
        list.OnSaveClick(Container.GetListGameSaves()!.Find(save => save.GameId == sound)!);

        await run.WaitFor<NextGameScreen>();
        Assert.Equal(sound, Container.GetLastGameSaveId());
    }

    [AvaloniaFact]
    public async Task The_window_stays_open_while_something_can_not_be_saved()
    {
        using ScreenRun run = ScreenRun.BeginWithoutCareer();
        ScreenManager.Instance.LoadScreen<SampleScreen>(true);
        string folder = SaveManager.DetermineSavePath("blocked").TrimEnd('/');
        SaveManager.Init();
        // A file stands where the save folder should be, so the folder cannot be made and the
        // value stays unsaved.
        await File.WriteAllTextAsync(folder, "", TestContext.Current.CancellationToken);
        SaveManager.Save("progress", "KEY", "blocked");

        // Closing twice must leave one question on the layer, not two, and the window open behind
        // it.
        run.Window.Close();
        run.Window.Close();
        run.Settle();
        Assert.Single(DialogLayer.Instance.Children);
        Assert.True(run.Window.IsVisible);

        // With the file gone the waiting value can be written, and the next attempt closes the
        // window.
        File.Delete(folder);
        run.Window.Close();
        Assert.False(run.Window.IsVisible);
    }

    /// <summary>A place on a screen that was unplugged since is no place.</summary>
    [AvaloniaTheory]
    [InlineData(40, true)]
    [InlineData(9000, false)]
    public void The_window_opens_where_the_player_left_it(int left, bool isThere)
    {
        using ScreenRun run = ScreenRun.BeginWithoutCareer();
        // At 40 the window lies on the screen and its place is restored; 9000 is beyond the screen
        // and stands for a monitor that is gone.
        run.Window.Position = new PixelPoint(left, 30);
        (run.Window.Width, run.Window.Height) = (1300, 760);
        run.Settle();
        run.Window.Close();

        Window next = new();
        WindowMemory.Restore(next);
        // True requires both the width and the position to come back. For 9000 it is enough that
        // one of them differs.
        Assert.Equal(isThere, next.Width == 1300 && next.Position == new PixelPoint(left, 30));
    }

    [AvaloniaFact]
    public void The_window_is_full_again_also_when_its_place_is_gone()
    {
        using ScreenRun run = ScreenRun.BeginWithoutCareer();
        run.Window.Position = new PixelPoint(9000, 30);
        // The place is kept while the window is still in its normal state, and maximizing comes
        // after it. The state must be restored even though the place at 9000 is refused.
        WindowMemory.Keep(run.Window);
        run.Window.WindowState = WindowState.Maximized;
        run.Window.Close();

        Window next = new() { Width = 1300, Height = 760 };
        WindowMemory.Restore(next);
        Assert.Equal(WindowState.Maximized, next.WindowState);
    }

    [AvaloniaFact]
    public async Task A_double_click_begins_one_career()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<MainMenuScreen>();
        TermsPopup terms = new();
        terms.Show();
        run.Settle();
        // The terms have to be accepted first, as the validation that follows depends on the box.
        terms.GetVisualDescendants().OfType<CheckBox>().Single().IsChecked = true;

        // The second call is made without awaiting the first, as with a quick double click. Both
        // must finish without an error, and the form must open.
        await Task.WhenAll(terms.OnValidateTermsClick(), terms.OnValidateTermsClick());

        await run.WaitFor<CreateTeamScreen>();
    }

    /// <summary>Fails the first time.</summary>
    private sealed class BrokenScene : StartScene
    {
        public const string Reason = "The disk has left the building.";

        /// <summary>
        /// Belongs to the object, so Prepare throws once for each scene and lets a retry with the
        /// same one through to SampleScreen.
        /// </summary>
        private bool hasFailed;

        protected override void Prepare()
        {
            if (!hasFailed)
            {
                hasFailed = true;
                throw new IOException(Reason);
            }
        }

        protected override Type GetFirstScreen() => typeof(SampleScreen);
    }
}
