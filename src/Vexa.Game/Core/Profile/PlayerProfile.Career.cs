namespace Vexa.Game.Core;

/// <summary>What players, press, owners and the league think of the coach.</summary>
public partial class PlayerProfile
{
    private const int LeastReputation = -10;
    private const int BestOwnerReputation = 15;
    private const int OwnerReputationInNewTeam = 4;
    private const double PoorRecord = 0.4;
    private const double EvenRecord = 0.5;

    public int PlayersReputation { get; set; }
    public int PressReputation { get; set; }

    /// <summary>Decides which teams want the coach.</summary>
    public int CoachReputation { get; set; }

    /// <summary>The coach keeps his team while this is above 0.</summary>
    public int OwnerReputation { get; set; } = 2;

    /// <summary>One entry per season.</summary>
    public List<string> ListTeamCoachedInCareerMode { get; set; } = [];

    /// <summary>
    /// Whose season it was, from 1. A coach for hire has led more than one team, and a franchise player may have played for several.
    /// </summary>
    public string? GetTeamIdOf(int season) => ListTeamCoachedInCareerMode?.ElementAtOrDefault(season - 1) ?? TeamId;

    /// <summary>How many others he had been to when he first came to his club.</summary>
    public int CountClubsBefore() => (ListTeamCoachedInCareerMode ?? []).Append(TeamId).Distinct().TakeWhile(club => club != TeamId).Count();

    public int CountNotedSeasons() => ListTeamCoachedInCareerMode?.Count ?? 0;

    public void AddTeamPlayedForCareerMode(string teamId) => (ListTeamCoachedInCareerMode ??= []).Add(teamId);

    /// <summary>A season is judged: titles and playoffs count for the coach, a losing record against him.</summary>
    public void UpdateCareerModeReputation(bool isChampion, bool hasReachedPlayoffs, double winningPercentage)
    {
        int titleBonus = isChampion ? 1 : 0;
        int coachPenalty = winningPercentage switch
        {
            < 0.3 => 8,
            < PoorRecord => 2,
            < EvenRecord => 1,
            _ => 0,
        };
        int coach = CoachReputation + titleBonus + (hasReachedPlayoffs ? 1 : 0) - coachPenalty;
        int owner = OwnerReputation + titleBonus + (hasReachedPlayoffs ? 1 : -1) - GetOwnerPenalty(winningPercentage);
        CoachReputation = Math.Max(LeastReputation, coach);
        OwnerReputation = Math.Clamp(owner, LeastReputation, BestOwnerReputation);
    }

    /// <summary>The share of games to win this season for the coach to stay even without the playoffs; nothing when only they save him.</summary>
    public double? GetWinsToKeepTeam() =>
        ((double?[])[0, PoorRecord, EvenRecord]).FirstOrDefault(wins => OwnerReputation - 1 - GetOwnerPenalty(wins!.Value) > 0);

    public void ChangeTeamInCareerMode(string newTeamId)
    {
        CoachReputation = Math.Max(LeastReputation, CoachReputation - 1);
        PlayersReputation = 0;
        OwnerReputation = OwnerReputationInNewTeam;
        TeamId = newTeamId;
    }

    private static int GetOwnerPenalty(double winningPercentage) => winningPercentage switch
    {
        < PoorRecord => 3,
        < EvenRecord => 1,
        _ => 0,
    };
}
