/*
 * Fills the rivalry page from the season, the coach's team and his profile. OnNavigateTo looks the
 * rival club up by the id kept in the team and, once all four pieces are there, lets the Show
 * methods fill in the clubs, the rival's figures and the secrets; if one is missing, the screen
 * closes itself. The Show methods get what they need as parameters, so the class keeps no fields
 * between visits. The challenge button asks the storyline before it leads on.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Rivalry;

/// <summary>The coach and his rival, face to face: how often who has won, how strong the other side has become, and what is known about it.</summary>
public sealed partial class RivalryScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Width of one reputation level in points; ShowRival divides by it to pick the label.
    /// </summary>
    private const int ReputationStep = 7;

    public RivalryScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_RIVALRY";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Season is { } current && CoachTeam is { } team && PlayerProfile is { } profile && current.GetTeamById(team.RivalTeamId) is { } rival)
        {
            ShowClubs(team, rival);
            ShowRival(profile);
            ShowSecrets(profile);
            return;
        }

        // The yield lets this method return to its caller first. Finish then runs as a later step,
        // not in the middle of the navigation that is opening the screen.
        await Task.Yield();
        Finish(true);
    }

    private void ShowClubs(BasketballTeam team, BasketballTeam rival)
    {
        Look.SetTeamColor(RivalGround, MatchColors.OfOther(team, rival));
        (OwnEmblem.Team, RivalEmblem.Team) = (team, rival);
        CoachFace.Source = Faces.Turn(TeamUiUtils.GetPortrait(Person.CoachOf(team), team, hasGround: false), Faces.Right, "smirk");
        RivalFace.Source = Faces.Turn(TeamUiUtils.GetPortrait(Person.CoachOf(rival), rival, hasGround: false), Faces.Left, "smirk");
        (CoachName.Text, TeamName.Text) = (team.CoachName, team.NameInTable());
        (RivalName.Text, RivalTeam.Text) = (rival.CoachName, rival.NameInTable());
        Record.Text = $"{team.RivalryWins}-{team.RivalryLosses}";
    }

    private void ShowRival(PlayerProfile profile)
    {
        string[] reputations = GetStringArray("rivalry_reputation_levels");
        Level.Text = GetString("rivalry_level_formatter", profile.ZuzovaLevel);
        LevelHint.Text = GetString("rivalry_level_hint", profile.GetZuzovaXpToNextLevel());
        // Whole division picks the label: with four labels, 20 / 7 gives 2, the third one, while
        // 40 / 7 gives 5 and is held at 3. A negative reputation stays at the first label. The
        // list must hold at least one text, since Clamp throws when its upper bound is -1.
        Reputation.Text = reputations[Math.Clamp(profile.ZuzovaReputation / ReputationStep, 0, reputations.Length - 1)];
    }

    private void ShowSecrets(PlayerProfile profile)
    {
        string[] secrets = GetStringArray("rivalry_secrets");
        SecretsCount.Text = GetString("rivalry_secrets_unlocked", profile.ListUnlockedSecrets.Count, secrets.Length);
        // Pages from an earlier visit have to go first, or they would stand there twice.
        Secrets.Children.Clear();
        // A secret is known by its place in the translated array, and the unlocked list holds
        // those indexes, so reordering the texts would open the wrong pages. An index not yet
        // unlocked passes null and gets the locked page.
        Secrets.Children.AddRange(secrets.Select((secret, index) => CreatePage(profile.ListUnlockedSecrets.Contains(index) ? secret : null)));
    }

    /// <param name="secret">Nothing while it is not known.</param>
    private Border CreatePage(string? secret) => secret is not null
        ? new Border { Classes = { "page", "known" }, Child = new TextBlock { Text = secret, Classes = { "small" }, FontWeight = FontWeight.SemiBold, TextWrapping = TextWrapping.Wrap } }
        : new Border
        {
            Classes = { "page" },
            Child = new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Spacing = 8,
                Children =
                {
                    new Icon { Kind = MaterialIconKind.LockOutline, HorizontalAlignment = HorizontalAlignment.Center },
                    new TextBlock { Text = GetString("rivalry_secret_locked"), Classes = { "caption" }, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap },
                },
            },
        };

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    /// <summary>Who once refused the ten games may think again, long after the letter that offered them is gone.</summary>
    private void OnChallengeClick(object? sender, RoutedEventArgs e)
    {
        if (PlayerProfile is { } profile && Career.Storyline.HasStartedRedezazavaChapter(profile))
        {
            NavigateToScreen<RedezazavaScreen>();
        }
        else
        {
            ToastWithTranslation("redezazava_not_yet");
        }
    }
}
