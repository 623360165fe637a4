/*
 * Builds labels by using a player's stored numbers as indexes into arrays of texts, so the order
 * of those arrays has to agree with the numbers, and a number outside them throws. Some overloads
 * get the arrays from the caller; the others fetch them from the string provider by key. With a
 * provider, level and position are looked up separately and then joined by JoinLabels through a
 * translated pattern.
 */
namespace Vexa.Game.Core;

/// <summary>The labels of a player's level, position and hand on cards, in lists and in generated texts.</summary>
public static class PlayerUiHelper
{
    /// <summary>
    /// The level comes first here whatever the language, unlike in the overloads that go through
    /// JoinLabels.
    /// </summary>
    public static string GetLevelAndPositionLabel(BasketballPlayer player, string[] positions, string[] levels) =>
        $"{levels[player.PlayerLevel]} {positions[player.Position].LcFirst()}";

    public static string GetLevelAndPositionLabel(FootballPlayer player, string[] positions, string[] levels) =>
        $"{levels[player.PlayerLevel]} {positions[player.PlayerPosition].LcFirst()}";

    public static string GetLevelAndPositionLabel(IStringProvider provider, BasketballPlayer player)
    {
        // For a legendary player this label replaces the level's own, and PlayerLevel isn't read.
        string level = player.IsLegendary() ? provider.GetString("player_level_legendary") : GetLevelLabel(provider, player);
        return JoinLabels(provider, level, GetPlayerPositionLabel(provider, player));
    }

    public static string GetLevelAndPositionLabel(IStringProvider provider, BaseballPlayer player) =>
        JoinLabels(provider, GetLevelLabel(provider, player), GetPlayerPositionLabel(provider, player));

    public static string GetPlayerPositionLabel(IStringProvider provider, int positionIndex) => provider.GetStringArray("player_positions")[positionIndex];

    public static string GetPlayerPositionLabel(IStringProvider provider, BasketballPlayer player) => GetPlayerPositionLabel(provider, player.Position);

    public static string GetPlayerPositionLabel(IStringProvider provider, RetiredPlayer player) => GetPlayerPositionLabel(provider, player.Position.ToInt());

    public static string GetPlayerPositionLabel(IStringProvider provider, BasketCustomRosterDataPlayer player) => GetPlayerPositionLabel(provider, player.Position);

    public static string GetPlayerPositionLabel(IStringProvider provider, ProdigyCharacter character) => GetPlayerPositionLabel(provider, character.Position);

    /// <summary>
    /// Football has an array of its own, so PlayerPosition must not be used as an index into
    /// "player_positions".
    /// </summary>
    public static string GetPlayerPositionLabel(IStringProvider provider, FootballPlayer player) => provider.GetStringArray("football_positions")[player.PlayerPosition];

    public static string GetPlayerPositionLabel(IStringProvider provider, BaseballPlayer player)
    {
        // Pitchers are named by role instead of by position. IsStarter is asked first, so a
        // starter is never labelled closer.
        if (player is BaseballPitcher pitcher)
        {
            return provider.GetString(pitcher.IsStarter ? "starter" : pitcher.IsCloser() ? "closer" : "reliever");
        }

        // The two arrays run in parallel: a letter found at index 2 of the acronyms takes the name
        // at index 2 of "batter_positions". They must be translated in the same order; a letter
        // that isn't found gives -1, and the next line throws.
        int index = Array.IndexOf(provider.GetStringArray("batter_positions_acronyms"), player.GetPositionLetter());
        return provider.GetStringArray("batter_positions")[index];
    }

    public static string GetPlayerPositionAcronym(IStringProvider provider, BasketballPlayer player) =>
        provider.GetStringArray("player_positions_acronyms")[player.Position];

    /// <summary>
    /// Switch hitters are asked for first, because otherwise their Hand would decide and they would
    /// be shown as left or right.
    /// </summary>
    public static string GetHandLabel(IStringProvider provider, BaseballPlayer player) =>
        provider.GetString(player is BaseballBatter { IsSwitchHitter: true } ? "switch_hitter" : IsLeftHanded(player) ? "left_hand" : "right_hand");

    public static string GetHandLabelAcronym(IStringProvider provider, BaseballPitcher player) =>
        provider.GetString(IsLeftHanded(player) ? "left_hand_pitcher" : "right_hand_pitcher");

    /// <summary>
    /// Goes by Hand alone, so a switch hitter gets the left or right acronym here.
    /// </summary>
    public static string GetHandLabelRegularAcronym(IStringProvider provider, BaseballPlayer player) =>
        provider.GetString(IsLeftHanded(player) ? "left_hand_acronym" : "right_hand_acronym");

    public static string FormatInningsPitcher(double innings) => Strings.FormatInningsPitcher(innings);

    /// <summary>In the language's own order: "Rookie center", "Pivot rookie".</summary>
    private static string JoinLabels(IStringProvider provider, string level, string position) =>
        provider.GetString("player_level_and_position", level, position.LcFirst()).UcFirst();

    private static string GetLevelLabel(IStringProvider provider, SportsPlayer player) => provider.GetStringArray("player_level")[player.PlayerLevel];

    /// <summary>
    /// Every value other than HandLeft counts as right-handed in the labels above.
    /// </summary>
    private static bool IsLeftHanded(BaseballPlayer player) => player.Hand == BaseballPlayer.HandLeft;
}
