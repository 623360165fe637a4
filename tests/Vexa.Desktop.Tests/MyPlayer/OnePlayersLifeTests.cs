using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Hub;
using Vexa.Desktop.Tests.Start;

namespace Vexa.Desktop.Tests.MyPlayer;

public sealed class OnePlayersLifeTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static MyFranchisePlayer Player => MyPlayerEngine.GetInstance().GetPlayer()!;

    private static BasketballPlayer Rookie => MyPlayerEngine.GetInstance().GetPlayerFromSeason(Season)!;

    [AvaloniaFact]
    public async Task From_the_photo_booth_over_college_and_draft_to_the_first_match_and_back_from_a_coachs_career()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsMyFranchisePlayerMode = true });
        await HubRun.Open(run);
        MyFranchisePlayerCreateScreen booth = await run.WaitFor<MyFranchisePlayerCreateScreen>();
        booth.FindControl<TextBox>("NameField")!.Text = " Jo Ibarra ";
        await run.Press("CreateButton");
        await run.WaitUntil(() => FirstAnswer(booth) is not null);
        await run.Click(FirstAnswer(booth)!);
        // The program was closed in the middle of the interview.
        await HubRun.Open(run);
        booth = await run.WaitFor<MyFranchisePlayerCreateScreen>();
        while (ScreenManager.Instance.CurrentScreen == booth)
        {
            // A click that follows another one too soon answers nothing.
            await run.WaitUntil(() => FirstAnswer(booth) is not null);
            await run.Click(FirstAnswer(booth)!);
        }

        await LiveThroughDraft(run);
        Assert.Equal(("Jo Ibarra", 1, 6, 450), (Rookie.Name, Rookie.DraftRound, Player.ShootingRating, Player.FranchisePoints));
        Assert.Equal(DataContainer.Instance.GetPlayerTeamId(), Season.GetPlayerTeamById(Rookie.Id)?.Id);
        Assert.Contains(Career.Inbox.GetListAllMessages(), letter => letter.Sender == CoachedTeam.Find()!.CoachName);

        await HubRun.PlayMatch(run);
        await run.WaitFor<NextGameScreen>();
        (string id, int points, string city) = (Player.PlayerId, Player.FranchisePoints, CoachedTeam.Find()!.City);
        Assert.True(points > 450);

        // Nobody has shown him a club yet.
        await CareerRun.FoundAnother<WelcomeToTeamScreen>(run);
        await run.PressEnter();
        await run.WaitUntil(() => TutorialView.Instance.IsVisible);
        Assert.Null(MyPlayerEngine.GetInstance().GetPlayer());
        await CareerRun.Continue(run, city);
        Assert.Equal((id, points), (Player.PlayerId, Player.FranchisePoints));
    }

    [AvaloniaFact]
    public async Task After_the_last_day_of_a_career_comes_the_first_of_the_childs()
    {
        using ScreenRun run = await ScreenRun.Begin();
        string parent = FinishLastSeason();
        Face looks = Casting.GetFace(Avatar.Of(Rookie));
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.Rest();
        if (ScreenManager.Instance.CurrentScreen is EndSeasonScreen)
        {
            await run.Press("NextSeasonButton");
        }

        await run.WaitFor<MyPlayerEndScreen>();
        await run.Press("ChildButton");
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Last());
        await LiveThroughDraft(run);

        Assert.NotEqual(parent, Player.PlayerId);
        Assert.Equal(("Jo Ibarra Jr.", 19, true), (Rookie.Name, Rookie.Age, Player.HasPlayedCollegeIntro));
        Assert.Null(Season.GetPlayerById(parent));
        Face child = Casting.GetFace(Avatar.Of(Rookie));
        Assert.Equal((looks.Skin, looks.Nose, looks.Eyes), (child.Skin, child.Nose, child.Eyes));
    }

    [AvaloniaFact]
    public async Task Who_retires_may_coach_his_club_and_is_welcome_there()
    {
        using ScreenRun run = await ScreenRun.Begin();
        string retired = FinishLastSeason();
        Face face = Casting.GetFace(Avatar.Of(Rookie));
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.WaitFor<MyPlayerEndScreen>();
        run.PressKey(Key.Escape);
        await run.WaitFor<EndSeasonScreen>();
        await run.Press("RetireButton");
        await run.WaitFor<MyPlayerEndScreen>();
        // The side bar leads there, too, with nothing below.
        ScreenManager.Instance.SwitchTo<MyPlayerEndScreen>();
        await run.Press("ManagerButton");
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Last());
        await run.WaitFor<WelcomeToTeamScreen>();

        Assert.Equal(("Jo Ibarra", true), (CoachedTeam.Find()!.CoachName, Career.Mode.LeadsClub));
        Face later = Casting.GetFace(Person.CoachOf(CoachedTeam.Find()!));
        Assert.Equal((face.Skin, face.Head, face.Nose, face.Eyes), (later.Skin, later.Head, later.Nose, later.Eyes));
        Assert.Null(Season.GetPlayerById(retired));
    }

    [AvaloniaFact]
    public async Task Who_wants_to_leave_after_a_season_begins_the_next_one_elsewhere()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleFranchisePlayer.Begin();
        FinishSeason();
        BasketballTeam former = CoachedTeam.Find()!;
        former.AddSkillPoints(500);
        int skillPoints = former.SkillPoints;
        ScreenManager.Instance.SwitchTo<EndSeasonScreen>();
        await run.WaitFor<VictoryScreen>();
        ScreenManager.Instance.GoBack(true);
        await run.WaitFor<EndSeasonScreen>();
        await run.Press("NextSeasonButton");
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Where(button => button.Classes.Contains("menu-item")).ElementAt(1));
        await run.WaitUntil(() => DialogLayer.Instance.Top?.GetVisualDescendants().OfType<StandingsTable>().Any() == true);
        StandingsTable clubs = DialogLayer.Instance.Top!.GetVisualDescendants().OfType<StandingsTable>().Single();
        StandingsRow wish = clubs.Rows!.OfType<StandingsRow>().First();
        clubs.RaiseEvent(new RowOpenedEventArgs(RowList.RowOpenedEvent, wish));
        await run.WaitFor<NextGameScreen>();
        await run.Rest();

        BasketballTeam club = CoachedTeam.Find()!;
        Assert.Equal((wish.TeamId, true, false), (club.Id, club.HasPlayer(Rookie), former.HasPlayer(Rookie)));
        Assert.Equal((true, true, 2), (Player.HasToNegotiateContract, club.SkillPoints >= skillPoints, Rookie.CurrentContract?.Duration));
        Assert.Contains(Career.Inbox.GetListAllMessages(), letter => letter.Sender == club.CoachName);
    }

    /// <summary>Answers who has played it.</summary>
    private static string FinishLastSeason()
    {
        SampleFranchisePlayer.GrowOld();
        FinishSeason();
        return Player.PlayerId;
    }

    /// <summary>As a champion.</summary>
    private static void FinishSeason()
    {
        Playoffs.Start(Season);
        BasketballTeam own = CoachedTeam.Find()!;
        string other = Season.ListTeams.First(team => team != own).Id;
        Season.ListPlayoffsTeamIds[0] = own.Id;
        Season.ListPlayoffsFinaleTeamIds.AddRange([own.Id, other]);
        Season.GetTeamStatsById(own.Id)!.PlayoffsWins = 4;
        Playoffs.Finish(Season);
    }

    private static Button? FirstAnswer(AbstractScreen booth) =>
        booth.FindControl<Panel>("CollegeButtons") is { IsEffectivelyVisible: true } answers ? answers.Children.OfType<Button>().FirstOrDefault() : null;

    private static async Task LiveThroughDraft(ScreenRun run)
    {
        await run.WaitFor<MyPlayerCollegeCupScreen>();
        while (ScreenManager.Instance.CurrentScreen is not NextGameScreen)
        {
            if (ScreenManager.Instance.CurrentScreen is GameScoreScreen)
            {
                await run.Press("ContinueButton");
            }
            else
            {
                await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen!.FindControl<Button>("NextButton") is { IsEffectivelyVisible: true });
                await run.Press("NextButton");
            }
        }
    }
}
