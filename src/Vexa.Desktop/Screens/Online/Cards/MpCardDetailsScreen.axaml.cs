/*
 * Shows one card large, with its ratings and a comparison with the player whose place it would
 * take in the house. OnNavigateTo finds the card by its id and closes the page if it can't;
 * ShowPlayer then fills in the facts and decides which of the two buttons Enter presses. Both
 * buttons end in Finish, but only one changes the house, through PutIntoHouse, which the card box
 * calls too. ListRatings is shared with the box in the same way.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Online;

/// <summary>One card in front of one's eyes; <see cref="PlayerDetailsArgs.IsMinorTeam"/> says that it comes out of its pack.</summary>
public sealed partial class MpCardDetailsScreen : AbstractMpScreen
{
    private const double TiltOfNew = -1.2;

    /// <summary>
    /// Stays null if the card wasn't found, but then the page closes at once, so the button for the
    /// house can count on it.
    /// </summary>
    private AgeOfPlayerMetadata? selectedPlayer;

    public MpCardDetailsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CARDS_DETAILS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        // Other arguments, an unknown id and a card missing from the catalogue all end in null,
        // and so in the page closing.
        selectedPlayer = args is PlayerDetailsArgs wanted ? Studio.GetCardsUserProfile().GetCardById(wanted.PlayerId)?.GetMetadata(GameAssets.Get<AgeOfPlayerMetadatas>()) : null;
        if (selectedPlayer is not { } player)
        {
            Finish(true);
            return;
        }

        Logger.Log($"Selected card is {player.Id} and name {player.Name}");
        // The cast can't fail: a player was found only because the arguments had this type.
        bool isNew = ((PlayerDetailsArgs)args!).IsMinorTeam;
        ScenePicture rays = new("card.rays", CardPicture.Rarities[(int)player.Rarity], Tones.Paper);
        Rays.Source = rays;
        // The pack keeps the colours of the rays and changes only the scene.
        CardBooster.Source = rays with { Name = "card.pack" };
        CardBooster.IsVisible = isNew;
        CardCell.Show(CardPicture.Of(player, CoachTeam, TiltOfNew), isNew);
        // A new card is already in the profile, since it was found there by its id. One match is
        // therefore the card itself, and only a second makes it a double.
        bool isDouble = Studio.GetCardsUserProfile().ListCards.Count(card => card.MetadataId == player.Id) > 1;
        PageTitle.Text = GetString(!isNew ? "mp_cards_look" : isDouble ? "mp_cards_new_double" : "mp_cards_new");
        BoxButton.Content = GetString(isNew ? "mp_cards_into_box" : "go_back");
        ShowPlayer(player);
    }

    /// <summary>In the order of the array "mp_cards_ratings".</summary>
    internal static int[] ListRatings(AgeOfPlayerMetadata player) => [player.Shooting, player.Shooting3, player.Passing, player.Rebounds, player.Defense];

    /// <summary>Puts a card up in place of the weaker one of his position, and answers what the player reads about it.</summary>
    internal static string PutIntoHouse(AgeOfPlayerMetadata player)
    {
        CardHouse house = CardHouse.Open(Studio.GetCardsUserProfile());
        int place = house.FindPlaceFor(player);
        // Read before Put, after which another player stands at this place.
        string former = house.Players[place].ShortName;
        house.Put(place, player);
        return TranslationService.Instance.GetString("mp_cards_put", player.ShortName, former);
    }

    private void ShowPlayer(AgeOfPlayerMetadata player)
    {
        string color = "rarity-" + (int)player.Rarity;
        PlayerName.Text = player.Name;
        PlayerPosition.Text = PlayerUiHelper.GetPlayerPositionLabel(this, player.Position);
        RarityLabel.Text = GetStringArray("prodigy_rarities")[(int)player.Rarity];
        RarityLabel[!TextBlock.ForegroundProperty] = new DynamicResourceExtension(color);
        Ratings.Children.Clear();
        // Zip pairs by place and stops at the shorter list, so a rating without a name in the
        // array wouldn't be shown.
        foreach ((string name, int rating) in GetStringArray("mp_cards_ratings").Zip(ListRatings(player)))
        {
            Ratings.Children.Add(new StackPanel
            {
                Spacing = 5,
                Children =
                {
                    new DockPanel { Children = { Dock(new TextBlock { Classes = { "body", "strong" }, Text = Figures.Whole(rating) }), new TextBlock { Classes = { "body", "second" }, Text = name } } },
                    new ProgressBar { Height = 6, MinWidth = 0, Maximum = 100, Value = rating, [!ForegroundProperty] = new DynamicResourceExtension(color) },
                },
            });
        }

        CardHouse house = CardHouse.Open(Studio.GetCardsUserProfile());
        // Found the same way as in PutIntoHouse, so the player compared here is the one who would
        // have to leave.
        AgeOfPlayerMetadata rival = house.Players[house.FindPlaceFor(player)];
        // Equal power doesn't count as stronger: 80 against 80 reads as weaker, and Enter then
        // leaves the house alone.
        bool isStronger = player.GetPower() > rival.GetPower();
        HouseButton.IsEnabled = !house.Has(player);
        Comparison.Text = house.Has(player) ? GetString("mp_cards_in_house") : GetString(isStronger ? "mp_cards_stronger" : "mp_cards_weaker", player.ShortName, rival.ShortName, rival.GetPower());

        // Whoever presses Enter each day doesn't take his house apart.
        HouseButton.IsDefault = HouseButton.IsEnabled && isStronger;
        // Exactly one of the two is the default, and the "primary" look follows it.
        BoxButton.IsDefault = !HouseButton.IsDefault;
        HouseButton.Classes.Set("primary", HouseButton.IsDefault);
        BoxButton.Classes.Set("primary", BoxButton.IsDefault);
    }

    /// <summary>
    /// Has to wrap the first child, because a DockPanel gives its last child the space that is
    /// left; here that is the rating's name.
    /// </summary>
    private static TextBlock Dock(TextBlock figure)
    {
        DockPanel.SetDock(figure, Avalonia.Controls.Dock.Right);
        return figure;
    }

    private void OnIntoHouseClick(object? sender, RoutedEventArgs e)
    {
        // The house is changed before the page closes, and the toast names who came and who left.
        Toast(PutIntoHouse(selectedPlayer!));
        Finish(true);
    }

    /// <summary>
    /// Nothing needs storing, as the card is in the box already.
    /// </summary>
    private void OnIntoBoxClick(object? sender, RoutedEventArgs e) => Finish(true);
}
