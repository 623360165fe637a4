namespace Vexa.Desktop.Framework;

/// <summary>The assistant coaches who can fill a place.</summary>
public sealed record FrontOfficeCoachPickerArgs(AssistantCoaches.CoachType CoachType) : INavigationArgs;
