namespace Vexa.Game.Core;

/// <summary>One message of the tour and what the coach does to go on.</summary>
public sealed class TutorialStep
{
    /// <summary>How the step ends: another screen opens, or the coach does something on this one.</summary>
    public enum ConditionType
    {
        Screen,
        SwitchPlayers,
        Training,
    }

    public int Id { get; init; }

    /// <summary>The key of the message, which may name COACH and PLAYER.</summary>
    public string Text { get; init; } = "";

    /// <summary>The keys of the message on screens that need other words.</summary>
    public Dictionary<string, string> OtherTexts { get; init; } = [];

    public string? Icon { get; init; }

    /// <summary>The control that a ring shows the coach, by its name; nothing for none.</summary>
    public string? Pointer { get; init; }

    /// <summary>The screens on which the message may stand.</summary>
    public List<string> ListScreens { get; init; } = [];

    public ConditionType Condition { get; init; }

    /// <summary>Part of the name of the screen that ends the step.</summary>
    public string? ConditionScreenName { get; init; }

    /// <summary>The step is also done once it has been shown: whoever comes back doesn't read it again.</summary>
    public bool IsSaidOnce { get; init; }

    /// <summary>The tour is over once this step is shown or done.</summary>
    public bool IsEndOfTutorial { get; init; }

    public bool IsEndedByScreen(string screenName) =>
        Condition == ConditionType.Screen
        && !string.IsNullOrEmpty(ConditionScreenName)
        && screenName.Contains(ConditionScreenName, StringComparison.Ordinal);
}
