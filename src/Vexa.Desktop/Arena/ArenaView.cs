using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.OpenGL;
using Avalonia.OpenGL.Controls;
using Avalonia.Rendering.Composition;
using Avalonia.Styling;
using Avalonia.Threading;
using Silk.NET.OpenGL;

namespace Vexa.Desktop.Arena;

/// <summary>The 3D picture itself. It is drawn only while it can be seen, and stays empty where the machine has no OpenGL.</summary>
internal sealed class ArenaView : OpenGlControlBase
{
    private const float DawnSeconds = 0.6f;
    private const float LongestStep = 0.35f;

    private static readonly TimeSpan LookAgain = TimeSpan.FromMilliseconds(200);

    private readonly CameraRig camera = new(ArenaCamera.All[0].Pose);
    private readonly ArenaPace pace = new();
    private readonly DispatcherTimer clock = new(DispatcherPriority.Render);
    private readonly Stopwatch sinceLast = new();
    private GL? gl;
    private ArenaPrograms? programs;
    private ArenaRenderer? renderer;
    private ArenaScene? newScene;
    private ArenaDress? dress;
    private PictureLevels? newDress;
    private PixelSize size;
    private ArenaQuality? quality;
    private float time;
    private float? day;
    private bool hasChanged;
    private bool hasFailed;

    public ArenaView()
    {
        clock.Tick += (_, _) => OnTick();
        ActualThemeVariantChanged += (_, _) => hasChanged = true;
    }

    /// <summary>Told when a picture stands where none was before.</summary>
    public event Action? Appeared;

    /// <summary>Told when the pictures can't go on.</summary>
    public event Action? Vanished;

    /// <summary>Told when the machine turns out to have no OpenGL.</summary>
    public event Action? Missing;

    public bool IsDrawing { get; private set; }

    /// <summary>Something moves that the player has asked for, not just the crowd.</summary>
    private bool IsMoving => camera.IsMoving || day is > 0 and < 1;

    private bool IsStill => pace.IsStill || Motion.Instance.IsReduced || Motion.Instance.IsOff;

    public void Go(CameraPose pose)
    {
        camera.Go(pose, IsStill || !IsDrawing);
        hasChanged = true;
    }

    public async Task Wear(ArenaDress newest)
    {
        dress = newest;
        PictureLevels picture = await Task.Run(() => DressPicture.Draw(newest));
        if (dress == newest)
        {
            newDress?.Dispose();
            newDress = picture;
            hasChanged = true;
        }
        else
        {
            picture.Dispose();
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        clock.Interval = LookAgain;
        clock.Start();
        _ = LookForGraphics();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        clock.Stop();
        base.OnDetachedFromVisualTree(e);
    }

    protected override void OnOpenGlInit(GlInterface context) => Guard(() =>
    {
        gl = GL.GetApi(context.GetProcAddress);
        programs = new ArenaPrograms(gl, GlVersion.Type == GlProfileType.OpenGLES);
        _ = Build();
    });

    protected override void OnOpenGlRender(GlInterface context, int target) => Guard(() =>
    {
        if (gl is null || programs is null)
        {
            return;
        }

        if (newScene is not null)
        {
            renderer?.Dispose();
            renderer = new ArenaRenderer(gl, programs, newScene);
            newScene.Dispose();
            newScene = null;
        }

        if (renderer is not null && newDress is not null && dress is not null)
        {
            renderer.Wear(dress.First, newDress);
            newDress.Dispose();
            newDress = null;
        }

        if (renderer?.IsDressed == true)
        {
            Draw(gl, renderer, (uint)target);
        }
        else
        {
            gl.ClearColor(0, 0, 0, 0);
            gl.Clear(ClearBufferMask.ColorBufferBit);
        }
    });

    protected override void OnOpenGlDeinit(GlInterface context)
    {
        Guard(() =>
        {
            renderer?.Dispose();
            programs?.Dispose();
        });
        Forget();
    }

    /// <summary>What the context held went with it. The next picture brings a new one.</summary>
    protected override void OnOpenGlLost()
    {
        base.OnOpenGlLost();
        Forget();
    }

    private async Task LookForGraphics()
    {
        if (ElementComposition.GetElementVisual(this)?.Compositor is not { } compositor || await compositor.TryGetCompositionGpuInterop() is null)
        {
            Missing?.Invoke();
        }
    }

    private async Task Build()
    {
        newScene = await Task.Run(ArenaScene.Build);
        if (dress is not null)
        {
            await Wear(dress);
        }

        hasChanged = true;
    }

    private void Draw(GL api, ArenaRenderer arena, uint target)
    {
        double scaling = TopLevel.GetTopLevel(this)?.RenderScaling ?? 1;
        PixelSize newSize = new(Math.Max(1, (int)(Bounds.Width * scaling)), Math.Max(1, (int)(Bounds.Height * scaling)));
        if (newSize != size)
        {
            size = newSize;
            pace.Restart();
        }

        float step = IsStill ? 0 : Math.Min((float)sinceLast.Elapsed.TotalSeconds, LongestStep);
        sinceLast.Restart();
        time += step;
        quality = pace.Quality;
        ArenaFrame frame = new(size, camera.Advance(step), time, GetDay(step), quality);
        if (pace.IsTiming)
        {
            api.Finish();
            long start = Stopwatch.GetTimestamp();
            arena.Draw(frame, target);
            api.Finish();
            pace.Report(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        else
        {
            arena.Draw(frame, target);
            pace.Report(null);
        }

        if (!IsDrawing)
        {
            IsDrawing = true;
            Appeared?.Invoke();
        }
    }

    /// <summary>The lights go on and off slowly when the player changes between dark and light.</summary>
    private float GetDay(float step)
    {
        float wanted = ActualThemeVariant == ThemeVariant.Light ? 1 : 0;
        float now = day ?? wanted;
        day = IsStill ? wanted : now + Math.Clamp(wanted - now, -step / DawnSeconds, step / DawnSeconds);
        return day.Value;
    }

    private void OnTick()
    {
        bool canBeSeen = IsEffectivelyVisible && TopLevel.GetTopLevel(this) is not Window { WindowState: WindowState.Minimized };
        if (!canBeSeen || hasFailed)
        {
            sinceLast.Reset();
            clock.Interval = LookAgain;
            return;
        }

        clock.Interval = pace.GetWait(IsMoving);
        if (hasChanged || !IsDrawing || IsMoving || pace.IsTiming || !IsStill || quality != pace.Quality)
        {
            hasChanged = false;
            RequestNextFrameRendering();
        }
    }

    private void Forget()
    {
        renderer = null;
        programs = null;
        gl = null;
        if (IsDrawing)
        {
            IsDrawing = false;
            Vanished?.Invoke();
        }
    }

    /// <summary>An arena that can't be drawn is told to the log once; the game goes on without it.</summary>
    private void Guard(Action draw)
    {
        if (hasFailed)
        {
            return;
        }

        try
        {
            draw();
        }
        catch (Exception exception)
        {
            hasFailed = true;
            Logger.LogException(exception);
            Forget();
        }
    }
}
