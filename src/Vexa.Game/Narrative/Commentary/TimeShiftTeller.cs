using System.Globalization;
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
            .PutName(PlayerToken, GetLabel(game.BallOwner, isBold: true))
            .PutName(DefenderToken, game.BallDefender.Name.Bold());
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(text, game.BallOwner), '|');
    }

    public static string Describe(BasketTimeShiftChoice choice, BasketballGame game) => choice.Type == BasketballGame.TimeShiftChoice.Assist
        ? choice.ActionText.PutName(TeammateToken, GetLabel(GetReceiver(choice, game), isBold: false)).ShowNames()
        : choice.ActionText;

    /// <summary>The player's name, with what a shot of his is worth: how he has shot tonight says nothing about the next one.</summary>
    private static string GetLabel(BasketballPlayer player, bool isBold)
    {
        string name = isBold ? player.Name.Bold() : player.Name;
        return player.GetPointsPerShot() is { } points ? string.Create(CultureInfo.InvariantCulture, $"{name} ({points:0.00} points a shot)") : name;
    }

    private static BasketballPlayer GetReceiver(BasketTimeShiftChoice choice, BasketballGame game)
    {
        List<BasketballPlayer> attackers = game.OffensePlayers;
        int place = attackers.IndexOf(game.BallOwner) + choice.AssistIndexModifier;
        return place < 0 ? attackers[^1] : attackers[place % attackers.Count];
    }
}
