/*
 * Shows a coach's lineup of cards as a pyramid and runs what can be done with it: claiming the
 * daily card, swapping a lineup card and playing a tower game. OnNavigateTo fills cardsUserProfile
 * and house from the copy that Studio holds and draws them with UpdateUi; LoadProfile then asks
 * the server and, if it answers, replaces both and draws again. UpdateUi reads these two fields,
 * so they have to be set before it runs. Each awaited request first stores its result, and touches
 * the page only if IsOnTop still holds.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The ten cards that play are a house of cards, the best on top. Opposite sits the cat.</summary>
public sealed partial class MpCardsMainScreen : AbstractMpScreen
{
    private const string LeaderboardId = "cardsTower";

    // Units of the drawing.
    private const int Storeys = 4;
    /// <summary>
    /// Height at which the lowest row stands. Y grows downwards, so the four rows stand at 838,
    /// 660, 482 and 304.
    /// </summary>
    private const double Table = 838;
    private const double StoreyHeight = 178;
    private const double Middle = 385;
    private const double CardStep = 152;
    private const double CardScale = 1.06;
    private const double EdgeBeside = 20;
    private const double EdgeHeight = 8;

    private static readonly double[] Tilts = [-3.6, 3.2, -2.4, 4];

    /// <summary>
    /// How many children of Plan belong to the fixed drawing; what comes after them is the house,
    /// which BuildHouse throws away.
    /// </summary>
    private readonly int scenery;

    private MpCardsProfile cardsUserProfile = null!;
    private CardHouse house = null!;
    /// <summary>
    /// The place in the lineup for which a card is being picked, or -1 when none is.
    /// </summary>
    private int lineupIndex = -1;

    /// <summary>What the cat thinks of the next game follows from the last one.</summary>
    private string opponentKey = "mp_cards_opponent";

    /// <summary>The day for which the studio has answered: a new one brings a card and games.</summary>
    private DateTime loadedDay;

    public MpCardsMainScreen()
    {
        InitializeComponent();
        // Has to be counted after InitializeComponent and before the first card is added, or
        // BuildHouse would remove too much or too little.
        scenery = Plan.Children.Count;
        NextCard.Ended += () => LoadProfile().Watch();
        Hand.Presses(FreeCardButton);
    }

    private static DateTime Today => GameWorld.Current.Clock.GetLocalNow().Date;

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CARDS_MAIN";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is null)
        {
            Finish(true);
            return;
        }

        cardsUserProfile = Studio.GetCardsUserProfile();
        house = CardHouse.Open(cardsUserProfile);
        // A card is put in only on the way back from the picker, with a place remembered and the
        // card found in the profile. Otherwise the lineup stays as it was opened.
        if (fromBack && args is PlayerDetailsArgs picked && lineupIndex >= 0 && FindPlayer(picked.PlayerId) is { } player)
        {
            house.Put(lineupIndex, player);
        }

        // Forgotten at once, so that a later return with a card does not change this place again.
        lineupIndex = -1;
        UpdateUi();
        // A return asks the server only if no answer has been taken over today. As loadedDay
        // starts at the default date, a failed first request is repeated on the next return.
        if (!fromBack || loadedDay != Today)
        {
            LoadProfile().Watch();
        }
    }

    private AgeOfPlayerMetadata? FindPlayer(string cardId) => cardsUserProfile.GetCardById(cardId)?.GetMetadata(GameAssets.Get<AgeOfPlayerMetadatas>());

    private async Task LoadProfile()
    {
        if (await Ask(GetString("mp_cards_loading"), () => StudioApi.GetCardsUserProfile(GetSessionId(), true)) is not { } loaded)
        {
            return;
        }

        Studio.SetCardsUserProfile(loaded);
        // If the page has been left meanwhile, loadedDay stays old too, and the next return loads
        // again.
        if (IsOnTop)
        {
            (cardsUserProfile, loadedDay) = (loaded, Today);
            house = CardHouse.Open(loaded);
            UpdateUi();
        }
    }

    private void UpdateUi()
    {
        int level = cardsUserProfile.TowerLevel;
        (int lowest, int highest) = CardTower.GetPowers(level);
        CollectedLabel.Text = GetString("mp_cards_collected", cardsUserProfile.CountPlayers(), GameAssets.Get<AgeOfPlayerMetadatas>().ListPlayers.Count);
        Hand.Source = new DealtCardPicture(TeamUiUtils.GetTeamColor(CoachTeam!));
        Hand.IsVisible = FreeCardButton.IsVisible = cardsUserProfile.CanClaimFreeDailyCard;
        NextCard.IsVisible = !cardsUserProfile.CanClaimFreeDailyCard;
        // Counts to the next local midnight. At 15:30 with an offset of +02:00 that is 22:00 UTC
        // of the same day.
        DateTimeOffset now = GameWorld.Current.Clock.GetLocalNow();
        NextCard.Show(GetString("mp_cards_free_claimed"), new DateTimeOffset(now.Date.AddDays(1), now.Offset).ToUnixTimeMilliseconds());
        // TowerLevel counts from 0, the labels from 1.
        TowerCurrentLevelLabel.Text = GetString("mp_cards_tower_level_label", level + 1);
        OpponentLabel.Text = house.MetadataIds.Count == 0 ? GetString("mp_cards_none") : GetString(opponentKey, lowest == highest ? Figures.Whole(lowest) : GetString("mp_cards_range", lowest, highest));
        TowerEnergyLabel.Text = Figures.OutOf(cardsUserProfile.TowerEnergy, CardTower.GamesADay);
        TowerPlayLevelButton.Content = GetString("mp_cards_tower_play", level + 1);
        BuildHouse();
    }

    /// <summary>From the table up; each storey stands on cards that lie flat.</summary>
    private void BuildHouse()
    {
        Plan.Children.RemoveRange(scenery, Plan.Children.Count - scenery);
        // Index comes before the sorting, so each player keeps his lineup place for the click
        // while the weakest are laid first.
        List<(int Place, AgeOfPlayerMetadata Player)> cards = [.. house.Players.Index().OrderBy(card => card.Item.GetPower())];
        for (int storey = 0, next = 0; storey < Storeys && next < cards.Count; storey++)
        {
            // Rows take 4, 3, 2 and 1 cards. With six cards the lowest row is full, the second
            // gets i = 2 and i = 1 at x = 537 and 385, and the loop ends there.
            int count = Storeys - storey;
            double ground = Table - storey * StoreyHeight;
            if (storey > 0)
            {
                // Added before the cards of its row, so that they are drawn in front of it.
                PutEdge(count, ground, CardPicture.Rarities[storey]);
            }

            // The better ones stand at the left.
            for (int i = count - 1; i >= 0 && next < cards.Count; i--, next++)
            {
                (int place, AgeOfPlayerMetadata player) = cards[next];
                PlayerCard card = new(player, CoachTeam, Tilts[(i + storey) % Tilts.Length]) { Name = "Card" + place };
                card.Click += (_, _) => OnPickCardForLineup(place);
                Plan.Add(card, PlayerCard.GetPlace(new Point(Middle + (i - (count - 1) / 2.0) * CardStep, ground - 3), CardScale));
            }
        }
    }

    private void PutEdge(int cardsCount, double ground, Color rarity)
    {
        // For three cards 3 * 152 + 2 * 20 = 496, which reaches from 137 to 633 around the middle.
        double width = cardsCount * CardStep + 2 * EdgeBeside;
        Rect place = new(Middle - width / 2, ground, width, EdgeHeight);
        Plan.Add(new Border { Background = new SolidColorBrush(Tones.Paper), CornerRadius = new CornerRadius(3) }, place);
        Plan.Add(new Border { Background = new SolidColorBrush(rarity), CornerRadius = new CornerRadius(2) }, new Rect(place.X, ground + EdgeHeight / 2, width, EdgeHeight / 2));
    }

    /// <summary>A card is taken out, and the box opens for another one of its position.</summary>
    private void OnPickCardForLineup(int place)
    {
        lineupIndex = place;
        NavigateToScreen<MpCardCollectionScreen>(new LineupArgs { IsPlayerPicker = true, Position = house.Players[place].Position });
    }

    private async void OnFreeCardClaimClick(object? sender, RoutedEventArgs e)
    {
        // No answer, or one without a card id, leaves the profile as it is, and the card can still
        // be claimed.
        if (await Ask(GetString("mp_cards_loading"), () => StudioApi.ClaimDailyFreeCard(GetSessionId())) is not { Message: { } metadataId })
        {
            return;
        }

        Logger.Log("You have a new card: " + metadataId);
        // Changed here by hand, so that UpdateUi swaps the hand for the countdown without another
        // request.
        cardsUserProfile.CanClaimFreeDailyCard = false;
        AgeOfPlayerCard card = Studio.ReceiveCard(metadataId);
        SendEvent("EVENT_MP_CARDS_FREE_CLAIM");
        if (IsOnTop)
        {
            UpdateUi();
            NavigateToScreen<MpCardDetailsScreen>(new PlayerDetailsArgs("", card.Id, isMinorTeam: true));
        }
    }

    private async void OnPlayTowerClick(object? sender, RoutedEventArgs e)
    {
        if (house.MetadataIds.Count == 0)
        {
            ToastWithTranslation("mp_cards_none");
            return;
        }

        if (cardsUserProfile.TowerEnergy < 1)
        {
            ToastWithTranslation("mp_energy_error");
            return;
        }

        // Both teams are made before anything is awaited, from the lineup and level at the moment
        // of the click.
        BasketballTeam own = CardTower.CreateTeam(CoachTeam!, house.Players), opponent = CardTower.CreateOpponent(cardsUserProfile.TowerLevel);
        // Set inside the request below, and read only once an answer shows that the game was
        // played and reported.
        OnlineMatch match = null!;
        MpApiResponse? answer = await Ask(GetString("mp_play_loading", own.Name), async () =>
        {
            match = await OnlineMatch.Play(own, opponent);
            return await StudioApi.OnCardsTowerGameFinished(GetSessionId(), match.HasWon);
        }, "mp_play_game_error");
        // Without an answer neither energy nor level changes.
        if (answer is null)
        {
            return;
        }

        SendEvent("EVENT_MP_CARDS_GAME_TOWER");
        cardsUserProfile.TowerEnergy--;
        opponentKey = match.HasWon ? "mp_cards_after_win" : "mp_cards_after_loss";
        if (match.HasWon)
        {
            SendEvent("EVENT_MP_CARDS_GAME_TOWER_WIN");
            cardsUserProfile.TowerLevel++;
        }

        // Stored before the game is followed, so that leaving the page during it loses neither the
        // spent energy nor the new level.
        Studio.SetCardsUserProfile(cardsUserProfile);
        await Follow(match);
        if (IsOnTop)
        {
            UpdateUi();
            ShowBoxScore(match, null);
        }
    }

    private void OnCollectionClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpCardCollectionScreen>();

    private void OnLeaderboardsClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(LeaderboardId);

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("cards");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
