/*
 * Runs the arena inside an OpenGL control. A timer decides when a frame is due, the render
 * callback draws it, and ArenaPace chooses quality and interval from timed frames. Workers build
 * the scene and the team's dress, which wait in newScene and newDress until Prepare uploads them
 * while the context is current. Events tell the owner when a picture appears, vanishes or can't be
 * had. After the first failure nothing more is drawn or requested, and the owner puts another
 * control in its place.
 */
using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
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
    /// <summary>
    /// Keeps the motion from jumping after a pause: a gap of 0.2 s counts in full, one of 3 s only
    /// as 0.35 s.
    /// </summary>
    private const float LongestStep = 0.35f;

    /// <summary>
    /// The slow beat of the clock while the arena is hidden or its window isn't watched.
    /// </summary>
    private static readonly TimeSpan LookAgain = TimeSpan.FromMilliseconds(200);

    /// <summary>
    /// How long a visible arena may go without its first picture before that counts as a failure.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private readonly CameraRig camera = new(ArenaCamera.All[0].Pose);
    private readonly ArenaPace pace = new();
    private readonly DispatcherTimer clock = new();
    private readonly Stopwatch sinceLast = new();
    private readonly Stopwatch waiting = new();
    private GL? gl;
    private ArenaPrograms? programs;
    private ArenaRenderer? renderer;
    private ArenaScene? newScene;
    private ArenaDress? dress;
    private DressPicture? newDress;
    private PixelSize size;
    private ArenaQuality? quality;
    private float time;
    /// <summary>
    /// Null until the first frame, which takes the theme's light at once instead of fading to it.
    /// </summary>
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

    /// <summary>Told when the machine turns out to have no OpenGL, or none that can draw this.</summary>
    public event Action? Missing;

    public bool IsDrawing { get; private set; }

    /// <summary>Something moves that the player has asked for, not just the crowd.</summary>
    private bool IsMoving => camera.IsMoving || day is > 0 and < 1;

    /// <summary>Whoever works in another window doesn't watch the crowd.</summary>
    private bool IsStill => pace.IsStill || Motion.Instance is not { IsFull: true, IsWatched: true };

    public void Go(CameraPose pose)
    {
        // Frames drawn while the arena is still advance by 0 seconds, so a gradual ride would get
        // nowhere.
        camera.Go(pose, IsStill || !IsDrawing);
        hasChanged = true;
    }

    public void Wear(ArenaDress newest)
    {
        dress = newest;
        // Without programs there is no context to dress for yet. The wish is kept, and Prepare
        // calls this again.
        if (programs is null)
        {
            return;
        }

        Begin(async () =>
        {
            DressPicture picture = await Task.Run(() => new DressPicture(newest));
            // Another team may have been asked for meanwhile. After Wear(A) and Wear(B), A's
            // picture is thrown away, whichever is finished first.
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
        });
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        clock.Interval = LookAgain;
        clock.Start();
        Begin(LookForGraphics);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        // A running timer would keep the control alive and ticking after it has left the window.
        clock.Stop();
        base.OnDetachedFromVisualTree(e);
    }

    protected override void OnOpenGlInit(GlInterface context) => gl = GL.GetApi(context.GetProcAddress);

    protected override void OnOpenGlRender(GlInterface context, int target)
    {
        if (gl is null || hasFailed)
        {
            return;
        }

        try
        {
            if (IsEffectivelyVisible && Prepare(gl) is { } arena)
            {
                Draw(gl, arena, (uint)target);
            }
            else
            {
                // Hidden or not ready yet: a transparent picture lets what lies behind show
                // through.
                gl.ClearColor(0, 0, 0, 0);
                gl.Clear(ClearBufferMask.ColorBufferBit);
            }
        }
        catch (Exception exception)
        {
            Fail(exception);
        }
    }

    protected override void OnOpenGlDeinit(GlInterface context)
    {
        // The context still exists here, so its objects can be deleted. After a loss they are only
        // forgotten.
        renderer?.Dispose();
        programs?.Dispose();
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
        // Without a compositor or its GPU interop no picture can come, so the owner is told at
        // once rather than after the wait in OnTick.
        if (ElementComposition.GetElementVisual(this)?.Compositor is not { } compositor || await compositor.TryGetCompositionGpuInterop() is null)
        {
            Missing?.Invoke();
        }
    }

    /// <summary>The first time it is seen, a worker builds the arena. Nothing until then.</summary>
    private ArenaRenderer? Prepare(GL api)
    {
        // Null programs mean a new context, for which everything is built again. They must be set
        // before Wear is called, which otherwise only remembers the dress.
        if (programs is null)
        {
            programs = new ArenaPrograms(api, GlVersion.Type == GlProfileType.OpenGLES);
            Begin(async () => newScene = await Task.Run(ArenaScene.Build));
            if (dress is not null)
            {
                Wear(dress);
            }
        }

        if (newScene is not null)
        {
            renderer = new ArenaRenderer(api, programs, newScene);
            newScene.Dispose();
            newScene = null;
        }

        // The dress may be ready before the scene; it then waits here for the renderer.
        if (renderer is not null && newDress is not null)
        {
            renderer.Wear(newDress);
            newDress.Dispose();
            newDress = null;
        }

        return renderer?.IsDressed == true ? renderer : null;
    }

    private void Draw(GL api, ArenaRenderer arena, uint target)
    {
        double scaling = TopLevel.GetTopLevel(this)?.RenderScaling ?? 1;
        // Bounds are in logical units: a width of 800 at a scaling of 1.5 is 1200 pixels.
        PixelSize newSize = new(Math.Max(1, (int)(Bounds.Width * scaling)), Math.Max(1, (int)(Bounds.Height * scaling)));
        if (newSize != size)
        {
            size = newSize;
            pace.Restart();
        }

        float step = IsStill ? 0 : Math.Min((float)sinceLast.Elapsed.TotalSeconds, LongestStep);
        sinceLast.Restart();
        time += step;
        // Kept so that OnTick notices when the pace has since chosen another quality.
        quality = pace.Quality;
        ArenaFrame frame = new(size, camera.Advance(step), time, GetDay(step), quality);
        if (pace.IsTiming)
        {
            // The first Finish keeps earlier work out of the measurement, the second waits until
            // the chip has really drawn. Both stall, so only the frames that the pace wants timed
            // pay for it.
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
            waiting.Reset();
            IsDrawing = true;
            Appeared?.Invoke();
        }
    }

    /// <summary>The lights go on and off slowly when the player changes between dark and light.</summary>
    private float GetDay(float step)
    {
        float wanted = ActualThemeVariant == ThemeVariant.Light ? 1 : 0;
        float now = day ?? wanted;
        // Moves toward the wanted light without passing it. A step of 0.06 s changes it by 0.1, so
        // the whole way takes 0.6 s.
        day = IsStill ? wanted : now + Math.Clamp(wanted - now, -step / DawnSeconds, step / DawnSeconds);
        return day.Value;
    }

    private void OnTick()
    {
        if (hasFailed || !IsEffectivelyVisible || TopLevel.GetTopLevel(this) is Window { WindowState: WindowState.Minimized })
        {
            // Hidden time counts neither as motion nor toward the patience.
            sinceLast.Reset();
            waiting.Reset();
            clock.Interval = LookAgain;
            return;
        }

        if (!IsDrawing)
        {
            // Starting a running stopwatch changes nothing, so the time adds up from tick to tick.
            waiting.Start();
            if (waiting.Elapsed > Patience)
            {
                Fail(new TimeoutException("OpenGL gives the arena no picture."));
                return;
            }
        }

        clock.Interval = Motion.Instance.IsWatched ? pace.GetWait(IsMoving) : LookAgain;
        // A still arena is drawn again only for a reason: a change, a missing first picture,
        // motion, a reading that is due or a new quality. Otherwise each tick asks for a frame.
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
        // Vanished is told only if Appeared was told before.
        if (IsDrawing)
        {
            IsDrawing = false;
            Vanished?.Invoke();
        }
    }

    /// <summary>
    /// Nobody awaits this work, so its exceptions have to be caught here to reach Fail.
    /// </summary>
    private async void Begin(Func<Task> work)
    {
        try
        {
            await work();
        }
        catch (Exception exception)
        {
            Fail(exception);
        }
    }

    /// <summary>The log is told once. Whoever shows the arena takes this control away, which gives back what it holds.</summary>
    private void Fail(Exception exception)
    {
        if (!hasFailed)
        {
            hasFailed = true;
            Logger.LogException(exception);
            // Posted, because the owner removes this control in response, which mustn't happen in
            // the middle of a render call.
            Dispatcher.UIThread.Post(() => Missing?.Invoke());
        }
    }
}
