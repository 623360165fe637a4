namespace Vexa.Game.CareerModes;

/// <summary>
/// What the franchise player and a friend play between two league games. In the career he remembers who won, as does a friend who has played against him;
/// online games leave no trace.
/// </summary>
public static class FriendGames
{
    private const int ContestShots = 21;

    /// <summary>Nobody guards a shooter in a contest.</summary>
    private const double OpenShot = 1.5;

    public static Result PlayOneOnOne(IStringProvider texts, BasketballPlayer player, BasketballPlayer friendPlayer, MyPlayerFriend friend, bool isOnline)
    {
        OneOnOne game = OneOnOne.Play(player, friendPlayer);
        Remember(friend, game.HasFirstWon, isOnline);
        return new Result(
            game.HasFirstWon,
            texts.GetString("my_player_friends_game_oneone_hint", friend.Name),
            [
                Write(texts, player.Name, game.FirstScore),
                Write(texts, friend.Name, game.SecondScore),
                texts.GetString("my_player_friends_game_oneone_result", (game.HasFirstWon ? player.Name : friend.Name).EscapeTags().Bold()),
            ],
            [.. game.Attacks.Select(attack => (attack.FirstScore, attack.SecondScore))]);
    }

    /// <summary>A draw is decided by one more shot.</summary>
    public static Result PlayShootingContest(IStringProvider texts, BasketballPlayer player, BasketballPlayer friendPlayer, MyPlayerFriend friend, bool isOnline)
    {
        (int playerShots, int friendShots) = (0, 0);
        List<(int, int)> course = [];
        for (int i = 0; i < ContestShots; i++)
        {
            playerShots += MakesOpenThree(player) ? 1 : 0;
            friendShots += MakesOpenThree(friendPlayer) ? 1 : 0;
            course.Add((playerShots, friendShots));
        }

        if (playerShots == friendShots)
        {
            bool isPlayersShot = RandomExtension.GetRandomBool();
            playerShots += isPlayersShot ? 1 : 0;
            friendShots += isPlayersShot ? 0 : 1;
            course.Add((playerShots, friendShots));
        }

        bool hasWon = playerShots > friendShots;
        Remember(friend, hasWon, isOnline);
        return new Result(
            hasWon,
            texts.GetString("my_player_friends_game_shooting_hint", friend.Name),
            [
                $"{Write(texts, player.Name, playerShots)}/{ContestShots}",
                $"{Write(texts, friend.Name, friendShots)}/{ContestShots}",
                texts.GetString("my_player_friends_game_shooting_result", (hasWon ? player.Name : friend.Name).EscapeTags().Bold()),
            ],
            course);
    }

    /// <summary>With the friend against two others: friends when there are enough, else two from the team.</summary>
    /// <param name="friends">All whom the player could call.</param>
    public static Result PlayTwoVsTwo(
        IStringProvider texts,
        BasketballTeam coachTeam,
        BasketballPlayer player,
        BasketballPlayer friendPlayer,
        MyPlayerFriend friend,
        IReadOnlyList<MyPlayerFriend> friends,
        bool isOnline)
    {
        List<BasketballPlayer> opponents = FindOpponents(coachTeam, player, friend, friends);
        (BasketballPlayer first, BasketballPlayer second) = (opponents[0], opponents[1]);
        (int score, int otherScore) = (0, 0);
        List<(int, int)> course = [];
        bool isOurBall = RandomExtension.GetRandomBool();
        while (score < StreetShot.WinningScore && otherScore < StreetShot.WinningScore)
        {
            (BasketballPlayer ours, BasketballPlayer theirs) = RandomExtension.GetRandomBool() ? (player, first) : (friendPlayer, second);
            StreetShot shot = isOurBall ? StreetShot.Take(ours, theirs) : StreetShot.Take(theirs, ours);
            score += isOurBall ? shot.Points : 0;
            otherScore += isOurBall ? 0 : shot.Points;
            course.Add((score, otherScore));

            // Here who scores goes on.
            isOurBall = shot.IsMade || shot.KeepsBall ? isOurBall : !isOurBall;
        }

        bool hasWon = score > otherScore;
        Remember(null, hasWon, isOnline);
        (string Winner, string Partner) winners = hasWon ? (player.Name, friend.Name) : (first.Name, second.Name);
        return new Result(
            hasWon,
            texts.GetString("my_player_friends_game_twotwo_hint", friend.Name, first.Name, second.Name),
            [
                Write(texts, $"{player.Name}/{friend.Name}", score),
                Write(texts, $"{first.Name}/{second.Name}", otherScore),
                texts.GetString("my_player_friends_game_twotwo_result", winners.Winner.EscapeTags().Bold(), winners.Partner.EscapeTags().Bold()),
            ],
            course);
    }

    private static string Write(IStringProvider texts, string name, int score) => texts.GetString("label_and_text", name.EscapeTags(), score);

    private static bool MakesOpenThree(BasketballPlayer shooter)
    {
        int roll = RandomExtension.RollD100();
        return shooter.Base3FieldGoalPercentage * OpenShot * RandomExtension.NextDouble(0.9, 1.1) * 100 > roll;
    }

    private static List<BasketballPlayer> FindOpponents(BasketballTeam team, BasketballPlayer player, MyPlayerFriend friend, IReadOnlyList<MyPlayerFriend> friends)
    {
        if (friends.Count > 2)
        {
            List<MyPlayerFriend> others = [.. friends.Where(other => other.Id != friend.Id)];
            others.Shuffle();
            return [.. others.Take(2).Select(CreatePlayer)];
        }

        List<BasketballPlayer> teammates = team.ListPlayers.FindAll(teammate => teammate.Id != player.Id && teammate.Id != friend.PlayerId);
        teammates.Shuffle();
        return [.. teammates.Take(2)];
    }

    /// <summary>The friend as he plays.</summary>
    public static BasketballPlayer CreatePlayer(MyPlayerFriend friend)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(friend.Name, friend.Position, SportsPlayer.PlayerLevelAllStar, 0);
        player.UpdateFromFranchisePlayer(friend.Shooting, friend.Shooting3, friend.Rebounds, friend.Passing, friend.Defense);
        return player;
    }

    /// <param name="rival">The friend whom he has played against; nobody when they were on one side.</param>
    private static void Remember(MyPlayerFriend? rival, bool hasPlayerWon, bool isOnline)
    {
        if (!isOnline)
        {
            rival?.OnActivityDone(!hasPlayerWon);
            MyPlayerEngine.GetInstance().GetPlayer()?.OnActivityDone(hasPlayerWon);
        }
    }

    /// <param name="HasWon">The franchise player, alone or with his friend.</param>
    /// <param name="Hint">What was played, and with whom.</param>
    /// <param name="Lines">Both scores, then the winner; rich text.</param>
    /// <param name="Course">How it stood after each attack or pair of shots, the franchise player's side first.</param>
    public sealed record Result(bool HasWon, string Hint, IReadOnlyList<string> Lines, IReadOnlyList<(int Own, int Other)> Course);
}
