using System.Net;
using System.Net.Sockets;

namespace Vexa.Game.Tests.Services;

/// <summary>An HTTP server on this computer that notes what it is asked, and answers what the test says.</summary>
internal sealed class SmallServer : IDisposable
{
    /// <summary>How long a test waits for an answer: on a busy machine it comes late.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    private const int MostAttempts = 10;

    private readonly HttpListener listener = Listen();

    /// <param name="answer">Status and body; nothing keeps silent.</param>
    public SmallServer(Func<(int Status, string Body)?> answer)
    {
        Address = new Uri(listener.Prefixes.Single());
        _ = Serve(answer);
    }

    public Uri Address { get; }

    /// <summary>Each request as it came in: verb and address, the session's header, the body.</summary>
    public List<(string Line, string? Session, string Body)> Requests { get; } = [];

    public void Dispose() => listener.Close();

    private static HttpListener Listen()
    {
        for (int attempt = 1; ; attempt++)
        {
            using TcpListener free = new(IPAddress.Loopback, 0);
            free.Start();
            HttpListener listener = new();
            listener.Prefixes.Add($"http://localhost:{((IPEndPoint)free.LocalEndpoint).Port}/");
            free.Stop();
            try
            {
                listener.Start();
                return listener;
            }
            catch (HttpListenerException) when (attempt < MostAttempts)
            {
                // Another program has taken the free port first.
            }
        }
    }

    private async Task Serve(Func<(int Status, string Body)?> answer)
    {
        while (listener.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await listener.GetContextAsync();
            }
            catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
            {
                return;
            }

            using StreamReader body = new(context.Request.InputStream);
            Requests.Add(($"{context.Request.HttpMethod} {context.Request.RawUrl}", context.Request.Headers["sessionId"], await body.ReadToEndAsync()));
            if (answer() is { } given)
            {
                context.Response.StatusCode = given.Status;
                context.Response.Close(System.Text.Encoding.UTF8.GetBytes(given.Body), willBlock: false);
            }
        }
    }
}
