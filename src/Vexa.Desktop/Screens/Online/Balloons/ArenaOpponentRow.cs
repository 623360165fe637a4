namespace Vexa.Desktop.Screens.Online;

/// <summary>Somebody who is up in the arena.</summary>
/// <param name="Coach">With his rating there, and with the multiplier as his rank.</param>
public sealed record ArenaOpponentRow(StudioUser Coach, BasketballTeam Club)
{
    private const int HighestMultiplier = 3;

    public string Name => Club.ToString();

    public string Elo => Figures.Grouped(Coach.Elo);

    public string Times => "×" + Figures.Whole(Coach.Rank);

    public bool IsHighest => Coach.Rank >= HighestMultiplier;

    public bool IsLowest => Coach.Rank <= 1;

    public static ArenaOpponentRow Of(StudioUser coach) => new(coach, CoachWindow.GetClub(coach));

    /// <summary>What a screen reader says.</summary>
    public override string ToString() => $"{Name}, {Elo}, {Times}";
}
