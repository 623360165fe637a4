using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>A tip of the coach's assistant.</summary>
/// <param name="Text">May hold the names' tags.</param>
public sealed record AssistantRow(string Title, string Text, MaterialIconKind Icon) : ListRow<AssistantCell>
{
    public AssistantMessage.AssistantType Type { get; init; }

    /// <summary>Whom it is about, if anybody.</summary>
    public string? PlayerId { get; init; }

    /// <summary>Opening it leads to what it speaks of.</summary>
    public bool HasLink { get; init; }

    /// <summary>What kind of tip it is, at a glance; without one the club's.</summary>
    public Color? IconColor { get; init; }

    public override bool CanBeOpened => HasLink;

    public static AssistantRow Of(AssistantMessage message, SportsTeam coachTeam, MinorTeam minorTeam, bool hasLink) =>
        new(message.Title, message.GetText(coachTeam, minorTeam), Enum.Parse<MaterialIconKind>(message.Icon))
        {
            Type = message.Type,
            PlayerId = message.FindPlayer(coachTeam)?.Id,
            IconColor = TeamUiUtils.ToColor(message.IconColor),
            HasLink = hasLink,
        };
}
