/*
 * Creates the franchise player from a form with face, names, position and options, then goes on to
 * questions about college or to a summary. OnValidateNameClick puts the form into a
 * FranchisePlayerPlan and awaits FranchisePlayerStart.Create. For a start at college,
 * AskForUniversity and Ask then fill the same page again and again, each answer leading to the
 * next question, until FinishCollegeIntro hands over what was kept in the fields. Form, college
 * and summary are pages of one screen, which SwitchScreens fades into each other. An interview
 * that was broken off is taken up without the form.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A photo booth in which a franchise player gets a face, a name and a position, and may tell of his years at college.</summary>
public sealed partial class MyFranchisePlayerCreateScreen : AbstractPlayerScreen
{
    private const int CastSize = 24;
    private const int CollegeChoicesCount = 4;
    private const double AnswerMargin = 10;

    private readonly ExplainedSwitch randomTeamToggle;
    private readonly ExplainedSwitch challengeModeToggle;
    private readonly ExplainedSwitch stadiumManageToggle;
    /// <summary>
    /// Counts from 0 to CastSize - 1; the label and the avatar's name show it plus 1.
    /// </summary>
    private int currentAvatar;
    /// <summary>
    /// True while a player is being created or the screen is being left for the main menu. It holds
    /// off a second click and the way back.
    /// </summary>
    private bool isBusy;
    private UniversityMetadata? selectedUniversity;
    /// <summary>
    /// -1 stands for not answered yet, here and for the hobby. The order of the questions sees to
    /// it that both are set before TellOfCollege.
    /// </summary>
    private int selectedCollegeRole = -1;
    private int selectedCollegeHobby = -1;

    public MyFranchisePlayerCreateScreen()
    {
        InitializeComponent();
        randomTeamToggle = CreateOption("college", true);
        challengeModeToggle = CreateOption("challenge", false);
        stadiumManageToggle = CreateOption("stadium", false);
        PositionStep.Chosen += OnPositionPicked;
        PositionStep.Position = 0;
        Booth.Write(GetString("my_player_create_booth"));
    }

    private string PlayerName => Strings.CleanInput(NameField.Text ?? "");

    /// <summary>
    /// Once the season has its player, his own avatar counts and currentAvatar no longer matters.
    /// Before that the face comes from a name made of league and number: index 0 in a men's league
    /// gives myplayer_avatar_man_1.
    /// </summary>
    private Face CurrentFace => Casting.GetFace(Season is { } current && MyPlayerEngine.GetInstance().GetPlayerFromSeason(current) is { } created
        ? Avatar.Of(created)
        : new Person($"myplayer_avatar_{(IsWomenLeague ? "woman" : "man")}_{currentAvatar + 1}", IsWomenLeague, MyPlayerEngine.RookieAge, Role.Player));

    /// <summary>
    /// Without a season the comparison is null == true, which is false, so the men's cast is used.
    /// </summary>
    private static bool IsWomenLeague => Season?.GetSeasonConfig().IsWomenLeague == true;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            // A step of 0 moves nothing but draws the first face. The next call likewise sets the
            // button for a form nobody has typed in yet.
            ChangeCurrentAvatar(0);
            OnFormChanged(null, null);
            if (Season is { } current && FranchisePlayerStart.IsAskedAboutCollege(current))
            {
                GoOnWithInterview(current);
            }
            else
            {
                // Posted instead of called, so that the field takes the focus only after the page
                // has been laid out.
                Dispatcher.UIThread.Post(() => NameField.Focus(), DispatcherPriority.Loaded);
            }
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_CREATE";

    /// <summary>The career can't go on without him: whoever wants something else first finds it in the main menu, and there goes on with the career before.</summary>
    public override void OnBackPressed()
    {
        // Works from the form alone, and not while a player is being created. isBusy stays set, so
        // a second press can't change the save again.
        if (FormPage.IsVisible && !isBusy)
        {
            isBusy = true;
            DataContainer.Instance.GoToFormerSave();
            ScreenManager.DisplayScene("MainMenuScene");
        }
    }

    public override bool CanLeave() => false;

    /// <summary>The next face of the cast, or the one before.</summary>
    public void ChangeCurrentAvatar(int modifier)
    {
        // Adding CastSize keeps the remainder from going negative: one back from 0 is (0 - 1 + 24)
        // % 24 = 23, and one on from 23 is 24 % 24 = 0. Clamp allows a single step either way.
        currentAvatar = (currentAvatar + Math.Clamp(modifier, -1, 1) + CastSize) % CastSize;
        FaceNumber.Text = GetString("my_player_create_face", currentAvatar + 1, CastSize);
        JerseyPicture jersey = TeamUiUtils.GetJersey(CoachTeam!);
        Outfit outfit = new(Clothes.Jersey, jersey.Base, jersey.Accent);
        // Read after currentAvatar has moved, and only once, so the portrait and its variants with
        // other mouths show the same face.
        Face face = CurrentFace;
        Booth.Seat(
            new PortraitPicture(face, outfit, null),
            PortraitArt.Instance.Mouths.Keys.Select(mouth => new PortraitPicture(face with { Mouth = mouth }, outfit, outfit.Kit)));
    }

    /// <summary>
    /// The switch adds itself to Options, so the order of the calls in the constructor is the order
    /// on the page.
    /// </summary>
    private ExplainedSwitch CreateOption(string key, bool isOn)
    {
        ExplainedSwitch option = new(GetString($"my_player_create_{key}"), GetString($"my_player_create_{key}_hint"), isOn, _ => FxManager.Instance.PlaySound(FxManager.AvailableSounds.CLICK, true));
        Options.Children.Add(option);
        return option;
    }

    /// <summary>
    /// Position is the index into the texts, so there must be one for each position, in the same
    /// order.
    /// </summary>
    private void OnPositionPicked() => PositionHint.Text = GetStringArray("my_player_create_positions")[PositionStep.Position];

    private void OnFormChanged(object? sender, TextChangedEventArgs? e)
    {
        // A button that can't be pressed says so in its own text. OnNavigateTo calls this with
        // nulls, so sender and e mustn't be relied on.
        CreateButton.IsEnabled = PlayerNaming.CanBeCalled(NameField.Text ?? "", NicknameField.Text ?? "");
        CreateButton.Content = GetString(CreateButton.IsEnabled ? "my_player_create_done" : "my_player_create_nameless");
    }

    private void OnPreviousFaceClick(object? sender, RoutedEventArgs e) => ChangeCurrentAvatar(-1);

    private void OnNextFaceClick(object? sender, RoutedEventArgs e) => ChangeCurrentAvatar(1);

    private void OnStartClick(object? sender, RoutedEventArgs e) => Finish(true);

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private async void OnValidateNameClick(object? sender, RoutedEventArgs e)
    {
        // Nobody can await an async void handler, so the flag is what keeps a double click from
        // creating two players.
        if (isBusy)
        {
            return;
        }

        isBusy = true;
        // The face is written down before Create runs, while CurrentFace still follows the number
        // chosen in the booth.
        FranchisePlayerPlan plan = new(NameField.Text ?? "", NicknameField.Text ?? "", PositionStep.Position, FaceText.Write(CurrentFace))
        {
            StartsAtCollege = randomTeamToggle.IsChecked == true,
            IsChallengeMode = challengeModeToggle.IsChecked == true,
            DoesNotWantToManageStadium = stadiumManageToggle.IsChecked == true,
        };
        CareerStepResult result = await FranchisePlayerStart.Create(plan);
        isBusy = false;
        // The form stays as it was filled in, and with isBusy already cleared he can try again.
        if (!result.IsDone)
        {
            ToastWithTranslation("error_unexpected");
            return;
        }

        SendEvents(plan);
        if (plan.StartsAtCollege)
        {
            // The college page is filled while still hidden, so its answers are there when it
            // fades in.
            AskForUniversity();
            await SwitchScreens(FormPage, CollegePage);
        }
        else
        {
            FinishCharacterCreation();
        }
    }

    private void SendEvents(FranchisePlayerPlan plan)
    {
        SendEvent("EVENT_MY_PLAYER_CREATED");
        if (plan.IsChallengeMode)
        {
            SendEvent("EVENT_MY_PLAYER_CREATED_CHALLENGE");
        }

        if (plan.StartsAtCollege)
        {
            SendEvent("EVENT_MY_PLAYER_CREATED_COLLEGE");
        }

        if (plan.DoesNotWantToManageStadium)
        {
            SendEvent("EVENT_MY_PLAYER_CREATED_NO_STADIUM");
        }
    }

    private async Task SwitchScreens(Control from, Control to)
    {
        // Pager and back button aren't shown again: from the form it only goes forward.
        Pager.IsVisible = BackButton.IsVisible = false;
        // Has to be awaited before the page is hidden, or nothing of the fading would be seen.
        await AnimationUtils.FadeOut(from);
        from.IsVisible = false;
        to.IsVisible = true;
        await AnimationUtils.FadeIn(to);
    }

    /// <summary>He was interrupted, and is asked from the start.</summary>
    private void GoOnWithInterview(BasketballSeason current)
    {
        // The form is skipped here, but PlayerName reads this field for the greeting in
        // AskForUniversity.
        NameField.Text = MyPlayerEngine.GetInstance().GetPlayerFromSeason(current)?.Name;
        AskForUniversity();
        SwitchScreens(FormPage, CollegePage).Watch();
    }

    private void AskForUniversity()
    {
        // Copied into a list of its own, so shuffling leaves the engine's order alone. The first
        // four after that are a random choice; if there are fewer, Take gives them all.
        List<UniversityMetadata> universities = [.. UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas];
        universities.Shuffle();
        CollegeHint.Text = GetString("my_player_college_intro", PlayerName);
        CollegeButtons.Children.Clear();
        foreach (UniversityMetadata university in universities.Take(CollegeChoicesCount))
        {
            ExplainedButton answer = new(university.Name, university.Motto, Material.Icons.MaterialIconKind.SchoolOutline, () => OnCollegePicked(university));
            Look.SetTeamColor(answer, Color.Parse("#" + university.Color.ToHexRgb()));
            answer.Classes.Add("primary");
            answer[!BackgroundProperty] = new DynamicResourceExtension("fill");
            CollegeButtons.Children.Add(answer);
        }
    }

    private void OnCollegePicked(UniversityMetadata university)
    {
        selectedUniversity = university;
        Ask(GetString("my_player_college_level", university.Name), "my_player_college_intro_roles", OnCollegeRolePicked);
    }

    private void OnCollegeRolePicked(int role)
    {
        selectedCollegeRole = role;
        Ask(GetString("my_player_college_hobby"), "my_player_college_intro_hobbies", OnCollegeHobbyPicked);
    }

    private void OnCollegeHobbyPicked(int hobby)
    {
        selectedCollegeHobby = hobby;
        Ask(GetString("my_player_college_draft_position"), "my_player_college_intro_draft_positions", _ => FinishCollegeIntro());
    }

    /// <summary>
    /// Replaces the question and its answers on the college page. The callback gets the answer's
    /// place in the string array, so changing the order of the texts changes what is stored.
    /// </summary>
    private void Ask(string question, string answersKey, Action<int> answered)
    {
        CollegeHint.Text = question;
        CollegeButtons.Children.Clear();
        foreach ((int i, string text) in GetStringArray(answersKey).Index())
        {
            Button answer = new()
            {
                Classes = { "hero", "once" },
                Content = new TextBlock { Text = text, TextWrapping = TextWrapping.Wrap, TextAlignment = TextAlignment.Center, Margin = new Avalonia.Thickness(0, AnswerMargin) },
                HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
            };
            // Each turn of the loop has its own i, so every button reports its own number and not
            // the last one.
            answer.Click += (_, _) => answered(i);
            CollegeButtons.Children.Add(answer);
        }

        AnimationUtils.FadeIn(CollegePage).Watch();
    }

    private void FinishCollegeIntro()
    {
        if (selectedUniversity is { } university)
        {
            FranchisePlayerStart.TellOfCollege(university, selectedCollegeRole, selectedCollegeHobby);
        }

        // Goes back first and then on, so that the cup is opened from the screen before this one
        // and not on top of a finished interview.
        ScreenManager.GoBack(false);
        NavigateToScreen<MyPlayerCollegeCupScreen>();
    }

    /// <summary>
    /// Reached only after Create has succeeded, so CoachTeam is read as it stands then. The summary
    /// is left through OnStartClick.
    /// </summary>
    private void FinishCharacterCreation()
    {
        TeamLogo.Source = TeamUiUtils.GetTeamLogo(CoachTeam!);
        SummaryHint.Text = GetString("my_player_summary_hint", $"{CoachTeam}", PlayerName);
        SwitchScreens(FormPage, SummaryPage).Watch();
    }
}
