using Avalonia;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>The emblem of the coach's team.</summary>
public sealed class TeamMark : PictureView
{
    private readonly GameWorld world = GameWorld.Current;

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ScreenManager.Instance.ScreenChanged += Refresh;
        world.BusyChanged += RefreshSoon;
        Refresh();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ScreenManager.Instance.ScreenChanged -= Refresh;
        world.BusyChanged -= RefreshSoon;
    }

    /// <summary>The first screen may open while a worker still changes the career, and then no team can be found.</summary>
    private void RefreshSoon() => Dispatcher.UIThread.Post(Refresh);

    /// <summary>Screens outside a career leave the emblem as it is, and don't wait for a career to be read.</summary>
    private void Refresh()
    {
        if (ScreenManager.Instance.CurrentScreen is AbstractPlayerScreen && CoachedTeam.Find() is { } team)
        {
            Source = TeamUiUtils.GetTeamLogo(team);
        }
    }
}
