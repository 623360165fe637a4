namespace Vexa.Desktop.Framework;

/// <summary>One university.</summary>
public sealed record UniversityArgs(int UniversityId) : INavigationArgs;
