namespace Vexa.Game.League;

/// <summary>What somebody in the press says to a trade or a signing. It stays the same whenever it is read.</summary>
public static class TransactionComment
{
    /// <summary>The largest sum of two letters that entries without a comment of their own are spread by.</summary>
    private const int GreatestLetterSum = 180;

    /// <param name="transaction">The entry of the log.</param>
    /// <param name="firstTeam">Who signed the player, or began the trade.</param>
    /// <param name="secondTeam">The other club of a trade.</param>
    public static string Write(TransactionHistory transaction, SportsTeam firstTeam, SportsTeam? secondTeam)
    {
        CompactPlayer? first = transaction.ListFirstTeamGivenPlayers?.FirstOrDefault();
        CompactPlayer? second = transaction.ListSecondTeamGivenPlayers?.FirstOrDefault();
        SportsTeam featured = secondTeam is not null && char.IsAsciiDigit(transaction.Id[0]) ? secondTeam : firstTeam;
        string text = PutTeam(PutTeam(FindTemplate(transaction), "1", firstTeam), "2", secondTeam)
            .PutName("PLAYER1", first?.Name.EscapeTags())
            .PutName("PLAYER2", second?.Name.EscapeTags())
            .PutName("PLAYER", (first ?? second)?.Name.EscapeTags());
        text = PutTeam(text, "", featured);
        return Career.Texts.ReplaceAllProceduralText((first ?? second) is { } player ? Career.Texts.ReplaceGenderTexts(text, player) : text, '|');
    }

    private static string FindTemplate(TransactionHistory transaction)
    {
        PersonaFlavorData comments = Career.Feed.PersonaFlavorData;
        List<string> templates = transaction.Type is TransactionHistory.TransactionType.Draft or TransactionHistory.TransactionType.FreeAgency
            ? comments.ListTransactionFreeAgentMessages
            : transaction.IsTwoWayTransaction() ? comments.ListTransactionTwoPlayersMessages : comments.ListTransactionGenericMessages;
        int index = transaction.MessageIndex >= 1
            ? transaction.MessageIndex
            : (GetFirstLetter(transaction.FirstTeamId) + GetFirstLetter(transaction.Id)) * (templates.Count - 1) / GreatestLetterSum;
        return templates[Math.Clamp(index, 0, templates.Count - 1)];
    }

    private static int GetFirstLetter(string? text) => string.IsNullOrEmpty(text) ? 0 : text[0];

    /// <summary>CITY, UTEAM and TEAM, followed by the team's number. Without a team they vanish.</summary>
    private static string PutTeam(string text, string number, SportsTeam? team) => team is null
        ? text.PutName("CITY" + number, null).PutName("UTEAM" + number, null).PutName("TEAM" + number, null)
        : text.PutName("CITY" + number, team.CityOrName().EscapeTags())
            .AgreeWith("UTEAM" + number, team)
            .PutName("UTEAM" + number, team.NameAtStart().EscapeTags())
            .PutTeam("TEAM" + number, team);
}
