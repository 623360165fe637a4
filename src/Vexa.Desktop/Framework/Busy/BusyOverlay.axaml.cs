using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Keeps the player's hands off while a worker changes the career. Work of less than 0.3 s is not seen; longer work says what happens
/// and how far it is.
/// </summary>
public sealed partial class BusyOverlay : GameControl
{
    private static readonly TimeSpan UnseenTime = TimeSpan.FromSeconds(0.3);

    /// <summary>Days follow each other at short distance: the overlay doesn't blink between them.</summary>
    private static readonly TimeSpan CalmTime = TimeSpan.FromSeconds(0.1);

    private readonly DispatcherTimer appear;
    private readonly DispatcherTimer vanish;
    private readonly GameWorld world = GameWorld.Current;
    private int running;

    public BusyOverlay()
    {
        InitializeComponent();
        appear = new DispatcherTimer(UnseenTime, DispatcherPriority.Normal, (_, _) => Appear()) { IsEnabled = false };
        vanish = new DispatcherTimer(CalmTime, DispatcherPriority.Normal, (_, _) => Vanish()) { IsEnabled = false };
        Describe(null);
        world.BusyChanged += OnBusyChanged;
    }

    public static BusyOverlay Instance => GameWorld.Current.Single<BusyOverlay>();

    private bool IsBusy => running > 0 || world.IsBusy;

    /// <summary>
    /// Awaits work that runs on a worker, as every career step does. It reports its progress from 0 to 1, or nothing when it can't know.
    /// </summary>
    public async Task Run(string message, Func<IProgress<double>, Task> work)
    {
        running++;
        Describe(message);
        Update();
        try
        {
            await work(new Progress<double>(ShowProgress));
        }
        finally
        {
            running--;
            Update();
        }
    }

    /// <summary>Waits for a worker that searches the career or its files. Nothing changes the career meanwhile.</summary>
    public Task<T> Read<T>(string message, Func<T> read) => Read(message, () => Task.Run(read));

    /// <inheritdoc cref="Read{T}(string, Func{T})" />
    public async Task<T> Read<T>(string message, Func<Task<T>> read)
    {
        using IDisposable work = world.BeginWork();
        T found = default!;
        await Run(message, async _ => found = await read());
        return found;
    }

    /// <summary>Work that starts on the window's thread closes the door at once, before a second click.</summary>
    private void OnBusyChanged()
    {
        if (Dispatcher.UIThread.CheckAccess())
        {
            Update();
        }
        else
        {
            Dispatcher.UIThread.Post(Update);
        }
    }

    private void Update()
    {
        if (IsBusy)
        {
            vanish.Stop();
            if (!IsVisible)
            {
                IsVisible = true;
                appear.Start();
            }
        }
        else if (IsVisible && Motion.Instance.IsOff)
        {
            Vanish();
        }
        else if (IsVisible)
        {
            vanish.Start();
        }
    }

    private void Appear()
    {
        appear.Stop();
        Sight.IsVisible = true;
        _ = AnimationUtils.FadeIn(Sight);
    }

    private void Vanish()
    {
        vanish.Stop();
        if (!IsBusy)
        {
            appear.Stop();
            Sight.IsVisible = IsVisible = false;
            Describe(null);
        }
    }

    private void Describe(string? message)
    {
        Message.Text = message ?? GetString("busy_working");
        Bar.IsIndeterminate = true;
        Bar.Value = 0;
    }

    private void ShowProgress(double done)
    {
        Bar.IsIndeterminate = false;
        Bar.Value = done;
    }
}
