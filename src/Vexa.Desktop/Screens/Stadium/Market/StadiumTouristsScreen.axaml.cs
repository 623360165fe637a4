/*
 * Shows one tourist for each wish, lets the chosen one speak, and presents the arena's specialty
 * and its guest below the same arena state. UpdateUi creates the tourists anew, picks a first
 * speaker and fills both other sections. A click on a tourist only moves the bubble through
 * Listen, while a new specialty runs UpdateUi again.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>People who have just come ashore: what each of them is looking for, whether he finds it, and what he says about it.</summary>
public sealed partial class StadiumTouristsScreen : StadiumBaseScreen
{
    public StadiumTouristsScreen() => InitializeComponent();

    private static StadiumPopulationMetadata Metadata => StadiumData.GetPopulationMetaById(StadiumPopulationMetadata.PopulationTouristId)!;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Stadium is null)
        {
            Finish(true);
        }
        else if (!fromBack)
        {
            UpdateUi();
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_TOURISTS";

    private void UpdateUi()
    {
        Stadium arena = Stadium!;
        List<VisitorWish> wishes = Metadata.ListWishes(arena);
        Tourists.Children.Clear();
        for (int place = 0; place < wishes.Count; place++)
        {
            // Team and day form the key for the faces, so the same people stand here all day. The
            // left half looks right and the other half left, towards the middle: of four, places 0
            // and 1 look right, 2 and 3 left.
            TouristCell tourist = new(wishes[place], $"{arena.TeamId}/{Season?.CurrentDay}", place < wishes.Count / 2 ? Faces.Right : Faces.Left);
            tourist.Click += (_, _) => Listen(tourist);
            Tourists.Children.Add(tourist);
        }

        // Cells stand in the order of the wishes, so a wish's index finds its tourist.
        // ChooseSpeaker must return a wish from this very list, since an index of -1 would throw.
        Listen((TouristCell)Tourists.Children[wishes.IndexOf(StadiumPopulationMetadata.ChooseSpeaker(wishes))]);
        UpdateSpecialtyUi(arena);
        UpdateGuestUi(arena);
    }

    private void Listen(TouristCell speaker)
    {
        foreach (Control tourist in Tourists.Children)
        {
            tourist.Classes.Set("speaks", tourist == speaker);
        }

        int place = Tourists.Children.IndexOf(speaker);
        bool isLeft = place < Tourists.Children.Count / 2;
        // On the right the bubble starts one column before its speaker and is aligned to the
        // right. With four tourists, places 0 to 3 give columns 0, 1, 1 and 2.
        Grid.SetColumn(FeedbackBubble, isLeft ? place : place - 1);
        FeedbackBubble.HorizontalAlignment = isLeft ? HorizontalAlignment.Left : HorizontalAlignment.Right;
        FeedbackBubble.Classes.Set("from-right", !isLeft);
        FeedbackBubble.Say(speaker.Wish.Say());
    }

    private void UpdateSpecialtyUi(Stadium arena)
    {
        StadiumFood? specialty = StadiumData.GetFoodById(arena.SpecialtyFoodItem);
        SpecialtyCell.IsVisible = specialty is not null;
        SpecialtyHint.IsVisible = specialty is null;
        SpecialtyButton.Content = GetString(specialty is null ? "market_specialty_choose" : "market_specialty_change");
        if (specialty is not null)
        {
            SpecialtyCell.SetFoodItem(specialty);
        }
    }

    private void UpdateGuestUi(Stadium arena)
    {
        StadiumGuest? guest = StadiumData.GetGuestById(arena.StadiumGuestId);
        GuestHead.IsVisible = guest is not null;
        if (guest is not null)
        {
            GuestFace.SetNpc(guest);
            GuestName.Text = guest.GetCompleteName();
            GuestSubtitle.Text = guest.Nickname;
            GuestSubtitle.IsVisible = guest.Nickname.Length > 0;
        }

        // The first case that fits wins: a present guest, then an arena of size 0, then one closed
        // to guests. The chance of a visit is given only when none of these applies.
        GuestHint.Text = guest is not null ? guest.DescribeStay()
            : arena.Size == 0 ? GetString("stadium_tourists_guest_hint_size", arena.Name)
            : !arena.IsOpenToGuest ? GetString("stadium_tourists_guest_hint_closed")
            : GetString("stadium_tourists_guest_hint", arena.GetProbabilityToHaveGuest(Metadata));
    }

    private async void OnPickSpecialtyClick(object? sender, RoutedEventArgs e)
    {
        // The refusal is asked for before the picker opens, so nobody chooses a dish in vain.
        if (Stadium is not { } arena || Refuse(ArenaWorks.RefuseChange()))
        {
            return;
        }

        // Dishes on the menu are offered too, unlike when adding food, and the picker is also
        // given the current specialty.
        List<StadiumFood> dishes = ArenaMenu.ListKnownDishes(arena);
        if (dishes.Count == 0)
        {
            ToastWithTranslation("stadium_food_buy_more");
        }
        else if (await new DishPicker().Show(GetString("stadium_tourists_specialty_pick"), arena, dishes, arena.SpecialtyFoodItem) is { } dish)
        {
            ArenaMenu.ChooseSpecialty(arena, dish);
            // Draws the tourists again as well, since their wishes are listed from the changed
            // arena.
            UpdateUi();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
