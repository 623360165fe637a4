namespace Vexa.Desktop.Widgets;

/// <summary>Offers the training of a player's defence, which there is once.</summary>
public sealed class PlayerDefenseTrainingDialog(BasketballPlayer player, BasketballTeam team) : TrainingPointsPopup(
    Avatar.Of(player),
    TranslationService.Instance.GetString("player_train_defense"),
    TranslationService.Instance.GetString("training_use_for_player_defense", player.GetDefenseTrainingPrice(), player.Name),
    player.GetDefenseTrainingPrice(),
    team,
    team.TrainingPoints >= player.GetDefenseTrainingPrice());
