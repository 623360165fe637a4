/*
 * Fills the hub page of a career played as one player. The constructor builds the rating rings
 * once. Navigation then either draws the page with UpdateUi and runs whatever is waiting, or logs
 * and closes the screen when there is no franchise player or he isn't selected. UpdateUi reads
 * season, team and player once and passes them to the Show methods, which overwrite their own
 * controls, so it can be called again after training or signing.
 */
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The home of a career as one player: who he is, what waits for him today, and the ways to everything that is his.</summary>
public sealed partial class MyFranchisePlayerScreen : AbstractMyFranchisePlayerScreen
{
    /// <summary>What he wears before he owns a pair.</summary>
    private static readonly MyPlayerItem OldShoes = new() { BaseColor = Grey(0.62f), PrimaryColor = Grey(0.5f), AccentColor = Grey(0.4f), BaseBottomColor = Grey(0.75f) };

    /// <summary>
    /// The ring at position i shows rating i. ShowRatings and the click handlers count on that
    /// order.
    /// </summary>
    private readonly RatingRing[] rings;

    public MyFranchisePlayerScreen()
    {
        InitializeComponent();
        // The position of a title becomes the index under which the rating, the shoe bonus and the
        // training are looked up, so reordering the titles alone would put names on the wrong
        // ratings.
        rings = [.. RatingLine.ListTitles().Select((title, index) => new RatingRing { Index = index, Title = title })];
        Ratings.Children.AddRange(rings.Select(MakeTrainable));
    }

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        if (FranchisePlayer is not null && SelectedPlayer is not null)
        {
            // The page is drawn before the first await, so that it already stands behind any popup
            // that MeetWhatWaits opens.
            UpdateUi();
            await MeetWhatWaits(fromBack);
            // Only on the way in: on a return the same request must not ask him a second time.
            if (!fromBack && args is FranchisePlayerArgs { IsRetiring: true })
            {
                await Retire();
            }

            return;
        }

        // Gives control back to the caller first, so that Finish doesn't run inside the navigation
        // call that is still opening this screen.
        await Task.Yield();
        Logger.Log("No franchise player or not in team, create one or change team!");
        Finish(true);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER";

    /// <summary>Shows everything anew; after each change of his career.</summary>
    public void UpdateUi()
    {
        // If one of the four is missing, the page stays as it was. The locals keep the sections
        // below on the same objects during one drawing.
        if (Season is not { } current || CoachTeam is not { } team || FranchisePlayer is not { } own || SelectedPlayer is not { } player)
        {
            return;
        }

        Face.SetPlayer(player, team);
        // Turns the picture that SetPlayer has just put there, hence the order. He looks halfway
        // to the right and his rival halfway to the left, so the two face each other.
        Face.Source = Faces.Turn(Face.Source, Faces.Right / 2, "smirk");
        OwnEmblem.Team = team;
        (PlayerName.Text, Nickname.Text, Nickname.IsVisible) = (player.Name, Figures.Nickname(player.Nickname), player.Nickname.Length > 0);
        CareerScore.Content = GetString(
            own.IsChallengeMode ? "my_player_end_score_formatter_challenge" : "my_player_end_score_formatter", Figures.Grouped(MyPlayerEngine.GetInstance().GetCareerScore(current)));
        // The singular is for exactly one follower; zero takes the plural text.
        Followers.Content = GetString(own.FollowersCount == 1 ? "my_player_follower" : "my_player_followers", Figures.Large(own.FollowersCount));
        ShowRatings(own);
        ShowAverages(own, player);
        ShowOtherSide(current, team, own);
        ShowPlayButton(current, team);
        ShowMessages(current, own);
        ShowMoney(own, team);
        ShowVoices(current, own, player, team);
        ShowThings(own, player, team);
    }

    private void ShowRatings(MyFranchisePlayer own)
    {
        // Who has just begun is shown where to spend his first points.
        TrainingCursor.IsVisible = own.HasJustBegun();
        // Without current shoes the bonus is 0 for each rating, and the ring hides its bonus.
        MyPlayerItem? shoes = MyPlayerEngine.GetInstance().GetCurrentItemWithMeta();
        foreach ((int index, RatingRing ring) in rings.Index())
        {
            ring.SetRating(own.GetRatingByIndex(index), shoes?.GetBonus(index) ?? 0);
        }
    }

    /// <summary>Before his season's first game there is nothing to average.</summary>
    private void ShowAverages(MyFranchisePlayer own, BasketballPlayer player)
    {
        BasketPlayerHistory season = player.GetRegularSeason();
        // The figures are still filled in when hidden; only the visibility depends on the number
        // of games.
        Averages.IsVisible = season.SeasonGames > 0;
        string[] words = GetStringArray("my_player_averages");
        string[] figures =
        [
            Figures.Average(season.GetPtsPerGame()),
            Figures.Average(season.GetReboundsPerGame()),
            Figures.Average(season.GetAssistsPerGame()),
            Figures.ShortRatio(season.GetFieldGoalPercentage()),
            Figures.ShortRatio(season.Get3FieldGoalPercentage()),
        ];
        Averages.Children.Clear();
        // Zip pairs by position and stops at the shorter list. The text array must therefore hold
        // points, rebounds, assists, field goals and threes in this order, and a missing word
        // would silently drop its figure.
        Averages.Children.AddRange(figures.Zip(words, CreateFigure));
        ToolTip.SetTip(Averages, GetString("my_player_stats_last_game", own.LastGamePoints, own.LastGameRebounds, own.LastGameAssists));
    }

    /// <summary>Who stands against him: the rival from the day on which he is introduced, until then whoever is next.</summary>
    private void ShowOtherSide(BasketballSeason current, BasketballTeam team, MyFranchisePlayer own)
    {
        // Null until the stored id belongs to a player of the season. Everything below takes this
        // as the sign to show the next opponent instead.
        BasketballPlayer? rival = current.GetPlayerById(own.RivalPlayerId);
        BasketballTeam? other = rival is null ? FindOpponent(current, team) : current.GetPlayerTeamById(rival.Id);
        if (RivalFace.SetPlayer(rival, other))
        {
            RivalFace.Source = Faces.Turn(RivalFace.Source, Faces.Left / 2, "smirk");
        }

        // An emblem stands only for a coming opponent, as a rival is shown by his face. With
        // neither a rival nor a team, the ground and the names below disappear too.
        OpponentEmblem.IsVisible = rival is null && other is not null;
        OtherGround.IsVisible = OtherNames.IsVisible = rival is not null || other is not null;
        if (other is not null)
        {
            OpponentEmblem.Team = other;
            // The rival may play in the same club; then its own colour is used, as there is no
            // second team to set it off from.
            Look.SetTeamColor(OtherGround, other == team ? TeamUiUtils.GetTeamColor(team) : MatchColors.OfOther(team, other));
        }

        OtherTitle.Text = GetString(rival is null ? "next_game" : "my_player_rival");
        OtherName.Text = rival?.Name ?? other?.NameInTable();
        // A rival gets the name of his club. An opponent gets his record instead, so 12 wins and 5
        // losses read "12-5", and without a record the line is empty.
        OtherTeam.Text = rival is not null ? other?.NameInTable()
            : current.GetTeamStatsById(other?.Id) is { } record ? $"{record.Wins}-{record.Loses}"
            : null;
    }

    private void ShowPlayButton(BasketballSeason current, BasketballTeam team)
    {
        PlayButton.IsVisible = Analytics.GetRemoteConfigBool("firebase_qhr_fp_play_button", true) && !current.IsOffseason && !current.IsSeasonComplete();
        // The first match wins: a game under way comes before an open draft, and both before
        // today's opponent. A day without an opponent gets the general text.
        PlayButton.Content =
            HasGameInProgress() ? GetString("continue_the_game")
            : current.IsDraftOpen ? GetString("draft_start_button")
            : FindOpponent(current, team) is { } opponent ? GetString(IsHomeGame(current, team) ? "my_player_play_home" : "my_player_play_away", opponent.CityOrName())
            : GetString("play_the_game");
    }

    /// <summary>The last words of each friend, the newest first.</summary>
    private void ShowMessages(BasketballSeason current, MyFranchisePlayer own)
    {
        List<MyPlayerFriend> friends = MyPlayerEngine.GetInstance().GetListFriends();
        FriendsButton.Content = GetString("my_player_friends_see");
        Look.SetIcon(FriendsButton, own.HasNewMessages ? MaterialIconKind.MessageBadge : null);
        FriendsButton.IsVisible = friends.Count > 0;
        Messages.Children.Clear();
        // DistinctBy keeps the first message of each TagId, so the list has to be reversed before
        // it; the other way round the oldest words would remain. Messages whose sender isn't among
        // the friends are dropped. A line counts as unread only while the player's own flag is set
        // as well.
        Messages.Children.AddRange(
            from message in Enumerable.Reverse(MyPlayerEngine.GetInstance().GetInboxMessages()).DistinctBy(message => message.TagId)
            let friend = friends.Find(friend => friend.Id == message.TagId)
            where friend is not null
            select new MessageLine(friend, message, Mail.LetterDate.Describe(message, current), own.HasNewMessages && !message.IsRead, OpenFriends));
        NoMessages.IsVisible = Messages.Children.Count == 0;
    }

    private void ShowMoney(MyFranchisePlayer own, BasketballTeam team)
    {
        string[] words = GetStringArray("my_player_purses");
        // Same order as the words above. The last purse belongs to the club, the first two to him.
        int[] purses = [own.FranchisePoints, own.ShoeCurrency, team.SkillPoints];
        Money.Children.Clear();
        Money.Children.AddRange(purses.Zip(words, (purse, word) => CreateFigure(Figures.Grouped(purse), word)));
    }

    private static StackPanel CreateFigure(string figure, string word) => new()
    {
        Children = { new TextBlock { Text = figure, Classes = { "small-figure" } }, new TextBlock { Text = word, Classes = { "caption", "second" } } },
    };

    private static GameColor Grey(float light) => new(light, light, light);

    /// <summary>
    /// Nobody is next in the offseason; otherwise the opponent comes from today's game of the team.
    /// </summary>
    private static BasketballTeam? FindOpponent(BasketballSeason current, BasketballTeam team) =>
        current.IsOffseason ? null : current.GetTeamById(current.GetTodayTeamGameScore(team.Id)?.GetOpponentId(team.Id));

    /// <summary>
    /// Asked only once FindOpponent has found somebody, so there is a game today to look at.
    /// </summary>
    private static bool IsHomeGame(BasketballSeason current, BasketballTeam team) => current.GetTodayTeamGameScore(team.Id)?.HomeTeamId == team.Id;
}
