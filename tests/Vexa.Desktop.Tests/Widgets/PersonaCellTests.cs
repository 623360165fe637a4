/*
 * Checks which role a post shows beside its author, for a club, its coach and a player, by filling
 * a cell with each message and reading the role back.
 */
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Widgets;

public sealed class PersonaCellTests
{
    [AvaloniaFact]
    public async Task A_club_remains_the_author_of_its_posts_under_a_new_name()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        PersonaMessage told = CoachPosts.Publish(PostVoice.Club, "Doors open at six.");
        // Renamed only after the post was published: the message has to lead to its club by
        // something other than the current name.
        team.Name = "Somebody Else";

        Assert.Equal("Team account", ReadRole(told));
        Assert.Equal("Head coach", ReadRole(CoachPosts.Publish(PostVoice.Coach, "I'll be there at five.")));
        Assert.Equal("Player", ReadRole(Career.Feed.AddGenericMessage(team.ListPlayers[0].Name, "I won't.", false, 0, team.Id)));

        // Each post gets a new cell, so no role can be left over from the one before.
        static string? ReadRole(PersonaMessage post)
        {
            PersonaCell cell = new();
            cell.SetMessage(null, post, BasketballDataContainer.Instance.GetSeason()!.ListTeams, true);
            return cell.PersonaRole.Text;
        }
    }
}
