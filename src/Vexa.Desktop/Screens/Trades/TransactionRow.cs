/*
 * Turns one entry of the transaction history into a row with logos, linked text, a comment from
 * the press and the players who moved. Of does it with local functions: LinkTo writes a player,
 * List adds the picks, Enumerate joins them and Tell puts them into a translated sentence. Players
 * are looked up in the season, so one who is gone keeps his name in the text but gets no
 * MovingPlayer.
 */
using static Vexa.Game.Sports.TransactionHistory;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>A trade or a signing.</summary>
/// <param name="Label">One line for each club that gave something.</param>
/// <param name="MediaFeedback">What somebody in the press says to it.</param>
/// <param name="Left">Whom the first club gave away.</param>
/// <param name="Came">Who came to it.</param>
public sealed record TransactionRow(Picture FirstTeamLogo, Picture? SecondTeamLogo, string Label, string MediaFeedback, IReadOnlyList<MovingPlayer> Left, IReadOnlyList<MovingPlayer> Came) : ListRow<TransactionCell>
{
    public bool IsTrade => SecondTeamLogo is not null;

    /// <summary>
    /// Without a second team the entry is shown as a one-sided move, and both the second logo and
    /// the second sentence are left out.
    /// </summary>
    public static TransactionRow Of(TransactionHistory transaction, BasketballTeam firstTeam, BasketballTeam? secondTeam, BasketballSeason season)
    {
        TranslationService texts = TranslationService.Instance;
        // A missing list counts as an empty one, so nothing below has to ask for null.
        List<CompactPlayer> given = transaction.ListFirstTeamGivenPlayers ?? [], received = transaction.ListSecondTeamGivenPlayers ?? [];
        string label = transaction.Type switch
        {
            TransactionType.Draft => Tell("trades_transactions_draft", firstTeam, [LinkTo(given.FirstOrDefault())]),
            TransactionType.FreeAgency => Tell("trades_transactions_free_agency", firstTeam, [LinkTo(given.FirstOrDefault())]),
            _ => Tell("trades_transactions_players", firstTeam, List(given, transaction.ListCoachTeamGivenPicks))
                + (secondTeam is null ? "" : "<br/>" + Tell("trades_transactions_players", secondTeam, List(received, transaction.ListSecondTeamGivenPicks))),
        };
        // The given players change their meaning: with a second club they left the first one,
        // without it they are those who joined. So Left is empty and Came is filled from the same
        // list.
        return new TransactionRow(
            TeamUiUtils.GetTeamLogo(firstTeam),
            secondTeam is null ? null : TeamUiUtils.GetTeamLogo(secondTeam),
            label,
            texts.GetString("trade_quote", TransactionComment.Write(transaction, firstTeam, secondTeam)),
            secondTeam is null ? [] : [.. Find(given).Select(player => MovingPlayer.Leaving(player, season.GetPlayerTeamById(player.Id)))],
            secondTeam is null
                ? [.. Find(given).Select(player => MovingPlayer.Joining(player, firstTeam, transaction.Type == TransactionType.Draft))]
                : [.. Find(received).Select(player => MovingPlayer.ComingFrom(secondTeam, player, firstTeam))]);

        // The name is escaped because the sentence carries tags of its own.
        string Tell(string key, SportsTeam team, IEnumerable<string> what) => texts.GetString(key, $"<b>{team.CityOrName().EscapeTags()}</b>", Enumerate([.. what]));

        // Three things A, B and C become "A, B" and "C" for the translated "and". One thing is
        // returned as it is, none as an empty text.
        string Enumerate(string[] things) =>
            things.Length < 2 ? string.Concat(things) : texts.GetString("transactions_and", string.Join(", ", things[..^1]), things[^1]);

        // Rounds are counted from 0, so a stored 0 is shown as 1.
        IEnumerable<string> List(List<CompactPlayer> players, List<int> picks) =>
            players.Select(LinkTo).Concat(picks.Select(round => texts.GetString("transactions_pick", round + 1)));

        // Who has left the league has no card any more.
        string LinkTo(CompactPlayer? player) => season.GetPlayerById(player?.EventId) is { } known
            ? Career.Texts.MakePlayerLink(known, true)
            : $"<b>{player?.Name.EscapeTags()}</b>";

        // Players whom the season doesn't know come back as null, and OfType drops them.
        IEnumerable<BasketballPlayer> Find(List<CompactPlayer> players) => players.Select(player => season.GetPlayerById(player.EventId)).OfType<BasketballPlayer>();
    }
}
