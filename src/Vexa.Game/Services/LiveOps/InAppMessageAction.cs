namespace Vexa.Game.Services;

/// <summary>A button under a message of the studio.</summary>
[SavedRecord]
public sealed class InAppMessageAction
{
    [SavedRecord]
    public enum ActionType
    {
        Close = 0,
        Url = 1,
        Screen = 2,
        Review = 3,
        Tp = 4,
        Shop = 5,
    }

    public string ButtonText { get; init; } = "";

    /// <summary>Any colour that a web page understands; without one it is the team's.</summary>
    public string ButtonColor { get; init; } = "";

    public ActionType ButtonAction { get; init; }

    /// <summary>Training points.</summary>
    public int ButtonActionTp { get; init; }

    /// <summary>A web address, a screen's name or a product's id, depending on the action.</summary>
    public string ButtonActionLink { get; init; } = "";

    /// <summary>Reported when the button is pressed.</summary>
    public string ButtonAnalyticsEvent { get; init; } = "";
}
