/*
 * Checks that a club's best scorer of last year is noticed when he first meets it with another
 * club, and that the preview and the article mention him. The test saves one finished day as last
 * year, moves players to the next opponent, then plays that game.
 */
using System.Globalization;

namespace Vexa.Game.Tests.League;

public sealed class HomecomingTests
{
    [Fact]
    public void A_club_knows_its_best_scorer_when_he_first_comes_back_with_another_one()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam formerClub = season.ListTeams[0];
        SmallLeague.FinishDay(season);
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 1, formerClub.Id);
        // The statistics were saved for year 1, so a count of 2 makes them those of last year.
        DataContainer.Instance.GetPlayer()!.SeasonsCount = 2;
        int day = season.CurrentDay;
        BasketballGameScore game = season.GetGameDay(day)!.GetGameScoreByTeamId(formerClub.Id)!;
        BasketballTeam club = season.GetTeamById(game.GetOpponentId(formerClub.Id))!;
        // The order is copied before Move changes the club's list. The last of them leaves first,
        // to show that an ordinary former player is no homecoming.
        List<BasketballPlayer> scorers = [.. formerClub.ListPlayers.OrderByDescending(player => player.GetSeasonPtsPerGame())];

        Move(scorers[^1]);
        Assert.Null(Homecoming.Find(season, formerClub, club, day));
        Move(scorers[0]);
        // The average is read before the game is played, since the article must still quote this
        // number after the player's statistics have changed.
        double average = scorers[0].GetSeasonPtsPerGame();
        Assert.Equal(new Homecoming(scorers[0], formerClub, average), Homecoming.Find(season, formerClub, club, day));
        Assert.Contains(scorers[0].Name, MatchPreview.Of(season, club, formerClub).Quote, StringComparison.Ordinal);

        SmallLeague.FinishDay(season);
        Assert.Null(Homecoming.Find(season, formerClub, club, day + 1));
        Assert.Contains(average.ToString("0.0 'points a game'", CultureInfo.InvariantCulture), Career.BasketballArticles.CreateArticleFromGameScore(season, game)!.Content, StringComparison.Ordinal);

        void Move(BasketballPlayer player)
        {
            formerClub.ListPlayers.Remove(player);
            club.AddNewPlayer(player);
            // He starts at his position.
            club.ListPlayers.Remove(player);
            club.ListPlayers.Insert(player.Position, player);
        }
    }
}
