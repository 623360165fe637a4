using Avalonia.Controls;

namespace Vexa.Desktop.Arena;

/// <summary>The arena behind the screens, dressed for one team. Without OpenGL, or when the player has switched it off, it is a quiet drawing.</summary>
public sealed class BasketballArena3D : GameControl
{
    private const double FadeSeconds = 0.6;

    private readonly Panel layers = new();
    private ArenaView? view;
    private ArenaStill? still;
    private float aside;

    public BasketballArena3D()
    {
        IsHitTestVisible = false;
        Content = layers;
        ShowMoving();
    }

    public static IReadOnlyList<ArenaCamera> ListCameras => ArenaCamera.All;

    public int CurrentCameraAngleIndex { get; private set; }

    public ArenaDress Dress { get; private set; } = ArenaDress.House;

    /// <summary>Whether the arena is there, moving or as a picture.</summary>
    public bool IsShown => view is not null || still is not null;

    /// <summary>A team without a stadium keeps the name of the one shown before.</summary>
    public void UpdateUi(SportsTeam team)
    {
        string stadium = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(team.Id)?.Name ?? Dress.Stadium;
        ArenaDress dress = ArenaDress.Of(team, stadium);
        if (dress != Dress)
        {
            Dress = dress;
            Wear();
        }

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

    public void SwitchCameraAngle(int bonus) => ChangeCameraAngle(CurrentCameraAngleIndex + bonus);

    public void ChangeCameraAngle(int index)
    {
        CurrentCameraAngleIndex = Math.Clamp(index, 0, ListCameras.Count - 1);
        Turn();
    }

    /// <summary>Lets the arena's middle be seen there, as a share of the width.</summary>
    public void Center(double middle)
    {
        // A step that nobody sees would have a new picture drawn.
        float newest = MathF.Round((float)middle - 0.5f, 2);
        if (newest != aside)
        {
            aside = newest;
            Turn();
        }
    }

    /// <summary>Ends when a machine without OpenGL has finished its picture, for those who want to take one of the window.</summary>
    public Task Settle() => still?.Refresh() ?? Task.CompletedTask;

    private void ShowMoving()
    {
        ArenaView newest = new() { Opacity = 0 };
        newest.Appeared += () => _ = AnimationUtils.FadeIn(newest, FadeSeconds);
        newest.Vanished += () => newest.Opacity = 0;
        newest.Missing += () =>
        {
            if (view == newest)
            {
                Show(new ArenaStill());
            }
        };
        Show(newest);
    }

    private void Show(Control layer)
    {
        view = layer as ArenaView;
        still = layer as ArenaStill;
        layers.Children.Clear();
        Wear();
        Turn();
        layers.Children.Add(layer);
    }

    private void Wear()
    {
        view?.Wear(Dress);
        if (still is not null)
        {
            still.Dress = Dress;
        }
    }

    private void Turn()
    {
        CameraPose pose = ListCameras[CurrentCameraAngleIndex].Pose with { Aside = aside };
        view?.Go(pose);
        if (still is not null)
        {
            still.Pose = pose;
        }
    }
}
