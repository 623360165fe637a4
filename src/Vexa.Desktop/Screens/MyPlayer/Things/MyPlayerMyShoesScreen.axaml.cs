/*
 * Shows the worn pair apart from the other owned pairs and lets a click on one of those put it on.
 * UpdateUi reads everything afresh on each entry, also on the way back from the store or the
 * creator, and again after a change of shoes, so the rack and the worn pair stay in step. The
 * creator opens only if the player has a token for it.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The franchise player's closet: the pair that he wears, and all others on their rack.</summary>
public sealed partial class MyPlayerMyShoesScreen : AbstractMyFranchisePlayerScreen
{
    private const double LeastCellHeight = 208;

    /// <summary>They are there from the beginning, and fill the window.</summary>
    private const int Places = 9;

    public MyPlayerMyShoesScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        BackButton.IsVisible = ScreenManager.CanGoBack();
        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_MY_SHOES";

    private void UpdateUi()
    {
        if (FranchisePlayer is not { } player)
        {
            return;
        }

        MyPlayerItem? worn = MyPlayerEngine.GetInstance().GetCurrentItemWithMeta();
        ShowWorn(worn);
        Jersey.Jersey = CoachTeam is { } team ? TeamUiUtils.GetJersey(team, SelectedPlayer?.JerseyNumber ?? 0) : null;
        CreatorButton.Content = GetString("my_player_shoe_creator_tokens", player.CustomShoeTokens);
        Count.Text = GetString("my_player_items_count", player.ListOwnedItems.Count, GetMetadata().MyPlayerItems.ListItems.Count);
        Rack.Children.Clear();
        // The worn pair is left out by its id. With none worn, worn?.Id is null and the filter
        // removes no pair that has an id.
        Rack.Children.AddRange(MyPlayerEngine.GetInstance().GetListOwnedItems().Where(shoe => shoe.Id != worn?.Id).Select(CreateCell));
        // Has to be read before the loop below adds its empty cells, or the rack would never count
        // as empty.
        NoShoes.IsVisible = worn is null && Rack.Children.Count == 0;
        while (Rack.Children.Count < Places)
        {
            // Four spare pairs get five empty cells, while nine or more get none. The cells can't
            // be clicked, and the local Opacity outranks a style that would dim a disabled button.
            Rack.Children.Add(new MyPlayerShoeCell { MinHeight = LeastCellHeight, IsEnabled = false, Opacity = 1 });
        }
    }

    private void ShowWorn(MyPlayerItem? worn)
    {
        Worn.Shoe = OtherFoot.Shoe = worn;
        WornHint.Text = GetString("my_player_items_my_selected");
        WornName.Text = worn?.Name ?? GetString("my_player_items_my_subtitle");
        WornEffects.Text = worn?.GetEffectsLabel(this);
        WornText.Text = worn?.Description;
    }

    private MyPlayerShoeCell CreateCell(MyPlayerItem shoe)
    {
        MyPlayerShoeCell cell = new() { MinHeight = LeastCellHeight };
        cell.SetItem(shoe);
        cell.Click += (_, _) => OnItemClick(shoe);
        return cell;
    }

    private void OnItemClick(MyPlayerItem shoe)
    {
        if (Season is { } current)
        {
            MyPlayerEngine.GetInstance().EquipItem(current, shoe);
            UpdateUi();
            Toast(GameAssets.Get<PersonaFlavorData>().ListFpShoesSelectionMessages.Sample()!);
        }
    }

    private void OnShoeCreatorClick(object? sender, RoutedEventArgs e)
    {
        // The pattern fails for a missing player as well as for 0 tokens, and both get the same
        // message.
        if (FranchisePlayer is { CustomShoeTokens: > 0 })
        {
            NavigateToScreen<MyPlayerShoesCreatorScreen>();
        }
        else
        {
            ToastWithTranslation("my_player_shoe_creator_token_error");
        }
    }

    private void OnShopClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MyPlayerItemsStoreScreen>();

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
