namespace Vexa.Desktop.Screens.Online;

/// <summary>A club in the table of a league.</summary>
/// <param name="Place">From 1.</param>
/// <param name="Emblem">The club's.</param>
/// <param name="Club">Its name.</param>
/// <param name="Coach">Who leads it.</param>
public sealed record LeagueTableRow(string Place, Picture? Emblem, string Club, string Coach) : ListRow<LeagueTableCell>
{
    public string Wins { get; private init; } = "";

    public string Losses { get; private init; } = "";

    public string Share { get; private init; } = "";

    /// <summary>In points, over all games.</summary>
    public string Difference { get; private init; } = "";

    public override bool CanBeOpened => false;

    public static LeagueTableRow Of(LeagueClub club, int place) => new(Figures.Whole(place), club.Emblem, club.Name, club.Coach)
    {
        Wins = Figures.Whole(club.Stats.Wins),
        Losses = Figures.Whole(club.Stats.Loses),
        Share = Figures.ShortRatio(club.Stats.GetWinPercentage()),
        Difference = club.Stats.GetPointsDiff() == 0 ? "0" : Figures.Signed(club.Stats.GetPointsDiff()),
        IsOwn = club.IsOwn,
    };
}
