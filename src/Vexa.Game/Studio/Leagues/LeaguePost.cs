using When = Vexa.Game.Online.LetterOccasion;

namespace Vexa.Game.Studio;

/// <summary>Letters about leagues: who has a place left in his, and how one has ended.</summary>
internal static class LeaguePost
{
    /// <summary>Newcomers get their invitations one after the other.</summary>
    private const int DaysBetween = 2;

    public static IEnumerable<StreetLetter> List(StudioAccount account, StudioVisitor visitor)
    {
        Coaches coaches = Coaches.Of(visitor.Rivals);
        foreach (OpenLeague open in OpenLeague.List(coaches))
        {
            int olderThanPlayer = Math.Max(0, StudioClock.GetWeek(account.FirstDay) - open.Week);
            int day = Math.Max(StudioClock.GetMonday(open.Week) + 1, account.FirstDay + 1 + olderThanPlayer * DaysBetween);
            yield return new StreetLetter(When.LeagueInvitation, open.Week, StreetPost.GetNight(day, open.Founder.Roll("letter", open.Week)), open.Founder.GamerTag, 0);
        }

        string ownTag = visitor.Account!.GamerTag ?? "";
        foreach (StreetLeague league in new LeagueOffice(account, visitor).Open().Where(league => league.League.Status == CustomLeagueStatus.Finished))
        {
            List<string> table = MpCustomLeagueTeamStats.Rank(league.GetStats()).ConvertAll(team => team.GamerTag);
            // Clubs of the computer don't write.
            if (table.Find(tag => tag != ownTag && league.League.PlayersTags.Contains(tag)) is { } writer)
            {
                int place = table.IndexOf(ownTag) + 1;
                yield return new StreetLetter(place == 1 ? When.LeagueWon : When.LeagueEnded, league.Number, (long)league.Since, writer, place);
            }
        }
    }

    /// <summary>The league that a letter is about: its code and its name. Nothing for other letters.</summary>
    public static (string Code, string Name)? Find(StreetLetter letter, StudioAccount account, Coaches coaches) => letter.When switch
    {
        When.LeagueInvitation when OpenLeague.Get(letter.Number, coaches) is var open => (open.Code, open.Name),
        When.LeagueWon or When.LeagueEnded when account.Leagues.Leagues.Find(league => league.Number == letter.Number) is { } ended => (ended.League.LeagueId, ended.League.LeagueName),
        _ => null,
    };
}
