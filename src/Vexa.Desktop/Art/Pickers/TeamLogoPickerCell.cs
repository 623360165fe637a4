using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Art;

/// <summary>One logo of the picker, under a lock while it has to be bought.</summary>
public sealed class TeamLogoPickerCell : Button
{
    private const double Side = 84;
    private const double LockedOpacity = 0.35;

    private readonly PictureView logo = new();
    private readonly Icon lockIcon = new()
    {
        Kind = MaterialIconKind.Lock,
        Size = 24,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    };

    public TeamLogoPickerCell()
    {
        Width = Height = Side;
        Padding = new Avalonia.Thickness(8);
        Content = new Panel { Children = { logo, lockIcon } };
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <param name="teamName">The team that the logo belongs to; cities may have logos without one.</param>
    /// <param name="logoName">The logo to show.</param>
    /// <param name="isLocked">Whether it has to be unlocked first.</param>
    public void SetTeamLogo(TeamName? teamName, string logoName, bool isLocked)
    {
        logo.Source = TeamUiUtils.GetTeamLogo(logoName);
        Avalonia.Automation.AutomationProperties.SetName(this, teamName?.Name ?? logoName);
        ToolTip.SetTip(this, teamName?.Name);
        SetIsLocked(isLocked);
    }

    public void SetIsLocked(bool isLocked)
    {
        lockIcon.IsVisible = isLocked;
        logo.Opacity = isLocked ? LockedOpacity : 1;
    }
}
