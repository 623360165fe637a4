using Avalonia.Controls;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>The arena behind the screens, dressed for one team. Without OpenGL, or when the player has switched it off, it is a quiet drawing.</summary>
public sealed class BasketballArena3D : CalvornComponent
{
    private const double FadeSeconds = 0.6;

    private readonly Panel layers = new();
    private ArenaView? view;
    private ArenaStill? still;
    private string stadiumName = "";
    private ArenaDress dress = new("", "Vexa", "", Look.HouseColor, Colors.White, _ => { });

    public BasketballArena3D()
    {
        IsHitTestVisible = false;
        Content = layers;
        ShowMoving();
    }

    public static IReadOnlyList<ArenaCamera> ListCameras => ArenaCamera.All;

    public int currentCameraAngleIndex { get; private set; }

    /// <summary>Whether the arena is there, moving or as a picture.</summary>
    public bool IsShown => view is not null || still is not null;

    /// <summary>A team without a stadium keeps the name of the one shown before.</summary>
    public void UpdateUi(SportsTeam team)
    {
        stadiumName = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(team.id)?.Name ?? stadiumName;
        Color color = Color.TryParse(team.color, out Color parsed) ? parsed : Look.HouseColor;
        string initial = team.name.Length > 0 ? team.name[..1] : "V";
        dress = new ArenaDress(team.city, team.name, stadiumName, color, Colors.White, canvas => DrawInitial(canvas, initial, color));
        Dress();
        ChangeEnabledStatus(GetGameSettingsSync().PcHasEnabled3DStadium);
    }

    /// <summary>Without the arena, quiet lines of a court lie behind the screens.</summary>
    public void ChangeEnabledStatus(bool isEnabled)
    {
        if (isEnabled == IsShown)
        {
            return;
        }

        if (isEnabled)
        {
            ShowMoving();
        }
        else
        {
            Show(new QuietCourt());
        }
    }

    public void SwitchCameraAngle(int bonus) => ChangeCameraAngle(currentCameraAngleIndex + bonus);

    public void ChangeCameraAngle(int index)
    {
        currentCameraAngleIndex = Math.Clamp(index, 0, ListCameras.Count - 1);
        Turn();
    }

    /// <summary>Ends when a machine without OpenGL has finished its picture, for those who want to take one of the window.</summary>
    public Task Settle() => still?.Refresh() ?? Task.CompletedTask;

    private void ShowMoving()
    {
        ArenaView newest = new() { Opacity = 0 };
        newest.Appeared += () => _ = AnimationUtils.FadeIn(newest, FadeSeconds);
        newest.Vanished += () => newest.Opacity = 0;
        newest.Missing += ShowStill;
        view = newest;
        Show(newest);
    }

    private void ShowStill()
    {
        still = new ArenaStill();
        Show(still);
    }

    private void Show(Control layer)
    {
        view = layer as ArenaView;
        still = layer as ArenaStill;
        layers.Children.Clear();
        Dress();
        Turn();
        layers.Children.Add(layer);
    }

    private void Dress()
    {
        _ = view?.Wear(dress);
        if (still is not null)
        {
            still.Dress = dress;
        }
    }

    private void Turn()
    {
        CameraPose pose = ListCameras[currentCameraAngleIndex].Pose;
        view?.Go(pose);
        if (still is not null)
        {
            still.Pose = pose;
        }
    }

    private static void DrawInitial(SKCanvas canvas, string initial, Color color)
    {
        using SKPaint paint = new() { IsAntialias = true, Color = SKColors.White };
        canvas.DrawCircle(60, 60, 58, paint);
        paint.Color = new SKColor(color.R, color.G, color.B);
        canvas.DrawCircle(60, 60, 52, paint);
        paint.Color = SKColors.White;
        using SKFont font = new(DressPicture.Typeface, 70);
        canvas.DrawText(initial, 60, 85, SKTextAlign.Center, font, paint);
    }
}
