using Avalonia.Interactivity;
using Vexa.Desktop.Widgets;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>Shows a <see cref="DraftPlayerRow"/>. The row raises <see cref="RowList.RowOpenedEvent"/>, its button <see cref="InvitedEvent"/>.</summary>
public sealed partial class DraftPlayerCell : CalvornComponent
{
    public static readonly RoutedEvent<RowOpenedEventArgs> InvitedEvent =
        RoutedEvent.Register<DraftPlayerCell, RowOpenedEventArgs>("Invited", RoutingStrategies.Bubble);

    public DraftPlayerCell()
    {
        InitializeComponent();
        OpenButton.Click += (_, _) => Raise(RowList.RowOpenedEvent);
        InviteButton.Click += (_, _) => Raise(InvitedEvent);
    }

    private void Raise(RoutedEvent<RowOpenedEventArgs> what) => RaiseEvent(new RowOpenedEventArgs(what, DataContext!));
}
