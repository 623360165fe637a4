/*
 * Answers HTTP requests from a folder on disk: a PUT writes a file, a GET reads it, and the
 * address names the account and the file. An upload takes three steps: Initiate gives an address
 * that ends in .part, a PUT fills it, and Finalize moves the file to its real name. List leaves
 * out names that still end in .part.
 */
using System.Net;

namespace Vexa.Game.Services;

/// <summary>Keeps what is put to the addresses of the backend of this computer, as files beside the saves.</summary>
internal sealed class LocalFiles : HttpMessageHandler
{
    private const string Unfinished = ".part";
    private static readonly Uri Host = new("https://files.invalid/");

    private readonly string folder = SaveManager.DetermineSavePath("BackendFiles");

    public Uri Initiate(string accountId, string fileName) => GetAddress(accountId, fileName + Unfinished);

    public void Finalize(string accountId, string fileName)
    {
        string path = GetPath(GetAddress(accountId, fileName));
        if (!File.Exists(path + Unfinished))
        {
            throw new BackendException($"Nothing has been uploaded as \"{fileName}\".");
        }

        // Has to come before the move, after which nothing is left under the .part name.
        SaveFiles.Settle(path + Unfinished);
        SaveFiles.Move(path + Unfinished, path);
    }

    public IReadOnlyDictionary<string, Uri> List(string accountId)
    {
        string owned = Path.Combine(folder, accountId);
        // An account without uploads has no folder, and enumerating a missing one would throw.
        return !Directory.Exists(owned) ? new Dictionary<string, Uri>() : Directory.EnumerateFiles(owned)
            .Select(Path.GetFileName)
            .OfType<string>()
            .Where(name => !name.EndsWith(Unfinished, StringComparison.Ordinal))
            .ToDictionary(name => name, name => GetAddress(accountId, name));
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        string path = GetPath(request.RequestUri!);
        if (request.Method == HttpMethod.Put && request.Content is { } content)
        {
            // File.Create doesn't make folders, but it empties an existing file, so a second PUT
            // replaces the first.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            await using FileStream file = File.Create(path);
            await content.CopyToAsync(file, cancellationToken);
            return new HttpResponseMessage(HttpStatusCode.Created);
        }

        // A PUT without content ends here too, as NotFound. The opened file belongs to the
        // response and closes when that is disposed.
        return request.Method == HttpMethod.Get && File.Exists(path)
            ? new HttpResponseMessage(HttpStatusCode.OK) { Content = new StreamContent(File.OpenRead(path)) }
            : new HttpResponseMessage(HttpStatusCode.NotFound);
    }

    /// <summary>
    /// No slash gets through, so the file name stays the single last segment that GetPath reads.
    /// </summary>
    private static Uri GetAddress(string accountId, string fileName) =>
        fileName.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-' or '.') && fileName is not ("" or "." or "..")
            ? new Uri(Host, $"{accountId}/{fileName}")
            : throw new BackendException($"\"{fileName}\" can't be the name of a file.");

    /// <summary>
    /// The segments of "/abc/save.dvx" are "/", "abc/" and "save.dvx", hence the trimmed slash.
    /// </summary>
    private string GetPath(Uri address) => Path.Combine(folder, address.Segments[1].TrimEnd('/'), address.Segments[2]);
}
