namespace Vexa.Game.CareerModes;

/// <summary>Another team of the minor team's division.</summary>
[SavedRecord]
public class AiMinorTeam
{
    internal const string NoStreak = "/";

    private const int MaxCoachSkill = 10;

    public string Id = RandomExtension.GenerateShortId();
    public string Name = "";
    public string City = "";
    public string Color = "";
    public string Logo = "";
    public string CoachName = "";
    public int Wins;
    public int Loses;
    public string Streak = NoStreak;

    /// <summary>-10 to 10; added to the team's chance to win.</summary>
    public int CoachSkill = DrawCoachSkill();

    public void OnGamePlayed(bool isWin)
    {
        if (isWin)
        {
            Wins++;
        }
        else
        {
            Loses++;
        }
    }

    /// <summary>A new year, with another coach.</summary>
    public void UpgradeTeamAfterSeason()
    {
        Wins = 0;
        Loses = 0;
        Streak = NoStreak;
        CoachSkill = DrawCoachSkill();
    }

    public double GetWinPercentage() => Wins + Loses == 0 ? 0 : (double)Wins / (Wins + Loses);

    /// <summary>The games won in a row, lost ones below 0.</summary>
    public int CountStreak() => Streaks.Count(Streak);

    private static int DrawCoachSkill() => RandomExtension.NextInt(-MaxCoachSkill, MaxCoachSkill);
}
