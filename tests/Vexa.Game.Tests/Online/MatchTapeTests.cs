/*
 * Plays ten matches under each rule set and looks at every tape at 101 evenly spaced times, from
 * zero to MatchTape.Length. The count of told plays must start at zero, never fall and end with
 * the whole list.
 */
namespace Vexa.Game.Tests.Online;

public sealed class MatchTapeTests
{
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public async Task A_match_is_told_from_tip_off_to_its_last_basket(bool isStreetGame, bool endsAtHundred)
    {
        using TestWorld world = new(seed: 5);
        for (int i = 0; i < 10; i++)
        {
            OnlineMatch match = await OnlineMatch.Play(MatchTeams.Create("Seattle"), MatchTeams.Create("Boise"), new BasketGameConfig { IsScoringLimitedTo100 = endsAtHundred }, isStreetGame);
            MatchTape tape = new(match.Game!);
            List<TapeMoment> moments = [.. Enumerable.Range(0, 101).Select(percent => tape.GetMoment(MatchTape.Length * percent / 100))];

            Assert.Equal(0, moments[0].PlaysTold);
            Assert.Equal(moments.Select(moment => moment.PlaysTold).Order(), moments.Select(moment => moment.PlaysTold));
            Assert.Equal(tape.Plays.Count, moments[^1].PlaysTold);
            MatchPlay last = tape.Plays.Last(play => play.Points > 0);
            Assert.Equal((match.HomeScore, match.VisitorScore), (last.HomeScore, last.VisitorScore));
            // Both halves must hold for a street game: no clock at any moment and fewer than 50
            // plays. For the others it is enough that one half fails.
            Assert.Equal(isStreetGame, moments.All(moment => moment.SecondsLeft is null) && tape.Plays.Count < 50);

            // The end of an open match takes a good part of the time, that of a decided one hardly any.
            Assert.Equal(tape.IsTense ? 48 : 0, moments.Count(moment => moment.IsTense), 5.0);
        }
    }
}
