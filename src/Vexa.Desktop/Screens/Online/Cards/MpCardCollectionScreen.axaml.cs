/*
 * Lays out the player's cards in one row per rarity and lets him look at one, put it into his
 * house or, as a picker, return it to the page before. OnNavigateTo fixes the mode and UpdateUi
 * rebuilds everything after the fixed scenery: ListCards filters, PutRow places up to eleven cards
 * per row, and ShowFacts fills in the text and buttons. Paging only changes firstShown and calls
 * UpdateUi again. A click moves the existing controls instead, so selectedCard, clickedCard and
 * pulledUp have to be kept in step. Overlap is decided by z-index, with three layers for each row.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// The box in which all cards stand, the rarest behind. One is pulled up by a click and taken by another; as a picker the page returns the
/// card's id in a <see cref="PlayerDetailsArgs"/>.
/// </summary>
public sealed partial class MpCardCollectionScreen : AbstractMpScreen
{
    // Units of the drawing.
    private const double FirstRow = 140;
    private const double RowHeight = 116;
    private const double FirstCard = 253;
    private const double CardStep = 86;
    private const double CardScale = 0.96;
    /// <summary>
    /// From the top of a row down to the foot of its cards, the point from which
    /// PlayerCard.GetPlace reckons their place.
    /// </summary>
    private const double CardFoot = 164;
    private const double Lift = 54;
    /// <summary>
    /// The last of eleven stands at 253 + 10 * 86 = 1113.
    /// </summary>
    private const int CardsInRow = 11;

    /// <summary>A row lies over the one behind it, and the card that was pulled up over its own.</summary>
    private const int LayersOfRow = 3;

    /// <summary>
    /// How many children the plan has from its markup. UpdateUi removes whatever comes after them,
    /// so nothing of the markup may be added or taken away later.
    /// </summary>
    private readonly int scenery;
    /// <summary>
    /// Index of the first card shown in each row, 0 if absent. It outlives UpdateUi, which is how a
    /// turned row stays turned.
    /// </summary>
    private readonly Dictionary<AgeOfPlayerMetadata.RarityType, int> firstShown = [];

    private MpCardsProfile cardsUserProfile = null!;
    private bool isInPickerMode;
    /// <summary>
    /// Null lets every position through.
    /// </summary>
    private int? wantedPosition;
    /// <summary>
    /// The card that the facts and buttons speak of; it may stand on a part of its row that isn't
    /// shown.
    /// </summary>
    private AgeOfPlayerCard? selectedCard;

    /// <summary>The first card was pulled up by nobody, so one click isn't enough to take it.</summary>
    private AgeOfPlayerCard? clickedCard;

    /// <summary>
    /// The raised control itself, not its card. It is null after a rebuild if the selected card
    /// isn't among those shown.
    /// </summary>
    private PlayerCard? pulledUp;

    public MpCardCollectionScreen()
    {
        InitializeComponent();
        // Must follow InitializeComponent, or the count would be 0 and the first UpdateUi would
        // clear the scenery too.
        scenery = Plan.Children.Count;
    }

    private static AgeOfPlayerMetadatas Catalogue => GameAssets.Get<AgeOfPlayerMetadatas>();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CARDS_COLLECTION";

    /// <summary>
    /// Coming back keeps the mode, the profile and the selection, but still redraws, so that the
    /// take button asks again whether the player is in the house.
    /// </summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            cardsUserProfile = Studio.GetCardsUserProfile();
            (isInPickerMode, wantedPosition) = args is LineupArgs { IsPlayerPicker: true } wanted ? (true, wanted.Position) : (false, null);
            PageTitle.Text = wantedPosition is { } position ? PlayerUiHelper.GetPlayerPositionLabel(this, position) : GetString("mp_cards_box");
            PickHint.IsVisible = isInPickerMode;
            DetailsButton.IsVisible = !isInPickerMode;
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        // The old controls go, so the reference to the raised one must go too; PutRow sets it
        // again.
        Plan.Children.RemoveRange(scenery, Plan.Children.Count - scenery);
        pulledUp = null;
        ILookup<AgeOfPlayerMetadata.RarityType, (AgeOfPlayerCard Card, AgeOfPlayerMetadata Player)> cards = ListCards().ToLookup(owned => owned.Player.Rarity);
        // Only when nothing is selected yet: the first card of the highest rarity that has any. A
        // lookup holds no empty groups, so First finds a card; without any cards the selection
        // stays null.
        selectedCard ??= cards.OrderByDescending(row => row.Key).FirstOrDefault()?.First().Card;
        // Rarities without cards get their divider and a count of 0 as well.
        foreach (AgeOfPlayerMetadata.RarityType rarity in Enum.GetValues<AgeOfPlayerMetadata.RarityType>().Reverse())
        {
            PutRow(rarity, [.. cards[rarity]]);
        }

        // One step past the last row. With four rarities this is 12 and Put makes it 13, while a
        // raised card in the front row has 9 + 3 = 12.
        int front = LayersOfRow * CardPicture.Rarities.Count;
        Put(new SceneView { Scene = "card.board" }, new Rect(24, 716, 1184, 92), front);
        Put(new Viewbox
        {
            Child = new TextBlock
            {
                Text = GetString("mp_cards_count", cardsUserProfile.CountPlayers(), Catalogue.ListPlayers.Count),
                FontSize = 20,
                FontWeight = Weights.Heavy,
                Foreground = new SolidColorBrush(Color.Parse("#3B2A10")),
            },
        }, new Rect(526, 751, 180, 28), front);
        ShowFacts();
    }

    /// <summary>A picker shows who could come in, each once; when everybody is in already, they may still change places.</summary>
    private List<(AgeOfPlayerCard Card, AgeOfPlayerMetadata Player)> ListCards()
    {
        // Cards missing from the catalogue are dropped. Without a wanted position a player's
        // position is compared with itself, so all the others pass.
        List<(AgeOfPlayerCard Card, AgeOfPlayerMetadata Player)> all =
        [
            .. cardsUserProfile.ListCards.Select(card => (Card: card, Player: card.GetMetadata(Catalogue)!))
                .Where(owned => owned.Player is not null && (wantedPosition ?? owned.Player.Position) == owned.Player.Position),
        ];
        if (!isInPickerMode)
        {
            return all;
        }

        CardHouse house = CardHouse.Open(cardsUserProfile);
        // Of several copies of a player the first stays, and its id is the one that the picker
        // returns.
        List<(AgeOfPlayerCard Card, AgeOfPlayerMetadata Player)> players = [.. all.DistinctBy(owned => owned.Player)];
        return players.FindAll(owned => !house.Has(owned.Player)) is { Count: > 0 } others ? others : players;
    }

    private void PutRow(AgeOfPlayerMetadata.RarityType rarity, List<(AgeOfPlayerCard Card, AgeOfPlayerMetadata Player)> cards)
    {
        // The highest rarity gets row 0, at the top and behind. With four rarities, rarity 0 gets
        // row 3, top 140 + 3 * 116 = 488 and layer 9.
        int row = CardPicture.Rarities.Count - 1 - (int)rarity, layer = row * LayersOfRow;
        double top = FirstRow + row * RowHeight;
        PictureView divider = new() { Source = new ScenePicture("card.divider", CardPicture.Rarities[(int)rarity], Tones.Paper) };
        Put(divider, new Rect(44, top + 10, 1144, 190), layer);
        Put(new Viewbox
        {
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left,
            StretchDirection = StretchDirection.DownOnly,
            Child = new StackPanel
            {
                Children =
                {
                    new TextBlock { Text = GetStringArray("prodigy_rarities")[(int)rarity], FontSize = 15, FontWeight = FontWeight.ExtraBold, Foreground = Brushes.White },
                    new TextBlock { Text = Figures.Whole(cards.Count), FontSize = 14, FontWeight = FontWeight.SemiBold, Foreground = new SolidColorBrush(Color.Parse("#E6E0EA")) },
                },
            },
        }, new Rect(56, top + 32, 128, 48), layer);
        int first = firstShown.GetValueOrDefault(rarity);
        // The cards cover much of the divider, so they get the same handler below.
        divider.PointerWheelChanged += OnWheelTurned;
        // The index counts from 0 within the shown cards, not within the whole row.
        foreach ((int place, (AgeOfPlayerCard card, AgeOfPlayerMetadata player)) in cards.Skip(first).Take(CardsInRow).Index())
        {
            // The last argument runs from -2 to 2 and depends only on place and row, so a redraw
            // gives the same value: place 2 in row 1 gives 17 % 5 - 2 = 0.
            PlayerCard shown = new(player, CoachTeam, (place * 7 + row * 3) % 5 - 2) { Name = "Card" + card.Id };
            Point foot = new(FirstCard + place * CardStep, top + CardFoot);
            shown.Click += (_, _) => OnCardClick(card, shown, foot, layer);
            shown.PointerWheelChanged += OnWheelTurned;
            Put(shown, PlayerCard.GetPlace(foot, CardScale), layer + 1);
            // A rebuild makes new controls, so the selected card has to be raised again.
            if (card == selectedCard)
            {
                PullUp(shown, foot, layer);
            }
        }

        if (cards.Count > CardsInRow)
        {
            PutPager(rarity, cards.Count, first, top, layer + 2);
        }

        // The wheel also turns back.
        void OnWheelTurned(object? sender, PointerWheelEventArgs e)
        {
            // Only the direction counts, so one event turns one page however far the wheel went. A
            // sideways turn gives 0 and changes nothing. Unlike the button, the wheel stops at
            // both ends.
            int next = first - Math.Sign(e.Delta.Y) * CardsInRow;
            if (next != first && next >= 0 && next < cards.Count)
            {
                firstShown[rarity] = next;
                UpdateUi();
            }
        }
    }

    /// <summary>Turns to the row's next cards, and from the last ones back to the first.</summary>
    private void PutPager(AgeOfPlayerMetadata.RarityType rarity, int count, int first, double top, int layer)
    {
        // With 25 cards the button goes from 0 to 11 and reads "+14", then to 22 and reads "+3",
        // then back to 0 and reads "1".
        int next = first + CardsInRow < count ? first + CardsInRow : 0;
        Button pager = new()
        {
            Name = "More" + rarity,
            Classes = { "small", "over-map" },
            Content = next > 0 ? "+" + Figures.Whole(count - next) : "1",
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Right,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
        };
        AutomationProperties.SetName(pager, GetString("mp_cards_more"));
        ToolTip.SetTip(pager, GetString("mp_cards_more"));
        pager.Click += (_, _) =>
        {
            firstShown[rarity] = next;
            UpdateUi();
            // UpdateUi has thrown away the pressed button, so the focus moves to its successor,
            // found by name inside the panels that wrap the pagers. Without this the keyboard
            // would lose its place.
            Plan.Children.OfType<Panel>().SelectMany(panel => panel.Children).FirstOrDefault(button => button.Name == pager.Name)?.Focus();
        };
        Put(new Panel { Children = { pager } }, new Rect(1100, top + 62, 96, 48), layer);
    }

    private void Put(Control thing, Rect place, int layer)
    {
        // One is added so that even layer 0 lies above children left at the default z-index of 0.
        thing.ZIndex = layer + 1;
        Plan.Add(thing, place);
    }

    private void OnCardClick(AgeOfPlayerCard card, PlayerCard shown, Point foot, int layer)
    {
        if (card == clickedCard)
        {
            Open(card);
            return;
        }

        // The former card has to go down before PullUp overwrites the reference. If it is the
        // clicked card itself, raised by UpdateUi, it goes down and up again and ends where it
        // was.
        if (pulledUp is { } former)
        {
            PlanPanel.SetPlace(former, PlanPanel.GetPlace(former).Translate(new Vector(0, Lift)));
            former.ZIndex--;
        }

        selectedCard = clickedCard = card;
        PullUp(shown, foot, layer);
        ShowFacts();
    }

    private void PullUp(PlayerCard card, Point foot, int layer)
    {
        pulledUp = card;
        // Equals the z-index layer + 2 of its neighbours plus one, which OnCardClick takes off
        // again, and stays below the next row, which starts at layer + 4.
        card.ZIndex = layer + LayersOfRow;
        PlanPanel.SetPlace(card, PlayerCard.GetPlace(foot - new Point(0, Lift), CardScale));
    }

    private void ShowFacts()
    {
        AgeOfPlayerMetadata? player = selectedCard?.GetMetadata(Catalogue);
        Facts.IsVisible = DetailsButton.IsEnabled = player is not null;
        // A picker may also return a player who is in the house already, so there the button stays
        // enabled.
        bool isInHouse = player is not null && !isInPickerMode && CardHouse.Open(cardsUserProfile).Has(player);
        TakeButton.IsEnabled = player is not null && !isInHouse;
        TakeButton.Content = GetString(isInHouse ? "mp_cards_housed" : "mp_cards_into_house");
        if (player is null)
        {
            return;
        }

        PlayerName.Text = player.Name;
        RarityLabel.Text = $"{GetStringArray("prodigy_rarities")[(int)player.Rarity]}, {Figures.Whole(player.GetPower())}";
        RarityLabel[!TextBlock.ForegroundProperty] = new DynamicResourceExtension("rarity-" + (int)player.Rarity);
        Ratings.Children.Clear();
        // Names and ratings are paired by place and the longer list is cut, so both must keep the
        // same order.
        foreach ((string name, int rating) in GetStringArray("mp_cards_ratings").Zip(MpCardDetailsScreen.ListRatings(player)))
        {
            Ratings.Children.Add(new StackPanel
            {
                Orientation = Avalonia.Layout.Orientation.Horizontal,
                Spacing = 6,
                VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
                Children = { new TextBlock { Classes = { "body", "small", "second" }, Text = name }, new TextBlock { Classes = { "body", "strong" }, Text = Figures.Whole(rating) } },
            });
        }
    }

    /// <summary>
    /// As a picker it hands the card's id back to the page before; otherwise it opens the details
    /// with the same arguments.
    /// </summary>
    private void Open(AgeOfPlayerCard card)
    {
        PlayerDetailsArgs chosen = new("", card.Id);
        if (isInPickerMode)
        {
            ScreenManager.GoBack(true, chosen);
        }
        else
        {
            NavigateToScreen<MpCardDetailsScreen>(chosen);
        }
    }

    /// <summary>
    /// The button is enabled only while ShowFacts has found a player, so a card is selected here.
    /// </summary>
    private void OnDetailsClick(object? sender, RoutedEventArgs e) => Open(selectedCard!);

    private void OnTakeClick(object? sender, RoutedEventArgs e)
    {
        if (isInPickerMode)
        {
            Open(selectedCard!);
        }
        else if (selectedCard?.GetMetadata(Catalogue) is { } player)
        {
            Toast(MpCardDetailsScreen.PutIntoHouse(player));
            // The player is in the house now, so this disables the button and changes its words.
            ShowFacts();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
