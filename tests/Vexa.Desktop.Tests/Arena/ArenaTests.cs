/*
 * Draws the arena in a headless window and reads single pixels back, to prove that the team's
 * colour reaches the floor. Other tests check the arena's state without drawing: whether it is
 * shown, what it is dressed with and which camera is chosen. xUnit builds a new instance for each
 * case, so world, arena and window are fresh each time and Dispose takes them down.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using Avalonia.Threading;
using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Tests.Arena;

/// <summary>The arena on a machine without OpenGL, like the one that runs the tests.</summary>
public sealed class ArenaTests : IDisposable
{
    private const int Width = 480;
    private const int Height = 300;
    /// <summary>
    /// In degrees of hue. Light and shade change the painted colour, so an exact match can't be
    /// asked for.
    /// </summary>
    private const double SameHue = 20;

    /// <summary>Painted in the team's colour, and in nobody's way.</summary>
    private static readonly Vector3 Key = new(11.5f, 0, 1.5f);

    private readonly DesktopWorld world = new();
    private readonly BasketballArena3D arena = new();
    private readonly Window window;

    /// <summary>
    /// The window is only built here; LookAt shows it, so tests that don't look at a pixel never
    /// open it.
    /// </summary>
    public ArenaTests() => window = new Window { Width = Width, Height = Height, Content = arena };

    [AvaloniaTheory]
    [InlineData("#D6452B")]
    [InlineData("#2456D6")]
    [InlineData("#F5C518")]
    public async Task The_floor_is_painted_in_the_teams_colour(string color)
    {
        arena.UpdateUi(new BasketballTeam("Seattle", "Breakers", color));

        double away = Math.Abs((await LookAt(Key)).ToHsl().H - Color.Parse(color).ToHsl().H);

        // Hue is a circle: 350 and 10 are 340 apart by subtraction, but 360 - 340 gives the true
        // distance of 20.
        Assert.InRange(Math.Min(away, 360 - away), 0, SameHue);
    }

    [AvaloniaFact]
    public async Task Black_white_and_unreadable_colours_do_no_harm()
    {
        arena.UpdateUi(new BasketballTeam("Boston", "Regents", "#000000"));
        double black = (await LookAt(Key)).ToHsl().L;
        // The colour seen here doesn't matter; the arena only has to draw without throwing and
        // then take the next team's colour.
        arena.UpdateUi(new BasketballTeam("", "", "no colour"));
        await LookAt(Key);
        arena.UpdateUi(new BasketballTeam("Buffalo", "Frost", "#FFFFFF"));
        double white = (await LookAt(Key)).ToHsl().L;

        Assert.InRange(black, 0, 0.2);
        Assert.InRange(white, 0.7, 1);
    }

    [AvaloniaFact]
    public async Task An_arena_that_the_player_switched_off_stays_hidden()
    {
        // The setting is saved before the arena is updated, because UpdateUi has to find it
        // switched off.
        GameSettings settings = DataContainer.Instance.GetGameSettingsSync();
        settings.PcHasEnabled3DStadium = false;
        await DataContainer.Instance.SaveGameSettings(settings);

        arena.UpdateUi(new BasketballTeam("Seattle", "Breakers", "#0A8F8F"));
        Assert.False(arena.IsShown);

        arena.ChangeEnabledStatus(true);
        Assert.True(arena.IsShown);
    }

    [AvaloniaFact]
    public void A_team_without_a_stadium_plays_in_the_last_one()
    {
        BasketballTeam home = new("Seattle", "Breakers", "#0A8F8F");
        // Only the home team gets a stadium. The second team has none, so its name changes while
        // the stadium's name stays.
        StadiumEngine.GetInstance().StadiumContainer.ImportListStadiums([new Stadium(home.Id, "Union Bay Pavilion")]);
        arena.UpdateUi(home);

        arena.UpdateUi(new BasketballTeam("Portland", "Ironwoods", "#8E2B3E"));

        Assert.Equal(("Portland Ironwoods", "Union Bay Pavilion"), (arena.Dress.Team, arena.Dress.Stadium));
    }

    [AvaloniaFact]
    public void The_cameras_end_at_the_first_and_at_the_last()
    {
        // A step below zero or past the last camera is held at the end and doesn't wrap around.
        arena.SwitchCameraAngle(-1);
        Assert.Equal(0, arena.CurrentCameraAngleIndex);

        arena.SwitchCameraAngle(1);
        Assert.Equal(1, arena.CurrentCameraAngleIndex);

        int last = BasketballArena3D.ListCameras.Count - 1;
        arena.ChangeCameraAngle(last);
        arena.SwitchCameraAngle(1);
        Assert.Equal(last, arena.CurrentCameraAngleIndex);
    }

    public void Dispose()
    {
        window.Close();
        world.Dispose();
    }

    /// <summary>The colour that a place in the arena has in the window.</summary>
    private async Task<Color> LookAt(Vector3 place)
    {
        // Showing the window and running the queued jobs gives the arena its size; only then can
        // Settle wait for a finished picture.
        window.Show();
        Dispatcher.UIThread.RunJobs();
        await arena.Settle();
        Vector4 seen = Vector4.Transform(place, BasketballArena3D.ListCameras[0].Pose.GetView(Width, Height));
        // Dividing by W gives -1 to 1 across the view, which is stretched to pixels: 0 becomes
        // column 240 of 480. Y points up in the view but down in the picture, so 0.5 becomes row
        // 75 of 300.
        int x = (int)((seen.X / seen.W + 1) / 2 * Width);
        int y = (int)((1 - seen.Y / seen.W) / 2 * Height);
        using WriteableBitmap picture = window.CaptureRenderedFrame() ?? throw new InvalidOperationException("The window is empty.");
        using ILockedFramebuffer pixels = picture.Lock();
        byte[] dot = new byte[4];
        // Rows may be longer than their pixels, so the row's offset comes from RowBytes and not
        // from the width.
        Marshal.Copy(pixels.Address + y * pixels.RowBytes + x * dot.Length, dot, 0, dot.Length);
        // Red and blue change places between the two byte orders; a format other than Rgba8888 is
        // read as blue first.
        return pixels.Format == PixelFormat.Rgba8888 ? Color.FromRgb(dot[0], dot[1], dot[2]) : Color.FromRgb(dot[2], dot[1], dot[0]);
    }
}
