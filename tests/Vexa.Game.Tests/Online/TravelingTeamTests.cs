/*
 * Checks how a team is made ready for an online match. TravelingTeam.Of returns a team with
 * surplus centers left out, while IsAllowed judges the roster as it stands. The last test plays a
 * whole match to see that the opponents take the gender of the own team.
 */
namespace Vexa.Game.Tests.Online;

public sealed class TravelingTeamTests
{
    /// <summary>Newly founded clubs often have four centers: they may play at once.</summary>
    [Theory]
    [InlineData("CGGFFCCCGGFF", true, 3)]
    [InlineData("CGGFCCCCGGFF", true, 3)]
    [InlineData("CCCFGGGFFGGF", false, 3)]
    [InlineData("CGGFFCCCGG", false, 4)]
    public void Centers_whom_it_has_too_many_of_stay_at_home(string roster, bool isAllowed, int centers)
    {
        using TestWorld world = new();
        BasketballTeam team = new("Seattle", "Breakers", "#336699");
        foreach (char position in roster)
        {
            // Letters become position numbers: C is 4, F is 3 and any other letter is 1.
            team.ListPlayers.Add(BasketballPlayer.GeneratePlayer("Somebody", position == 'C' ? 4 : position == 'F' ? 3 : 1, SportsPlayer.PlayerLevelNormal, 0));
        }

        BasketballTeam traveling = TravelingTeam.Of(team);

        // Three centers at the head of the roster rule a team out, and so does a roster of ten,
        // which also keeps its four centers.
        Assert.Equal(isAllowed, TravelingTeam.IsAllowed(team));
        Assert.Equal(centers, traveling.ListPlayers.Count(player => player.Position == 4));
        Assert.Equal(team.GetStarters().Select(player => player.Id), traveling.GetStarters().Select(player => player.Id));
        // Leaving centers at home must not shorten the team that was passed in.
        Assert.Equal(roster.Length, team.ListPlayers.Count);
    }

    [Theory]
    [InlineData(SportsPlayer.GenderFemale, SportsPlayer.GenderMale)]
    [InlineData(SportsPlayer.GenderMale, SportsPlayer.GenderFemale)]
    public async Task Women_meet_women_wherever_the_opponent_comes_from(int gender, int elsewhere)
    {
        using TestWorld world = new(seed: 3);
        BasketballTeam own = MatchTeams.Create("Seattle"), other = MatchTeams.Create("Boise");
        own.ListPlayers.ForEach(player => player.Gender = gender);
        other.ListPlayers.ForEach(player => player.Gender = elsewhere);
        Assert.All((await OnlineMatch.Play(own, other)).Opponent.ListPlayers, player => Assert.Equal(gender, player.Gender));
    }
}
