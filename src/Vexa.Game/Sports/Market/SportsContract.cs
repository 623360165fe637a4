namespace Vexa.Game.Sports;

/// <summary>A player's contract, or an offer of one.</summary>
[SavedRecord]
public class SportsContract
{
    private const int DefaultFanFactor = 50;

    public int Duration { get; private set; }

    /// <summary>Salary of one season, in the money unit of budgets.</summary>
    public double Money { get; private set; }

    public bool IsExtension;
    public bool IsMinorTeam;
    public bool IsInternational;
    public int RemainingDuration { get; protected set; }

    /// <summary>The team that made the offer.</summary>
    public string? TeamId;

    /// <summary>The offering team's popularity, which draws the player.</summary>
    public int FanFactor = DefaultFanFactor;

    /// <summary>Signed only to fill a roster; such a player can't be traded.</summary>
    public bool IsScrubContract;

    /// <summary>Signed as a free agent not long ago; such a player can't be traded yet.</summary>
    public bool IsRestrictedByFa;

    public SportsContract()
    {
    }

    public SportsContract(int duration, double money, bool isExtension, bool isMinorTeam)
    {
        Duration = duration;
        Money = Math.Max(0, money);
        IsExtension = isExtension;
        IsMinorTeam = isMinorTeam;
        RemainingDuration = duration;
    }

    public SportsContract(int duration, double money, bool isExtension, bool isMinorTeam, string? teamId, int fanFactor)
        : this(duration, money, isExtension, isMinorTeam)
    {
        TeamId = teamId;
        FanFactor = fanFactor;
    }

    public bool IsExpired() => RemainingDuration == 0 && !IsMinorTeam;

    public void AddOneYear()
    {
        if (!IsMinorTeam)
        {
            CountDown();
        }

        IsRestrictedByFa = false;
    }

    /// <summary>Lifts the free-agent restriction; answers whether there was one.</summary>
    public bool ExpiresFaStatus()
    {
        bool wasRestricted = IsRestrictedByFa;
        IsRestrictedByFa = false;
        return wasRestricted;
    }

    internal void CountDown() => RemainingDuration--;
}
