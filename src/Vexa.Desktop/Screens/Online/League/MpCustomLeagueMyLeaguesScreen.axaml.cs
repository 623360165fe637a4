/*
 * Lists the player's custom leagues as paper notes and lets him create one or join one by its
 * code. Opening the screen fetches the list from the studio, keeps it and rebuilds the notes; a
 * league id brought by the navigation arguments then either opens that league or fills in the join
 * field. Creating and joining both run through Send, which first makes sure that the studio has a
 * team, and then through OpenNewest, which fetches the list again and opens its first league. The
 * list and the creation form are two pages of the same screen, and ShowPage switches between them.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The player's leagues hang on the fridge. Here he founds another, or joins one by its code.</summary>
public sealed partial class MpCustomLeagueMyLeaguesScreen : AbstractMpScreen
{
    /// <summary>
    /// Both minimums count the characters left after Strings.CleanInput, not those in the field.
    /// </summary>
    private const int ShortestName = 3;
    private const int ShortestCode = 6;

    /// <summary>Eight clubs and eight days.</summary>
    private const int UsualSize = 1;

    /// <summary>
    /// Indexed by a note's place modulo the length, so colours can be added or taken away here
    /// alone.
    /// </summary>
    private static readonly string[] Papers = ["#F8F4EC", "#FFE08A", "#FFB9A3"];

    /// <summary>
    /// Stays in the order the studio sent, because OpenNewest relies on its first entry; UpdateUi
    /// sorts only what it shows.
    /// </summary>
    private IReadOnlyList<MpCustomLeague> listLeagues = [];
    /// <summary>
    /// Holds a wanted league until a load has succeeded with this screen on top; a failed load
    /// leaves it for the next one.
    /// </summary>
    private MpCustomLeaguesArgs? navigationArgs;

    public MpCustomLeagueMyLeaguesScreen()
    {
        InitializeComponent();
        // Both spinners list MpCustomLeague.Sizes in its own order, so a selected index can be
        // used directly as an index into Sizes.
        CreateLeagueParticipantsCountSpinner.ItemsSource = CreateLeagueSeasonLengthSpinner.ItemsSource = MpCustomLeague.Sizes.Select(Figures.Whole).ToList();
        // Positions here are one ahead of the modifier: entry 0 is described and sent as -1, entry
        // 1 as 0. A new entry at the front would shift them all.
        CreateLeagueModifiersSpinner.ItemsSource = GetStringArray("mp_custom_league_modifiers");
        ShowPage(isCreating: false);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_CUSTOM_LEAGUES";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Without a team or a profile the screen closes before anything is asked of the studio;
        // the rest of the code can then draw the club.
        if (CoachTeam is not { } own || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        (ClubEmblem.Source, ClubLetters.Source) = (TeamUiUtils.GetTeamLogo(own), new MagnetLettersPicture(own.Name));

        // Missing arguments, or some of another type, don't wipe out a wanted league that is still
        // waiting.
        navigationArgs = args as MpCustomLeaguesArgs ?? navigationArgs;
        // A league that was left may have gone on.
        LoadMyLeagues(showLoading: !fromBack).Watch();
    }

    /// <returns>Whether the list is the latest one.</returns>
    private async Task<bool> LoadMyLeagues(bool showLoading = true)
    {
        // The first visit asks with a loading message; a return refreshes quietly behind the notes
        // already shown. Either way null leaves the old list and its notes in place.
        MpCustomLeaguesApiResponse? loaded = showLoading
            ? await Ask(GetString("mp_custom_league_loading"), () => StudioApi.GetMyLeagues(GetSessionId()))
            : await StudioApi.GetMyLeagues(GetSessionId()).OrNothing();
        if (loaded is null)
        {
            return false;
        }

        listLeagues = loaded.ListLeagues;
        Studio.StoreCustomLeagues(listLeagues);
        UpdateUi();
        // The answer comes after an await, when the player may already be on another screen. He
        // isn't pulled away from it then, and the wanted league is kept.
        if (navigationArgs?.LeagueId is { Length: > 0 } wanted && IsOnTop)
        {
            // Cleared before the league opens, since coming back from it loads the list again and
            // would otherwise lead straight into it once more.
            navigationArgs = null;
            if (listLeagues.FirstOrDefault(league => league.LeagueId == wanted) is { } known)
            {
                OnLeagueClick(known);
            }
            else
            {
                // Somebody has invited him: he only has to say yes.
                JoinLeagueTagField.Text = wanted;
                // Called directly so that the join button is enabled before it is given the focus,
                // which a disabled button can't take.
                OnCodeChanged(null, null);
                JoinButton.Focus();
            }
        }

        return true;
    }

    private void UpdateUi()
    {
        Leagues.Children.Clear();
        // False sorts before true and OrderBy is stable, so finished leagues go last and both
        // groups keep the studio's order. A finished, B running, C running becomes B, C, A with
        // places 0, 1, 2.
        foreach ((int place, MpCustomLeague league) in listLeagues.OrderBy(league => league.Status == CustomLeagueStatus.Finished).Index())
        {
            Leagues.Children.Add(CreateLeagueCell(league, place));
        }

        EmptyLeaguesCard.IsVisible = listLeagues.Count == 0;
    }

    /// <summary>
    /// The place decides only the looks: place 4 is even and leans left, and 4 % 3 = 1 gives it the
    /// second paper. The click is bound to the league itself, so sorting can't mix them up.
    /// </summary>
    private Button CreateLeagueCell(MpCustomLeague league, int place)
    {
        string status = LeagueRules.GetStatus(league);
        ContentControl note = new()
        {
            Classes = { "sheet", "note", place % 2 == 0 ? "left" : "right" },
            // A button shows nothing beyond its edge.
            Margin = new Avalonia.Thickness(8, 20, 14, 14),
            Background = Brush.Parse(Papers[place % Papers.Length]),
            Content = new StackPanel
            {
                Margin = new Avalonia.Thickness(16, 26, 16, 12),
                Spacing = 8,
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new TextBlock { Text = league.LeagueName, FontSize = 21, FontWeight = FontWeight.ExtraBold, TextWrapping = TextWrapping.Wrap, TextAlignment = TextAlignment.Center, MaxLines = 3 },
                    new TextBlock { Text = status, Classes = { "body", "small" }, TextWrapping = TextWrapping.Wrap, TextAlignment = TextAlignment.Center },
                },
            },
        };
        Button cell = new()
        {
            Classes = { "drawn" },
            Width = 234,
            Height = 218,
            Content = note,
            Opacity = league.Status == CustomLeagueStatus.Finished ? 0.8 : 1,
        };
        // The content is a panel rather than a text, so the button gets a spoken name of its own.
        AutomationProperties.SetName(cell, $"{league.LeagueName}, {status}");
        cell.Click += (_, _) => OnLeagueClick(league);
        return cell;
    }

    /// <summary>
    /// One page is visible at a time, and the default button changes with it, so that Enter reaches
    /// the button of the page in view.
    /// </summary>
    private void ShowPage(bool isCreating)
    {
        (ListPage.IsVisible, CreateLeaguePopup.IsVisible) = (!isCreating, isCreating);
        (CreateButton.IsDefault, ValidateButton.IsDefault) = (!isCreating, isCreating);
        ToolbarTitle.Text = GetString(isCreating ? "league_own" : "league_title");
    }

    private void OnLeagueClick(MpCustomLeague league) => NavigateToScreen<MpCustomLeagueDetailsScreen>(new MpCustomLeagueDetailsArgs(league.LeagueId));

    /// <summary>
    /// Each opening starts from a blank form with the usual sizes, whatever was typed before.
    /// </summary>
    private void OnCreateLeagueClick(object? sender, RoutedEventArgs e)
    {
        CreateLeagueNameField.Text = "";
        CreateLeagueForceSaveToggle.IsChecked = false;
        CreateLeagueModifiersSpinner.SelectedIndex = 0;
        (CreateLeagueParticipantsCountSpinner.SelectedIndex, CreateLeagueSeasonLengthSpinner.SelectedIndex) = (UsualSize, UsualSize);
        ShowPage(isCreating: true);
        // Both handlers are run by hand, because assigning a value that is already there raises no
        // event, and the preview, the places and the button would not be brought up to date.
        OnNameChanged(null, null);
        OnSizeSelected(null, null);
        CreateLeagueNameField.Focus();
    }

    /// <summary>What is typed hangs there in letters.</summary>
    private void OnNameChanged(object? sender, TextChangedEventArgs? e)
    {
        string name = Strings.CleanInput(CreateLeagueNameField.Text ?? "");
        // An empty name shows a faint example instead, which is never sent: the button and the
        // creation both look at the field.
        Letters.Source = new MagnetLettersPicture(name.Length > 0 ? name : GetString("league_name_example"));
        Letters.Opacity = name.Length > 0 ? 1 : 0.25;
        ValidateButton.IsEnabled = name.Length >= ShortestName;
    }

    private void OnSizeSelected(object? sender, SelectionChangedEventArgs? e)
    {
        // The index is -1 while nothing is selected, which would fall outside Sizes.
        if (CreateLeagueParticipantsCountSpinner.SelectedIndex is >= 0 and var index && CoachTeam is { } own)
        {
            Places.Show(MpCustomLeague.Sizes[index], [(TeamUiUtils.GetTeamLogo(own), own.ToString())]);
            // The player's own club takes one place, so a league of 8 has 7 left for others.
            PlacesText.Text = GetString("league_places_hint", MpCustomLeague.Sizes[index] - 1);
        }
    }

    private void OnRuleSelected(object? sender, SelectionChangedEventArgs e) => RuleText.Text = LeagueRules.Describe(CreateLeagueModifiersSpinner.SelectedIndex - 1).Text;

    private async void OnValidateCreateClick(object? sender, RoutedEventArgs e)
    {
        string name = Strings.CleanInput(CreateLeagueNameField.Text ?? "");
        if (name.Length < ShortestName)
        {
            return;
        }

        // The number of clubs and the number of days are two separate choices from the same Sizes.
        int size = MpCustomLeague.Sizes[CreateLeagueParticipantsCountSpinner.SelectedIndex], days = MpCustomLeague.Sizes[CreateLeagueSeasonLengthSpinner.SelectedIndex];
        // The form closes only after a success; otherwise it stays open with what was typed.
        if (await Send(session => StudioApi.CreateCustomLeague(session, name, size, days, CreateLeagueForceSaveToggle.IsChecked == true, CreateLeagueModifiersSpinner.SelectedIndex - 1)))
        {
            SendAnalyticsEvent("EVENT_MP_CUSTOM_LEAGUE_CREATED");
            ToastWithTranslation("mp_custom_league_new_success");
            ShowPage(isCreating: false);
            await OpenNewest();
        }
    }

    /// <summary>
    /// Used both for enabling the button and for sending, so the two judge the same text, and small
    /// letters count as capitals.
    /// </summary>
    private static string ReadCode(TextBox field) => Strings.CleanInput(field.Text ?? "").ToUpperInvariant();

    /// <summary>With a code in hand, joining is the next step, and the one that is coloured.</summary>
    private void OnCodeChanged(object? sender, TextChangedEventArgs? e)
    {
        // The two classes are set as opposites, so just one of the two buttons is coloured at a
        // time.
        JoinButton.IsEnabled = ReadCode(JoinLeagueTagField).Length >= ShortestCode;
        JoinButton.Classes.Set("primary", JoinButton.IsEnabled);
        CreateButton.Classes.Set("primary", !JoinButton.IsEnabled);
    }

    private void OnCodeKeyDown(object? sender, KeyEventArgs e)
    {
        if (e.Key == Key.Enter)
        {
            // Marked as handled so that the same Enter doesn't also press CreateButton, the
            // default button of this page.
            e.Handled = true;
            OnValidateJoinLeagueClick(sender, e);
        }
    }

    private async void OnValidateJoinLeagueClick(object? sender, RoutedEventArgs e)
    {
        string code = ReadCode(JoinLeagueTagField);
        // The length is tested again because Enter in the field gets here even while the button is
        // disabled.
        if (code.Length >= ShortestCode && await Send(session => StudioApi.JoinCustomLeague(session, code)))
        {
            SendAnalyticsEvent("EVENT_MP_CUSTOM_LEAGUE_JOINED");
            ToastWithTranslation("mp_custom_league_join_success");
            JoinLeagueTagField.Text = "";
            await OpenNewest();
        }
    }

    /// <summary>Others play against the team that the studio has; whoever has never sent one does so now.</summary>
    private async Task<bool> Send(Func<string?, Task<MpApiResponse?>> request) => await Ask(GetString("mp_custom_league_loading"), async () =>
    {
        // A refused lineup becomes the answer of the whole, and the request itself is not sent.
        // After an accepted one the user info is loaded first, and the session id is read only
        // then.
        if (CurrentMpProfile is { HasTeam: false })
        {
            if (await BringLineup() is { Success: false } refused)
            {
                return refused;
            }

            await LoadUserInfo();
        }

        return await request(GetSessionId());
    }) is not null;

    private async Task OpenNewest()
    {
        // IsOnTop is asked after the load, because the player may have left meanwhile, or
        // LoadMyLeagues may itself have opened a wanted league.
        if (await LoadMyLeagues() && IsOnTop && listLeagues.Count > 0)
        {
            OnLeagueClick(listLeagues[0]);
        }
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_leagues");

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    public override void OnBackPressed()
    {
        // From the creation form, back leads only to the list; from the list it leaves the screen.
        if (CreateLeaguePopup.IsVisible)
        {
            ShowPage(isCreating: false);
        }
        else
        {
            base.OnBackPressed();
        }
    }
}
