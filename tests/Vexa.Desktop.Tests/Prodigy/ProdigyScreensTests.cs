/*
 * Follows a prodigy from creation to the club and an all-star from the machine to the roster, and
 * checks the stories' places and the layout of names beside a frame. The screen tests set the
 * engine's character directly to skip whole seasons, then navigate to the home page again so that
 * it notices. The layout tests call MarkNames without a screen.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Prodigy;

public sealed class ProdigyScreensTests
{
    private static ProdigyEngine Engine => ProdigyEngine.GetInstance();

    [AvaloniaFact]
    public async Task Somebody_is_measured_grows_up_and_comes_to_the_club()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen creation = run.Open<ProdigyCreateScreen>(args: null);
        // The spaces around the name are typed on purpose: the character must be called "Nia".
        Find<TextBox>(creation, "FirstNameField").Text = " Nia ";
        Find<TextBox>(creation, "LastNameField").Text = "Holt";
        Find<PositionCourt>(creation, "PositionStep").Position = 3;
        await run.Press("MeasureButton");
        await run.Press("ImproveButton");
        await run.Press("SkillButton");
        await run.Press("StartButton");

        ProdigyMainScreen home = await run.WaitFor<ProdigyMainScreen>();
        ProdigyCharacter prodigy = Engine.GetCharacter()!;
        Assert.Equal(("Nia", "Holt", 3, 2), (prodigy.FirstName, prodigy.Name, prodigy.Position, prodigy.Skill1));

        // Her last game of high school is over: three universities wait.
        prodigy.GamesPlayedThisSeason = Engine.ProdigyMetadata.DaysInSeason;
        home.OnNavigateTo(null, true);
        run.Settle();
        await run.Click(Answers()[0]);
        Assert.Equal(1, prodigy.Level);

        (prodigy.Level, prodigy.GamesPlayedThisSeason) = (3, Engine.ProdigyMetadata.DaysInSeason);
        home.OnNavigateTo(null, true);
        await run.Press("EndButton");
        run.Settle();
        await run.Click(Answers()[^1]);
        await run.WaitFor<PlayerArrivalScreen>();
        Assert.Equal("Holt", CoachedTeam.Find()!.ListPlayers.Single(player => player.IsProdigy).Name);
    }

    [AvaloniaFact]
    public async Task The_machine_makes_an_all_star_who_joins_when_the_tube_is_opened()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsWomenLeague = true });
        AbstractScreen machine = run.Open<ProdigyAllStarMakerScreen>();
        int players = CoachedTeam.Find()!.ListPlayers.Count;
        Find<TextBox>(machine, "NameField").Text = "Opal Reyes";
        Find<TextBox>(machine, "AgeField").Text = "40";
        await run.Press("MakeButton");
        // Making him does not sign him yet, so the roster keeps its size until the tube is opened.
        Assert.Equal(players, CoachedTeam.Find()!.ListPlayers.Count);

        // The game may end before he is signed.
        DataContainer.Instance.RestartGame();
        run.Open<ProdigyAllStarMakerScreen>();
        run.PressKey(Key.Enter);

        BasketballPlayer made = CoachedTeam.Find()!.ListPlayers.Single(player => player.Name == "Opal Reyes");
        // The typed age of 40 comes out as 32, and the women's league makes the player female.
        Assert.Equal((32, true, 5, 0.0), (made.Age, made.IsFemale(), made.CurrentContract!.RemainingDuration, made.PlayedGames));
    }

    [Fact]
    public void Every_story_has_a_drawn_place()
    {
        Assert.All(GameAssets.Get<ProdigyMetadata>().ListEventsMetadata.SelectMany(catalogue => catalogue.ListEvents), story => Assert.True(SceneArt.Has(story.Place), story.Id));
    }

    [Theory]
    [InlineData(1, 1, 1, 2)]
    [InlineData(25, 25, 25, 25)]
    [InlineData(100, 100, 100, 100)]
    [InlineData(100, 50, 49, 1)]
    public void Names_beside_the_frame_never_touch_each_other_or_a_limit(params int[] levels)
    {
        // These are the heights of levels 100, 75, 50 and 25 by the formula below: 840 - 7.7 * 75
        // = 262.5.
        double[] limits = [70, 262.5, 455, 647.5];

        // Levels go in from high to low, so the places rise. For 100, 50, 49 and 1 they are 70,
        // 455, 462.7 and 832.3; the middle two lie 7.7 apart and must be spread to at least 56.
        double[] places = MarkNames.SpreadOut([.. levels.OrderDescending().Select(level => 840 - 7.7 * level)], 900, 56, limits);

        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First >= 56));
        Assert.All(places, place => Assert.InRange(place, 23, 877));
        // A name reaches 23 to either side of its place, and a limit takes up the 18 above its
        // line. At 262.5 a name must end by 244.5 or begin at 262.5 or below it.
        Assert.All(places, place => Assert.All(limits, limit => Assert.True(place + 23 <= limit - 18 || place - 23 >= limit)));
    }

    /// <summary>
    /// Two names 56 apart do not fit into a height of 40, so the places come back as they were
    /// given.
    /// </summary>
    [Fact]
    public void A_window_that_is_still_opening_has_no_room_for_names() => Assert.Equal([10, 20], MarkNames.SpreadOut([10, 20], 40, 56, []));

    private static List<Button> Answers() => [.. DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Where(button => button.Classes.Contains("answer"))];

    private static T Find<T>(AbstractScreen screen, string name) where T : Control => screen.GetVisualDescendants().OfType<T>().Single(part => part.Name == name);
}
