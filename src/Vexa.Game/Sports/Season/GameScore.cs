namespace Vexa.Game.Sports;

/// <summary>One game's result.</summary>
[SavedRecord]
public abstract class GameScore
{
    public string Id = "";
    public string HomeTeamId = "";
    public string VisitorTeamId = "";

    /// <summary>The visitor while the score is level.</summary>
    public string GetWinnerTeamId() => GetHomeTeamScore() > GetVisitorTeamScore() ? HomeTeamId : VisitorTeamId;

    public string GetLoserTeamId() => GetOpponentId(GetWinnerTeamId());

    public abstract int GetHomeTeamScore();

    public abstract int GetVisitorTeamScore();

    /// <summary>A game without any score counts as not played.</summary>
    public bool HasBeenPlayed() => GetHomeTeamScore() > 0 || GetVisitorTeamScore() > 0;

    /// <summary>The game is open again.</summary>
    public abstract void ForgetResult();

    /// <summary>Drops what the stored result does not need.</summary>
    public virtual void PrepareForSave()
    {
    }

    /// <summary>Against whom this team plays.</summary>
    public string GetOpponentId(string teamId) => HomeTeamId == teamId ? VisitorTeamId : HomeTeamId;

    public int GetWinnerScore() => Math.Max(GetHomeTeamScore(), GetVisitorTeamScore());

    public int GetLoserScore() => Math.Min(GetHomeTeamScore(), GetVisitorTeamScore());
}
