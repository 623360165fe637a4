using static Vexa.Game.Basketball.BasketTimeShiftSituation;

namespace Vexa.Game.Narrative;

/// <summary>Tells the coach of the moment in which he decides, with the names of those who are in it.</summary>
public static class TimeShiftTeller
{
    private const string PlayerToken = "PLAYER";
    private const string DefenderToken = "DEFENDER";
    private const string TeammateToken = "TEAMMATE";

    public static string Describe(BasketTimeShiftSituation situation, BasketballGame game)
    {
        string text = situation.Description
            .PutName(PlayerToken, GetLabel(game, game.BallOwner, isBold: true))
            .PutName(DefenderToken, game.BallDefender.name.Bold());
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(text, game.BallOwner), '|');
    }

    public static string Describe(BasketTimeShiftChoice choice, BasketballGame game) => choice.Type == BasketballGame.TimeShiftChoice.Assist
        ? choice.ActionText.PutName(TeammateToken, GetLabel(game, GetReceiver(choice, game), isBold: false)).ShowNames()
        : choice.ActionText;

    /// <summary>The player's name, with his shots once he has taken one.</summary>
    public static string GetLabel(BasketballGame game, BasketballPlayer player, bool isBold)
    {
        BasketGameStats line = game.GetGameStats(player);
        string name = isBold ? player.name.Bold() : player.name;
        return line.GetFieldGoalsAttempts() == 0 ? name : $"{name} ({line.GetFieldGoals()}/{line.GetFieldGoalsAttempts()})";
    }

    private static BasketballPlayer GetReceiver(BasketTimeShiftChoice choice, BasketballGame game)
    {
        List<BasketballPlayer> attackers = game.OffensePlayers;
        int place = attackers.IndexOf(game.BallOwner) + choice.AssistIndexModifier;
        return place < 0 ? attackers[^1] : attackers[place % attackers.Count];
    }
}
