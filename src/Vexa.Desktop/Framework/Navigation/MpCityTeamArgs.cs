namespace Vexa.Desktop.Framework;

/// <summary>For the page on which a city club gets its name and its colour.</summary>
public sealed class MpCityTeamArgs : INavigationArgs
{
    /// <summary>It has them already, and wants others.</summary>
    public bool IsEditMode { get; init; }
}
