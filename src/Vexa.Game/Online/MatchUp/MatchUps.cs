namespace Vexa.Game.Online;

/// <summary>The questions that divide the street, one after the other and over again.</summary>
public sealed class MatchUps
{
    public List<Pair> ListPairs { get; init; } = [];

    /// <summary>The names of both sides are the texts "matchup_{Id}_left" and "…_right".</summary>
    public sealed record Pair(int Id, string LeftLogo, string RightLogo, string LeftSky, string LeftGround, string RightSky, string RightGround);
}
