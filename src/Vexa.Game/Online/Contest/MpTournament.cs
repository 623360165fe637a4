namespace Vexa.Game.Online;

/// <summary>The contest of the franchises, which lasts a week.</summary>
[SavedRecord]
public sealed class MpTournament : MpApiResponse
{
    /// <summary>For the winner's franchise, before his bonus for staying there.</summary>
    public const int PointsForWin = 10;
    public const int PointsForLoss = 3;

    public string Title = "";

    /// <summary>The codes of the week's rules, divided by commas.</summary>
    public string Modifiers = "";

    public bool IsEnabled;

    /// <summary>-1 before there was one.</summary>
    public int LastFranchiseWinner = -1;

    public int LastFranchiseLoser = -1;

    /// <summary>Each at the place of its franchise's id.</summary>
    public List<MpTournamentFranchiseRanking> FranchisePoints = [];

    /// <summary>In milliseconds since 1970.</summary>
    public long EndDate;

    /// <summary>When there are new games, in milliseconds since 1970.</summary>
    public long NextResetTime;

    /// <summary>Also the season of the online pass.</summary>
    public int Week;

    /// <summary>The key of what the pass says this week.</summary>
    public string BattlePassMessage = "";

    public int[] GetModifiers() => [.. Modifiers.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(code => int.TryParse(code, out int number) ? number : -1).Where(number => number >= 0)];
}
