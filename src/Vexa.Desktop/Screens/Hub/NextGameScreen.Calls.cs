using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>Somebody besides the team who waits for the coach. One at a time speaks up.</summary>
public sealed partial class NextGameScreen
{
    private Call? call;

    private void ShowCall(BasketballSeason current)
    {
        call = FindCall(current) is { } found && ScreenManager.Registry.Has(found.Screen) ? found : null;
        CallPanel.IsVisible = call is not null;
        if (call is not null)
        {
            CallIcon.Kind = call.Icon;
            CallTitle.Text = GetString(call.Title);
            CallText.Text = GetString(call.Text);
        }
    }

    private static Call? FindCall(BasketballSeason current)
    {
        if (playerProfile is { } profile && ProdigyEngine.GetInstance().HasGameReady(profile))
        {
            return new Call(MaterialIconKind.StarShootingOutline, "hub_prodigy", "hub_prodigy_text", "Prodigy/ProdigyCreateScreen");
        }

        if (coachTeam is { } team && StadiumEngine.GetInstance().IsChefChallengeAvailable(current, team.id))
        {
            return new Call(MaterialIconKind.ChefHat, "hub_chef", "hub_chef_text", "Stadium/Chef/StadiumChefChallenge");
        }

        return ExpeditionEngine.GetInstance().HasChoiceToMake()
            ? new Call(MaterialIconKind.CompassOutline, "hub_expedition", "hub_expedition_text", "Stadium/Expeditions/ExpeditionStory")
            : null;
    }

    private void OnCallClick(object? sender, RoutedEventArgs e)
    {
        if (call is { } answered)
        {
            CallPanel.IsVisible = false;
            NavigateToScreen(answered.Screen);
        }
    }

    private sealed record Call(MaterialIconKind Icon, string Title, string Text, string Screen);
}
