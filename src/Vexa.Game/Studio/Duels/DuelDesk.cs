/*
 * Handles the duels of a player's own franchise player, with all state kept in the account's
 * DuelRecord. A save sets who plays and at which rating, a ranked play stores the opponent's tag,
 * and a ranked report is booked against that tag and clears it. So the calls have an order:
 * without a save there is no rating to draw by, and without a drawn opponent a report is refused.
 */
using System.Globalization;

namespace Vexa.Game.Studio;

/// <summary>The court between the houses, where the players of other coaches wait for a duel.</summary>
internal sealed class DuelDesk : StudioDesk
{
    private const int MostLetters = 60;

    /// <summary>With the best shoes.</summary>
    private const int MostRating = 150;

    public override IReadOnlyList<string> Paths => ["myPlayer/"];

    /// <summary>
    /// A friendly report only tells whether the opponent's tag is known; neither rating nor energy
    /// changes. A save is read and checked in full before Welcome touches the record.
    /// </summary>
    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        return request.Path switch
        {
            "myPlayer/save" => Welcome(Read(request), account.Duels),
            "myPlayer/play/ranked" => FindOpponent(coaches, account.Duels),
            "myPlayer/played/ranked" => Book(request, account, coaches),
            "myPlayer/profile" => Duellists.Describe(coaches.Get(request["gamerTag"])),
            "myPlayer/played/friendly" => new MpApiResponse { Success = coaches.Get(request["opponentTag"]) is not null },
            _ => throw Unknown(),
        };
    }

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) =>
        (user.MyPlayerRankedEnergy, user.MyPlayerRankedElo) = (account.Duels.Energy.GetLeft(DuelRecord.DuelsADay), account.Duels.Elo);

    private static MpMyPlayerProfile Read(StudioRequest request)
    {
        MpMyPlayerProfile player = new()
        {
            PlayerName = request["PlayerName"],
            Position = request.GetInt("Position"),
            Stat1 = request.GetInt("Stat1"),
            Stat2 = request.GetInt("Stat2"),
            Stat3 = request.GetInt("Stat3"),
            Stat4 = request.GetInt("Stat4"),
            Stat5 = request.GetInt("Stat5"),
        };
        int[] ratings = [player.Stat1, player.Stat2, player.Stat3, player.Stat4, player.Stat5];
        // One value out of range refuses the whole player: the name needs 1 to 60 characters, each
        // rating 1 to 150.
        return player.PlayerName.Length is > 0 and <= MostLetters
            && player.Position is >= 0 and <= BasketballPlayer.PositionCenter
            && ratings.All(rating => rating is > 0 and <= MostRating)
                ? player
                : throw new StudioRefusal("studio_refused_unreadable");
    }

    /// <summary>A new player has to find his own place; whoever comes again keeps it, however much he has trained.</summary>
    private static MpApiResponse Welcome(MpMyPlayerProfile player, DuelRecord duels)
    {
        if (duels.Player != player.PlayerName)
        {
            // Has to come before the next assignment, which overwrites both name and rating. If A
            // leaves with 900 and B is sent, 900 is kept under A and comes back with that name. A
            // stored 0 doesn't count as known, so such a player is measured.
            duels.Players[duels.Player] = duels.Elo;
            (duels.Player, duels.Elo, duels.Opponent) = (player.PlayerName, duels.Players.GetValueOrDefault(player.PlayerName) is > 0 and var known ? known : Duellists.Measure(player), null);
        }

        return new MpApiResponse { Success = true };
    }

    private static MpMyPlayerProfile FindOpponent(Coaches coaches, DuelRecord duels)
    {
        if (duels.Elo == 0)
        {
            throw new StudioRefusal("studio_refused_no_duellist");
        }

        duels.Energy.Check(DuelRecord.DuelsADay);
        // Whoever asks again gets the same opponent, so nobody can be skipped by asking twice.
        // Another is drawn only if none waits or Find no longer knows his tag.
        if (duels.Opponent is not { } waiting || coaches.Find(waiting) is not { } opponent)
        {
            opponent = coaches.DrawNear(duels.Elo, coach => coach.GetDuelElo(StudioClock.Today), duels.Last);
            duels.Opponent = opponent.GamerTag;
        }

        return Duellists.Describe(opponent);
    }

    private static MpApiResponse Book(StudioRequest request, StudioAccount account, Coaches coaches)
    {
        DuelRecord duels = account.Duels;
        if (duels.Opponent is not { } tag || !tag.Equals(request["opponentTag"], StringComparison.OrdinalIgnoreCase))
        {
            throw new StudioRefusal("studio_refused_not_begun");
        }

        (int own, int other) = (request.GetInt("d"), request.GetInt("v"));
        // Exactly one side must have the winning score and the other between 0 and one less. A
        // draw at the winning score fails the second test.
        if (Math.Max(own, other) != StreetShot.WinningScore || Math.Min(own, other) is < 0 or StreetShot.WinningScore)
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        // Energy is only checked when an opponent is sought and used here, after the refusals
        // above.
        duels.Energy.Begin(DuelRecord.DuelsADay);
        // Never falls below 1, because 0 means that nobody was sent and would stop FindOpponent: a
        // sum of -6 becomes 1.
        duels.Elo = Math.Max(1, duels.Elo + OnlineElo.GetGain(duels.Elo, coaches.Get(tag).GetDuelElo(StudioClock.Today), own > other));
        duels.Opponent = null;
        // The latest comes first, followed by three older ones, which makes the four of Resting.
        duels.Last = [tag, .. duels.Last.Take(DuelRecord.Resting - 1)];
        account.OnGamePlayed(own > other);
        return new MpApiResponse { Success = true, Message = duels.Elo.ToString(CultureInfo.InvariantCulture) };
    }
}
