/*
 * Trains a single player, chosen by the id in the navigation arguments, and lets the user switch
 * to team mates without leaving the page. UpdateUi redraws purse, face, team row and training
 * lines from selectedPlayer and the engine's team, and runs after each change. Prices and limits
 * come from DungeonSchool; this class only turns them into lines, each with a button that trains a
 * list of ratings. Both rows of buttons are rebuilt from scratch on each redraw, so the code
 * remembers which one had the focus and gives it back.
 */
using System.Globalization;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Trains one player of the club below the arena, and gives him another name or face.</summary>
public sealed partial class DungeonPlayerScreen : AbstractMpScreen
{
    private const double FaceHeight = 46;
    private const double Others = 0.55;

    /// <summary>
    /// Looked up by the selected index of Quantity, whose entries are made from this array in the
    /// same order.
    /// </summary>
    private static readonly int[] Quantities = [1, 5, 10];
    /// <summary>
    /// Translation keys, looked up by rating index; their order has to match the indices that
    /// DungeonSchool.ListRatings returns.
    /// </summary>
    private static readonly string[] Skills = ["draft_shooting", "draft_3shooting", "draft_rebounds", "draft_passing", "draft_defense"];

    /// <summary>
    /// Null until OnNavigateTo has found a player, despite the declared type. The quantity handler
    /// can run before that and checks for it.
    /// </summary>
    private CompactPlayer selectedPlayer = null!;

    public DungeonPlayerScreen()
    {
        InitializeComponent();
        Purse.ShopOpened += () => NavigateToScreen<DungeonShopScreen>();
        Quantity.ItemsSource = Quantities.Select(quantity => Figures.Signed(quantity)).ToList();
        Quantity.SelectedIndex = 0;
    }

    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_DUNGEON_PLAYER";

    /// <summary>
    /// Coming back keeps the selected player and only redraws, as coins or points may have changed
    /// meanwhile. A fresh arrival needs the id of a player in the team; otherwise the page closes
    /// before anything is drawn.
    /// </summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            if (args is not PlayerDetailsArgs { PlayerId: { } id } || Engine.FindDungeonTeam()?.GetPlayerById(id) is not { } player)
            {
                Logger.Log("Nobody in the club below the arena was asked for.");
                Finish(true);
                return;
            }

            selectedPlayer = player;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        Purse.Show(Engine.FindDungeonTeam()!);
        (PlayerName.Text, PlayerPosition.Text) = (selectedPlayer.Name, GetStringArray("player_positions")[selectedPlayer.Position]);
        Face.SetPlayer(selectedPlayer);
        ShowTeam();
        ShowRatings();
    }

    /// <summary>From one to the next without a way back.</summary>
    private void ShowTeam()
    {
        // Asked before clearing, because the focused button goes away with the others. The focus
        // then moves to the selected player's new button.
        bool hadFocus = Team.Children.Any(button => button.IsFocused);
        Team.Children.Clear();
        foreach (CompactPlayer player in Engine.FindDungeonTeam()!.ListPlayers)
        {
            bool isSelected = player == selectedPlayer;
            AvatarView face = new() { Height = FaceHeight, Opacity = isSelected ? 1 : Others };
            face.SetPlayer(player);
            Button open = new()
            {
                Name = "Player" + player.Id,
                Classes = { "bare" },
                Padding = new Avalonia.Thickness(4),
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Center,
                Content = new StackPanel
                {
                    Spacing = 2,
                    Children = { face, new TextBlock { Classes = { "caption", "strong", isSelected ? "second" : "quiet" }, Text = Figures.Whole(DungeonPlayerCell.GetRating(player)), HorizontalAlignment = HorizontalAlignment.Center } },
                },
            };
            AutomationProperties.SetName(open, $"{player.Name}, {Figures.Whole(DungeonPlayerCell.GetRating(player))}");
            // Switches in place instead of navigating, so going back leaves the page rather than
            // stepping through the players seen.
            open.Click += (_, _) =>
            {
                selectedPlayer = player;
                UpdateUi();
            };
            Team.Children.Add(open);
            if (hadFocus && isSelected)
            {
                open.Focus();
            }
        }
    }

    private void ShowRatings()
    {
        // The train button is the last child of each line. The result is its line number, or -1 if
        // none has the focus, and must be read before the lines are cleared.
        int focused = Ratings.Children.Cast<Grid>().ToList().FindIndex(line => line.Children[^1].IsFocused);
        Ratings.Children.Clear();
        // The same list serves twice: each rating gets a line of its own, and all of them together
        // make the line that trains the whole player.
        List<(CompactPlayer Player, int Index)> all = DungeonSchool.ListRatings([selectedPlayer]);
        Ratings.Children.AddRange(all.Select(rating => CreateLine("Train" + rating.Index, Skills[rating.Index], DescribeWorth(rating.Index), [rating])));
        Ratings.Children.Add(CreateLine("TrainPlayer", "mp_dungeon_train_player", null, all));
        Ratings.Children.Add(CreateLine("TrainTeam", "mp_dungeon_train_team", GetString("mp_dungeon_train_team_hint"), DungeonSchool.ListTeamRatings()));

        // The lines come in the same order each time, so the old number finds the same button:
        // someone training one skill by keyboard can go on pressing.
        if (focused >= 0)
        {
            ((Grid)Ratings.Children[focused]).Children[^1].Focus();
        }
    }

    private string DescribeWorth(int index) => DungeonSchool.IsTrifle(index)
        ? GetString("mp_dungeon_train_trifle")
        : GetString("mp_dungeon_train_worth", DungeonSchool.GetWorth(index).ToString("0.#", CultureInfo.CurrentCulture));

    /// <param name="name">Of its button.</param>
    /// <param name="title">The key of a text.</param>
    /// <param name="note">Stands below it; nothing when there is nothing to say.</param>
    /// <param name="ratings">What is trained with one click.</param>
    private Grid CreateLine(string name, string title, string? note, IReadOnlyList<(CompactPlayer Player, int Index)> ratings)
    {
        // For a single rating this is the rating itself; for a player or the team it is the mean,
        // so 60 and 70 show as 65. The list must not be empty, as Average would throw. If no
        // quantity is selected, the index of -1 is raised to 0 below and the plan is made for the
        // first quantity.
        double rating = ratings.Average(trained => trained.Player.GetRatingByIndex(trained.Index));
        (int points, int price) = DungeonSchool.Plan(ratings, Quantities[Math.Max(0, Quantity.SelectedIndex)]);
        string skill = GetString(title);
        RatioBar bar = new() { Height = 8, Ratio = rating / DungeonMetadatas.GetMaxRating(), VerticalAlignment = VerticalAlignment.Center };
        bar[!RatioBar.ForegroundProperty] = new DynamicResourceExtension("fill");
        bar[!RatioBar.BackgroundProperty] = new DynamicResourceExtension("s3");
        // Zero points to gain means there is nothing left to train: the button says so and is
        // disabled. It is also disabled when the plan costs more training points than the team
        // has.
        Button train = new()
        {
            Name = name,
            Content = points == 0 ? GetString("mp_dungeon_train_best") : GetString("mp_dungeon_train", points, Figures.Grouped(price)),
            IsEnabled = points > 0 && Engine.FindDungeonTeam()!.TrainingPoints >= price,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Center,
        };
        // Reads the content just set, so that the spoken name includes points and price.
        AutomationProperties.SetName(train, $"{skill}, {train.Content}");
        train.Click += (_, _) => OnUpgradeStatClick(ratings);
        Grid line = new() { ColumnDefinitions = new ColumnDefinitions("150,44,*,150"), ColumnSpacing = 12 };
        line.Children.AddRange(
        [
            new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Children = { new NameText { Text = skill }, new TextBlock { Classes = { "caption" }, Text = note, IsVisible = note is not null } },
            },
            new TextBlock { Classes = { "body", "strong" }, Text = Figures.Whole((int)Math.Round(rating)), FontSize = 20, TextAlignment = TextAlignment.Right, VerticalAlignment = VerticalAlignment.Center },
            bar,
            train,
        ]);
        // Columns are given out by position, so the order of the children has to match the four
        // widths above.
        for (int column = 0; column < line.Children.Count; column++)
        {
            Grid.SetColumn(line.Children[column], column);
        }

        return line;
    }

    /// <summary>
    /// Redraws everything after a success, because training changes the purse, the team row and
    /// what each other line can still afford.
    /// </summary>
    private void OnUpgradeStatClick(IReadOnlyList<(CompactPlayer Player, int Index)> ratings)
    {
        if (DungeonSchool.Train(ratings, Quantities[Quantity.SelectedIndex]))
        {
            SendEvent("EVENT_MP_CITY_TRAIN");
            UpdateUi();
        }
    }

    private void OnUpgradeChangeQuantityClick(object? sender, SelectionChangedEventArgs e)
    {
        // Selecting the first quantity in the constructor can raise this event before there is a
        // player to show.
        if (selectedPlayer is not null)
        {
            ShowRatings();
        }
    }

    private async void OnResetStatsClick(object? sender, RoutedEventArgs e)
    {
        // Names the price and the bonus before anything happens; the reset itself runs only after
        // the confirmation.
        string hint = GetString("mp_dungeon_player_reset_stats_hint", selectedPlayer.Name, Figures.Grouped(DungeonSchool.ResetPrice), Figures.Grouped(DungeonSchool.GetResetBonus(selectedPlayer)));
        if (!await new ConfirmPopup(GetString("mp_dungeon_player_reset_stats"), hint, GetString("cancel"), GetString("mp_dungeon_player_reset_stats"), isDestructive: true).Show())
        {
            return;
        }

        // False is reported as a lack of means, and nothing is redrawn.
        if (!DungeonSchool.Reset(selectedPlayer))
        {
            ToastWithTranslation("mp_dungeon_shop_buy_error_price");
            return;
        }

        Toast(GetString("mp_dungeon_player_reset_stats_success", selectedPlayer.Name));
        UpdateUi();
    }

    /// <summary>
    /// The dialog changes the same player object, so passing UpdateUi is enough to bring the new
    /// name and face onto the page.
    /// </summary>
    private void OnEditClick(object? sender, RoutedEventArgs e) => new DungeonPlayerDialog(selectedPlayer, UpdateUi).Show();

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
