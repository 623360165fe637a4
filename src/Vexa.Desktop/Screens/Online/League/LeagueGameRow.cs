namespace Vexa.Desktop.Screens.Online;

/// <summary>A game of a league, the visitor first.</summary>
/// <param name="Game">What it is about.</param>
/// <param name="Visitor">The visitor's emblem.</param>
/// <param name="Home">The emblem of the club at home.</param>
/// <param name="Names">Both clubs, for whoever can't tell them by their emblems.</param>
/// <param name="Note">The day of a past game; who plays one that is still open.</param>
public sealed record LeagueGameRow(MpCustomLeagueGamescore Game, Picture? Visitor, Picture? Home, string Names, string Note) : ListRow<LeagueGameCell>
{
    public string Score => Game.HasBeenPlayed ? $"{Figures.Whole(Game.VisitorScore)}-{Figures.Whole(Game.HomeScore)}" : "";

    public override bool CanBeOpened => Game.HasBeenPlayed;
}
