using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Framework;

/// <summary>The place of the 3D arena, behind every screen. A veil keeps what stands over it readable.</summary>
public sealed class ArenaLayer : Panel
{
    private readonly Border veil = new();
    private Control? arena;

    public ArenaLayer()
    {
        IsVisible = false;
        veil.Bind(Border.BackgroundProperty, this.GetResourceObservable("veil"));
        Children.Add(veil);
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
        veil.Opacity = screen?.ArenaVeil ?? 1;
    }
}
