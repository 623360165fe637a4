namespace Vexa.Game.Services;

/// <summary>Says for the log why the web brought nothing. The addresses that a failure itself names may be private, or hold a key.</summary>
public static class WebFailure
{
    public static bool Is(Exception exception) => exception is HttpRequestException or OperationCanceledException or IOException or UnauthorizedAccessException;

    public static string Describe(Exception exception) => exception switch
    {
        HttpRequestException { StatusCode: { } status } => $"the server answered {(int)status}",
        HttpRequestException failure => failure.HttpRequestError.ToString(),
        OperationCanceledException => "no answer in time",
        _ => exception.Message,
    };
}
