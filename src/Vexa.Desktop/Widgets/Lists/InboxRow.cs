using System.ComponentModel;

namespace Vexa.Desktop.Widgets;

/// <summary>A message in the list of the inbox.</summary>
public sealed record InboxRow(string? MessageId, string Sender, string Subject) : ListRow<InboxCell>, INotifyPropertyChanged
{
    private bool isUnread;

    public event PropertyChangedEventHandler? PropertyChanged;

    /// <summary>The sender's face, or the emblem of his club or office.</summary>
    public Picture? Portrait { get; init; }

    /// <summary>What the sender is.</summary>
    public string? Role { get; init; }

    public string? Date { get; init; }

    /// <summary>Changes while the list is shown: the coach opens the letter.</summary>
    public bool IsUnread
    {
        get => isUnread;
        set
        {
            isUnread = value;
            PropertyChanged?.Invoke(this, new PropertyChangedEventArgs(nameof(IsUnread)));
        }
    }
}
