using Avalonia;

namespace Vexa.Desktop.Framework;

/// <summary>The emblem of the coach's team.</summary>
public sealed class TeamMark : PictureView
{
    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ScreenManager.Instance.ScreenChanged += Refresh;
        Refresh();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ScreenManager.Instance.ScreenChanged -= Refresh;
    }

    private void Refresh() => Source = CoachTeam.Find() is { } team ? TeamUiUtils.GetTeamLogo(team) : Source;
}
