using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>One of the five of a city club: what he can do, and what another lesson costs.</summary>
public sealed partial class MpCityPlayerScreen : AbstractMpScreen
{
    private const float PegScale = 1.4f;

    private MpCityTeam selectedTeam = null!;
    private MpCityPlayer selectedPlayer = null!;

    public MpCityPlayerScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CITY_PLAYER";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            if (Studio.GetCityTeam() is not { } club || club.GetPlayerById((args as PlayerDetailsArgs)?.PlayerId) is not { } player)
            {
                Finish(true);
                return;
            }

            (selectedTeam, selectedPlayer) = (club, player);
            Sky.Background = BlockPicture.GetZenith(CityBlock.GetSeason(club));
            Block.Show(club);
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        Color color = TeamUiUtils.ParseColor(selectedTeam.MainColor), darker = Tones.Mix(color, Colors.Black, 0.15);
        Jersey.Source = new HungJerseyPicture(new JerseyPicture(color, darker, darker, 0) { Number = selectedPlayer.JerseyNumber }, PegScale);
        ShowFive();
        PlayerName.Text = selectedPlayer.GetCompleteName();
        PlayerPosition.Text = GetStringArray("player_positions").ElementAtOrDefault(selectedPlayer.Position);
        Rating.Text = Figures.Whole(selectedPlayer.GetRating());
        TrainingCurrencyView.UpdateUi(selectedTeam);
        HardCurrencyView.UpdateUi(selectedTeam);
        int focused = Ratings.Children.ToList().FindIndex(line => line.IsKeyboardFocusWithin);
        Ratings.Children.Clear();
        foreach ((int index, string title) in RatingLine.ListTitles().Index())
        {
            Ratings.Children.Add(CreateLine(index, title));
        }

        // Whoever trains the same again keeps his place.
        ((Ratings.Children.ElementAtOrDefault(focused) as DockPanel)?.Children[0] as Button)?.Focus();
    }

    /// <summary>From one to the next without a way back to the street.</summary>
    private void ShowFive()
    {
        List<string> names = selectedTeam.ListPlayers.ConvertAll(player => player.Name);
        // Who goes through them by keyboard keeps his place.
        if (Five.ItemsSource is not List<string> shown || !shown.SequenceEqual(names))
        {
            Five.ItemsSource = names;
        }

        Five.SelectedIndex = selectedTeam.ListPlayers.IndexOf(selectedPlayer);
    }

    private void OnPlayerSelected(object? sender, SelectionChangedEventArgs e)
    {
        if (selectedTeam.ListPlayers.ElementAtOrDefault(Five.SelectedIndex) is { } player && player != selectedPlayer)
        {
            selectedPlayer = player;
            UpdateUi();
        }
    }

    private DockPanel CreateLine(int index, string title)
    {
        int rating = selectedPlayer.GetRating(index), price = selectedTeam.GetTrainingPrice(rating);
        Button train = new()
        {
            Name = "Train" + index,
            Classes = { "small" },
            Width = 92,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
            Content = price > 0 ? $"+1  ({Figures.Whole(price)})" : GetString("journey_best"),
            IsEnabled = price > 0,
        };
        AutomationProperties.SetName(train, $"{title} +1");
        train.Click += (_, _) => OnUpgradeStatClick(index).Watch();
        DockPanel.SetDock(train, Dock.Right);
        return new DockPanel { HorizontalSpacing = 14, Children = { train, new RatingLine(title, rating, CityMatch.GetLetter(index, rating)) } };
    }

    private async Task OnUpgradeStatClick(int index)
    {
        MpCityPlayer player = selectedPlayer;
        int price = selectedTeam.GetTrainingPrice(player.GetRating(index));
        ConfirmPopup question = new(GetString("journey_training"), GetString("journey_player_upgrade_hint", player.Name, price), GetString("city_not_now"), GetString("journey_pay_points", price));
        question.Buttons[^1].IsEnabled = selectedTeam.TrainingPoints >= price;
        if (!await question.Show()
            || await Ask(GetString("city_training_loading"), () => StudioApi.CitySpendCurrency(GetSessionId(), player.Id, (int)MpCityCurrencyView.CurrencyType.TrainingPoints, price)) is not { } answer)
        {
            return;
        }

        SendAnalyticsEvent("EVENT_MP_CITY_TRAIN");
        selectedTeam.TrainingPoints = answer.Points;
        player.AddRating(index, 1);
        Studio.SaveCityTeam();
        Toast(GetString("mp_city_train_success", player.Name));
        UpdateUi();
        // What didn't arrive goes with the next one.
        await StudioApi.SaveCityTeam(GetSessionId(), selectedTeam).OrNothing();
    }

    private async void OnEditClick(object? sender, RoutedEventArgs e)
    {
        MpCityPlayer player = selectedPlayer;
        if (await new CityNamePopup(player).Show() is not { } name)
        {
            return;
        }

        (string first, string last) = (player.FirstName, player.Name);
        (player.FirstName, player.Name) = (name.First, name.Last);
        if (await Ask(GetString("mp_city_create_loading"), () => StudioApi.SaveCityTeam(GetSessionId(), selectedTeam)) is null)
        {
            (player.FirstName, player.Name) = (first, last);
        }

        Studio.SaveCityTeam();
        UpdateUi();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
