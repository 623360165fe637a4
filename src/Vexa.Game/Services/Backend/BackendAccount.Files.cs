namespace Vexa.Game.Services;

/// <summary>Files that lie with the player's account.</summary>
public sealed partial class BackendAccount
{
    private const int LargestFile = 256 << 20;

    private int uploads;

    /// <summary>Puts a file there, in place of the one before, and answers whether that worked. There is one upload at a time.</summary>
    public async Task<bool> UploadFile(byte[] content, string fileName)
    {
        if (PlayerEntity is not { } owner || Interlocked.Exchange(ref uploads, 1) == 1)
        {
            return false;
        }

        try
        {
            return await Try(async () =>
            {
                Uri address = await Backend.InitiateFileUploads(owner, fileName);
                await Transfer(async web =>
                {
                    using HttpResponseMessage answer = await web.PutAsync(address, new ByteArrayContent(content));
                    return answer.EnsureSuccessStatusCode();
                });
                await Backend.FinalizeFileUploads(owner, fileName);
            });
        }
        finally
        {
            uploads = 0;
        }
    }

    /// <summary>What a file holds; nothing when there is none of that name, or it can't be had.</summary>
    public async Task<byte[]?> DownloadRemoteCloudSave(string fileName) => PlayerEntity is not { } owner ? null : await Ask(async () =>
        (await Backend.GetFiles(owner)).TryGetValue(fileName, out Uri? address)
            ? await Transfer(web => web.GetByteArrayAsync(address))
            : throw new BackendException($"The account has no file \"{fileName}\"."));

    private async Task<T> Transfer<T>(Func<HttpClient, Task<T>> transfer)
    {
        using HttpClient web = Backend.CreateFileClient();
        web.MaxResponseContentBufferSize = LargestFile;
        try
        {
            return await transfer(web);
        }
        catch (Exception exception) when (WebFailure.Is(exception))
        {
            throw new BackendException("A file can't be carried: " + WebFailure.Describe(exception)) { IsLost = true };
        }
    }
}
