using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>
/// Makes links of the clubs and of the coach's players that a finished text names, each where it is named first, and clubs again on
/// every line of a ranking or a list of picks. What is a link already stays as it is.
/// </summary>
public static partial class NameLinks
{
    private const string PlayerLink = "player/";
    private const string TeamLink = "team/";

    public static string Add(string text, BasketballSeason season)
    {
        bool[] isTaken = FindTags(text);
        List<(int Start, int Length, string Target)> links = [];
        foreach (BasketballTeam team in season.ListTeams)
        {
            // "Keys" may be keys; "the Keys", "Baltimore Keys" and "Sonora State" are a team.
            string target = TeamLink + team.Id;
            bool hasBothNames = team.City.Length > 0 && team.Name.Length > 0;
            string name = team.Name.WithoutArticle();
            if (hasBothNames && !Find(team.NameInTable(), target, 0) && !team.IsCollege()
                && !Find($"{team.City.WithoutArticle()} {name}", target, 0) && !Find($"the {name}", target, "the ".Length))
            {
                Find($"The {name}", target, "The ".Length);
            }
        }

        foreach (BasketballPlayer player in season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())?.ListPlayers ?? [])
        {
            if (!text.Contains(PlayerLink + player.Id, StringComparison.Ordinal))
            {
                Find(player.Name, PlayerLink + player.Id, 0);
            }
        }

        foreach ((int start, int length, string target) in links.OrderByDescending(link => link.Start))
        {
            text = text.Insert(start + length, "</link>").Insert(start, $"<link={target}>");
        }

        return text;

        bool Find(string name, string target, int skipped)
        {
            string written = name.EscapeTags();
            bool isFound = false;
            for (int place = IndexOf(0); written.Length > skipped && place >= 0; place = IndexOf(place + 1))
            {
                if (isTaken.AsSpan(place, written.Length).Contains(true) || !StandsAlone(text, place, written.Length) || (target.StartsWith(PlayerLink, StringComparison.Ordinal) && HasFirstName(text, place)))
                {
                    continue;
                }

                if (!isFound || NumberedLine().IsMatch(text.AsSpan(0, place)))
                {
                    isTaken.AsSpan(place, written.Length).Fill(true);
                    links.Add((place + skipped, written.Length - skipped, target));
                    isFound = true;
                }
            }

            return isFound;

            int IndexOf(int from) => text.IndexOf(written, from, StringComparison.Ordinal);
        }
    }

    /// <summary>The places of all tags, and of what lies inside a link.</summary>
    private static bool[] FindTags(string text)
    {
        bool[] isTaken = new bool[text.Length];
        foreach (Match tag in TagOrLink().Matches(text))
        {
            isTaken.AsSpan(tag.Index, tag.Length).Fill(true);
        }

        return isTaken;
    }

    /// <summary>"Bell" is no player in "Bellingham".</summary>
    private static bool StandsAlone(string text, int start, int length)
    {
        int end = start + length;
        return (start == 0 || !char.IsLetterOrDigit(text[start - 1])) && (end == text.Length || !char.IsLetterOrDigit(text[end]));
    }

    /// <summary>Nor in "Marguerite Bell".</summary>
    private static bool HasFirstName(string text, int start)
    {
        int word = start < 2 || text[start - 1] != ' ' ? -1 : text.LastIndexOfAny([' ', '>', '"'], start - 2) + 1;
        return word >= 0 && char.IsUpper(text[word]) && text[word..(start - 1)] != "Coach";
    }

    /// <summary>What stands before a name in a ranking: "3. ", and in a draft the player who was picked.</summary>
    [GeneratedRegex(@"(?:^|\n|<br/>)(?:</?b>)*\d+\. (?:(?!<br/>).)*$", RegexOptions.RightToLeft)]
    private static partial Regex NumberedLine();

    [GeneratedRegex("<link=[^>]*>.*?</link>|<[^>]*>", RegexOptions.Singleline)]
    private static partial Regex TagOrLink();
}
