using Avalonia;
using Avalonia.Controls;
using Avalonia.Styling;
using Avalonia.Threading;
using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Framework;

/// <summary>The place of the 3D arena, behind every screen. A veil keeps what stands over it readable.</summary>
public sealed class ArenaLayer : Panel
{
    private readonly Border veil = new();
    private Control? arena;
    private double strength = 1;
    private Control? focus;

    public ArenaLayer()
    {
        IsVisible = false;
        veil.Bind(Border.BackgroundProperty, this.GetResourceObservable("veil"));
        Children.Add(veil);
        ActualThemeVariantChanged += (_, _) => Veil();
    }

    public static ArenaLayer Instance => GameWorld.Current.Single<ArenaLayer>();

    /// <summary>Nothing where the machine can't draw it: the screens then stand on the plain ground.</summary>
    public Control? Arena
    {
        get => arena;
        set
        {
            if (arena is not null)
            {
                Children.Remove(arena);
            }

            arena = value;
            if (value is not null)
            {
                Children.Insert(0, value);
            }
        }
    }

    internal void Follow(AbstractScreen? screen)
    {
        IsVisible = arena is not null && screen?.ShowsArena == true;
        strength = screen?.ArenaVeil ?? 1;
        Veil();
        focus?.SizeChanged -= OnFocusMoved;
        focus = IsVisible ? screen?.ArenaFocus : null;
        focus?.SizeChanged += OnFocusMoved;
        CenterLater();
    }

    /// <summary>Dark text needs more of a veil over a bright arena than bright text over a dark one. Whoever came to see the arena needs none.</summary>
    private void Veil() => veil.Opacity = ActualThemeVariant == ThemeVariant.Light && strength > 0 ? strength + (1 - strength) / 4 : strength;

    private void OnFocusMoved(object? sender, SizeChangedEventArgs e) => CenterLater();

    /// <summary>Once everything has its place: a screen that comes back moves aside for the side bar without growing or shrinking.</summary>
    private void CenterLater() => Dispatcher.UIThread.Post(Center, DispatcherPriority.Loaded);

    private void Center()
    {
        if (!IsVisible || Bounds.Width == 0)
        {
            return;
        }

        double middle = focus is { Bounds.Width: > 0 } && focus.TranslatePoint(new Point(focus.Bounds.Width / 2, 0), this) is { } place ? place.X / Bounds.Width : 0.5;
        (arena as BasketballArena3D)?.Center(middle);
    }
}
