/*
 * Tests what LiveOpsManager, StudioCache and StudioMessages show the coach: announcements, guest
 * players, solo battle passes and weekly messages, plus trigger conditions and the filling in of
 * names. Tests on remote content connect StudioConnection to a SmallServer first and only then
 * call Init or load. Asking for a message isn't a plain read, as it can also pay training points
 * to the coached team, so points are noted before the asking. A second GameWorld on the same
 * folder plays the next start of the game and sees only what WriteWaiting has brought to disk
 * before.
 */
using System.Globalization;
using Trigger = Vexa.Game.Services.InAppMessageTrigger;

namespace Vexa.Game.Tests.Services;

public sealed class LiveOpsTests
{
    /// <summary>
    /// A record of 2 wins and 1 loss brings the message and its 40 points. After the next start the
    /// same record still stands, so silence there can only mean that the showing was remembered.
    /// </summary>
    [Fact]
    public async Task A_message_comes_once_ever_and_its_points_with_it()
    {
        using TestWorld world = new();
        await BackendAccount.Instance.Login();
        BasketballSeason season = await SampleCareer.Found();
        BasketballTeam team = GetCoached(season);
        // Without a game played there is nothing to show, which proves that the record set next is
        // what brings the message.
        Assert.Null(Ask(season));
        (team.OverallWins, team.OverallLosses) = (2, 1);
        int points = team.TrainingPoints;

        LiveOpsIam? message = Ask(season);
        Assert.Equal("first_games", message?.Id);
        Assert.Equal(points + 40, team.TrainingPoints);
        // Saves may still be waiting in memory. Without this the next world could open the folder
        // before the points and the shown message are in it.
        SaveManager.WriteWaiting();

        using IDisposable nextStart = new GameWorld(world.Folder, 2).Enter();
        DataContainer.Instance.Open(GameType.Basketball);
        await BackendAccount.Instance.Login();
        BasketballSeason again = BasketballDataContainer.Instance.GetSeason()!;
        // Still 40 more and not 80: neither loading the career nor logging in again pays a second
        // time.
        Assert.Equal(points + 40, GetCoached(again).TrainingPoints);
        Assert.Null(Ask(again));
        SaveManager.WriteWaiting();
    }

    [Fact]
    public async Task What_the_studio_said_last_holds_while_it_is_silent()
    {
        using TestWorld world = new();
        (int, string)? answer = (200, """{"ListInAppMessages": [{"Id": "over", "EndDate": 1}, {"Id": "off", "IsEnabled": false}, {"Id": "news", "Title": "Hello"}]}""");
        using SmallServer server = new(() => answer);
        // The connection has to stand before Init, which fetches the content through it.
        StudioConnection.Instance.Connect(server.Address, SmallServer.Patience);
        await LiveOpsManager.GetInstance().Init("A&B");
        // The ampersand in the name must travel as %26, or the server would read the tag as "A"
        // and take "B" for another parameter.
        Assert.Contains("GET /qhr21/api/live/content?gamerTag=A%26B", server.Requests.Select(request => request.Line));
        SaveManager.WriteWaiting();

        using IDisposable nextStart = new GameWorld(world.Folder, 2).Enter();
        // The server's callback reads this captured variable at each request, so the same server
        // fails from here on.
        answer = (500, "");
        StudioConnection.Instance.Connect(server.Address, SmallServer.Patience);
        await LiveOpsManager.GetInstance().Init("A&B");
        // The entry "over" is past its end and "off" is disabled, so "news" is the one left to
        // show. As the server now answers 500, its title must come from what the first start
        // stored.
        Assert.Equal("Hello", Ask(SmallLeague.Found())?.Title);
        SaveManager.WriteWaiting();
    }

    [Fact]
    public async Task A_wrong_announcement_keeps_nothing_else_away()
    {
        using TestWorld world = new();
        // Around one good entry stand a null, two without a title and one whose first action gives
        // int.MaxValue points. That "ruin" also holds a harmless gift of 5, so a half accepted
        // message would show in the points.
        const string messages = """
            {"ListInAppMessages": [null, {"Id": "empty"}, {"Id": "blank", "Title": null, "Text": "?"},
            {"Id": "ruin", "Title": "A gift", "ListActions": [{"ButtonAction": 4, "ButtonActionTp": 2147483647}, {"ButtonAction": 4, "ButtonActionTp": 5}]},
            {"Id": "news", "Title": "Hello", "ListActions": [{"ButtonAction": 4, "ButtonActionTp": 5}]}]}
            """;
        // The same for guests: a null group, a group with a null list, a null player, a rating of
        // int.MaxValue and a position of "77".
        const string players = """
            [null, {"Name": "Nobody", "ListPlayers": null}, {"Name": "Guests", "ListPlayers": [null, {"EventId": "a", "Name": "Ann Bo", "Age": 25, "ShootingRating": 2147483647},
            {"EventId": "b", "Name": "Bo Ann", "Age": 25, "Position": "77"}]}]
            """;
        // Declared before the server because the callback needs the server it is handed to. It is
        // read only when a request comes, and SmallServer notes a request before it asks for the
        // answer, so the last entry is the one being answered.
        SmallServer? asked = null;
        using SmallServer server = asked = new(() => (200, asked!.Requests[^1].Line.Contains("eventPlayers", StringComparison.Ordinal) ? players : messages));
        StudioConnection.Instance.Connect(server.Address, SmallServer.Patience);
        await LiveOpsManager.GetInstance().Init("A&B");
        BasketballSeason season = SmallLeague.Found();
        int points = GetCoached(season).TrainingPoints;

        Assert.Equal("news", Ask(season)?.Id);
        // Exactly 5 more: "ruin" is dropped as a whole, its valid second action included.
        Assert.Equal(points + 5, GetCoached(season).TrainingPoints);
        // One group with one player is left of all entries, so empty groups vanish along with
        // unusable players.
        MpEventPlayer guest = Assert.Single(Assert.Single(LiveOpsManager.GetInstance().ListRemoteEventPlayers).ListPlayers);
        // Whatever position the studio sent, a signed player must end up on one of the five, 0 to
        // 4.
        Assert.InRange(((BasketballPlayer)EventPlayers.Sign(season, GetCoached(season), guest)).Position, 0, 4);
    }

    [Fact]
    public async Task A_pass_with_a_step_that_can_not_be_right_gives_way_to_the_last_one()
    {
        using TestWorld world = new();
        // Captured by the server's callback, so a new value here changes what the next load
        // receives.
        string answer = Write("Spring", 50);
        using SmallServer server = new(() => (200, answer));
        StudioConnection.Instance.Connect(server.Address, SmallServer.Patience);
        // This load has to succeed first, as it leaves the pass that the second one falls back on.
        Assert.Equal("Spring", (await StudioCache.GetInstance().LoadSoloBattlePasses(""))?.BattlePassTitle);

        answer = Write("Ruin", int.MaxValue);
        // The server still answers 200 with well-formed JSON. It is the step's int.MaxValue skill
        // points that make the new pass unacceptable, so the old title stays.
        Assert.Equal("Spring", (await StudioCache.GetInstance().LoadSoloBattlePasses(""))?.BattlePassTitle);

        // With two dollar signs only doubled braces are filled in, so the single ones stay as
        // JSON.
        static string Write(string title, int points) =>
            $$"""{"BattlePassTitle": "{{title}}", "ListBattlePasses": [{"ListSteps": [{"Id": 0, "Type": 8, "SkillPoints": {{points}}}]}]}""";
    }

    /// <summary>
    /// The days cover a turn of the year, a clock far behind and one far ahead. Sixty weeks are
    /// more than a year, so a list that starts again after 52 would fail.
    /// </summary>
    [Theory]
    [InlineData("2026-12-24")]
    [InlineData("1999-01-01")]
    [InlineData("2190-06-30")]
    public void Each_week_has_a_message_that_nobody_has_seen_whatever_the_clock_says(string day)
    {
        // Read as UTC, so that the time zone of the computer can't shift the first week.
        StoppedClock clock = new(DateTimeOffset.Parse(day, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal));
        using TestWorld world = new(clock: clock);
        // A set swallows repeated ids, so it reaches 60 only if each week's last message is a new
        // one.
        HashSet<string> seen = [];
        for (int week = 0; week < 60; week++, clock.Now += TimeSpan.FromDays(7))
        {
            seen.Add(GameAssets.Get<StudioMessages>().ListAll(LocalTitleData.ThisWeek).Last().Id);
        }

        Assert.Equal(60, seen.Count);
    }

    /// <summary>
    /// The team has 4 wins and 6 losses, 10 games in all, and the session lasts 60. Rows with
    /// exactly these values show that the limits themselves still count: at least 10 holds, at
    /// least 11 doesn't, at most 9 doesn't either.
    /// </summary>
    [Theory]
    [InlineData(Trigger.TriggerType.MinOverallGames, 10, true)]
    [InlineData(Trigger.TriggerType.MinOverallGames, 11, false)]
    [InlineData(Trigger.TriggerType.MaxOverallGames, 10, true)]
    [InlineData(Trigger.TriggerType.MaxOverallGames, 9, false)]
    [InlineData(Trigger.TriggerType.MinPlayedGamesInSession, 1, false)]
    [InlineData(Trigger.TriggerType.SessionLength, 60, true)]
    [InlineData(Trigger.TriggerType.SessionLength, 61, false)]
    [InlineData(Trigger.TriggerType.GameMode, 0, true)]
    [InlineData(Trigger.TriggerType.GameMode, 1, false)]
    [InlineData(Trigger.TriggerType.GameMode, 2, false)]
    [InlineData(Trigger.TriggerType.Platform, 1, false)]
    [InlineData(Trigger.TriggerType.SpecificScreen, 5, true)]
    public void Conditions(Trigger.TriggerType type, int value, bool holds)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = GetCoached(season);
        (team.OverallWins, team.OverallLosses) = (4, 6);
        // The value goes into each of these fields, so one row works for whichever field the type
        // reads.
        Trigger trigger = new() { Type = type, TriggerGames = value, TriggerSessionLength = value, TriggerGameMode = value, TriggerPlatform = value };

        Assert.Equal(holds, trigger.IsConditionRespected(season, team, sessionLength: 60));
    }

    /// <summary>
    /// The names themselves contain the placeholders CITY, COACH and TEAMC. Replacing one after
    /// another would fill in text that came from a name: COACH becomes "Coach TEAMC", and a later
    /// pass for TEAMC would spoil it.
    /// </summary>
    [Fact]
    public void Names_stay_as_they_were_typed()
    {
        using TestWorld world = new();
        BasketballTeam team = new("TEAM CITY", "COACHES", "#102030") { CoachName = "Ana TEAMC" };

        Assert.Equal("Coach TEAMC of TEAM CITY leads the TEAM CITY COACHES.", LiveOpsIam.TransformText("COACH of CITY leads TEAMC.", team));
    }

    /// <summary>
    /// Looked up by the stored team id at each call, so it works for the season of either world. A
    /// career must have been founded or loaded, or there is no team to find.
    /// </summary>
    private static BasketballTeam GetCoached(BasketballSeason season) => season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;

    /// <summary>
    /// May pay the points of the message it returns and remember it as shown, so a second call
    /// needn't give the same answer.
    /// </summary>
    private static LiveOpsIam? Ask(BasketballSeason season) => LiveOpsManager.GetInstance().GetIamToDisplay(season, GetCoached(season));
}
