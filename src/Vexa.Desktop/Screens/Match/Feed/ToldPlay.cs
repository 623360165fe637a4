using System.Globalization;

namespace Vexa.Desktop.Screens.Match;

/// <summary>A play in words, with what stands beside them. Score and bars name the visitor first.</summary>
/// <param name="Clock">Empty on the street, where nobody brings one.</param>
/// <param name="Team">Nothing when the horn sounds, which is for both.</param>
internal sealed record ToldPlay(string Clock, string Headline, string Detail, string Score, BasketballTeam? Team, BasketballPlayer? Player, bool IsBasket)
{
    public Picture? Emblem { get; } = Team is null ? null : TeamUiUtils.GetTeamLogo(Team);

    /// <summary>A block or a steal is told of the side that made it.</summary>
    public static ToldPlay Of(BasketballGame game, MatchPlay play, PlayByPlay commentary)
    {
        (string headline, string detail) = commentary.Tell(play);
        bool isDefense = play.Kind is MatchPlay.PlayKind.Block or MatchPlay.PlayKind.Steal;
        BasketballTeam team = play.IsHomeTeam == isDefense ? game.VisitorTeam : game.HomeTeam;
        return new ToldPlay(
            game.IsBlacktopGame ? "" : ScoreBoard.FormatClock(play.SecondsLeft),
            headline,
            detail,
            string.Create(CultureInfo.CurrentCulture, $"{play.VisitorScore} - {play.HomeScore}"),
            play.Kind == MatchPlay.PlayKind.EndOfPeriod ? null : team,
            team.GetBasketballPlayerById(isDefense ? play.OtherPlayerId : play.PlayerId),
            play.Kind == MatchPlay.PlayKind.Basket);
    }
}
