/*
 * Offers the strategies of one side as cards beside a board that explains one of them. Show fills
 * the cards and points at the current strategy; from then on hover or focus calls Point, which
 * redraws the large play, its text and the five faces. A click only tells the listener, who has to
 * hide the popup. Team, Match and the difficulty filter are read while the picker works, so set
 * them before Show.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using static Vexa.Game.Basketball.BasketballGameStrategy;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The strategies of one side as plays in chalk, to pick one of them. Whoever opened the picker closes it.</summary>
public sealed partial class StableStrategyPicker : GamePopup
{
    private const int OffenseColumns = 4;
    private const int DefenseColumns = 3;

    private static readonly IBrush Gold = new SolidColorBrush(Tones.Gold);

    private IStrategyPickerListener? listener;
    /// <summary>
    /// Set by Show before the cards are made, since the cards, the description and the answer to
    /// the listener all depend on it.
    /// </summary>
    private bool isMainStrategy;

    public StableStrategyPicker() => InitializeComponent();

    /// <summary>Harder strategies than <see cref="CurrentDifficultyFilterLevel"/> aren't offered.</summary>
    public bool IsFilteringWithDifficulty { get; set; }

    public DifficultyLevel CurrentDifficultyFilterLevel { get; set; } = DifficultyLevel.HARD;

    /// <summary>Whose plays they are.</summary>
    public BasketballTeam? Team { get; set; }

    /// <summary>While one is played, those on the floor are shown, and the opponents when the team defends.</summary>
    public BasketballGame? Match { get; set; }

    public void Show(IStrategyPickerListener strategyListener, bool isOffense, bool isMain, int currentStrategy)
    {
        (listener, isMainStrategy) = (strategyListener, isMain);
        BoardTitle.Text = GetString((isOffense, isMain) switch
        {
            (true, true) => "live_main_offense",
            (true, false) => "live_second_offense",
            (false, true) => "live_main_defense",
            _ => "live_second_defense",
        });
        AutomationProperties.SetName(this, BoardTitle.Text);
        Plays.Children.Clear();
        Plays.Columns = isOffense ? OffenseColumns : DefenseColumns;
        Plays.Classes.Set("defense", !isOffense);
        // What the team has in its other slot for this side: the second strategy while the main
        // one is being picked, and the reverse. Without a team it is null and matches no card.
        int? other = Team is null ? null : GamePlan.GetStrategyId(Team, isOffense, !isMain);
        foreach (BasketballGameStrategy strategy in BasketballDataContainer.Instance.GameStrategies.ListStrategies)
        {
            // The filter compares enum values, so the levels must be declared from easy to hard.
            // The level itself is still offered.
            if (strategy.IsOffense == isOffense && (!IsFilteringWithDifficulty || strategy.Difficulty <= CurrentDifficultyFilterLevel))
            {
                AddPlay(strategy, strategy.Id == currentStrategy, strategy.Id == other);
            }
        }

        // Fills the board before anything is hovered. The strategy is looked up among all of them,
        // so it is explained even if the filter has left out its card. The id must exist on this
        // side.
        Point(BasketballDataContainer.Instance.GameStrategies.GetStrategyById(currentStrategy, isOffense)!);
        Show();
    }

    /// <summary>
    /// Does nothing before the first Show, when there is no listener.
    /// </summary>
    public void SelectStrategy(BasketballGameStrategy strategy) => listener?.OnStrategySelected(isMainStrategy, strategy);

    private void AddPlay(BasketballGameStrategy strategy, bool isCurrent, bool isOther)
    {
        ChalkPlay card = new();
        // The label names the slot that the play already fills, which is the one not being picked:
        // a second strategy is marked as such while the main one is chosen.
        card.Show(strategy, isCurrent, isOther ? GetString(isMainStrategy ? "playbook_second" : "playbook_main") : null);
        card.Click += (_, _) => SelectStrategy(strategy);
        card.PointerEntered += (_, _) => Point(strategy);
        // Focus does for the keyboard what the pointer does for the mouse.
        card.GotFocus += (_, _) => Point(strategy);
        Plays.Children.Add(card);
    }

    /// <summary>Draws a play large, says what it does and lights the faces that it needs.</summary>
    private void Point(BasketballGameStrategy strategy)
    {
        Drawing.Scene = ChalkPlay.GetScene(strategy);
        PlayName.Text = strategy.GetName();
        PlayText.Inlines = [.. Describe(strategy)];
        ShowFive(strategy);
    }

    private void ShowFive(BasketballGameStrategy strategy)
    {
        // Offense, or no match, shows the team itself. In a match a defense is aimed at the other
        // side: the visitors if Team plays at home, else the home team.
        BasketballTeam? team = strategy.IsOffense || Match is null ? Team : Match.HomeTeam.Id == Team?.Id ? Match.VisitorTeam : Match.HomeTeam;
        // Outside a match nobody is known whom one would have to stop.
        Floor.IsVisible = team is { ListPlayers.Count: > 0 } && (strategy.IsOffense || Match is not null);
        // The visibility already covers a missing team; the null check is repeated so that the
        // compiler knows it below.
        if (team is null || !Floor.IsVisible)
        {
            return;
        }

        FloorTitle.Text = GetString(Match is null ? "playbook_starters" : strategy.IsOffense ? "playbook_floor" : "playbook_their_five");
        // In a match these are the players now on the floor, otherwise the starters.
        List<BasketballPlayer> five = Match?.GetPlayersOnFloor(team) ?? team.GetStarters();
        // Searched among the five shown, who are the opponents when a defense is explained in a
        // match.
        List<BasketballPlayer> needed = strategy.FindFocus(five);
        Five.Children.Clear();
        // Three cases: null for everybody when the play needs nobody in particular, otherwise true
        // or false for each. Null leaves a face plain, so that a play without a focus doesn't dim
        // all five.
        Five.Children.AddRange(five.Select((player, index) => MakeFace(player, team, index + 1, needed.Count == 0 ? null : needed.Contains(player))));
    }

    /// <param name="player">Who he is.</param>
    /// <param name="team">Whose colours he wears.</param>
    /// <param name="position">From 1.</param>
    /// <param name="isNeeded">Nothing when the play needs nobody more than the others.</param>
    private static StackPanel MakeFace(BasketballPlayer player, BasketballTeam team, int position, bool? isNeeded)
    {
        TextBlock number = new() { Text = Figures.Whole(position), FontSize = 14, FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center };
        NameText name = new() { Text = player.Name, FontSize = 11, FontWeight = FontWeight.SemiBold, HorizontalAlignment = HorizontalAlignment.Center };
        // Only false dims the face; null counts as neither true nor false in these comparisons.
        PictureView face = new() { Source = TeamUiUtils.GetPortrait(player, team), CornerRadius = new CornerRadius(5), Opacity = isNeeded == false ? 0.55 : 1 };
        if (isNeeded == true)
        {
            number.Foreground = name.Foreground = Gold;
        }

        return new StackPanel
        {
            Spacing = 3,
            Children = { new Border { Child = face, Padding = new Thickness(1), BorderThickness = new Thickness(3), BorderBrush = isNeeded == true ? Gold : null, CornerRadius = new CornerRadius(8), HorizontalAlignment = HorizontalAlignment.Center }, number, name },
        };
    }

    /// <summary>With the figures in gold, and what it is the answer to.</summary>
    private IEnumerable<Inline> Describe(BasketballGameStrategy strategy)
    {
        // Split keeps what the pattern's group captures, so the placeholders come back as parts of
        // their own: "Adds PRIMARY % inside" gives "Adds ", "PRIMARY %" and " inside".
        foreach (string part in Bonus().Split(strategy.GetDescription()))
        {
            if (Bonus().IsMatch(part))
            {
                // Only the word is replaced, so a percent sign stays and turns gold with the
                // figure: a main bonus of 5 makes "PRIMARY %" into "5 %".
                double bonus = part.StartsWith("PRIMARY", StringComparison.Ordinal) ? strategy.MainBonus : strategy.SecondaryBonus;
                yield return new Run(BonusName().Replace(part, bonus.ToString(CultureInfo.CurrentCulture))) { Foreground = Gold, FontWeight = FontWeight.Bold };
            }
            else if (part.Length > 0)
            {
                yield return new Run(part);
            }
        }

        // Left out for a second strategy, and when the list of stopped strategies is empty.
        if (isMainStrategy && BasketballDataContainer.Instance.GameStrategies.ListStopped(strategy) is { Count: > 0 } stopped)
        {
            yield return new Run(" " + GetString("playbook_stops", string.Join(", ", stopped.Select(plan => plan.GetName()))));
        }
    }

    /// <summary>
    /// Closes without telling the listener, so the earlier choice holds.
    /// </summary>
    private void OnCloseClick(object? sender, RoutedEventArgs e) => Hide();

    /// <summary>
    /// The outer group has to capture, or Split would drop the placeholders. The inner ones must
    /// not, or their text would come back as extra parts.
    /// </summary>
    [GeneratedRegex(@"((?:PRIMARY|SECONDARY)(?:\s?%)?)")]
    private static partial Regex Bonus();

    /// <summary>
    /// Matches the word without its percent sign; keep the words the same as in Bonus.
    /// </summary>
    [GeneratedRegex("PRIMARY|SECONDARY")]
    private static partial Regex BonusName();
}
