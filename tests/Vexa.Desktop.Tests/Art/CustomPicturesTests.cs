/*
 * Checks how pictures from the web are downloaded, cut, stored and shown, without touching the
 * network. Each test gives the shared PictureDownload a Web handler that answers with fixed bytes
 * and counts the requests. From the count and the files on disk the tests tell whether a picture
 * came from memory, from its file or from the web.
 */
using System.Net;
using Avalonia.Headless.XUnit;
using SkiaSharp;

namespace Vexa.Desktop.Tests;

public class CustomPicturesTests
{
    private const string Address = "https://pictures.example/face.png";

    /// <summary>Every pixel tells where it stood: its column in red, its row in green, each in steps of ten.</summary>
    [AvaloniaTheory]
    [InlineData(400, 600, true, 400, 400, 0, 0)]
    [InlineData(1000, 600, true, 512, 512, 200, 0)]
    [InlineData(300, 300, true, 300, 300, 0, 0)]
    [InlineData(2000, 1000, false, 2000, 1000, 0, 0)]
    public async Task A_download_is_cut_to_a_square_that_is_not_too_large(int width, int height, bool isSquare, int newWidth, int newHeight, int left, int top)
    {
        using DesktopWorld world = new();
        string path = CustomPictures.GetCustomLogoFilePath("test");
        PictureDownload.Instance.Web = new Web(HttpStatusCode.OK, Encode(width, height));

        Assert.Equal(DownloadResult.Saved, await PictureDownload.Instance.DownloadImageAtUrl(Address, path, 512, isSquare));

        using SKBitmap saved = SKBitmap.Decode(path);
        Assert.Equal((newWidth, newHeight), (saved.Width, saved.Height));
        // The first pixel tells where the cut began. From 1000 by 600 a square of 600 is taken at
        // column 200, so red is 20 although the square is then shrunk to 512. A tall picture is
        // cut from its top, not from its middle. Without the square, 2000 by 1000 keeps its size.
        Assert.Equal(new SKColor((byte)(left / 10), (byte)(top / 10), 0), saved.GetPixel(0, 0));
    }

    [AvaloniaTheory]
    [InlineData(Address, HttpStatusCode.NotFound, true)]
    [InlineData(Address, HttpStatusCode.OK, false)]
    [InlineData("http://pictures.example/face.png", HttpStatusCode.OK, true)]
    [InlineData("file:///etc/passwd.png", HttpStatusCode.OK, true)]
    [InlineData("https://pictures.example/face.exe", HttpStatusCode.OK, true)]
    public async Task What_is_no_picture_of_a_safe_address_leaves_the_former_file(string address, HttpStatusCode status, bool isPicture)
    {
        using DesktopWorld world = new();
        string path = CustomPictures.GetAvatarFilePath("test");
        // The former content shows that a failed download neither empties nor replaces the file.
        File.WriteAllText(path, "former");
        // Each case spoils one thing: the status, the content, the scheme or the extension. The
        // rest would be accepted.
        PictureDownload.Instance.Web = new Web(status, isPicture ? Encode(20, 20) : [1, 2, 3]);

        Assert.Equal(DownloadResult.NoPicture, await PictureDownload.Instance.DownloadImageAtUrl(address, path, 512, true));
        Assert.Equal("former", File.ReadAllText(path));
    }

    [AvaloniaFact]
    public async Task A_portrait_is_fetched_once_and_again_when_it_was_cleared_or_damaged()
    {
        using DesktopWorld world = new();
        Web web = new(HttpStatusCode.OK, Encode(20, 20));
        PictureDownload.Instance.Web = web;

        Picture? first = await CustomPictures.Instance.GetCustomAvatar(Address, "../../player");
        Assert.NotNull(first);
        // The very same object comes back, so the second call was answered from memory.
        Assert.Same(first, await CustomPictures.Instance.GetCustomAvatar(Address, "../../player"));
        Assert.Equal(1, web.Requests);

        // Clearing has to drop the stored file as well as the memory, or no second request would
        // follow.
        CustomPictures.Instance.ClearAvatarCache("../../player");
        await CustomPictures.Instance.GetCustomAvatar(Address, "../../player");
        Assert.Equal(2, web.Requests);

        File.WriteAllText(CustomPictures.GetAvatarFilePath("../../player"), "");
        // A new instance remembers nothing and finds only the emptied file, which it must not take
        // for a picture.
        Assert.NotNull(await new CustomPictures().GetCustomAvatar(Address, "../../player"));
        Assert.Equal(3, web.Requests);
        // An id with dots and slashes must not lead out of the Avatars folder. GetDirectoryName
        // drops the last separator, so it is added again to compare.
        Assert.Equal(Path.GetFullPath(SaveManager.DetermineSavePath("Avatars")), Path.GetDirectoryName(CustomPictures.GetAvatarFilePath("../../player")) + Path.DirectorySeparatorChar);
    }

    [AvaloniaFact]
    public async Task Whoever_played_with_a_picture_of_his_own_coaches_with_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        PictureDownload.Instance.Web = new Web(HttpStatusCode.OK, Encode(20, 20));
        BasketballTeam team = CoachedTeam.Find()!;
        team.ListPlayers[0].AvatarUrl = Address;
        // The link to the former player is what gives the coach his picture; the club's own data
        // don't name it.
        DataContainer.Instance.GetPlayer()!.FormerPlayer = new FormerPlayer(team.ListPlayers[0], 1);

        Portrait portrait = new() { Person = Person.CoachOf(team) };
        // The portrait is loaded in the background, so the source turns into the downloaded file
        // only some time after Person is set.
        await run.WaitUntil(() => portrait.Source is PictureFile);
    }

    private static byte[] Encode(int width, int height)
    {
        using SKBitmap picture = new(width, height);
        for (int x = 0; x < width; x++)
        {
            for (int y = 0; y < height; y++)
            {
                // In steps of ten, even column 1999 gives 199 and fits into a byte.
                picture.SetPixel(x, y, new SKColor((byte)(x / 10), (byte)(y / 10), 0));
            }
        }

        using SKData data = picture.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>
    /// Gives the same answer to every request, with a new response each time.
    /// </summary>
    private sealed class Web(HttpStatusCode status, byte[] content) : HttpMessageHandler
    {
        public int Requests { get; private set; }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Requests++;
            return Task.FromResult(new HttpResponseMessage(status) { Content = new ByteArrayContent(content) });
        }
    }
}
