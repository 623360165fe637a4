/*
 * Checks which mentions of clubs and of the user's own players NameLinks.Add turns into links. The
 * cases are written with short marks, braces for a club and square brackets for a player, which
 * Show turns into real link tags with the ids of the test league.
 */
namespace Vexa.Game.Tests.Narrative;

public class NameLinksTests
{
    /// <summary>
    /// A club's full name is preferred to its short one, and one link per text is enough, except
    /// that numbered list lines get their own. "Marguerite Bell" and "Bellingham" are not the
    /// player Bell, and a link already in the text counts as his.
    /// </summary>
    [Theory]
    [InlineData("The Keys met the Omaha Keys. The Keys won.", "The Keys met the {Omaha Keys}. The Keys won.")]
    [InlineData("Nobody beats the Keys.", "Nobody beats the {Keys}.")]
    [InlineData("Keys were lost in Omaha, and Omaha Keys with them.", "Keys were lost in Omaha, and {Omaha Keys} with them.")]
    [InlineData("<b>Bell</b> rang twice, Bell says.", "<b>[Bell]</b> rang twice, Bell says.")]
    [InlineData("The Omaha Keys lead.<br/>1. Omaha Keys<br/>Omaha Keys!", "The {Omaha Keys} lead.<br/>1. {Omaha Keys}<br/>Omaha Keys!")]
    [InlineData("1. Lee to the Omaha Keys\n31. <b>Ray</b> to the Omaha Keys\nThe Omaha Keys!", "1. Lee to the {Omaha Keys}\n31. <b>Ray</b> to the {Omaha Keys}\nThe Omaha Keys!")]
    [InlineData("Marguerite Bell of Bellingham saw it.", "Marguerite Bell of Bellingham saw it.")]
    [InlineData("<link=player/p>Bell</link> and Bell", "<link=player/p>Bell</link> and Bell")]
    public void Clubs_and_own_players_become_links_once(string text, string expected)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        (team.City, team.Name) = ("Omaha", "Keys");
        BasketballPlayer player = team.ListPlayers[0];
        player.Name = "Bell";

        string linked = NameLinks.Add(text.Replace("player/p", $"player/{player.Id}"), season);

        Assert.Equal(Show(expected), linked);

        // Called "The Keys", the club is still found where the text says "the Omaha Keys".
        team.Name = "The Keys";
        Assert.Equal(Show("{Omaha Keys}"), NameLinks.Add("Omaha Keys", season));

        // The last replacement must stay last: the square bracket first becomes "player/p", and
        // only then is p exchanged for the real id.
        string Show(string marked) => marked.Replace("{", $"<link=team/{team.Id}>").Replace("}", "</link>").Replace("[", "<link=player/p>").Replace("]", "</link>").Replace("player/p", $"player/{player.Id}");
    }
}
