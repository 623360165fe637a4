using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>One university and its coach, who becomes a friend over coffee.</summary>
public sealed partial class UniversityScreen : AbstractPlayerScreen
{
    private int universityId;

    public UniversityScreen() => InitializeComponent();

    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    private UniversityData? University => Engine.GetUniversityById(universityId);

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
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
        Look.SetTeamColor(this, university.GetColor());
        UniversityName.Text = university.GetName();
        UniversityMotto.Text = Engine.GetUniversityMotto(university);
        UniversityDescription.Text = Engine.GetUniversityDescription(university);
        UniversityLogo.Source = university.OverrideLogoUrl is { Length: > 0 } logo ? CustomPictures.Instance.GetLogo(logo) : null;
        UniversityLogo.IsVisible = UniversityLogo.Source is not null;
        CoachFace.Source = TeamUiUtils.GetPortrait(university.GetCoach(), new BasketballTeam("", "", SportsTeam.SHARP + university.GetColor().ToString()[3..]), hasGround: false);
        UniversityRanking.Text = Figures.OutOf(Engine.GetPlace(university), Engine.GetListUniversities().Count);
        UniversityChampionTitles.Text = Figures.Whole(university.ChampionTitles);
        CoachYears.Text = Figures.Whole(university.CoachYearAtUniversity + 1);
        CoachName.Text = GetString("coaching_coach_formatter", university.CoachName);
        CoachStatus.Text = GetString("university_coach_status_formatter", UniversityTexts.GetLabelForCoachStatus(university.Friendship));
        ShowSpecialty(FirstCharacChip, university.FirstStrategy, university.KnowsFirstStrategy);
        ShowSpecialty(SecondCharacChip, university.SecondStrategy, university.KnowsSecondStrategy);
        EditButton.IsVisible = !HasGameInProgress();
        ShowFriendship(university);
        ShowOwnership(university);
    }

    private void ShowSpecialty(Widgets.StatsChip chip, int strategy, bool isKnown)
    {
        chip.Text = isKnown ? GetStringArray("draft_university_specialties")[strategy] : GetString("university_coach_status_unknown");
        chip.Tone = isKnown ? Tone.Good : Tone.Low;
    }

    private void ShowFriendship(UniversityData university)
    {
        // What a university teaches is only told to friends.
        FriendshipPanel.IsVisible = SpecialtiesPanel.IsVisible = CoachStatus.IsVisible = UniversityTexts.HasFriends;
        Coffees.Children.Clear();
        for (int i = 0; i < UniversityData.BestFriend; i++)
        {
            Icon coffee = new() { Kind = i < university.Friendship ? Material.Icons.MaterialIconKind.Coffee : Material.Icons.MaterialIconKind.CoffeeOutline, Size = 26 };
            coffee[!ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension(i < university.Friendship ? "text" : "t3");
            Coffees.Children.Add(coffee);
        }
    }

    /// <summary>The way into the coach's own office here, or the offer to have one.</summary>
    private void ShowOwnership(UniversityData university)
    {
        bool isMine = Engine.IsManaging(university);
        MyUniversityCard.IsVisible = Career.Mode.LeadsTeam && (isMine || (!Career.Mode.IsCollege && Engine.CanTakeOwnership(university, coachTeam!)));
        MyUniversityCard.Title = GetString(isMine ? "university_my_manage" : "university_my_accept");
        MyUniversityCard.Details = GetString(isMine ? "university_my_owned_hint" : "university_my_hint", university.GetName());
    }

    private void OnImproveFriendshipClick(object? sender, RoutedEventArgs e) => ImproveFriendship().Watch();

    private async Task ImproveFriendship()
    {
        UniversityData university = University!;
        PlayerProfile coach = playerProfile!;
        int next = university.Friendship + 1;
        string? refusal = Engine.AskForCoffee(university, coach) switch
        {
            UniversityEngine.CoffeeAnswer.IsBestFriend => GetString("university_max_friendship"),
            UniversityEngine.CoffeeAnswer.HasOtherBestFriend => GetString("university_already_one_best_friend"),
            UniversityEngine.CoffeeAnswer.MissesPoints => GetString("university_missing_friendship", next, coach.FriendshipPoints),
            _ => null,
        };
        if (refusal is not null)
        {
            Toast(refusal);
            return;
        }

        string text = GetString("university_increase_friendship_hint", university.CoachName, next, coach.FriendshipPoints);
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
        if (Engine.CanTakeOwnership(University!, coachTeam!))
        {
            Engine.CoachTakesOwnership(universityId);
            SendEvent("EVENT_MY_UNIVERSITY_JOIN");
        }

        NavigateToScreen("Clubhouse/Draft/MyUniversity");
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
