using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.League;

/// <summary>A ranking beside the mountain into which its first four are carved, and signposts to the other statistics.</summary>
public sealed partial class RankingsView : GameControl
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<RankingsView, string?>(nameof(Title));
    public static readonly StyledProperty<string?> OtherTitleProperty = AvaloniaProperty.Register<RankingsView, string?>(nameof(OtherTitle));
    public static readonly StyledProperty<MaterialIconKind?> OtherIconProperty = AvaloniaProperty.Register<RankingsView, MaterialIconKind?>(nameof(OtherIcon));

    /// <summary>So many are carved.</summary>
    internal const int LeadersCount = 4;

    /// <summary>From a board's left side.</summary>
    private const double PostX = 21;
    private const double PostHeight = 240;

    public RankingsView() => InitializeComponent();

    /// <summary>The id of the player or team that was chosen.</summary>
    public event Action<string>? Opened;

    public event Action? StatisticChosen;

    /// <summary>The other rankings were asked for.</summary>
    public event Action? OtherOpened;

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    public string? OtherTitle
    {
        get => GetValue(OtherTitleProperty);
        set => SetValue(OtherTitleProperty, value);
    }

    public MaterialIconKind? OtherIcon
    {
        get => GetValue(OtherIconProperty);
        set => SetValue(OtherIconProperty, value);
    }

    public int SelectedIndex
    {
        get => Math.Max(0, Tabs.SelectedIndex);
        set => Tabs.SelectedIndex = value;
    }

    public int StatisticsCount => Tabs.ItemCount;

    public void SetStatistics(IReadOnlyList<string> names)
    {
        Tabs.ItemsSource = names;
        Tabs.SelectedIndex = 0;
        foreach ((int index, Control post) in Posts.Children.Index())
        {
            post.Margin = new Thickness(PostX, SignpostPanel.GetPostTop(index, names.Count), 0, -PostHeight);
        }
    }

    /// <param name="rows">The whole ranking.</param>
    /// <param name="leaders">The first ones of it.</param>
    /// <param name="gradesTitle">What the rows are ranked by while there are no figures yet.</param>
    internal void Show(IReadOnlyList<RankingRow> rows, IReadOnlyList<Leader> leaders, string? gradesTitle)
    {
        Rows.ItemsSource = rows;
        GradesTitle.Text = gradesTitle;
        GradesTitle.IsVisible = gradesTitle is not null;
        Peak.Show(leaders, areCarved: gradesTitle is null);
    }

    private void OnStatisticChosen(object? sender, SelectionChangedEventArgs e) => StatisticChosen?.Invoke();

    private void OnOpened(string id) => Opened?.Invoke(id);

    private void OnRowOpened(object? sender, RowOpenedEventArgs e) => OnOpened(((RankingRow)e.Item).Id);

    private void OnOtherClick(object? sender, RoutedEventArgs e) => OtherOpened?.Invoke();
}
