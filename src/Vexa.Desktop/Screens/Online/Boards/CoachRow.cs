namespace Vexa.Desktop.Screens.Online;

/// <summary>A coach's place on an online board.</summary>
/// <param name="Coach">As the studio describes him.</param>
/// <param name="Face">In a pane of his window.</param>
/// <param name="Figure">What counts on the board.</param>
public sealed record CoachRow(StudioUser Coach, string Name, string Club, Picture Face, string Figure) : ListRow<CoachRowCell>
{
    public string Place => Figures.Grouped(Coach.Rank);

    public bool IsKing => Coach.IsKing;

    public string Record => $"{Coach.Wins}-{Coach.Loses}";

    public string? Franchise { get; private init; }

    public Picture? Sign { get; private init; }

    /// <param name="coach">From a board: with his place and what counts there.</param>
    /// <param name="own">The player's own team, if it is he.</param>
    public static CoachRow Of(StudioUser coach, SportsTeam? own)
    {
        SportsTeam club = own ?? CoachWindow.GetClub(coach);
        MpFranchise? franchise = GameAssets.Get<MpFranchises>().GetFranchiseById(coach.FranchiseId);
        return new CoachRow(coach, club.CoachName, club.ToString(), new PanePicture(TeamUiUtils.GetPortrait(Person.CoachOf(club), club, hasGround: true)), Figures.Grouped(coach.Score))
        {
            Franchise = franchise?.Name,
            Sign = franchise is null ? null : new EmblemPicture(EmblemDesign.Of(franchise)),
            IsOwn = own is not null,
        };
    }
}
