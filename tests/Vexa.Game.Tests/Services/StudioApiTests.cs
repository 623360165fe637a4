/*
 * Calls StudioApi and StudioConnection against a small HTTP server run by the test, and checks
 * what reaches the wire and how answers are read. A test first creates a TestWorld, then gives the
 * server a delegate that supplies its answer, and points the shared StudioConnection at the server
 * before calling. What was sent is read back from the server's list of requests. The last test
 * connects to no address, so the program answers its own calls.
 */
using System.Web;

namespace Vexa.Game.Tests.Services;

public sealed class StudioApiTests
{
    private const string Session = "SECRET-SESSION";
    /// <summary>
    /// Holds the characters that a form or a path gives a meaning of their own: &amp; parts fields,
    /// # starts a fragment, % starts an escape, and + can stand for a space. A missed escape would
    /// therefore change the text or cut it short.
    /// </summary>
    private const string Typed = "Zoë & Co #1 + 50%/?x=é";

    [Fact]
    public async Task What_somebody_typed_arrives_as_he_typed_it()
    {
        using TestWorld world = new();
        using SmallServer server = new(() => (200, """{"id": "7", "gamerTag": "A1B2C3D", "teamName": "Hiboux d'été"}"""));
        StudioConnection.Instance.Connect(server.Address, SmallServer.Patience);

        StudioUser? user = await StudioApi.Login(Session, Typed);
        await StudioApi.GetFriendProfileAccount(Session, Typed);

        Assert.Equal("Hiboux d'été", user?.TeamName);
        // Requests are kept in the order of the calls, so index 0 is the login and index 1 the
        // profile.
        var (posted, header, form) = server.Requests[0];
        Assert.Equal(("POST /qhr21/api/users/login", null), (posted, header));
        Assert.StartsWith($"sessionId={Session}&", form, StringComparison.Ordinal);
        // ParseQueryString turns a bare + into a space, so this holds only if the typed plus was
        // escaped in the form.
        Assert.Equal(Typed, HttpUtility.ParseQueryString(form)["gamerTag"]);
        var (asked, session, _) = server.Requests[1];
        Assert.Equal(Session, session);
        // In a path the plus stays literal. UnescapeDataString does not turn + into a space, so
        // the next check also proves that spaces were not sent as plus signs.
        Assert.Contains("+", asked, StringComparison.Ordinal);
        Assert.Equal("GET /qhr21/api/users/profile/" + Typed, Uri.UnescapeDataString(asked));
    }

    [Theory]
    [InlineData(500, "{}", StudioApiException.Kind.Refused)]
    [InlineData(200, """{"error": "Closed for today."}""", StudioApiException.Kind.Refused)]
    [InlineData(200, "<html>", StudioApiException.Kind.Unreadable)]
    [InlineData(200, """{"gamerTag": [1]}""", StudioApiException.Kind.Unreadable)]
    [InlineData(0, "", StudioApiException.Kind.NoAnswer)]
    public async Task Failures_are_told_apart_and_log_nothing_private(int status, string body, StudioApiException.Kind reason)
    {
        using TestWorld world = new();
        using SmallServer server = new(() => status == 0 ? null : (status, body));
        // Status 0 makes the server's delegate return null, and the short patience keeps the wait
        // for an answer to 0.3 seconds.
        StudioConnection.Instance.Connect(server.Address, status == 0 ? TimeSpan.FromSeconds(0.3) : SmallServer.Patience);

        // The session goes in twice, in the address and as an argument, so the text of the
        // exception is checked against both ways it could get there.
        StudioApiException failure = await Assert.ThrowsAsync<StudioApiException>(() => StudioConnection.Instance.Get<StudioUser>("users?sessionId=" + Session, Session));

        Assert.Equal(reason, failure.Reason);
        string logged = failure.ToString();
        Assert.DoesNotContain(Session, logged, StringComparison.Ordinal);
        Assert.DoesNotContain(server.Address.Authority, logged, StringComparison.Ordinal);
    }

    [Fact]
    public async Task A_refusal_of_the_game_and_an_empty_answer_are_no_failures()
    {
        using TestWorld world = new();
        string body = """{"error": "", "success": true}""";
        using SmallServer server = new(() => (200, body));
        StudioConnection.Instance.Connect(server.Address, SmallServer.Patience);

        Assert.True((await StudioConnection.Instance.Get<MpApiResponse>("guild", null))!.IsError);
        // The delegate captures this variable, so the same server now answers with a JSON null,
        // which must become a null user and not an exception.
        body = "null";
        Assert.Null(await StudioApi.GetUserAccount(Session));
    }

    [Fact]
    public async Task Without_an_address_the_program_answers_itself_but_pretends_nothing()
    {
        using TestWorld world = new();
        await BackendAccount.Instance.Login();
        string? session = BackendAccount.Instance.GetSessionId();

        Assert.Equal(BackendAccount.Instance.GetGamerTag(), (await StudioApi.GetUserAccount(session))?.GamerTag);
        // A session other than the one just logged in is answered with an error in the response;
        // nothing is thrown.
        Assert.True((await StudioConnection.Instance.Get<MpApiResponse>("users/me", "somebody else"))!.IsError);
        Assert.True((await StudioConnection.Instance.Post<MpApiResponse>("game/play/ranked/played", new() { ["sessionId"] = session }))!.IsError);
    }
}
