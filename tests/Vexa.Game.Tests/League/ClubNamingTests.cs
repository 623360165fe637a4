/*
 * Checks how Rename cleans and judges new names for the coach's club, a minor team and a rival,
 * returning null on success and the key of an error otherwise.
 */
namespace Vexa.Game.Tests.League;

public sealed class ClubNamingTests
{
    /// <summary>
    /// Unfit signs and outer spaces are stripped before the check, so "$?!" leaves no name, and
    /// "J!" leaves one letter, which is too short where "Jo" passes. A bad city yields the name
    /// error too. After a refusal all three values stay as they were, even the sound ones.
    /// </summary>
    [Theory]
    [InlineData("Breakers!", " Tacoma", "Jo?", null, "Breakers", "Tacoma", "Jo")]
    [InlineData("Free Agents", "Tacoma", "Jo", "create_team_error_name", "Old", "Oldtown", "Old coach")]
    [InlineData("$?!", "Tacoma", "Jo", "create_team_error_name", "Old", "Oldtown", "Old coach")]
    [InlineData("Breakers", "/", "Jo", "create_team_error_name", "Old", "Oldtown", "Old coach")]
    [InlineData("Breakers", "Tacoma", "J!", "create_team_error_coach", "Old", "Oldtown", "Old coach")]
    public void A_club_takes_a_sound_name_or_keeps_its_own(string name, string city, string coach, string? refusal, string newName, string newCity, string newCoach)
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = new() { Name = "Old", City = "Oldtown", CoachName = "Old coach" };

        Assert.Equal(refusal, ClubNaming.Rename(team, team, name, city, coach));

        Assert.Equal((newName, newCity, newCoach), (team.Name, team.City, team.CoachName));
    }

    [Theory]
    [InlineData("", "Here", "")]
    [InlineData("", "Tacoma", "Tacoma")]
    [InlineData("Tacoma", "Here", "Here")]
    public void A_minor_team_without_a_city_of_its_own_gets_one_only_when_somebody_names_it(string city, string newCity, string expected)
    {
        using TestWorld world = new(seed: 1);
        // The coach's club gets the city used in the first and third rows. A minor team without a
        // city doesn't store that one as its own, but one that has Tacoma does change to it.
        SmallLeague.Found().ListTeams[0].City = "Here";
        BasketballMinorTeam team = new() { Name = "Old", City = city };

        Assert.Null(ClubNaming.Rename(team, "Sprouts", newCity));

        Assert.Equal(("Sprouts", expected), (team.Name, team.City));
    }

    [Fact]
    public void The_rivals_coach_keeps_his_name()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam own = season.ListTeams[0];
        BasketballTeam rival = season.ListTeams[1];
        own.CreateNewRival(rival.Id);
        string coach = rival.CoachName;

        // The club being renamed isn't the coach's own, given second, so the text for the coach is
        // neither judged nor stored.
        Assert.Null(ClubNaming.Rename(rival, own, "Villains", "Gotham", ""));

        Assert.Equal(("Villains", coach), (rival.Name, rival.CoachName));
    }
}
