namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="ChallengeRow"/>. Collecting the reward raises <see cref="RowList.RowOpenedEvent"/>.</summary>
public sealed partial class ChallengeCell : CalvornComponent
{
    public ChallengeCell()
    {
        InitializeComponent();
        GetRewardButton.Click += (_, _) => RaiseEvent(new RowOpenedEventArgs(RowList.RowOpenedEvent, DataContext!));
        StarterHintButton.Click += (_, _) => Toast((DataContext as ChallengeRow)?.Advice ?? "");
    }
}
