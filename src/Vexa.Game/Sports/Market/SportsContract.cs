namespace Vexa.Game.Sports;

/// <summary>A player's contract, or an offer of one.</summary>
[SavedRecord]
public class SportsContract
{
    private const int DefaultFanFactor = 50;

    public int duration { get; private set; }

    /// <summary>Salary of one season, in the money unit of budgets.</summary>
    public double money { get; private set; }

    public bool isExtension;
    public bool isMinorTeam;
    public bool isInternational;
    public int remainingDuration { get; protected set; }

    /// <summary>The team that made the offer.</summary>
    public string? teamId;

    /// <summary>The offering team's popularity, which draws the player.</summary>
    public int fanFactor = DefaultFanFactor;

    /// <summary>Signed only to fill a roster; such a player can't be traded.</summary>
    public bool IsScrubContract;

    /// <summary>Signed as a free agent not long ago; such a player can't be traded yet.</summary>
    public bool IsRestrictedByFa;

    public SportsContract()
    {
    }

    public SportsContract(int duration, double money, bool isExtension, bool isMinorTeam)
    {
        this.duration = duration;
        this.money = Math.Max(0, money);
        this.isExtension = isExtension;
        this.isMinorTeam = isMinorTeam;
        remainingDuration = duration;
    }

    public SportsContract(int duration, double money, bool isExtension, bool isMinorTeam, string? teamId, int fanFactor)
        : this(duration, money, isExtension, isMinorTeam)
    {
        this.teamId = teamId;
        this.fanFactor = fanFactor;
    }

    public bool IsExpired() => remainingDuration == 0 && !isMinorTeam;

    public void AddOneYear()
    {
        if (!isMinorTeam)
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

    internal void CountDown() => remainingDuration--;
}
