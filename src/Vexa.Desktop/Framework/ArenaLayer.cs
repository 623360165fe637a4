using Avalonia.Controls;
using Avalonia.Styling;

namespace Vexa.Desktop.Framework;

/// <summary>The place of the 3D arena, behind every screen. A veil keeps what stands over it readable.</summary>
public sealed class ArenaLayer : Panel
{
    private readonly Border veil = new();
    private Control? arena;
    private double strength = 1;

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
    }

    /// <summary>Dark text needs more of a veil over a bright arena than bright text over a dark one.</summary>
    private void Veil() => veil.Opacity = ActualThemeVariant == ThemeVariant.Light ? strength + (1 - strength) / 4 : strength;
}
