namespace Vexa.Desktop.Widgets;

/// <summary>Lets the coach give one player orders of his own.</summary>
public sealed class IndividualStrategyPicker : GenericStringPickerPopup
{
    /// <summary>Whether the coach has given any. He is told when the player isn't trained well enough to follow them.</summary>
    public async Task<bool> Choose(BasketballPlayer player)
    {
        if (!GamePlan.CanHaveStrategy(player))
        {
            ToastWithTranslation("player_individual_strategy_training");
            return false;
        }

        int choice = await Show(GetString("player_individual_strategy"), GetStringArray("individual_strategies"), (int)player.Strategy);
        if (choice < 0)
        {
            return false;
        }

        GamePlan.Choose(player, (BasketballPlayer.IndividualStrategy)choice);
        ToastWithTranslation("my_player_strategy_success");
        return true;
    }
}
