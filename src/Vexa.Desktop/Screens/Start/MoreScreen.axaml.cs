using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>What lies beside the career: the way out, the settings, help, the account and the studio.</summary>
public sealed partial class MoreScreen : AbstractPlayerScreen
{
    private const int HelpChallenge = 10;

    private static readonly string[] Networks = ["discord", "twitter", "reddit", "facebook", "instagram"];

    public MoreScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            ShowCareer();
            AddPlace("more_settings", MaterialIconKind.CogOutline, () => NavigateToScreen("Settings"), "Settings");
            AddPlace("more_help", MaterialIconKind.HelpCircleOutline, OnHelpClick, "More/Help");
            AddPlace("more_account", MaterialIconKind.AccountCircleOutline, () => NavigateToScreen("MP/MpAccount"), "MP/MpAccount");
            AddPlace("more_newsletter", MaterialIconKind.EmailNewsletter, OnNewsletterClick, "More/RegisterNewsletter");
            AddPlace("more_about", MaterialIconKind.InformationOutline, () => NavigateToScreen("More/About"), "More/About");
            Places.IsVisible = Places.Children.Count > 0;
            AddNetworks();
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MORE";

    public void OnMainMenuClick()
    {
        DataContainer.Instance.RestartGame();
        ScreenManager.DisplayScene("MainMenuScene");
    }

    public void OnHelpClick()
    {
        NavigateToScreen("More/Help");
        ChallengesEngine.GetInstance().AccomplishStarterChallenge(HelpChallenge);
    }

    public void OnNewsletterClick()
    {
        SendEvent("EVENT_MORE_NEWSLETTER");
        NavigateToScreen("More/RegisterNewsletter");
    }

    private void ShowCareer()
    {
        if (coachTeam is { } team)
        {
            Logo.Source = TeamUiUtils.GetTeamLogo(team);
            Jersey.DisplayTeamJersey(team, team.GetBestPlayer());
            (City.Text, Team.Text, Coach.Text) = (team.city, team.name, GetString("create_team_coach_label", team.coachName));
        }
    }

    private void OnMainMenuButtonClick(object? sender, RoutedEventArgs e) => OnMainMenuClick();

    /// <summary>A place whose screen doesn't exist is not offered.</summary>
    private void AddPlace(string key, MaterialIconKind icon, Action open, string screenName)
    {
        if (!ScreenManager.Registry.Has(screenName))
        {
            return;
        }

        Button card = new()
        {
            MinHeight = 96,
            CornerRadius = new Avalonia.CornerRadius(10),
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
            HorizontalContentAlignment = Avalonia.Layout.HorizontalAlignment.Left,
            Padding = new Avalonia.Thickness(20, 14),
            Content = new StackPanel
            {
                Margin = new Avalonia.Thickness(8, 0, 0, 0),
                Children =
                {
                    new TextBlock { Text = GetString(key), Classes = { "panel-title" } },
                    new TextBlock { Text = GetString($"{key}_details"), Classes = { "body", "second" }, FontWeight = FontWeight.Normal },
                },
            },
        };
        card[!BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s1");
        Look.SetIcon(card, icon);
        card.Click += (_, _) => open();
        Places.Children.Add(card);
    }

    private void AddNetworks()
    {
        Community.IsVisible = AppConsts.HasStudioPages;
        foreach (string network in Networks)
        {
            Button link = new() { Content = GetString($"more_{network}"), Classes = { "link" } };
            link.Click += (_, _) => OpenLink(AppConsts.GetCommunityUrl(network));
            Community.Children.Add(link);
        }
    }
}
