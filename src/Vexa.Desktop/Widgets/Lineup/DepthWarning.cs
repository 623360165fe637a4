namespace Vexa.Desktop.Widgets;

/// <summary>Speaks up before a move leaves a starter without a substitute at his position.</summary>
public static class DepthWarning
{
    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>What the move costs the team; nothing when it costs nothing.</summary>
    public static string? Describe(BasketballTeam team, IReadOnlyCollection<BasketballPlayer> leaving, IReadOnlyCollection<BasketballPlayer> joining)
    {
        string[] positions = Texts.GetStringArray("player_positions");
        string gaps = string.Join(", ", PositionDepth.FindGaps(team, leaving, joining).Select(position => positions[position]));
        return gaps.Length == 0 ? null : Texts.GetString("depth_text", gaps);
    }

    /// <summary>Whether the coach wants the move all the same. He is only asked when it costs him something.</summary>
    public static async Task<bool> IsAccepted(BasketballTeam team, IReadOnlyCollection<BasketballPlayer> leaving, IReadOnlyCollection<BasketballPlayer> joining) =>
        Describe(team, leaving, joining) is not { } warning
        || await new ConfirmPopup(Texts.GetString("depth_title"), warning, Texts.GetString("offseason_thin_no"), Texts.GetString("depth_yes")).Show();
}
