/*
 * Fills in the steps of the shared cup screen for a cup of nations. The coach first picks a
 * country and a logo, which live in the picker's index and in selectedLogo until he confirms and
 * the team is made from them. He then invites league players, whose ids are kept by the cup and
 * turned into players of the season when needed. Whether the cup is played or skipped, the order
 * is the same: AddCoachTeam, then OnPlayersPicked, then StartCup in the base class.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Cups;

/// <summary>The world cup of nations. The coach founds a national team, and up to three players of the league travel with him.</summary>
public sealed class RealWorldCupScreen : WorldCupScreen, ITeamLogoPickerListener
{
    private const string DefaultCountry = "United States";
    private const string SkippedColor = "#000FFF";

    private readonly CupSign sign = new() { HorizontalAlignment = HorizontalAlignment.Center };
    private readonly PictureView emblem = new() { Width = 40, Height = 40 };
    private readonly ComboBox countryPicker = new() { HorizontalAlignment = HorizontalAlignment.Stretch };
    private readonly List<TeamColor> listCountriesData = JsonConverter.FromResFile<List<TeamColor>>("Data/world_cup_countries");
    /// <summary>
    /// Drawn once for each screen object, so redraws keep the same logo until the coach clicks
    /// another.
    /// </summary>
    private string selectedLogo = BasketWorldCup.ShuffleLogos().FirstOrDefault("");

    public RealWorldCupScreen()
    {
        AutomationProperties.SetName(countryPicker, GetString("world_cup_country"));
        // The names stand in the order of listCountriesData, because Country uses the picker's
        // index to read that list. Sorting only the names would pair them with the wrong
        // countries.
        countryPicker.ItemsSource = listCountriesData.Select(country => Nations.Translate(country.Name)).ToArray();
        countryPicker.SelectionChanged += (_, _) => ShowCountry();
    }

    protected override string Words => "world_cup";

    protected override BasketWorldCup? Cup => WorldCupEngine.GetInstance().GetCurrentWorldCup<RealBasketWorldCup>();

    /// <summary>
    /// The ids are kept by the cup and not by the screen, so whoever adds or removes one saves the
    /// cup afterwards.
    /// </summary>
    private List<string> Invited => ((RealBasketWorldCup)Cup!).ListInvitedPlayerIds;

    /// <summary>
    /// The picker reports -1 while nothing is selected; that becomes 0, the first country, instead
    /// of an index out of range.
    /// </summary>
    private TeamColor Country => listCountriesData[Math.Max(0, countryPicker.SelectedIndex)];

    public override string GetScreenNameForAnalytics() => "SCREEN_WORLD_CUP";

    /// <summary>
    /// Serves the logo picker's answer and also DisplayTeamOffers, which passes the logo already
    /// chosen just to fill the emblem.
    /// </summary>
    public void OnLogoClick(string logo)
    {
        selectedLogo = logo;
        emblem.Source = TeamUiUtils.GetTeamLogo(logo);
    }

    protected override BasketWorldCup? GetWorldCupOrCancel(BasketballSeason current) =>
        current.IsWorldCupAvailable() ? WorldCupEngine.GetInstance().OpenWorldCup<RealBasketWorldCup>(current) : null;

    /// <summary>
    /// Unlike the base page, this one gives a label and an action, so the next button is shown and
    /// founds the team.
    /// </summary>
    protected override void ShowTeamOffers(BasketWorldCup cup) => ShowSetup(DisplayTeamOffers(cup), "world_cup_pick_team_hint", "world_cup_found_team", OnValidateTeamCreationClick);

    protected override Control DisplayTeamOffers(BasketWorldCup cup)
    {
        string preferred = PlayerProfile?.WorldCupPreferredCountry ?? DefaultCountry;
        int place = listCountriesData.FindIndex(country => country.Name == preferred);
        // A preferred country that isn't in the list gives -1 and falls back to the default one.
        // Were that missing too, the index would stay -1 and Country would read the first entry.
        countryPicker.SelectedIndex = place >= 0 ? place : listCountriesData.FindIndex(country => country.Name == DefaultCountry);
        OnLogoClick(selectedLogo);
        Button logo = new()
        {
            Classes = { "band" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 12, Margin = new Thickness(0, 6), Children = { emblem, new TextBlock { Text = GetString("world_cup_logo"), VerticalAlignment = VerticalAlignment.Center } } },
        };
        logo.Click += (_, _) => new TeamLogoPicker().Show(this, false, CoachTeam?.TrainingPoints ?? 0);
        // Put off until the running UI work is over, because ShowSetup colours the ground with the
        // team's colour after this method returns and would paint over the country's. It also
        // draws the sign when setting the index changed nothing and so raised no event.
        Avalonia.Threading.Dispatcher.UIThread.Post(ShowCountry);
        return new StackPanel { Width = 320, Spacing = 16, Children = { sign, countryPicker, logo } };
    }

    /// <summary>A bench with three free seats.</summary>
    protected override Control DisplaySquad(BasketWorldCup cup)
    {
        BasketballTeam own = cup.GetCoachTeam<BasketballTeam>()!;
        List<BasketballPlayer> invited = FindInvited();
        StackPanel seats = new() { Orientation = Orientation.Horizontal, Spacing = 20, HorizontalAlignment = HorizontalAlignment.Center };
        for (int i = 0; i < RealBasketWorldCup.StarsPerTeam; i++)
        {
            // With one player invited, seat 0 is his and the seats after it are free.
            seats.Children.Add(i < invited.Count ? CreateSeat(own, invited[i]) : CreateFreeSeat());
        }

        CupSign flag = new() { HorizontalAlignment = HorizontalAlignment.Center };
        flag.Show(own, 104);
        return new StackPanel
        {
            Spacing = 20,
            Children = { flag, new TextBlock { Text = Nations.GetName(own), Classes = { "hero" }, TextAlignment = TextAlignment.Center }, seats },
        };
    }

    protected override void OnPlayerPicked(LineupResultArgs result)
    {
        // A player already invited, or one too many, is ignored without a message; OnNavigateTo
        // redraws the page either way.
        if (!Invited.Contains(result.PlayerId) && Invited.Count < RealBasketWorldCup.StarsPerTeam)
        {
            Invited.Add(result.PlayerId);
            WorldCupEngine.GetInstance().SaveWorldCup();
        }
    }

    /// <summary>Whoever hasn't seen the free seats is told what they are for.</summary>
    protected override async void OnLineupSetClick()
    {
        // The popup is shown only when nobody is invited. Unless it is confirmed, the method ends
        // here and the cup isn't started.
        if (Invited.Count == 0
            && !await new ConfirmPopup(GetString("world_cup_alone_title"), GetString("world_cup_alone"), GetString("world_cup_pick_lineup_add"), GetString("world_cup_begin")).Show())
        {
            return;
        }

        ((RealBasketWorldCup)Cup!).OnPlayersPicked(Season!, FindInvited());
        // The base method starts the cup, so the invited players have to be handed over before it.
        base.OnLineupSetClick();
    }

    /// <summary>The nations are drawn when the coach has chosen his own.</summary>
    protected override List<BasketballTeam> ListGuests(BasketWorldCup cup) =>
        cup.HasStarted ? cup.ListTeams : listCountriesData.ConvertAll(country => new BasketballTeam(country.Name, "", country.Code));

    /// <summary>
    /// Called just before StartCup. Even a skipped cup gets a coach team, here with the default
    /// country, a fixed colour and no invited players.
    /// </summary>
    protected override void PrepareToSkip(BasketballSeason current)
    {
        RealBasketWorldCup cup = (RealBasketWorldCup)Cup!;
        cup.AddCoachTeam(new BasketballTeam(DefaultCountry, "", SkippedColor) { Logo = selectedLogo }, listCountriesData, isSkipping: true);
        cup.OnPlayersPicked(current, []);
    }

    /// <summary>
    /// An id that the season doesn't know gives null, which OfType leaves out, so this list can be
    /// shorter than Invited.
    /// </summary>
    private List<BasketballPlayer> FindInvited() => [.. Invited.Select(id => Season?.GetPlayerById(id)).OfType<BasketballPlayer>()];

    private void ShowCountry()
    {
        // A passing team for the preview only, since the sign and the colour are both derived from
        // a team. The cup doesn't get to know it.
        BasketballTeam team = new(Country.Name, "", Country.Code) { Logo = selectedLogo };
        sign.Show(team, 220);
        ColorGround(TeamUiUtils.GetTeamColor(team));
    }

    private void OnValidateTeamCreationClick()
    {
        BasketballTeam team = new(Country.Name, "", Country.Code) { Logo = selectedLogo, CoachName = CoachTeam!.CoachName };
        ((RealBasketWorldCup)Cup!).AddCoachTeam(team, listCountriesData, isSkipping: false);
        Logger.Log($"Welcome to {team} with color {team.Color}");
        // Remembered in the player's profile, from which DisplayTeamOffers preselects the country
        // the next time. The team itself is saved with the cup.
        PlayerProfile!.WorldCupPreferredCountry = Country.Name;
        SavePlayer();
        WorldCupEngine.GetInstance().SaveWorldCup();
        UpdateUi();
    }

    private Button CreateFreeSeat()
    {
        Button seat = new()
        {
            Classes = { "band" },
            Width = 190,
            Height = 240,
            Content = new StackPanel
            {
                Spacing = 12,
                Children =
                {
                    new Icon { Kind = MaterialIconKind.AccountPlusOutline, Size = 44, HorizontalAlignment = HorizontalAlignment.Center },
                    new TextBlock { Text = GetString("world_cup_pick_lineup_add") },
                },
            },
        };
        seat.Click += (_, _) => PickPlayer().Watch();
        return seat;
    }

    private Border CreateSeat(BasketballTeam own, BasketballPlayer player)
    {
        // Placed after the portrait among the panel's children, so it lies on top and receives the
        // click.
        Button clear = new() { Classes = { "bare", "square", "small", "once" }, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Top };
        Look.SetIcon(clear, MaterialIconKind.Close);
        AutomationProperties.SetName(clear, GetString("world_cup_pick_lineup_remove"));
        ToolTip.SetTip(clear, GetString("world_cup_pick_lineup_remove"));
        clear.Click += (_, _) =>
        {
            // Removed by id and not by seat, as seats move up: with A and B invited, clearing A
            // puts B on seat 0 at the redraw.
            Invited.Remove(player.Id);
            WorldCupEngine.GetInstance().SaveWorldCup();
            UpdateUi();
        };
        return new Border
        {
            Classes = { "panel" },
            Width = 190,
            Height = 240,
            Child = new Panel
            {
                Children =
                {
                    new StackPanel
                    {
                        Spacing = 10,
                        Children =
                        {
                            new PictureView { Source = TeamUiUtils.GetPortrait(player, own), Width = 140, Height = 140, CornerRadius = new CornerRadius(8) },
                            new Widgets.NameText { Text = player.Name, FontWeight = FontWeight.Bold, TextAlignment = TextAlignment.Center },
                        },
                    },
                    clear,
                },
            },
        };
    }

    private async Task PickPlayer()
    {
        // Any team of the league may be chosen from; null means that none was, and nothing
        // happens.
        if (await new TeamPickerPopup().Show(Season!.ListTeams) is { } team)
        {
            NavigateToScreen<LineupScreen>(new LineupArgs { IsPlayerPicker = true, TeamId = team.Id });
        }
    }
}
