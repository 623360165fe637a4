using static Vexa.Game.Basketball.BasketTimeShiftSituation;

namespace Vexa.Game.Basketball;

/// <summary>One of the coach's five in an attack that he may direct, where he stands and who defends him.</summary>
public sealed record CourtAttacker(BasketballPlayer Player, BasketballPlayer? Opponent, BasketballGame.TimeShiftChoice Shot, bool HasBall)
{
    private const int PaintChance = 40;
    private const int ThreePointChance = 25;
    private const int ChancePerPosition = 5;

    /// <summary>Where he stands, as in <see cref="BasketGameStats.ListShotPositions"/>.</summary>
    public int Zone { get; init; }

    /// <summary>What his shots of this kind have brought this season; nothing before he has taken enough of them.</summary>
    public double? PointsPerShot => Player.GetPointsPerShot(isThreePointer: Shot == BasketballGame.TimeShiftChoice.ShotLong);

    /// <summary>Places the five. The bigger the players before him, the likelier one stands in the paint.</summary>
    public static List<CourtAttacker> PlaceAll(BasketballGame game, BasketballTeam coachTeam)
    {
        bool isHome = coachTeam.Id == game.HomeTeam.Id;
        List<BasketballPlayer> players = isHome ? game.HomePlayersOnFloor : game.VisitorPlayersOnFloor;
        List<BasketballPlayer> opponents = isHome ? game.VisitorPlayersOnFloor : game.HomePlayersOnFloor;
        int paintChance = PaintChance;
        int threePointChance = ThreePointChance;
        List<CourtAttacker> attackers = [];
        for (int place = 0; place < players.Count; place++)
        {
            BasketballPlayer player = players[place];
            paintChance += ChancePerPosition * player.Position;
            threePointChance -= ChancePerPosition * player.Position;
            BasketballGame.TimeShiftChoice shot = RandomExtension.RollD100() < paintChance ? BasketballGame.TimeShiftChoice.ShotPaint
                : RandomExtension.RollD100() < threePointChance ? BasketballGame.TimeShiftChoice.ShotLong
                : BasketballGame.TimeShiftChoice.ShotMidrange;
            attackers.Add(new CourtAttacker(player, opponents.ElementAtOrDefault(place), shot, ReferenceEquals(player, game.BallOwner)));
        }

        return attackers;
    }

    /// <summary>The coach's order that this player shoots, from a pass unless he has the ball already.</summary>
    public BasketTimeShiftChoice Choose(BasketballPlayer ballOwner) => new()
    {
        Type = Shot,
        Zone = Zone,
        ForcedOwnerId = Player.Id,
        IsForcingAssist = !HasBall,
        ForcedAssistPlayerId = ballOwner.Id,
    };
}
