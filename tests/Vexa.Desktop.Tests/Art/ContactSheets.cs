/*
 * Draws sheets of emblems, logos, faces and jerseys in headless windows, so that people can judge
 * what no assertion can. Each test builds its pictures from the team data or from counted-up
 * people, arranges them with Row in several sizes and hands them to Write. There are no
 * assertions; a test fails only if something throws on the way.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Vexa.Desktop.Art;

namespace Vexa.Desktop.Tests.Art;

/// <summary>Every kind of picture side by side, written to the folder VEXA_PICTURES for people to look at.</summary>
public class ContactSheets
{
    /// <summary>
    /// Null when the variable isn't set. The sheets are then still built and shown, but nothing is
    /// saved.
    /// </summary>
    private static readonly string? Folder = Environment.GetEnvironmentVariable("VEXA_PICTURES");

    [AvaloniaFact]
    public void Emblems()
    {
        EmblemPicture[] emblems = [.. GameAssetsTeams().Select(team => new EmblemPicture(EmblemDesign.Of(team.Logo, Color.Parse(team.Color))))];
        // The same emblems in falling sizes, to see which details are lost when they get small.
        Write("emblems", 1440, [.. new[] { 120, 48, 32, 20 }.Select(size => Row(emblems, size))]);
    }

    [AvaloniaFact]
    public void Logos()
    {
        EmblemPicture[] emblems = [.. DataContainer.Instance.GetTeamData().listTeamNames.Skip(30).Select(team => new EmblemPicture(EmblemDesign.Of(team.logo)))];
        Write("logos", 1440, [Row(emblems, 180), Row(emblems, 32)]);
    }

    [AvaloniaFact]
    public void Faces()
    {
        EmblemDesign[] clubs = [.. GameAssetsTeams().Select(team => EmblemDesign.Of(team.Logo, Color.Parse(team.Color)))];
        Clothes[] clothes = [Clothes.Jersey, Clothes.Suit, Clothes.Blazer, Clothes.Polo, Clothes.Hood];
        PortraitPicture[] faces = [.. Enumerable.Range(0, 120).Select(i =>
        {
            // Three of five are players; the others get roles 1 to 4, for instance i = 3 gives 4
            // and i = 4 gives 1.
            Role role = i % 5 < 3 ? Role.Player : (Role)(1 + i % 4);
            // Every third has the flag set. Players are 18 to 37 years old, the others 24 to 75,
            // and the multiples of 7 run through all ten skins.
            Person person = new($"face{i}", i % 3 == 2, role == Role.Player ? 18 + i % 20 : 24 + i * 7 % 52, role) { Skin = i * 7 % 10 };
            // Others than players start at index 1 of the clothes, so they never wear a jersey.
            return new PortraitPicture(Casting.GetFace(person), new Outfit(role == Role.Player ? Clothes.Jersey : clothes[1 + i / 5 % 4], clobs(i).First, clobs(i).Second));
        })];
        // SKIP moves the window over the 120 faces: 36 shows the second 36. A value that is no
        // whole number makes the test fail.
        Write("faces", 1980, [Row(faces.Skip(int.Parse(Environment.GetEnvironmentVariable("SKIP") ?? "0")).Take(36), 195, 8)]);
        Write("faces-small", 1480, [Row(faces, 64, 6), Row(faces, 40, 6), Row(faces, 22, 3)]);
        WrapPanel big = new() { ItemSpacing = 6, LineSpacing = 6 };
        foreach (int size in (int[])[22, 32])
        foreach (PortraitPicture face in faces.Take(24))
        {
            // Drawn at 22 or 32 pixels but shown at 110, so the small picture is enlarged and not
            // drawn anew.
            Image image = new() { Source = PictureCache.Instance.Get(face, new PixelSize(size, size)), Width = 110, Height = 110 };
            // Smoothing would hide the single pixels that this sheet is meant to show.
            RenderOptions.SetBitmapInterpolationMode(image, BitmapInterpolationMode.None);
            big.Children.Add(image);
        }

        Write("faces-magnified", 1440, [big]);
        Write("faces-zoom", 1980, [Row(faces.Skip(int.Parse(Environment.GetEnvironmentVariable("SKIP") ?? "0")).Take(8), 460, 8)]);

        // Goes round the clubs again when there are more faces than clubs.
        EmblemDesign clobs(int i) => clubs[i % clubs.Length];
    }

    [AvaloniaFact]
    public void Jerseys()
    {
        JerseyPicture[] jerseys = [.. DataContainer.Instance.GetTeamData().listCities.Select((city, i) =>
        {
            EmblemDesign design = EmblemDesign.Of(city.logo, Color.Parse(city.color));
            // The pattern's number runs from 0 to 10, and the steps of 7 mix shirt numbers of one
            // and two digits.
            return new JerseyPicture(design.First, Tones.Paper, design.Second, i % 11) { Word = city.name, Number = i * 7 % 100 };
        })];
        Write("jerseys", 1440, [Row(jerseys, 200), Row(jerseys, 48)]);
    }

    private static IEnumerable<(string Logo, string Color)> GameAssetsTeams() =>
        DataContainer.Instance.GetTeamData().listCities.Select(city => (city.logo, city.color));

    private static WrapPanel Row(IEnumerable<Picture> pictures, double height, double radius = 0)
    {
        // Gaps grow with the pictures but never fall below 4: 180 gives 18, 32 gives 4.
        WrapPanel row = new() { ItemSpacing = Math.Max(4, height / 10), LineSpacing = Math.Max(4, height / 10) };
        row.Children.AddRange(pictures.Select(picture => new PictureView { Source = picture, Height = height, CornerRadius = new CornerRadius(radius) }));
        return row;
    }

    private static void Write(string name, double width, Control[] rows)
    {
        StackPanel sheet = new() { Spacing = 24, Margin = new Thickness(20) };
        sheet.Children.AddRange(rows);
        Window window = new() { Width = width, SizeToContent = SizeToContent.Height, Content = sheet };
        // The window has to be shown before its frame is captured, as that lays out the sheet and
        // settles its height.
        window.Show();
        if (Folder is not null)
        {
            window.CaptureRenderedFrame()?.Save(Path.Combine(Folder, $"art-{name}.png"), new PngBitmapEncoderOptions());
        }

        window.Close();
    }
}
