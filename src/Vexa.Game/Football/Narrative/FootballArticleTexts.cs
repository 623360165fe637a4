namespace Vexa.Game.Football;

/// <summary>What the paper writes only where football is played.</summary>
public sealed class FootballArticleTexts
{
    /// <summary>Who mails the results of the votes.</summary>
    public string AwardSender { get; init; } = "";

    public List<string> ListAllStarTitles { get; init; } = [];

    /// <summary>PLAYERS is a list, a line for each.</summary>
    public List<string> ListAllStarMessages { get; init; } = [];
}
