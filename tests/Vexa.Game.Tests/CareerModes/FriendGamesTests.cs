namespace Vexa.Game.Tests.CareerModes;

public sealed class FriendGamesTests
{
    [Fact]
    public void Who_scores_hands_the_ball_over_and_the_first_with_21_has_won()
    {
        using TestWorld world = new();
        foreach (OneOnOne game in Enumerable.Range(0, 200).Select(_ => OneOnOne.Play(CreatePlayer("A", 0.4), CreatePlayer("B", 0.3))))
        {
            Assert.InRange(Math.Max(game.FirstScore, game.SecondScore), 21, 22);
            Assert.InRange(Math.Min(game.FirstScore, game.SecondScore), 0, 20);
            Assert.Equal(game.FirstScore, game.Attacks.Where(attack => attack.IsFirsts).Sum(attack => attack.Shot.Points));
            Assert.All(game.Attacks.Zip(game.Attacks.Skip(1)), pair => Assert.Equal(pair.First.Shot.KeepsBall, pair.First.IsFirsts == pair.Second.IsFirsts));
        }
    }

    [Theory]
    [InlineData(false, 90)]
    [InlineData(true, 0)]
    public void Friends_remember_their_games_unless_they_were_online(bool isOnline, int remembered)
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        MyPlayerEngine.GetInstance().ImportGameSave(new MyFranchisePlayer(team.ListPlayers[0].Id));
        MyFranchisePlayer own = MyPlayerEngine.GetInstance().GetPlayer()!;
        MyPlayerFriend rival = new() { Id = "rival", Name = "Ama" }, partner = new() { Id = "partner", Name = "Bo", PlayerId = team.ListPlayers[1].Id };
        (BasketballPlayer player, BasketballPlayer other) = (team.ListPlayers[0], CreatePlayer("Ama", 0.35));
        int wins = 0;
        for (int i = 0; i < 30; i++)
        {
            wins += FriendGames.PlayOneOnOne(Career.Strings, player, other, rival, isOnline).HasWon ? 1 : 0;
            wins += FriendGames.PlayShootingContest(Career.Strings, player, other, rival, isOnline).HasWon ? 1 : 0;
            FriendGames.Result doubles = FriendGames.PlayTwoVsTwo(Career.Strings, team, player, other, partner, [rival, partner], isOnline);
            wins += doubles.HasWon ? 1 : 0;
            Assert.DoesNotContain(team.ListPlayers[1].Name + "/", doubles.Lines[1], StringComparison.Ordinal);
        }

        Assert.Equal(remembered, own.FriendGameWins + own.FriendGameLoses);
        Assert.Equal(isOnline ? 0 : wins, own.FriendGameWins);

        // A partner has no balance against him.
        Assert.Equal(isOnline ? 0 : 60, rival.Wins + rival.Loses);
        Assert.Equal((0, 0), (partner.Wins, partner.Loses));
        Assert.True(rival.Loses <= own.FriendGameWins && rival.Wins <= own.FriendGameLoses);
    }

    private static BasketballPlayer CreatePlayer(string name, double threePointRate)
    {
        BasketballPlayer player = SamplePlayers.CreateRated(75);
        (player.Name, player.Base3FieldGoalPercentage, player.BaseOffenseReboundsPerGame) = (name, threePointRate, 2);
        return player;
    }
}
