using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Vexa.Game.Services;

/// <summary>
/// Carries requests to the studio's server: to the address that is set for it, else to the server inside the program. A silent server
/// costs its time-out, and every failure is a <see cref="StudioApiException"/>.
/// </summary>
public sealed class StudioConnection
{
    /// <summary>Part of each address that the server knows.</summary>
    private const string ApiPath = "qhr21/api/";

    private const string SessionKey = "sessionId";
    private const int MostBytes = 16 << 20;

    private static readonly Uri InsideProgram = new("https://studio.invalid/");
    private static readonly TimeSpan MostTime = TimeSpan.FromSeconds(15);

    private HttpClient client = null!;
    private int asked;

    public StudioConnection() => Connect(AppConsts.StudioApiHost, MostTime);

    /// <summary>Whether an answer is on its way.</summary>
    public bool IsAsking => asked > 0;

    public static StudioConnection Instance => GameWorld.Current.Single<StudioConnection>();

    /// <param name="host">Nothing for the server inside the program.</param>
    /// <param name="mostTime">How long an answer may take. The one inside the program always answers, however busy the computer is.</param>
    public void Connect(Uri? host, TimeSpan mostTime)
    {
        HttpMessageHandler web = host is null ? new LocalStudio() : new HttpClientHandler();
        client = new HttpClient(web)
        {
            BaseAddress = new Uri(host ?? InsideProgram, ApiPath),
            Timeout = host is null ? Timeout.InfiniteTimeSpan : mostTime,
            MaxResponseContentBufferSize = MostBytes,
        };
    }

    /// <param name="path">Below the server's address. Values in it are escaped: <see cref="Escape"/>.</param>
    /// <param name="sessionId">Travels as a header; nothing for what is open to all.</param>
    public Task<T?> Get<T>(string path, string? sessionId)
    {
        HttpRequestMessage request = new(HttpMethod.Get, path);
        request.Headers.TryAddWithoutValidation(SessionKey, sessionId ?? "");
        request.Headers.Add("ts", ((long)TimeUtils.GetCurrentTimestamp()).ToString(CultureInfo.InvariantCulture));
        return Send<T>(request);
    }

    /// <param name="path">Below the server's address.</param>
    /// <param name="form">Sent in this order. The session, where one is needed, comes first.</param>
    public Task<T?> Post<T>(string path, OrderedDictionary<string, string?> form) =>
        Send<T>(new HttpRequestMessage(HttpMethod.Post, path) { Content = new FormUrlEncodedContent(form) });

    /// <summary>Keeps what somebody typed from changing an address; the server expects "+" as it is.</summary>
    public static string Escape(string? value) => Uri.EscapeDataString(value ?? "").Replace("%2B", "+", StringComparison.Ordinal);

    private async Task<T?> Send<T>(HttpRequestMessage request)
    {
        // What follows the question mark may hold a session or somebody's e-mail address.
        string name = request.RequestUri!.OriginalString.Split('?')[0];
        Logger.Log("Calling " + name);
        string json = await Ask(request, name);
        try
        {
            return HasRoomForRefusal<T>() || FindRefusal(json) is not { } refusal
                ? JsonConverter.FromJson<T>(json)
                : throw new StudioApiException(StudioApiException.Kind.Refused, $"The studio's server refuses {name}.", refusal.ErrorType);
        }
        catch (Exception exception) when (exception is JsonException or NotSupportedException)
        {
            throw new StudioApiException(StudioApiException.Kind.Unreadable, $"The studio's answer to {name} can't be read as {typeof(T).Name}.");
        }
    }

    private static bool HasRoomForRefusal<T>() => typeof(T).IsAssignableTo(typeof(MpApiResponse));

    /// <summary>Read as an opponent, for example, a refusal would be one without name and team.</summary>
    private static MpApiResponse? FindRefusal(string json) =>
        JsonConverter.FromJson<JsonElement>(json) is { ValueKind: JsonValueKind.Object } answer
        && answer.EnumerateObject().Any(member => member.Value.ValueKind == JsonValueKind.String && member.Name.Equals(nameof(MpApiResponse.Error), StringComparison.OrdinalIgnoreCase))
            ? JsonConverter.FromJson<MpApiResponse>(json)
            : null;

    private async Task<string> Ask(HttpRequestMessage request, string name)
    {
        Interlocked.Increment(ref asked);
        try
        {
            using (request)
            {
                using HttpResponseMessage response = await client.SendAsync(request);
                return response.IsSuccessStatusCode
                    ? Encoding.UTF8.GetString(await response.Content.ReadAsByteArrayAsync()).TrimStart('\uFEFF')
                    : throw new StudioApiException(StudioApiException.Kind.Refused, $"The studio's server refuses {name}: {(int)response.StatusCode}.");
            }
        }
        catch (Exception exception) when (WebFailure.Is(exception))
        {
            throw new StudioApiException(StudioApiException.Kind.NoAnswer, $"The studio's server can't be asked for {name}: {WebFailure.Describe(exception)}.");
        }
        finally
        {
            Interlocked.Decrement(ref asked);
        }
    }
}
