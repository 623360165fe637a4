using System.Text.Json;

namespace Vexa.Game.Services;

/// <summary>Reads what other players have made and put on the web as JSON files.</summary>
public sealed class SharedFiles
{
    private const string Scheme = "https://";
    private const int ShortestAddress = 10;
    private const int MostBytes = 4 << 20;

    private static readonly TimeSpan MostTime = TimeSpan.FromSeconds(30);

    private HttpClient client = Create(new HttpClientHandler());

    public static SharedFiles Instance => GameWorld.Current.Single<SharedFiles>();

    /// <summary>Answers in place of the web.</summary>
    public HttpMessageHandler Web
    {
        set => client = Create(value);
    }

    /// <summary>The whole address that somebody may have typed without its beginning; nothing when it can't be that of a JSON file.</summary>
    public static Uri? FindAddress(string? typed)
    {
        string address = typed?.Trim() ?? "";
        address = address.StartsWith(Scheme, StringComparison.OrdinalIgnoreCase) ? address : Scheme + address;
        return address.Length >= ShortestAddress && address.Contains(".json", StringComparison.OrdinalIgnoreCase)
            && Uri.TryCreate(address, UriKind.Absolute, out Uri? found)
            ? found
            : null;
    }

    /// <summary>Nothing, and a line in the log, when the file can't be had or read.</summary>
    public async Task<T?> Get<T>(Uri address) where T : class
    {
        try
        {
            string json = await client.GetStringAsync(KeepPlus(address));
            return await Task.Run(() => JsonConverter.FromJson<T>(json));
        }
        catch (Exception exception) when (WebFailure.Is(exception) || exception is JsonException)
        {
            Logger.LogWarning("A shared file can't be had: " + WebFailure.Describe(exception));
            return null;
        }
    }

    /// <summary>Many servers take a plus sign for a blank.</summary>
    private static Uri KeepPlus(Uri address) => new(address.AbsoluteUri.Replace("+", "%2B", StringComparison.Ordinal));

    private static HttpClient Create(HttpMessageHandler web) => new(web) { Timeout = MostTime, MaxResponseContentBufferSize = MostBytes };
}
