using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Runtime.ExceptionServices;

namespace Vexa.Game.Core;

/// <summary>
/// Everything that exists once per running game: the engines, the random source, the clock, the save root.
/// The rules reach it through <see cref="Current"/>, so that several games can run side by side in one process.
/// </summary>
public sealed class GameWorld
{
    // Reading an AsyncLocal costs more than a whole random draw; its change handler keeps this copy instead.
    [ThreadStatic]
    private static GameWorld? flowWorld;

    private static int slotsCount;

    private static readonly AsyncLocal<GameWorld?> Flow = new(change => flowWorld = change.CurrentValue);

    private readonly Lock gate = new();
    private object?[] lasting = [];
    private object?[] career = [];
    private object?[] player = [];
    private int busyCount;

    public GameWorld(string saveRoot, ulong? seed = null, TimeProvider? clock = null)
    {
        SaveRoot = saveRoot;
        Random = new RandomSource(seed);
        Clock = clock ?? TimeProvider.System;
    }

    /// <summary>Raised on any thread when a worker begins or ends to change the career.</summary>
    public event Action? BusyChanged;

    /// <summary>The world of the process, which the window shows.</summary>
    public static GameWorld Process { get; set; } = new(DefaultSaveRoot()) { KeepsSavesToItself = true };

    /// <summary>The world of the current flow of calls, or the process's when the flow has none of its own.</summary>
    public static GameWorld Current => flowWorld ?? Process;

    /// <summary>The folder that holds the save store's base folder.</summary>
    public string SaveRoot { get; }

    /// <summary>Whether no other program may use the saves meanwhile: two that play one career overwrite what the other has saved.</summary>
    public bool KeepsSavesToItself { get; init; }

    /// <summary>A world whose folder lies inside another's has that one's.</summary>
    internal SaveClaim SaveClaim { get; init; } = new();

    public RandomSource Random { get; }

    public TimeProvider Clock { get; }

    /// <summary>What the player's computer speaks.</summary>
    public CultureInfo SystemLanguage { get; init; } = CultureInfo.InstalledUICulture;

    /// <summary>True while a worker changes the career: nothing on the window's thread may read it then.</summary>
    public bool IsBusy => busyCount > 0;

    /// <summary>Worlds that end with this one: what waits there to be written is written with its own.</summary>
    internal ConcurrentBag<GameWorld> Inner { get; } = [];

    /// <summary>Makes this world the current one for the calling flow, worker tasks it starts included, until disposed.</summary>
    public IDisposable Enter()
    {
        GameWorld? outer = Flow.Value;
        Flow.Value = this;
        return new Leave(() => Flow.Value = outer);
    }

    /// <summary>Marks the career as being changed until the result is disposed.</summary>
    public IDisposable BeginWork()
    {
        Interlocked.Increment(ref busyCount);
        BusyChanged?.Invoke();
        return new Leave(() =>
        {
            Interlocked.Decrement(ref busyCount);
            BusyChanged?.Invoke();
        });
    }

    /// <summary>The world's single T, which lasts as long as the world: settings, texts, services.</summary>
    public T Single<T>() where T : class, new() => GetOrCreate<T>(ref lasting);

    /// <summary>The career's single T, replaced when another career is loaded.</summary>
    public T CareerSingle<T>() where T : class, new() => GetOrCreate<T>(ref career);

    /// <summary>The single T for the player himself, whichever career he plays; it is made anew after a career's step that failed.</summary>
    public T PlayerSingle<T>() where T : class, IPlayerKeeper, new() => GetOrCreate<T>(ref player);

    /// <summary>Forgets every engine of the career, so that the next one starts with nothing left over.</summary>
    public void ForgetCareer()
    {
        lock (gate)
        {
            career = [];
        }
    }

    /// <summary>Forgets what is in memory of the player himself, so that it is read again.</summary>
    public void ForgetPlayer()
    {
        lock (gate)
        {
            player = [];
        }
    }

    private T GetOrCreate<T>(ref object?[] singles) where T : class, new()
    {
        object?[] known = Volatile.Read(ref singles);
        int slot = Slot<T>.Index;
        if (slot < known.Length && known[slot] is { } single)
        {
            return (T)single;
        }

        lock (gate)
        {
            if (slot < singles.Length && singles[slot] is { } made)
            {
                return (T)made;
            }

            T created = Create<T>();
            if (slot >= singles.Length)
            {
                Array.Resize(ref singles, Math.Max(slot + 1, 64));
            }

            singles[slot] = created;
            return created;
        }
    }

    /// <summary>What goes wrong in a constructor reaches the caller as it is, without the runtime's wrapping, which says nothing.</summary>
    private static T Create<T>() where T : class, new()
    {
        try
        {
            return new T();
        }
        catch (TargetInvocationException exception) when (exception.InnerException is { } reason)
        {
            ExceptionDispatchInfo.Throw(reason);
            throw;
        }
    }

    private static string DefaultSaveRoot()
    {
        string? chosen = Environment.GetEnvironmentVariable("VEXA_DATA");
        return string.IsNullOrEmpty(chosen)
            ? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Vexa")
            : chosen;
    }

    /// <summary>Gives each type a fixed place in the arrays of singles, which makes looking one up as cheap as an array access.</summary>
    private static class Slot<T>
    {
        public static readonly int Index = Interlocked.Increment(ref slotsCount) - 1;
    }

    private sealed class Leave(Action onLeave) : IDisposable
    {
        private Action? onLeave = onLeave;

        public void Dispose() => Interlocked.Exchange(ref onLeave, null)?.Invoke();
    }
}
