namespace Vexa.Game.Baseball;

/// <summary>How one award is announced: BATTER of TEAM and PITCHER of PTEAM have won it.</summary>
public sealed class BaseballAwardTexts
{
    public string Subject { get; init; } = "";
    public List<string> ListPosts { get; init; } = [];
    public List<string> ListLetters { get; init; } = [];
}
