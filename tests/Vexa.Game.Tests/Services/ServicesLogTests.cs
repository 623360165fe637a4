/*
 * Runs logins, a sign-up, a download and studio calls, many of them failing, and searches the log
 * for private values. The constructor puts a collecting sink into the static PlatformLog and turns
 * logging on, and Dispose puts the earlier state back, which the fields took before.
 */
using System.Collections.Concurrent;

namespace Vexa.Game.Tests.Services;

public sealed class ServicesLogTests : IDisposable
{
    private const string Email = "dana.whitlock@vexa.example";
    private const string Password = "Full-Court-Press-7";
    private const string Key = "K3Y-OF-A-FILE";

    /// <summary>
    /// Field initializers run before the constructor's body, so this is still the sink from before
    /// the test.
    /// </summary>
    private readonly Action<PlatformLog.Level, string> sink = PlatformLog.Sink;
    private readonly bool couldLog = Logger.CanLog;
    /// <summary>
    /// Concurrent, because tests on other threads write through the same static sink.
    /// </summary>
    private readonly ConcurrentQueue<string> lines = [];

    public ServicesLogTests()
    {
        // Other tests run beside this one: their lines go on to where they belong.
        PlatformLog.Sink = (level, line) =>
        {
            lines.Enqueue(line);
            sink(level, line);
        };
        Logger.CanLog = true;
    }

    public void Dispose()
    {
        PlatformLog.Sink = sink;
        Logger.CanLog = couldLog;
    }

    [Fact]
    public async Task No_line_holds_a_session_a_password_or_a_private_address()
    {
        // A seed of its own: the tests beside this one log ids, too.
        using TestWorld world = new(seed: 20_261);
        using SmallServer server = new(() => (500, "{}"));
        BackendAccount account = BackendAccount.Instance;
        await account.Login();
        string session = account.GetSessionId()!;
        string customId = account.GetProfile()!.CustomId;
        await account.SignUpWithEmail(Email, Password);
        // A wrong password and then an unknown address: failures are where a message would most
        // easily quote its input.
        await account.LoginWithEmail(Email, Password + "?");
        await account.LoginWithEmail("x" + Email, Password);
        await account.DownloadRemoteCloudSave("missing");

        StudioConnection.Instance.Connect(server.Address, SmallServer.Patience);
        // The server answers 500, so the call throws, with the address and the session both in its
        // query.
        await Assert.ThrowsAsync<StudioApiException>(() => StudioConnection.Instance.Get<MpApiResponse>($"newsletter?email={Email}&sessionId={session}", session));
        await Assert.ThrowsAsync<StudioApiException>(() => StudioApi.Login(session, "A1B2C3D"));
        await SharedFiles.Instance.Get<ImportedDraftClass>(new Uri(server.Address, $"class.json?key={Key}"));

        // Proves that lines were collected at all. With an empty log the search below would pass
        // without meaning anything.
        Assert.Contains(lines, line => line.StartsWith("Calling users/login", StringComparison.Ordinal));
        string log = string.Join('\n', lines);
        // The authority is host and port, so even the server's own address may not appear. Case is
        // ignored to catch values logged in other letters.
        Assert.All([session, customId, Email, Password, Key, server.Address.Authority], secret => Assert.DoesNotContain(secret, log, StringComparison.OrdinalIgnoreCase));
    }
}
