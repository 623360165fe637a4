using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Start;

/// <summary>The club: city, names, emblem and colour, seen at once in the preview.</summary>
public sealed partial class CreateTeamScreen
{
    private const string CustomLogo = "ten";
    private const string CustomColor = "#002244";

    /// <summary>So much of the list shows above and below the chosen city.</summary>
    private const double CitiesAround = 240;

    /// <summary>Greys have no hue worth sorting by and follow the colours.</summary>
    private const double GreySaturation = 0.2;

    public void OnCityClick(City city)
    {
        selectedCity = city;
        CityNameInput.Text = "";
        CityField.IsVisible = ConferenceField.IsVisible = LogoField.IsVisible = city.IsCustom();
        if (LogoField.IsVisible && Logos.Children.Count == 0)
        {
            FillLogos();
        }

        if (string.IsNullOrEmpty(TeamNameInput.Text) || TeamNameInput.Text == proposedTeamName)
        {
            ProposeTeamName();
        }

        UpdateLook();
        UpdateNames();
        Preview.Enter();
        SendEvent("EVENT_TEAM_CREATION_CITY");
    }

    public void OnLogoClick(string logo)
    {
        ForgetError();
        selectedCustomLogo = logo;
        UpdateLook();
    }

    /// <summary>Only in place of a name that the form has proposed itself: what the player has typed stays.</summary>
    private void ProposeTeamName()
    {
        GameMode mode = selectedScenario is null ? Rules.Mode : GameMode.REGULAR;
        if (CareerIdeas.GetTeamName(selectedCity, mode) is { Length: > 0 } name)
        {
            TeamNameInput.Text = proposedTeamName = name;
        }
    }

    private void FillCities()
    {
        City custom = new("Custom", CustomLogo, CustomColor, SportsTeam.CONFERENCE_WEST);
        foreach (City city in DataContainer.Instance.GetTeamData().listCities.Order(Comparer<City>.Create(City.Compare)).Prepend(custom))
        {
            CityCell cell = new();
            cell.SetCity(city);
            CityList.Items.Add(new ListBoxItem { Content = cell });
        }
    }

    private void SelectCity(string? name)
    {
        ListBoxItem? item = CityList.Items.OfType<ListBoxItem>().FirstOrDefault(item => GetCity(item)?.name == name);
        CityList.SelectedItem = item;
        Dispatcher.UIThread.Post(() => item?.BringIntoView(new Rect(0, -CitiesAround, 1, 2 * CitiesAround)), DispatcherPriority.Background);
    }

    /// <summary>Some stories happen in one city; without one, all are open.</summary>
    private void KeepIn(string? name)
    {
        foreach (ListBoxItem item in CityList.Items.OfType<ListBoxItem>())
        {
            item.IsEnabled = name is null || GetCity(item)?.name == name;
        }
    }

    private static City? GetCity(object? item) => ((item as ListBoxItem)?.Content as CityCell)?.City;

    private void OnCitySelected(object? sender, SelectionChangedEventArgs e)
    {
        if (GetCity(CityList.SelectedItem) is { } city)
        {
            OnCityClick(city);
        }
    }

    private void FillLogos() => Logos.Children.AddRange(DataContainer.Instance.GetTeamData().ListLogos(withLocked: false).Select(logo =>
    {
        Button tile = new() { Classes = { "tile" }, Tag = logo, Content = new PictureView { Height = 48 } };
        AutomationProperties.SetName(tile, DataContainer.Instance.GetTeamData().listTeamNames.Find(team => team.logo == logo)?.name ?? logo);
        tile.Click += (_, _) => OnLogoClick(logo);
        return tile;
    }));

    private void FillColors() => Colors.Children.AddRange(DataContainer.Instance.GetTeamData().GetSortedListColors()
        .OrderBy(GetHue)
        .Select(color =>
        {
            Color paint = TeamUiUtils.ParseColor(color.code);
            Icon mark = new() { Kind = Material.Icons.MaterialIconKind.CheckBold, Size = 18, Classes = { "mark" } };
            Button swatch = new()
            {
                Classes = { "swatch" },
                Tag = color.code,
                Background = new SolidColorBrush(paint),
                Foreground = AccentColors.Contrast(Avalonia.Media.Colors.White, paint) >= 3 ? Brushes.White : Brushes.Black,
                Content = mark,
            };
            ToolTip.SetTip(swatch, color.name);
            AutomationProperties.SetName(swatch, color.name);
            swatch.Click += (_, _) => OnColorSelected(color);
            return swatch;
        }));

    private static double GetHue(TeamColor color)
    {
        HslColor hsl = TeamUiUtils.ParseColor(color.code).ToHsl();
        return hsl.S < GreySaturation ? 360 + hsl.L : hsl.H;
    }

    private void OnColorSelected(TeamColor color)
    {
        selectedCustomColor = color;
        UpdateLook();
    }

    /// <summary>The whole screen wears the new club's colour.</summary>
    private void UpdateLook()
    {
        Color color = TeamColor;
        Look.SetTeamColor(this, color);
        Look.SetTeamColor(ConfigureGameSheet, color);
        string? logo = selectedCity.IsCustom() ? selectedCustomLogo : selectedCity.logo;
        Preview.ShowColors(logo ?? selectedCity.logo, logo is not null, color);
        string code = selectedCustomColor?.code ?? selectedCity.color;
        foreach (Button swatch in Colors.Children.OfType<Button>())
        {
            bool isPicked = code.Equals(swatch.Tag as string, StringComparison.OrdinalIgnoreCase);
            swatch.Classes.Set("picked", isPicked);
            if (isPicked)
            {
                KeyboardNavigation.SetTabOnceActiveElement(Colors, swatch);
            }
        }

        foreach (Button tile in Logos.Children.OfType<Button>())
        {
            tile.Classes.Set("picked", (string?)tile.Tag == selectedCustomLogo);
            if (LogoField.IsVisible && tile is { Content: PictureView picture, Tag: string name })
            {
                picture.Source = new EmblemPicture(EmblemDesign.Of(name, color));
            }
        }
    }

    private void OnTeamCityChange(object? sender, TextChangedEventArgs e) => UpdateNames();

    private void OnTeamNameChanged(object? sender, TextChangedEventArgs e) => UpdateNames();

    private void OnCoachNameChanged(object? sender, TextChangedEventArgs e) => UpdateNames();

    private void UpdateNames()
    {
        ForgetError();
        Preview.ShowNames(
            selectedCity.IsCustom() ? Strings.CleanInput(CityNameInput.Text ?? "") : selectedCity.name,
            Strings.CleanInput(TeamNameInput.Text ?? ""),
            Strings.CleanInput(CoachNameInput.Text ?? ""));
    }
}
