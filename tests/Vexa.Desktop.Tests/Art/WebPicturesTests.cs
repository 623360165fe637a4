/*
 * Checks that web pictures are kept in memory and on disk, and that a slow download can't
 * overwrite a newer choice. A Web handler set into the shared PictureDownload draws a 30 by 20
 * picture for each request, counts requests and can hold its answers back.
 */
using System.Net;
using Avalonia.Headless.XUnit;
using Avalonia.Threading;
using SkiaSharp;

namespace Vexa.Desktop.Tests;

public sealed class WebPicturesTests
{
    private const string Address = "https://pictures.example/soiree.png";
    private const string Accented = "https://pictures.example/soirée.png";

    [AvaloniaFact]
    public async Task A_picture_is_downloaded_once_for_all_starts_and_again_when_its_file_is_damaged()
    {
        using DesktopWorld world = new();
        Web web = new();
        PictureDownload.Instance.Web = web;
        Assert.Equal(30, (await WebPictures.Instance.GetPicture(Address))?.Frame.Width);
        // A new instance stands for the next start of the game: its memory is empty, so only the
        // file can spare a second request.
        Assert.Equal(30, (await new WebPictures().GetPicture(Address))?.Frame.Width);
        Assert.Equal(1, web.Requests);

        File.WriteAllText(WebPictures.GetFilePath(Address), "no picture");
        Assert.NotNull(await new WebPictures().GetPicture(Address));
        Assert.Equal(2, web.Requests);

        // The addresses differ only in an accent and must still get files of their own.
        Assert.NotEqual(WebPictures.GetFilePath(Address), WebPictures.GetFilePath(Accented));
        // The well-known SHA-1 test value for abc, in upper-case pairs with dashes. A different
        // spelling would change the result that callers get.
        Assert.Equal("A9-99-3E-36-47-06-81-6A-BA-3E-25-71-78-50-C2-6C-9C-D0-D8-9D", WebPictures.Sha1("abc"));
    }

    [AvaloniaFact]
    public async Task A_late_picture_doesnt_take_the_place_of_a_newer_one()
    {
        using DesktopWorld world = new();
        // Holds the download back until SetResult, so that the view can be given another address
        // in between.
        Web web = new() { Waits = new TaskCompletionSource() };
        PictureDownload.Instance.Web = web;
        WebPicture view = new() { Address = Address };
        Assert.Null(view.Source);

        view.Address = "ic_team_owls";
        Assert.Equal(Picture.Find("ic_team_owls"), view.Source);
        web.Waits.SetResult();
        // Asking for the address again gives a task to wait for; the queued jobs are then run so
        // that a late picture has had its chance to push in.
        Task<Picture?> late = WebPictures.Instance.GetPicture(Address);
        await Wait.Until(() => late.IsCompleted);
        Dispatcher.UIThread.RunJobs();
        Assert.Equal(Picture.Find("ic_team_owls"), view.Source);
        // The picture is in memory by now, so the source is set at once, without waiting.
        view.Address = Address;
        Assert.IsType<PictureFile>(view.Source);
    }

    private sealed class Web : HttpMessageHandler
    {
        public int Requests { get; private set; }

        public TaskCompletionSource? Waits { get; init; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Requests++;
            // Without Waits the answer comes at once.
            await (Waits?.Task ?? Task.CompletedTask);
            using SKBitmap picture = new(30, 20);
            using SKData data = picture.Encode(SKEncodedImageFormat.Png, 100);
            return new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(data.ToArray()) };
        }
    }
}
