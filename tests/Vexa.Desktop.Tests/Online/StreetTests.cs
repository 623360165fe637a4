/*
 * Plays ranked and friendly matches through the dashboard, opponent and result screens, and checks
 * what they cost and what they leave behind. Most tests start from SampleStreet.MoveIn, while the
 * first logs in and comes from the hub to show that the stored career stays untouched. User and
 * Diary are read anew at each use, because the account and the diary change while the screens
 * work.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Hub;

namespace Vexa.Desktop.Tests.Online;

/// <summary>The way from the career to a match against another coach, and back.</summary>
public sealed class StreetTests
{
    private static StudioUser User => StudioCache.GetInstance().GetUserAccount()!;

    private static OnlineDiary Diary => OnlineDiary.Open();

    [AvaloniaFact]
    public async Task A_first_match_is_three_clicks_away_and_leaves_the_career_as_it_was()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // The login runs on a worker and is awaited before the hub opens, so the way online starts
        // with an account.
        await Task.Run(BackendAccount.Instance.Login);
        await HubRun.Open(run);
        Dictionary<string, string> before = await ReadCareer();
        Assert.NotEmpty(before);

        await run.Click(FindButton(run.Window, "OnlineItem"));
        await run.WaitFor<MpDashboardScreen>();
        await run.WaitUntil(() => User.HasTeam);
        await run.Press("RankedButton");
        await run.WaitFor<MpOpponentScreen>();
        await run.Press("PlayButton");
        MpResultScreen result = await run.WaitFor<MpResultScreen>();

        Assert.Equal(1, User.Wins + User.Loses);
        // One match costs one energy of the 10 that a coach has before he plays.
        Assert.Equal(9, User.Energy);
        Acquaintance opponent = Assert.Single(Diary.Acquaintances).Value;
        Assert.Equal(1, opponent.Wins + opponent.Losses);
        // The diary counts from the user's side: a win of his is a win in the opponent's entry
        // too, not a loss.
        Assert.Equal(User.Wins, opponent.Wins);
        Assert.Equal(before, await ReadCareer());

        await run.Press("ScoreButton");
        ScreenManager.Instance.GoBack(true);
        // Going back from the score must show the very same result screen, not a new one.
        Assert.Same(result, ScreenManager.Instance.CurrentScreen);
        await run.Press("NextButton");
        await run.WaitFor<MpOpponentScreen>();
        ScreenManager.Instance.CurrentScreen!.OnBackPressed();
        Assert.IsType<MpDashboardScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task The_club_of_another_career_is_shown_around_before_it_plays()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        string own = Diary.LineupCareer;
        // The lineup is booked under a foreign career, and opening the dashboard alone has to
        // bring the own one back.
        Diary.BookLineup("another career", 9, 0);
        run.Open<MpDashboardScreen>();
        await run.WaitUntil(() => Diary.LineupCareer == own);
    }

    [AvaloniaFact]
    public async Task A_window_left_open_over_midnight_has_the_new_days_games_and_plays_can_be_changed_before_them()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        run.Open<MpDashboardScreen>();
        await run.Rest();
        // The zero is written after the page has come to rest, so the page holds a spent day when
        // the button is pressed. It must lead to an opponent all the same.
        User.Energy = 0;
        await run.Press("RankedButton");
        await run.WaitFor<MpOpponentScreen>();

        BasketballTeam team = CoachedTeam.Find()!;
        int before = team.MainDefenseStrategy;
        await run.Press("DefenseButton");
        // A play that is not the default is sure to differ from the one in use only while the team
        // still has its default, which the next assertion checks.
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Vexa.Desktop.Screens.Match.ChalkPlay>().First(play => !play.IsDefault));
        Assert.NotEqual(before, team.MainDefenseStrategy);
        await run.PressEnter();
        await run.WaitFor<MpResultScreen>();
    }

    [AvaloniaFact]
    public async Task Whoever_leaves_before_the_game_meets_the_same_opponent_again()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        string?[] met = new string?[2];
        for (int i = 0; i < met.Length; i++)
        {
            run.Open<MpDashboardScreen>();
            // Enter alone has to lead on from the freshly opened dashboard, without a button being
            // named.
            await run.PressEnter();
            MpOpponentScreen page = await run.WaitFor<MpOpponentScreen>();
            met[i] = page.GetVisualDescendants().OfType<TextBlock>().Single(text => text.Name == "OtherName").Text;
        }

        Assert.Equal(met[0], met[1]);
        // Two visits to the opponent without a game leave all 10 energy.
        Assert.Equal(10, User.Energy);
    }

    [AvaloniaFact]
    public async Task Too_many_centers_and_an_empty_day_are_told_before_anybody_is_asked()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        run.Open<MpDashboardScreen>();
        BasketballTeam team = BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        // The positions are copied before everybody becomes a center. They are put back by index
        // below, so the order of ListPlayers must not change in between.
        int[] positions = [.. team.ListPlayers.Select(player => player.Position)];
        team.ListPlayers.ForEach(player => player.Position = BasketballPlayer.PositionCenter);
        await run.Press("RankedButton");
        // The check follows the press directly: a lineup of centers must not lead away from the
        // dashboard.
        Assert.IsType<MpDashboardScreen>(ScreenManager.Instance.CurrentScreen);

        for (int i = 0; i < positions.Length; i++)
        {
            team.ListPlayers[i].Position = positions[i];
        }

        await Task.Run(async () =>
        {
            string? session = BackendAccount.Instance.GetSessionId();
            // The loop ends when no game is found, when the account comes back null, or when its
            // energy has reached 0. Each round plays and reports one game past the screens, so the
            // open dashboard takes no part in it.
            while (await RankedGame.Find(session) is { } game && await Play(game, team) is { Energy: > 0 })
            {
            }
        });
        // The dashboard is opened again after the games, and the wait makes sure that the cached
        // account knows of the empty day before the button is pressed.
        run.Open<MpDashboardScreen>();
        await run.WaitUntil(() => User.Energy == 0);
        await run.Press("RankedButton");
        Assert.IsType<MpDashboardScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_friendly_costs_nothing_and_is_remembered()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        StudioUser friend = StudioCache.GetInstance().GetNeighbours().First(coach => coach.GamerTag != User.GamerTag);
        run.Open<MpDashboardScreen>();
        int energy = User.Energy;

        // As whoever picks somebody elsewhere hands him back.
        ScreenManager.Instance.LoadScreen<SampleScreen>(true);
        // The arguments reach the dashboard that lies below the sample screen. The tag is handed
        // over in lower case, yet the history must hold it as the friend writes it, so case may
        // not matter in the search.
        ScreenManager.Instance.GoBack(true, new MpFriendsArgs(friend.GamerTag!.ToLowerInvariant()));
        await run.WaitFor<MpOpponentScreen>();
        await run.Press("PlayButton");
        await run.WaitFor<MpResultScreen>();
        Assert.Equal(energy, User.Energy);
        Assert.Equal(friend.GamerTag, Assert.Single(StudioCache.GetInstance().GetFriendsHistory()).GamerTag);

        await run.Press("AgainButton");
        MpOpponentScreen again = await run.WaitFor<MpOpponentScreen>();
        // The second meeting shows exactly one hung jersey among the pictures; none or two would
        // fail.
        Assert.Single(again.GetVisualDescendants().OfType<PictureView>(), view => view.Source is HungJerseyPicture);
    }

    /// <summary>
    /// Plays a ranked game without any screen: the opponent's team is read from the game's JSON,
    /// the result is reported, and the account is then asked from StudioApi rather than the cache.
    /// Its energy decides whether the caller goes on.
    /// </summary>
    private static async Task<StudioUser?> Play(OnlineGame game, BasketballTeam team)
    {
        string? session = BackendAccount.Instance.GetSessionId();
        await game.Report(session, await OnlineMatch.Play(team, JsonConverter.FromJson<BasketballTeam>(game.Opponent.TeamAsJson!)!));
        return await StudioApi.GetUserAccount(session);
    }

    /// <summary>Everything that is stored with the career, and the season as it is in memory. Challenges count online matches.</summary>
    private static async Task<Dictionary<string, string>> ReadCareer()
    {
        // The season is saved and the waiting writes are carried out before the files are read,
        // otherwise the hashes could show an older state. The result maps relative paths to
        // hashes, so comparing two of them finds a changed file as well as one added or removed.
        await BasketballDataContainer.Instance.SaveSeasonAsync(true);
        SaveManager.WriteWaiting();
        string folder = SaveManager.DetermineSavePath(((DataSaver)DataContainer.Instance.DataSaver).GetFolderName(true));
        return Directory.GetFiles(folder, "*", SearchOption.AllDirectories)
            .Where(file => !file.Contains(ChallengesEngine.PrefsChallenges, StringComparison.Ordinal))
            .ToDictionary(file => Path.GetRelativePath(folder, file), file => Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(File.ReadAllBytes(file))));
    }

    private static Button FindButton(Control place, string name) => place.GetVisualDescendants().OfType<Button>().Single(button => button.Name == name);
}
