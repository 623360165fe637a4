namespace Vexa.Game.LifeSim;

/// <summary>One game of the prodigy, with what it earned him.</summary>
[SavedRecord]
public class ProdigyGameResult
{
    public bool WasProdigyHome;
    public string OpponentTeamName = "";
    public int HomeScore;
    public int VisitorScore;
    public string ProdigyScoringLine = "";
    public int GameScore;
    public int ProdigyPointsReward;
    public int ProdigySkillsReward;

    public bool HasPlayerWon() => WasProdigyHome ? HomeScore > VisitorScore : VisitorScore > HomeScore;
}
