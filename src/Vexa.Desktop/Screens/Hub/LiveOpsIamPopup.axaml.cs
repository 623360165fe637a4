/*
 * Shows a message to the coach with a button for each action that can be offered, and carries out
 * the chosen one. Show fills the texts and buttons and keeps the calling screen, because
 * OnActionClick needs it to navigate, open links or open the shop. FindScreen serves both ends: it
 * decides whether a button appears and where it leads.
 */
using Avalonia.Controls;
using static Vexa.Game.Services.InAppMessageAction;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>A postcard of the studio: a message to the coach, and what he can do about it.</summary>
public sealed partial class LiveOpsIamPopup : GamePopup
{
    /// <summary>
    /// Takes the place of the logo when the message brings none.
    /// </summary>
    private const string Stamp = "ball.big";

    private AbstractPlayerScreen? parentScreen;

    public LiveOpsIamPopup()
    {
        IsUnasked = true;
        InitializeComponent();
    }

    /// <summary>
    /// Meant for one message per popup: buttons are only added to Actions, not cleared first.
    /// </summary>
    public void Show(AbstractPlayerScreen screen, LiveOpsIam message, BasketballTeam coachTeam)
    {
        parentScreen = screen;
        // The followed player's name comes first; if the mode is off or the team doesn't have him,
        // the null falls through to the coach's name.
        CoachLabel.Text = (Career.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayerFromTeam(coachTeam)?.Name : null) ?? coachTeam.CoachName;
        // With an empty city the text would begin with a space, which TrimStart removes.
        TeamLabel.Text = $"{coachTeam.City} {coachTeam.Name}".TrimStart();
        MessageTitle.Markup = LiveOpsIam.TransformText(message.Title, coachTeam);
        MessageText.Markup = LiveOpsIam.TransformText(message.Text, coachTeam);
        MessageLogo.Address = string.IsNullOrEmpty(message.LogoUrl) ? Stamp : message.LogoUrl;
        MessageBackground.Address = message.BackgroundUrl;
        message.ListActions?.Where(CanOffer).ToList().ForEach(AddAction);
        // Guarantees at least one button, which the index [^1] below needs.
        if (Actions.Children.Count == 0)
        {
            AddAction(new InAppMessageAction { ButtonText = GetString("close") });
        }

        // The last action in the message's order becomes the highlighted one.
        Button main = (Button)Actions.Children[^1];
        // Between two, Enter would choose what nobody has read.
        main.IsDefault = Actions.Children.Count == 1;
        main.Classes.Add("primary");
        Show();
    }

    /// <summary>A button that would lead nowhere isn't there.</summary>
    private static bool CanOffer(InAppMessageAction action) => action.ButtonAction switch
    {
        ActionType.Screen => FindScreen(action) is not null,
        ActionType.Review => false,
        _ => true,
    };

    /// <summary>
    /// Null when no screen is registered under the link.
    /// </summary>
    private static Type? FindScreen(InAppMessageAction action) => ScreenManager.Instance.Registry.Find(action.ButtonActionLink);

    private void AddAction(InAppMessageAction action)
    {
        Button button = new() { Content = action.ButtonText };
        if (!string.IsNullOrEmpty(action.ButtonColor))
        {
            Look.SetTeamColor(button, TeamUiUtils.ParseColor(action.ButtonColor));
        }

        button.Click += (_, _) => OnActionClick(action);
        Actions.Children.Add(button);
    }

    /// <summary>
    /// While IsNoticed is false a click does nothing and the popup stays open.
    /// </summary>
    private void OnActionClick(InAppMessageAction action)
    {
        if (!IsNoticed)
        {
            return;
        }

        Hide();
        if (!string.IsNullOrEmpty(action.ButtonAnalyticsEvent))
        {
            SendEvent(action.ButtonAnalyticsEvent);
            BackendAccount.Instance.SendEvent(action.ButtonAnalyticsEvent);
        }

        // An action that matches no case only closes the popup. The Shop case with the empty link
        // has to stand before the general one, which would otherwise take it too.
        switch (action.ButtonAction)
        {
            case ActionType.Url:
                parentScreen?.OpenLink(action.ButtonActionLink);
                break;
            case ActionType.Screen when FindScreen(action) is { } screen:
                parentScreen?.NavigateToScreen(screen);
                break;
            case ActionType.Shop when string.IsNullOrEmpty(action.ButtonActionLink):
                parentScreen?.OpenShop("iam");
                break;
            case ActionType.Shop:
                parentScreen?.OpenShopWithProductId(action.ButtonActionLink, "iam");
                break;
        }
    }
}
