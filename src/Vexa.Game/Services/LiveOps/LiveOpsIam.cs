namespace Vexa.Game.Services;

/// <summary>A message of the studio to the coach. Title and text may name TEAMC, COACH, CITY and TEAM.</summary>
[SavedRecord]
public sealed record LiveOpsIam
{
    public string Id { get; init; } = "";
    public string Title { get; init; } = "";
    public string Text { get; init; } = "";
    public bool IsEnabled { get; init; } = true;

    /// <summary>The picture in front: a web address, or the name of a drawn picture. Nothing when empty.</summary>
    public string LogoUrl { get; init; } = "";

    /// <summary>The picture behind it.</summary>
    public string BackgroundUrl { get; init; } = "";

    /// <summary>In seconds since 1970, like the end.</summary>
    public double StartDate { get; init; }

    public double EndDate { get; init; } = double.MaxValue;
    public List<InAppMessageAction>? ListActions { get; init; }

    /// <summary>All of them have to hold.</summary>
    public List<InAppMessageTrigger>? ListTriggers { get; init; }

    public bool IsOpen(double now) => IsEnabled && StartDate < now && now < EndDate;

    public int GetTrainingPoints() => ListActions?.Where(action => action.ButtonAction == InAppMessageAction.ActionType.Tp).Sum(action => action.ButtonActionTp) ?? 0;

    /// <summary>Fills in the names, which stay as somebody has typed them.</summary>
    public static string TransformText(string text, SportsTeam coachTeam) => text
        .PutTeam("TEAMC", coachTeam)
        .PutCoach("COACH", coachTeam)
        .PutName("CITY", coachTeam.CityOrName().EscapeTags())
        .PutShortName("TEAM", coachTeam)
        .ShowNames();
}
