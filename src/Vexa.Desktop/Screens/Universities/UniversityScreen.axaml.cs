/*
 * Shows one university, its coach and the friendship with him, and lets the player edit it, have a
 * coffee or take it over. OnNavigateTo stores the id and leaves at once if no university has it;
 * the other methods rely on that check. The university is looked up by this id on each use.
 * UpdateUi fills the whole page and hands the campus, friendship and ownership to a method each,
 * and it runs again after an edit or a coffee. The engine decides what is allowed, and GetRefusal
 * puts its answer into words.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>One university and its coach, who becomes a friend over coffee.</summary>
public sealed partial class UniversityScreen : AbstractPlayerScreen
{
    private const double CoffeeStep = 74;

    private static readonly Color ClosedBook = Color.Parse("#5A4A3A");

    private int universityId = -1;

    public UniversityScreen() => InitializeComponent();

    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    /// <summary>
    /// Null for an unknown id, such as the -1 before the first navigation.
    /// </summary>
    private UniversityData? University => Engine.GetUniversityById(universityId);

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back keeps the id from the first visit; a new visit without fitting arguments
        // gives -1 and so closes the screen.
        universityId = fromBack ? universityId : (args as UniversityArgs)?.UniversityId ?? -1;
        if (University is null)
        {
            Finish(true);
            return;
        }

        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_DRAFT_UNIVERSITY";

    private void UpdateUi()
    {
        UniversityData university = University!;
        UniversityName.Text = university.GetName();
        UniversityMotto.Text = Engine.GetUniversityMotto(university);
        UniversityDescription.Text = Engine.GetUniversityDescription(university);
        UniversityLogo.Source = university.OverrideLogoUrl is { Length: > 0 } logo ? CustomPictures.Instance.GetLogo(logo) : null;
        UniversityLogo.IsVisible = UniversityLogo.Source is not null;
        // The mood follows the friendship: 0 is calm, 1 and 2 smirk, and from 3 on he smiles.
        // Where the mode has no friends, 3 and more also only smirk.
        CoachFace.Source = Faces.Turn(
            TeamUiUtils.GetPortrait(university.GetCoach(), new BasketballTeam("", "", "#" + university.GetColor().ToString()[3..]), hasGround: false),
            0.5,
            university.Friendship switch { >= 3 when UniversityTexts.HasFriends => "smile", > 0 => "smirk", _ => "calm" });
        int place = Engine.GetPlace(university);
        UniversityRanking.Text = Engine.IsPlacedByTeam(university) ? Figures.Place(place) : Figures.OutOf(place, Engine.GetListUniversities().Count);
        Titles.Show(university.ChampionTitles, university.GetColor());
        // The stored number starts at 0, so a coach in his first year shows 1.
        CoachYears.Text = Figures.Whole(university.CoachYearAtUniversity + 1);
        CoachName.Text = GetString("coaching_coach_formatter", university.CoachName);
        CoachStatus.Text = GetString("university_coach_status_formatter", UniversityTexts.GetLabelForCoachStatus(university.Friendship));
        EditButton.IsVisible = !HasGameInProgress();
        ShowCampus(university);
        ShowFriendship(university);
        ShowOwnership(university);
    }

    /// <summary>The coach's own university has what he built. Of the others one only sees that they are old.</summary>
    private void ShowCampus(UniversityData university)
    {
        // Only a managed university has data of its own, so the null check is skipped just in that
        // branch.
        CampusPicture campus = Engine.IsManaging(university) ? CampusArt.Draw(Engine.GetMyUniversityData()!, university) : CampusPicture.Complete(university.GetColor());
        Campus.Show(isDay => campus with { Above = 356, IsDay = isDay });
    }

    private void ShowFriendship(UniversityData university)
    {
        // What a university teaches is only told to friends.
        FriendshipPanel.IsVisible = WallThings.IsVisible = CoachStatus.IsVisible = UniversityTexts.HasFriends;
        if (!UniversityTexts.HasFriends || PlayerProfile is not { } coach)
        {
            return;
        }

        ShowCoffees(university.Friendship, university.GetColor());
        // A specialty is passed on only once it is known; null makes ShowBook draw the locked
        // book.
        ShowBook(FirstBook, FirstCover, FirstSpecialty, university, university.KnowsFirstStrategy ? university.FirstStrategy : null);
        ShowBook(SecondBook, SecondCover, SecondSpecialty, university, university.KnowsSecondStrategy ? university.SecondStrategy : null);
        // The text array needs an entry for each friendship from 0 to the highest.
        FriendshipTitle.Text = GetStringArray("university_coffees")[university.Friendship];
        // One answer feeds both the hint and the button, so they can't contradict each other.
        UniversityEngine.CoffeeAnswer answer = Engine.AskForCoffee(university, coach);
        FriendshipHint.Text = GetRefusal(answer, university, coach) ?? GetString("university_next_coffee", university.Friendship + 1, coach.FriendshipPoints);
        FriendshipMeetingButton.IsEnabled = answer == UniversityEngine.CoffeeAnswer.Yes;
    }

    /// <summary>A cup for each step, a saucer for those to come; the last one is still hot.</summary>
    private void ShowCoffees(int friendship, Color color)
    {
        Coffees.Children.Clear();
        Avalonia.Automation.AutomationProperties.SetName(Coffees, Figures.OutOf(friendship, UniversityData.BestFriend));
        for (int i = 0; i < UniversityData.BestFriend; i++)
        {
            bool isDrunk = i < friendship;
            // Cups and saucers stand 74 apart: the third one is at 6 + 2 * 74 = 154.
            Place(new PictureView { Source = new ScenePicture(isDrunk ? "deal.cup" : "campus.saucer", color, Tones.Paper), Width = isDrunk ? 68 : 66 }, 6 + i * CoffeeStep, isDrunk ? 38 : 98);
        }

        // The steam belongs to the latest cup: at a friendship of 3 it is at 20 + 2 * 74 = 168.
        // Without a cup there is none.
        if (friendship > 0)
        {
            Place(new SceneView { Scene = "show.steam", Width = 30 }, 20 + (friendship - 1) * CoffeeStep, -28);
        }

        void Place(Control thing, double x, double y)
        {
            Canvas.SetLeft(thing, x);
            Canvas.SetTop(thing, y);
            Coffees.Children.Add(thing);
        }
    }

    /// <param name="specialty">Nothing while the book is locked.</param>
    private void ShowBook(Panel book, PictureView cover, TextBlock word, UniversityData university, int? specialty)
    {
        Color color = specialty is null ? ClosedBook : university.GetColor();
        cover.Source = new ScenePicture(specialty is null ? "campus.locked" : "campus.book", color, Tones.Gold);
        word.Text = specialty is { } known ? GetStringArray("draft_university_specialties")[known].UcFirst() : null;
        word.Foreground = new SolidColorBrush(Tones.WriteOn(color));
        // Null removes the tip of an earlier call, when the book was still locked.
        ToolTip.SetTip(book, specialty is null ? university.GetSilenceOnSpecialties() : null);
    }

    /// <summary>The way into the coach's own office here, or the offer to have one.</summary>
    private void ShowOwnership(UniversityData university)
    {
        bool isMine = Engine.IsManaging(university);
        // The order matters: the team is only asked for when the mode leads one and the university
        // isn't already the coach's. In college mode no offer appears, only the way into his own.
        MyUniversityPanel.IsVisible = Career.Mode.LeadsTeam && (isMine || (!Career.Mode.IsCollege && Engine.CanTakeOwnership(university, CoachTeam!)));
        MyUniversityCard.Title = GetString(isMine ? "university_my_manage" : "university_my_accept");
        MyUniversityCard.Details = GetString(isMine ? "university_my_owned_hint" : "university_my_hint", university.GetName());
    }

    /// <summary>
    /// Null means that there is nothing to refuse, and callers then go on with the coffee.
    /// </summary>
    private string? GetRefusal(UniversityEngine.CoffeeAnswer answer, UniversityData university, PlayerProfile coach) => answer switch
    {
        UniversityEngine.CoffeeAnswer.IsBestFriend => GetString("university_max_friendship"),
        UniversityEngine.CoffeeAnswer.HasOtherBestFriend => GetString("university_already_one_best_friend"),
        UniversityEngine.CoffeeAnswer.MissesPoints => GetString("university_missing_friendship", university.Friendship + 1, coach.FriendshipPoints),
        _ => null,
    };

    private void OnImproveFriendshipClick(object? sender, RoutedEventArgs e) => ImproveFriendship().Watch();

    private async Task ImproveFriendship()
    {
        UniversityData university = University!;
        PlayerProfile coach = PlayerProfile!;
        // Remembered before the popup opens, to notice a change of the friendship while it waits.
        int next = university.Friendship + 1;
        string? refusal = GetRefusal(Engine.AskForCoffee(university, coach), university, coach);
        if (refusal is not null)
        {
            Toast(refusal);
            return;
        }

        string text = GetString("university_increase_friendship_hint", university.CoachName, next, coach.FriendshipPoints);
        // The conditions run in this order, so HaveCoffee is only called after a yes and an
        // unchanged friendship: if next is 3, it must still be 2. Otherwise a coffee could be had
        // for a step the player wasn't asked about.
        if (await new ConfirmPopup(GetString("university_friendship"), text, GetString("cancel"), GetString("university_meet")).Show()
            && university.Friendship == next - 1
            && Engine.HaveCoffee(university, coach))
        {
            UpdateUi();
            ToastWithTranslation("university_increase_friendship_success");
        }
    }

    private void OnEditClick(object? sender, RoutedEventArgs e) => new UniversityEditSheet(University!, () =>
    {
        SendEvent("EVENT_UNIVERSITY_EDIT");
        UpdateUi();
    }).Show();

    private void OnMyUniversityClick(object? sender, RoutedEventArgs e)
    {
        // Taking over comes before the navigation, so the next screen already finds the coach as
        // owner. If it can't be taken over, as when only the way in is wanted, the click just
        // navigates.
        if (Engine.CanTakeOwnership(University!, CoachTeam!))
        {
            Engine.CoachTakesOwnership(universityId);
            SendEvent("EVENT_MY_UNIVERSITY_JOIN");
        }

        NavigateToScreen<MyUniversityScreen>();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
