namespace Vexa.Game.Core;

/// <summary>What players, press, owners and the league think of the coach.</summary>
public partial class PlayerProfile
{
    private const int LeastReputation = -10;
    private const int BestOwnerReputation = 15;
    private const int OwnerReputationInNewTeam = 4;

    public int PlayersReputation { get; set; }
    public int PressReputation { get; set; }

    /// <summary>Decides which teams want the coach.</summary>
    public int CoachReputation { get; set; }

    /// <summary>The coach keeps his team while this is above 0.</summary>
    public int OwnerReputation { get; set; } = 2;

    /// <summary>One entry per season.</summary>
    public List<string> ListTeamCoachedInCareerMode { get; set; } = [];

    public void AddTeamPlayedForCareerMode(string teamId) => (ListTeamCoachedInCareerMode ??= []).Add(teamId);

    /// <summary>A season is judged: titles and playoffs count for the coach, a losing record against him.</summary>
    public void UpdateCareerModeReputation(bool isChampion, bool hasReachedPlayoffs, double winningPercentage)
    {
        int titleBonus = isChampion ? 1 : 0;
        (int coachPenalty, int ownerPenalty) = winningPercentage switch
        {
            < 0.3 => (8, 3),
            < 0.4 => (2, 3),
            < 0.5 => (1, 1),
            _ => (0, 0),
        };
        int coach = CoachReputation + titleBonus + (hasReachedPlayoffs ? 1 : 0) - coachPenalty;
        int owner = OwnerReputation + titleBonus + (hasReachedPlayoffs ? 1 : -1) - ownerPenalty;
        CoachReputation = Math.Max(LeastReputation, coach);
        OwnerReputation = Math.Clamp(owner, LeastReputation, BestOwnerReputation);
    }

    public void ChangeTeamInCareerMode(string newTeamId)
    {
        CoachReputation = Math.Max(LeastReputation, CoachReputation - 1);
        PlayersReputation = 0;
        OwnerReputation = OwnerReputationInNewTeam;
        TeamId = newTeamId;
    }
}
