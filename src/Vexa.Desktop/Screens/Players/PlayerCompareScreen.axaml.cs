/*
 * Sets a first player, fixed by the navigation arguments, against a second who arrives with them
 * or is picked later. The screen keeps just the arguments of the first and the id of the second;
 * teams and players are looked up in the season whenever they are read, so a trade shows at the
 * next drawing. `OnNavigateTo` settles the first player, then the second, and then calls
 * `UpdateUi`, which fills the whole page. A pick runs from `OnPickTeamClick` through the team
 * popup and `OnTeamClick` to the lineup screen, and its result comes back into `OnNavigateTo` as
 * `LineupResultArgs`.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Players;

/// <summary>Two players of the season face to face. The second one comes along or is picked from a lineup.</summary>
public sealed partial class PlayerCompareScreen : AbstractPlayerScreen, ITeamPickerListener
{
    private const double FaceSize = 28;

    private PlayerDetailsArgs? first;
    /// <summary>
    /// Stays null until `OnSecondPlayerPicked` accepts somebody, and a refused pick leaves the old
    /// id in place.
    /// </summary>
    private string? secondId;

    public PlayerCompareScreen() => InitializeComponent();

    private BasketballTeam? SelectedTeam => PlayerFinder.FindTeam(Season, PlayerFinder.GetPlace(first), first?.TeamId);

    private BasketballPlayer? SelectedPlayer => PlayerFinder.FindPlayer(Season, PlayerFinder.GetPlace(first), first);

    /// <summary>
    /// The second player is looked up by his id alone, without the `PlayerPlace` that the first one
    /// needs.
    /// </summary>
    private BasketballTeam? SecondTeam => Season?.GetPlayerTeamById(secondId);

    private BasketballPlayer? SecondPlayer => SecondTeam?.GetBasketballPlayerById(secondId);

    /// <summary>His card has the figures that he has trained, which are no measure for others. The letters are the same everywhere.</summary>
    private bool IsFranchisePlayerHere => MyPlayerEngine.GetInstance().GetPlayer() is { } own && (own.PlayerId == first?.PlayerId || own.PlayerId == secondId);

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_COMPARE";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the arguments may be a lineup result that says nothing of the first
        // player, so the kept ones stay. On a fresh visit an unexpected type gives null, which
        // ends in `Finish` below.
        if (!fromBack)
        {
            first = args switch
            {
                PlayerDetailsArgs details => details,
                PlayerCompareArgs compared => new PlayerDetailsArgs(compared.CoachTeamId, compared.CoachTeamPlayerId),
                _ => null,
            };
        }

        // This also runs on the way back, since he may have changed teams meanwhile. It has to
        // come before the check, because `SelectedPlayer` and `SelectedTeam` both read `first`.
        first = PlayerFinder.Follow(Season, first);
        if (SelectedPlayer is null || SelectedTeam is null)
        {
            Finish(true);
            return;
        }

        // A lineup result counts on either way in. The second player of `PlayerCompareArgs` is
        // taken on a fresh visit alone, or coming back with the same arguments would undo a later
        // pick.
        switch (args)
        {
            case LineupResultArgs picked:
                OnSecondPlayerPicked(picked.PlayerId);
                break;
            case PlayerCompareArgs compared when !fromBack:
                OnSecondPlayerPicked(compared.SecondTeamPlayerId);
                break;
        }

        UpdateUi();
    }

    /// <summary>After the team one of its players is picked.</summary>
    public void OnTeamClick(SportsTeam team) => NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = team.Id, IsPlayerPicker = true });

    /// <summary>Whoever is on the screen stays there when the new one can't be compared.</summary>
    private void OnSecondPlayerPicked(string playerId)
    {
        // Nobody is compared with himself. `first` must be settled by now for this test to mean
        // anything.
        if (playerId == first?.PlayerId)
        {
            ToastWithTranslation("player_details_advanced_compare_pick_error_same");
            return;
        }

        if (Season?.GetPlayerTeamById(playerId)?.GetBasketballPlayerById(playerId) is not { } player)
        {
            return;
        }

        secondId = playerId;
        // This is a notice, not a refusal: the id is already stored. If one has 40 games and the
        // other 0, the toast appears and the page still opens, with skills in place of season
        // averages.
        if (player.GetRegularSeason().SeasonGames == 0 || SelectedPlayer?.GetRegularSeason().SeasonGames == 0)
        {
            ToastWithTranslation("player_details_advanced_compare_pick_error_empty");
        }
    }

    private void UpdateUi()
    {
        if (Season is not { } current || SelectedTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        // The first team's colour goes on the whole screen, the second's further down on
        // `SecondGround` alone.
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        ShowPlayer(player, team, FirstFace, FirstName, FirstLine, FirstRating, Faces.Right);
        // Everything that depends on a second player is switched from this one value, so the page
        // can go from alone to duel and back. Alone, the stage spans two rows because `Page` is
        // hidden.
        bool isDuel = SecondPlayer is not null;
        SecondSide.IsVisible = PickButton.IsVisible = Page.IsVisible = isDuel;
        FreeSide.IsVisible = !isDuel;
        Duel.Classes.Set("alone", !isDuel);
        Grid.SetRowSpan(Stage, isDuel ? 1 : 2);
        if (SecondTeam is not { } otherTeam || SecondPlayer is not { } other)
        {
            SecondFace.SetDefaultAvatar();
            return;
        }

        Look.SetTeamColor(SecondGround, TeamUiUtils.GetTeamColor(otherTeam));
        ShowPlayer(other, otherTeam, SecondFace, SecondName, SecondLine, SecondRating, Faces.Left);
        // Averages need games on both sides, so one player without any hides both charts. The duel
        // card then spans all three columns instead of one.
        bool havePlayed = player.GetRegularSeason().SeasonGames > 0 && other.GetRegularSeason().SeasonGames > 0;
        PieCard.IsVisible = BalanceCard.IsVisible = havePlayed;
        Grid.SetColumnSpan(DuelCard, havePlayed ? 1 : 3);
        if (havePlayed)
        {
            Pie.SetPlayer(current, team, player);
            Pie.SetSecondPlayer(current, otherTeam, other);
            ShowBalance(current, player, team, other, otherTeam);
        }

        ShowDuels(current, team, player, otherTeam, other, havePlayed);
    }

    private void ShowPlayer(BasketballPlayer player, BasketballTeam team, AvatarView face, TextBlock name, TextBlock line, TextBlock rating, double turn)
    {
        face.SetPlayer(player, team);
        // `Turn` works from the picture that the face has by now, so it has to follow `SetPlayer`.
        face.Source = Faces.Turn(face.Source, turn, "firm");
        name.Text = player.Name;
        // Free agents are held by a team object of their own, which is recognized here by
        // comparison and gets a label instead of a city.
        string club = team == Season?.GetFreeAgentsTeam() ? GetString("free_agents") : team.City;
        line.Text = $"{PlayerUiHelper.GetPlayerPositionLabel(this, player.Position)}, {club}";
        rating.Text = player.GetFormattedRating();
    }

    private void ShowDuels(BasketballSeason current, BasketballTeam team, BasketballPlayer player, BasketballTeam otherTeam, BasketballPlayer other, bool havePlayed)
    {
        // `UpdateUi` runs again after each visit and pick, so without clearing, the old bars would
        // stay above the new ones.
        Duels.Children.Clear();
        // With games behind both, season figures are compared, otherwise skills. Salary closes
        // either list.
        PlayerMeasure[] measures = havePlayed
            ? [.. PlayerMeasure.Balance, PlayerMeasure.Defense, PlayerMeasure.Wins, PlayerMeasure.Salary]
            : [.. PlayerMeasure.Skills, PlayerMeasure.Salary];
        foreach (PlayerMeasure measure in measures)
        {
            ChartBarCompare duel = new() { VerticalAlignment = VerticalAlignment.Center };
            // Both values share one scale from 0 to the highest value of the season's range, so
            // the bars can be compared by length. The last argument lets the bar write its figures
            // through `Write`.
            duel.SetPlayers(
                GetString(measure.Key), team, player, (float)measure.GetValue(player), otherTeam, other, (float)measure.GetValue(other), 0, (float)measure.GetRange(current).Most, value => Write(measure, value));
            Duels.Children.Add(duel);
        }
    }

    /// <summary>
    /// The cases are tried in order: a salary of 0 reads as the minimum contract, threes as a
    /// ratio, skills as letters or whole numbers, and the rest as averages. The cast to int cuts
    /// decimals, so a skill of 71.8 is written as 71. If either one is the franchise player, both
    /// get letters, which keeps the two sides alike.
    /// </summary>
    private string Write(PlayerMeasure measure, float value) =>
        measure == PlayerMeasure.Salary ? GetString(value == 0 ? "contract_minimum" : "contract_money", value)
        : measure == PlayerMeasure.Threes ? Figures.Ratio(value)
        : PlayerMeasure.Skills.Contains(measure) ? IsFranchisePlayerHere ? BasketballRatingHelper.GetRatingLetter((int)value) : Figures.Whole((int)value)
        : Figures.Average(value);

    /// <summary>
    /// Each measure gets a label and two rows, one per player. `Weigh` uses the measure and range
    /// of the current round, so both rows have the same ends and the positions on them can be
    /// compared.
    /// </summary>
    private void ShowBalance(BasketballSeason current, BasketballPlayer player, BasketballTeam team, BasketballPlayer other, BasketballTeam otherTeam)
    {
        Balance.Children.Clear();
        foreach (PlayerMeasure measure in PlayerMeasure.Balance)
        {
            (double least, double most) = measure.GetRange(current);
            TextBlock label = new() { Text = GetString(measure.Key), Classes = { "small", "second" } };
            Balance.Children.Add(new StackPanel { Spacing = 4, VerticalAlignment = VerticalAlignment.Center, Children = { label, Weigh(player, team), Weigh(other, otherTeam) } });

            DockPanel Weigh(BasketballPlayer weighed, BasketballTeam club)
            {
                AvatarView face = new() { Width = FaceSize, Height = FaceSize };
                face.SetPlayer(weighed, club);
                BalanceChart balance = new() { VerticalAlignment = VerticalAlignment.Center };
                balance.SetStat(null, least, most, measure.GetValue(weighed));
                return new DockPanel { HorizontalSpacing = 10, Children = { face, balance } };
            }
        }
    }

    private void OnPickTeamClick(object? sender, RoutedEventArgs e)
    {
        if (Season is { } current)
        {
            TeamPickerPopup picker = new();
            // The screen passes itself along as the listener, and the chosen team arrives in
            // `OnTeamClick`.
            picker.SetTeams(this, current.ListTeams, canSort: true);
            picker.Show();
        }
    }

    private void OnFirstPlayerClick(object? sender, RoutedEventArgs e)
    {
        if (first is { } shown)
        {
            // The followed arguments are passed on whole, so the details open with the same place
            // flags, such as minor team or hall of fame.
            NavigateToScreen<PlayerDetailsScreen>(shown);
        }
    }

    private void OnSecondPlayerClick(object? sender, RoutedEventArgs e) => SeePlayerDetails(SecondTeam, SecondPlayer);

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
