using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The club: its city, names, emblem and colour, which the whole front door wears.</summary>
public sealed partial class CreateTeamScreen
{
    private static readonly Rect CupPlace = new(2, 185, 36, 39);
    private static readonly Rect BallPlace = new(148, 174, 52, 52);
    private const int JerseyNumber = 7;
    private const double EntranceSize = 0.2;
    private static readonly TimeSpan EntranceTime = TimeSpan.FromSeconds(0.5);
    private const int RookieAge = 20;

    /// <summary>In the order in which the player walks through them.</summary>
    private readonly List<City> cities = [.. DataContainer.Instance.GetTeamData().ListCities.Order(Comparer<City>.Create(City.Compare))];

    private City selectedCity = new();

    /// <summary>Of the player's own city; he finds it again when he comes back to that.</summary>
    private string? ownLogo;

    private TeamColor? selectedCustomColor;

    /// <summary>The face that the player has chosen himself, and for whom.</summary>
    private (string? CoachName, bool IsWoman)? chosenFace;

    private int customConference = SportsTeam.ConferenceWest;

    /// <summary>What the door has proposed itself gives way to the next proposal.</summary>
    private string proposedTeamName = "";

    /// <summary>The only city that a scenario happens in; without one, all are open.</summary>
    private string? onlyCity;

    private static TeamData Teams => DataContainer.Instance.GetTeamData();

    /// <summary>Another name that tells a woman from a man has another face again.</summary>
    private bool? IsCoachWoman =>
        chosenFace is { } chosen && (chosen.CoachName == CoachNameInput.Text || GameAssets.Get<FirstNames>().IsWoman(CoachNameInput.Text ?? "") is null)
            ? chosen.IsWoman
            : null;

    private Color TeamColor => TeamUiUtils.ParseColor(selectedCustomColor?.Code ?? selectedCity.Color);

    public void OnLogoClick(string logo)
    {
        ForgetError();
        ownLogo = logo;
        selectedCity = City.Custom(logo, selectedCity.Color);
        ProposeTeamName(GameMode.REGULAR);
        UpdateLook();
    }

    private void SelectCity(City city)
    {
        selectedCity = city;
        Sign.Field.Text = city.IsCustom() ? "" : city.Name;
        ProposeTeamName(GameMode.REGULAR);
        ForgetError();
        UpdateLook();
        UpdateRules();
        SendEvent("EVENT_TEAM_CREATION_CITY");
    }

    /// <summary>A city that the league doesn't know begins with an emblem that no rival wears, in the colour that is on the wall.</summary>
    private void FoundCity()
    {
        ownLogo ??= Teams.ListLogos(withLocked: false).Except(cities.Select(city => city.Logo)).ToList().Sample() ?? selectedCity.Logo;
        selectedCity = City.Custom(ownLogo, TeamUiUtils.GetCode(TeamColor));
    }

    /// <summary>Only in place of a name that was proposed itself: what the player has typed stays.</summary>
    private void ProposeTeamName(GameMode mode)
    {
        if ((string.IsNullOrEmpty(TeamNameInput.Text) || TeamNameInput.Text == proposedTeamName) && CareerIdeas.GetTeamName(selectedCity, mode) is { Length: > 0 } name)
        {
            TeamNameInput.Text = proposedTeamName = name;
        }
    }

    /// <summary>Some stories happen in one city, and the ways to the others say so.</summary>
    private void KeepIn(string? city)
    {
        onlyCity = city;
        Sign.Field.IsReadOnly = city is not null;
        foreach (Button way in new[] { CitiesButton, LastCityButton, NextCityButton, OwnCityButton })
        {
            way.IsEnabled = city is null;
            ToolTip.SetShowOnDisabled(way, true);
            ToolTip.SetTip(way, city is null ? AutomationProperties.GetName(way) : GetString("scenarios_forced_team", city));
        }
    }

    private void Walk(int step)
    {
        int current = cities.FindIndex(city => city.Name == selectedCity.Name);
        SelectCity(cities[current < 0 ? 0 : (current + step + cities.Count) % cities.Count]);
    }

    private void OnLastCityClick(object? sender, RoutedEventArgs e) => Walk(-1);

    private void OnNextCityClick(object? sender, RoutedEventArgs e) => Walk(1);

    private void OnOwnCityClick(object? sender, RoutedEventArgs e)
    {
        FoundCity();
        SelectCity(selectedCity);
        Sign.Field.Focus();
    }

    private async void OnCitiesClick(object? sender, RoutedEventArgs e)
    {
        CityPopup popup = new(cities, selectedCity);
        Look.SetTeamColor(popup, TeamColor);
        if (await popup.Ask() is { } city)
        {
            SelectCity(city);
        }
    }

    /// <summary>Whoever writes another name on the roof has founded a city of his own.</summary>
    private void OnCityTyped()
    {
        if (!selectedCity.IsCustom() && Sign.Field.Text != selectedCity.Name && onlyCity is null)
        {
            FoundCity();
            ProposeTeamName(GameMode.REGULAR);
            UpdateLook();
            UpdateRules();
        }

        ForgetError();
        WriteJerseys();
    }

    private void OnConferenceAsked()
    {
        customConference = customConference == SportsTeam.ConferenceWest ? SportsTeam.ConferenceEast : SportsTeam.ConferenceWest;
        UpdateRules();
    }

    private void WalkLogos(int step)
    {
        List<string> logos = [.. Teams.ListLogos(withLocked: false)];
        OnLogoClick(logos[(logos.IndexOf(selectedCity.Logo) + step + logos.Count) % logos.Count]);
    }

    private void OnLastLogoClick(object? sender, RoutedEventArgs e) => WalkLogos(-1);

    private void OnNextLogoClick(object? sender, RoutedEventArgs e) => WalkLogos(1);

    private void OnLogosClick(object? sender, RoutedEventArgs e)
    {
        TeamLogoPicker picker = new();
        Look.SetTeamColor(picker, TeamColor);
        picker.Show(this, shouldShowLocked: false, currentTrainingPoints: 0);
    }

    private async void OnColorsClick(object? sender, RoutedEventArgs e)
    {
        PaintPopup popup = new(Teams.GetSortedListColors(), TeamUiUtils.GetCode(TeamColor));
        Look.SetTeamColor(popup, TeamColor);
        if (await popup.Ask() is { } color)
        {
            OnColorSelected(color);
        }
    }

    private void OnColorSelected(TeamColor color)
    {
        selectedCustomColor = color;
        UpdateLook();
    }

    /// <summary>The whole page wears the new club's colour.</summary>
    private void UpdateLook()
    {
        bool isDay = ActualThemeVariant == ThemeVariant.Light;
        Look.SetTeamColor(this, TeamColor);
        EmblemDesign design = EmblemDesign.Of(CreatePlan().CreateTeam().Logo, TeamColor);
        CityGround.Source = new CityscapePicture(selectedCity.Name, design.First, Tones.Trim(design)) { IsDay = isDay };
        Front.Paint(new FrontDoorPicture(design) { IsDay = isDay });
        HangUp(new EmblemPicture(design));
        LastLogoButton.IsVisible = NextLogoButton.IsVisible = LogoButton.IsVisible = selectedCity.IsCustom();
        Pots.Use(TeamColor);
        WriteJerseys();
        ShowPeople();
    }

    /// <summary>Another emblem jumps in, a little too large at first; another colour only runs over it.</summary>
    private void HangUp(EmblemPicture next)
    {
        bool isAnother = (Emblem.Source as EmblemPicture)?.Design.Motif != next.Design.Motif;
        Emblem.Source = next;
        if (isAnother)
        {
            Growth.Start(Emblem, EntranceSize, EntranceTime);
        }
    }

    /// <summary>At home the club plays in white, elsewhere in its colour.</summary>
    private void WriteJerseys()
    {
        BasketballTeam team = CreatePlan().CreateTeam();
        JerseyPicture away = TeamUiUtils.GetJersey(team) with { Word = Strings.CleanInput(team.City), Number = JerseyNumber };
        AwayJersey.Jersey = away;
        HomeJersey.Jersey = away with { Base = Tones.Paper, Main = away.Base, Pattern = 0 };
    }

    private void ShowPeople()
    {
        CareerPlan plan = CreatePlan();
        (Color first, Color second) = (TeamColor, TeamUiUtils.GetDesign(plan.CreateTeam()).Second);
        ScenePicture cup = new("deal.cup", first, second), ball = new("ball.big", first, Tones.Leather);
        Coach.Source = new DoorwayPicture(
            TeamUiUtils.GetPortrait(Person.CoachOf(plan) with { Mood = Mood.Good }, first, second, hasGround: false), cup, CupPlace);
        Person rookie = new("rookie 9", Rules.IsWomenLeague, RookieAge, Role.Player) { Mood = Mood.Excellent };
        Rookie.Source = new DoorwayPicture(TeamUiUtils.GetPortrait(rookie, first, second, hasGround: false), ball, BallPlace);
    }

    private void OnTeamNameChanged(object? sender, TextChangedEventArgs e) => ForgetError();

    private void OnCoachNameChanged(object? sender, TextChangedEventArgs e) => ForgetError();

    /// <summary>A name has a face. It isn't looked for while somebody is still typing.</summary>
    private void OnCoachNamed(object? sender, RoutedEventArgs e) => ShowPeople();

    /// <summary>Not every name says who bears it.</summary>
    private void OnFaceClick(object? sender, RoutedEventArgs e)
    {
        chosenFace = (CoachNameInput.Text, !Person.CoachOf(CreatePlan()).IsFemale);
        ShowPeople();
    }
}
