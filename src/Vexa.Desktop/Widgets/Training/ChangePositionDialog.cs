namespace Vexa.Desktop.Widgets;

/// <summary>Offers a player the one other position that he can learn. Never asked about a centre.</summary>
public sealed class ChangePositionDialog(BasketballPlayer player, BasketballTeam team) : TrainingPointsPopup(
    Avatar.Of(player),
    TranslationService.Instance.GetString("player_change_position"),
    TranslationService.Instance.GetString(
        "training_use_for_player_position",
        player.GetChangePositionPrice(),
        player.Name,
        PlayerUiHelper.GetPlayerPositionLabel(TranslationService.Instance, player.GetPossiblePositionIndex()).LcFirst()),
    player.GetChangePositionPrice(),
    team,
    team.CanPayPositionChange(player));
