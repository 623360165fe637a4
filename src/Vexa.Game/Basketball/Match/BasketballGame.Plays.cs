using static Vexa.Game.Basketball.MatchPlay;

namespace Vexa.Game.Basketball;

/// <summary>What a match tells those who watch it. Simulated matches, which nobody watches, tell nothing.</summary>
public sealed partial class BasketballGame
{
    /// <summary>Every play in order. Only a live match has the list.</summary>
    public List<MatchPlay>? ListPlays;

    /// <summary>On the clock of the current period.</summary>
    public int SecondsLeft => Math.Max(0, QuarterDuration - secondsPlayed.TruncateToInt());

    private void TellPlay(PlayKind kind, bool isHomeTeam, BasketballPlayer? player = null, BasketballPlayer? other = null, int points = 0, int zone = 0, string? skill = null)
    {
        ListPlays?.Add(new MatchPlay
        {
            Kind = kind,
            IsHomeTeam = isHomeTeam,
            PlayerId = player?.Id ?? "",
            OtherPlayerId = other?.Id ?? "",
            Points = points,
            Zone = zone,
            Skill = skill,
            Quarter = CurrentQuarter,
            SecondsLeft = SecondsLeft,
            HomeScore = HomeTeamScore,
            VisitorScore = VisitorTeamScore,
        });
    }

    /// <summary>Tells a shot right after it was booked in the shooter's line.</summary>
    private void TellShot(PlayKind kind, BasketballPlayer shooter, BasketballPlayer? other, int points = 0)
    {
        if (ListPlays is not null)
        {
            TellPlay(kind, IsHomeOffense, shooter, other, points, LineOf(shooter).GetLastShotZone(), kind == PlayKind.Block ? null : decisiveSkill?.Name);
        }
    }
}
