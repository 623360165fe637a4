/*
 * Plays 60 games in hard mode with the player as host and 60 with him as visitor. Hard rules must
 * work against him and not against one fixed side, so the home team has to win over 15 games more
 * when he is the visitor.
 */
namespace Vexa.Game.Tests.Online;

public sealed class OnlineMatchTests
{
    /// <summary>In a league he is a visitor every other time.</summary>
    [Fact]
    public async Task Hard_rules_are_hard_for_the_player_wherever_he_plays()
    {
        using TestWorld world = new(seed: 51);
        int asHost = await CountHomeWins(OnlineMatch.CoachSide.Home), asVisitor = await CountHomeWins(OnlineMatch.CoachSide.Visitor);
        Assert.True(asVisitor > asHost + 15, $"The home team has won {asVisitor} against him and {asHost} with him.");

        static async Task<int> CountHomeWins(OnlineMatch.CoachSide side)
        {
            int wins = 0;
            for (int game = 0; game < 60; game++)
            {
                BasketGameConfig rules = new() { IsHardMode = true };
                wins += (await OnlineMatch.Play(MatchTeams.Create("Seattle"), MatchTeams.Create("Boise"), rules, side: side)).HasWon ? 1 : 0;
            }

            return wins;
        }
    }
}
