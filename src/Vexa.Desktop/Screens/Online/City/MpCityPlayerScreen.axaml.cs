/*
 * Shows one player of the city club large, the others as buttons behind him, and a lesson line for
 * each of his skills. OnNavigateTo picks the club and the player, and from then on UpdateUi
 * redraws everything from selectedTeam and selectedPlayer after a change of player, amount, name
 * or rating. Train asks for consent and lets Learn buy the lessons one at a time. Ratings and
 * names are changed on the shared club object, then saved both locally and at the studio.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>One of the five of a city club stands in front. His lessons lay bricks on the wall behind him.</summary>
public sealed partial class MpCityPlayerScreen : AbstractMpScreen
{
    private const int Age = 24;
    private const double FaceDown = 30;
    private const double StreetHeight = 900;
    /// <summary>
    /// The centre of the first waiting player; with OthersApart of 146 his button runs from 606 -
    /// 73 = 533 to 679, and the next one starts there.
    /// </summary>
    private const double FirstOther = 606;
    private const double OthersApart = 146;
    private const double OthersTop = 730;

    /// <summary>
    /// The position in this array is the selected index of Amounts, whose entries are made from it
    /// in the same order.
    /// </summary>
    private static readonly int[] LessonsAtOnce = [1, 5, 10];

    private readonly List<Button> others = [];
    /// <summary>
    /// Both stay null until OnNavigateTo has found a club and a player, while the constructor can
    /// already raise a selection event.
    /// </summary>
    private MpCityTeam selectedTeam = null!;
    private MpCityPlayer selectedPlayer = null!;

    public MpCityPlayerScreen()
    {
        InitializeComponent();
        // Lines are added in the order of the skills because UpdateUi finds each by its index in
        // Lessons.Children and casts it. Nothing else may be put in front of them there.
        for (int i = 0; i < MpCityPlayer.RatingsCount; i++)
        {
            // The handler needs a copy of its own; capturing i would give each line the final
            // value of the loop.
            int skill = i;
            LessonLine line = new(skill);
            line.Trained += () => Train(skill).Watch();
            Lessons.Children.Add(line);
        }

        Amounts.ItemsSource = LessonsAtOnce.Select(lessons => $"+{Figures.Whole(lessons)}").ToList();
        Amounts.SelectedIndex = 0;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CITY_PLAYER";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the player chosen earlier stays in front, and only the figures are drawn
        // anew.
        if (!fromBack)
        {
            // Without a club, or with arguments that name none of its players, there is nothing to
            // show and the screen closes.
            if (Studio.GetCityTeam() is not { } club || club.GetPlayerById((args as PlayerDetailsArgs)?.PlayerId) is not { } player)
            {
                Finish(true);
                return;
            }

            (selectedTeam, selectedPlayer) = (club, player);
            int season = CityBlock.GetSeason(club);
            Sky.Background = BlockPicture.GetZenith(season);
            Town.Source = new BlockPicture(season) { IsNear = true };
            Look.SetTeamColor(Wall, TeamUiUtils.ParseColor(club.MainColor));
        }

        UpdateUi();
    }

    /// <param name="isLearned">The same player has learned something; otherwise another one may stand in front.</param>
    private void UpdateUi(bool isLearned = false)
    {
        Color color = TeamUiUtils.ParseColor(selectedTeam.MainColor);
        // The place in the team decides the avatar, so the order of ListPlayers must stay stable
        // for a player to keep his face.
        int place = selectedTeam.ListPlayers.IndexOf(selectedPlayer);
        Person person = Avatar.Of(CityMatch.GetAvatarText(place), selectedPlayer.Id, isFemale: false, Age);
        PortraitPicture portrait = TeamUiUtils.GetPortrait(person, color, Tones.Paper, hasGround: false);
        Face.Source = new StandingPicture(portrait with { Face = portrait.Face with { Turn = Faces.Right / 3, Tilt = 0, Mouth = "smile" } }, FaceDown);
        ShowOthers();
        PlayerName.Text = selectedPlayer.GetCompleteName();
        PlayerPosition.Text = GetStringArray("player_positions").ElementAtOrDefault(selectedPlayer.Position);
        Rating.Text = Figures.Whole(selectedPlayer.GetRating());
        TrainingCurrencyView.UpdateUi(selectedTeam);
        HardCurrencyView.UpdateUi(selectedTeam);
        foreach ((int skill, string title) in RatingLine.ListTitles().Index())
        {
            int rating = selectedPlayer.GetRating(skill);
            ((LessonLine)Lessons.Children[skill]).Show(title, rating, CityMatch.GetLetter(skill, rating), ListPrices(skill), isLearned);
        }
    }

    /// <summary>
    /// With nothing selected the index is -1, which is raised to 0 and means one lesson. Index 2
    /// asks for the prices of 10 lessons from the present rating.
    /// </summary>
    private List<int> ListPrices(int skill) => [.. selectedTeam.ListTrainingPrices(selectedPlayer.GetRating(skill), LessonsAtOnce[Math.Max(0, Amounts.SelectedIndex)])];

    /// <summary>The others wait behind him; a click brings them forward.</summary>
    private void ShowOthers()
    {
        foreach ((int place, MpCityPlayer player) in selectedTeam.ListPlayers.Index())
        {
            // Buttons are made on the first pass and reused afterwards. Each is added at the index
            // of its player, which keeps others and ListPlayers in step.
            if (others.Count == place)
            {
                others.Add(CreateOther(place));
                Street.Children.Add(others[place]);
            }

            // Whoever stands after the selected player moves up one place to close the gap. With
            // place 1 in front, places 0, 2 and 3 wait at 0, 1 and 2, so place 2 starts at 533 +
            // 146 = 679.
            int waiting = place - (place > selectedTeam.ListPlayers.IndexOf(selectedPlayer) ? 1 : 0);
            // The selected player's button is hidden, not removed, so the indexes of the rest stay
            // valid.
            others[place].IsVisible = player != selectedPlayer;
            PlanPanel.SetPlace(others[place], new Rect(FirstOther + waiting * OthersApart - OthersApart / 2, OthersTop, OthersApart, StreetHeight - OthersTop));
            ((TextBlock)others[place].Tag!).Text = player.Name;
            AutomationProperties.SetName(others[place], player.GetCompleteName());
        }
    }

    /// <summary>
    /// The name's text block is kept in Tag so that ShowOthers can rewrite it after a rename. The
    /// pictures are numbered from 1, so place 0 uses block.player.1.
    /// </summary>
    private Button CreateOther(int place)
    {
        TextBlock name = new() { FontSize = 13, FontWeight = FontWeight.Bold, TextTrimming = TextTrimming.CharacterEllipsis };
        Border plate = new() { Classes = { "name" }, Child = name };
        ScenePicture person = ScenePicture.Of($"block.player.{place + 1}", CoachedTeam.Find());
        Button other = new()
        {
            Name = $"Other{place}",
            Classes = { "drawn" },
            Tag = name,
            Content = new Panel { Children = { new PictureView { Source = person with { Clothes = TeamUiUtils.ParseColor(selectedTeam.MainColor) }, Margin = new Thickness(0, 0, 0, 26) }, plate } },
        };
        other.Click += (_, _) =>
        {
            selectedPlayer = selectedTeam.ListPlayers[place];
            UpdateUi();
        };
        return other;
    }

    private void OnAmountSelected(object? sender, SelectionChangedEventArgs e)
    {
        // Setting the first amount in the constructor can lead here before there is a club to
        // draw.
        if (selectedTeam is not null)
        {
            UpdateUi();
        }
    }

    private async Task Train(int skill)
    {
        // Player and prices are held in locals, so the purchase stays with what was confirmed even
        // if the selection changes while it waits.
        MpCityPlayer player = selectedPlayer;
        List<int> prices = ListPrices(skill);
        int price = prices.Sum();
        ConfirmPopup question = new(GetString("journey_training"), GetString("journey_player_upgrade_hint", player.Name, price), GetString("city_not_now"), GetString("city_training_pay", price));
        // The paying button is the last one; it is disabled when the points don't cover the sum of
        // all the lessons chosen.
        question.Buttons[^1].IsEnabled = selectedTeam.TrainingPoints >= price;
        if (!await question.Show())
        {
            return;
        }

        int before = player.GetRating(skill);
        await Ask(GetString("city_training_loading"), () => Learn(player, skill, prices));
        // The gain is measured on the rating, not taken from the number of lessons ordered,
        // because Learn may stop early. If 5 were ordered and the rating went from 40 to 43, the
        // toast says 3.
        if (player.GetRating(skill) - before is > 0 and int learned)
        {
            SendAnalyticsEvent("EVENT_MP_CITY_TRAIN");
            Toast(GetString("mp_city_train_success", player.Name, RatingLine.ListTitles().ElementAt(skill), learned));
        }

        UpdateUi(isLearned: true);
    }

    /// <summary>Lesson by lesson, as the studio sells them. What was learned before one is refused stays.</summary>
    private async Task<MpCityGamePlayedResponse?> Learn(MpCityPlayer player, int skill, IEnumerable<int> prices)
    {
        MpCityGamePlayedResponse? answer = null;
        foreach (int price in prices)
        {
            answer = await StudioApi.CitySpendCurrency(GetSessionId(), player.Id, (int)MpCityCurrencyView.CurrencyType.TrainingPoints, price);
            // A missing answer and one marked as an error both end the buying. The result is the
            // last answer received, or null if there were no prices.
            if (answer is not { IsError: false })
            {
                break;
            }

            // The balance and the rating change only after the studio has accepted the payment,
            // and are saved before the next lesson is tried.
            selectedTeam.TrainingPoints = answer.Points;
            player.AddRating(skill, 1);
            Studio.SaveCityTeam();
            // What didn't arrive goes with the next one.
            await StudioApi.SaveCityTeam(GetSessionId(), selectedTeam).OrNothing();
        }

        return answer;
    }

    private async void OnEditClick(object? sender, RoutedEventArgs e)
    {
        MpCityPlayer player = selectedPlayer;
        // Null means that the name stays, so nothing is sent.
        if (await new CityNamePopup(player).Show() is not { } name)
        {
            return;
        }

        (string first, string last) = (player.FirstName, player.Name);
        (player.FirstName, player.Name) = (name.First, name.Last);
        // The whole club is sent, so the new name has to be on the player before the call. If no
        // answer comes, the old name is put back, and the local save below then stores that one.
        if (await Ask(GetString("mp_city_create_loading"), () => StudioApi.SaveCityTeam(GetSessionId(), selectedTeam)) is null)
        {
            (player.FirstName, player.Name) = (first, last);
        }

        Studio.SaveCityTeam();
        UpdateUi();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
