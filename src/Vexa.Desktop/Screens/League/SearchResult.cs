using System.ComponentModel;

namespace Vexa.Desktop.Screens.League;

/// <summary>A place among the results. The next search only fills it anew, which is much faster than another row.</summary>
public sealed class SearchResult : INotifyPropertyChanged
{
    public event PropertyChangedEventHandler? PropertyChanged;

    public LineupRow? Row
    {
        get;
        set
        {
            field = value;
            PropertyChanged?.Invoke(this, new PropertyChangedEventArgs(nameof(Row)));
        }
    }
}
