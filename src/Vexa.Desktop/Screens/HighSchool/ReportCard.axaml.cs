/*
 * Shows one student's ratings and sells lessons for them, or offers to hire a free agent. Show
 * must come first: it stores the student and his ratings, which the buttons and the list of
 * subjects use later. ShowSubjects rebuilds the cells for each new student and each new quantity,
 * and a cell's button leads to Train, which lets the engine do the work. What follows from a
 * lesson, a hiring or a look at the statistics is left to the listeners of the events.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>What a student has learned in ten subjects, and what the next lesson costs.</summary>
public sealed partial class ReportCard : GameControl
{
    /// <summary>
    /// The selected index of Quantities points into this array, so both must keep the same order.
    /// </summary>
    private static readonly int[] Amounts = [1, 5, 10];

    /// <summary>
    /// The index is the number of the subject, so the order must match the engine's ratings and the
    /// translated subject names.
    /// </summary>
    private static readonly MaterialIconKind[] RatingIcons =
    [
        MaterialIconKind.BasketballHoopOutline, MaterialIconKind.Basketball, MaterialIconKind.Target, MaterialIconKind.Numeric3CircleOutline,
        MaterialIconKind.ArrowExpandHorizontal, MaterialIconKind.ArrowUpBoldOutline, MaterialIconKind.SwapHorizontal, MaterialIconKind.EyeOutline,
        MaterialIconKind.ShoePrint, MaterialIconKind.HandBackLeftOutline,
    ];

    private BasketballPlayer? player;
    private HighSchoolPlayer? talent;

    public ReportCard()
    {
        InitializeComponent();
        Quantities.ItemsSource = Amounts.Select(amount => Figures.Signed(amount)).ToList();
        Quantities.SelectedIndex = 0;
    }

    /// <summary>The school has paid for a lesson.</summary>
    public event Action? Trained;

    public event Action<BasketballPlayer>? StatsAsked;

    public event Action<BasketballPlayer>? Hired;

    /// <param name="isFreeAgent">He can be invited, not taught.</param>
    public void Show(BasketballPlayer student, HighSchoolPlayer ratings, bool isFreeAgent)
    {
        (player, talent) = (student, ratings);
        BasketballTeam? team = HighSchoolEngine.GetInstance().GetSeason()?.CoachTeam;
        Photo.Source = TeamUiUtils.GetPortrait(student, team);
        School.Text = GetString(isFreeAgent ? "highschool_card_applicant" : "highschool_card", team?.City);
        PlayerName.Text = student.Name;
        PlayerPosition.Text = GetString("draft_player_subtitle_formatter", GetStringArray("player_positions")[student.Position], student.Age);
        Average.Text = Figures.Whole(ratings.GetAverageRating());
        Lessons.IsVisible = SeeStatsButton.IsVisible = !isFreeAgent;
        DetailsFaHireButton.IsVisible = isFreeAgent;
        // If several subjects share the highest rating, the first one chooses the remark: 40, 70,
        // 70 gives index 1.
        int best = ratings.ListRatings.IndexOf(ratings.ListRatings.Max());
        Remark.Text = GetStringArray("highschool_remarks")[best];
        ShowSubjects(isFreeAgent);
    }

    private void ShowSubjects(bool isFreeAgent)
    {
        // The quantity can be selected before a student is shown, as the constructor does, and
        // then there are no ratings to list.
        if (talent is not { } ratings)
        {
            return;
        }

        HighSchoolEngine engine = HighSchoolEngine.GetInstance();
        int points = engine.GetSeason()?.CoachHighSchoolTeam?.TrainingPoints ?? 0;
        // With nothing selected the index is -1, which is raised to 0 and so means one point.
        int amount = Amounts[Math.Max(0, Quantities.SelectedIndex)];
        string[] subjects = GetStringArray("highschool_player_stats");
        DetailsContent.Children.Clear();
        for (int i = 0; i < HighSchoolPlayer.RatingsCount; i++)
        {
            // The handler below runs after the loop, when i has reached RatingsCount, so each cell
            // needs its own copy.
            int subject = i;
            HighSchoolPlayerRatingCell cell = new();
            cell.Show(RatingIcons[i], subjects[i], ratings.GetRating(i), isFreeAgent ? null : ratings.GetUpgradePrice(i, amount, engine.HighSchoolMetadatas), points);
            cell.TrainAsked += () => Train(subject, amount);
            DetailsContent.Children.Add(cell);
        }
    }

    private void Train(int subject, int amount)
    {
        if (AbstractPlayerScreen.HasGameInProgress())
        {
            ToastWithTranslation("game_in_progress_error");
        }
        else if (player is { } student && HighSchoolEngine.GetInstance().TrainPlayer(student, subject, amount))
        {
            // Listeners come first, as one that calls Show replaces the cells. The cell is
            // therefore looked up afterwards, and the focus lands on the button now on screen.
            Trained?.Invoke();
            ((HighSchoolPlayerRatingCell)DetailsContent.Children[subject]).FocusButton();
        }
    }

    /// <summary>
    /// The hire button is visible just for free agents, so its state tells which kind of student is
    /// on the card.
    /// </summary>
    private void OnUpgradeChangeQuantity(object? sender, SelectionChangedEventArgs e) => ShowSubjects(DetailsFaHireButton.IsVisible);

    private void OnStatsClick(object? sender, RoutedEventArgs e) => StatsAsked?.Invoke(player!);

    private void OnHireClick(object? sender, RoutedEventArgs e) => Hired?.Invoke(player!);
}
