namespace Vexa.Desktop.Screens.Online;

/// <summary>A game of a league.</summary>
/// <param name="Game">What it is about.</param>
/// <param name="Home">The emblem of the club at home.</param>
/// <param name="Visitor">The other emblem.</param>
/// <param name="Names">Both clubs, for whoever can't tell them by their emblems.</param>
/// <param name="Note">The day of a past game; who plays one that is still open.</param>
public sealed record LeagueGameRow(MpCustomLeagueGamescore Game, Picture? Home, Picture? Visitor, string Names, string Note) : ListRow<LeagueGameCell>
{
    public string Score => Game.HasBeenPlayed ? $"{Figures.Whole(Game.HomeScore)}-{Figures.Whole(Game.VisitorScore)}" : "";

    public override bool CanBeOpened => Game.HasBeenPlayed;
}
