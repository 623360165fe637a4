/*
 * Offers to pay for one training with coins or with training points and hands the choice back as a
 * Payment. The caller does the paying; nothing is deducted here.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Asks how a training is to be paid.</summary>
public sealed class JourneyTrainingPopup : QuestionPopup<JourneyTrainingPopup.Payment>
{
    public JourneyTrainingPopup(JourneyPlayer player, int price, int trainingPoints, int coins)
        : base(Payment.None)
    {
        (Title, DialogWidth) = (GetString("journey_training"), 560);
        Content = new TextBlock { Text = GetString("journey_player_upgrade_hint", player.Name, price), Classes = { "body", "second" }, TextWrapping = Avalonia.Media.TextWrapping.Wrap };
        AddButton(GetString("journey_not_now"));
        // Either button is enabled only if its own balance covers the price: at a price of 5, 5
        // coins are enough and 4 are not.
        Button byCoins = AddButton(GetString("journey_pay_coins", price), () => Answer(Payment.Coins));
        Button byPoints = AddButton(GetString("journey_pay_points", price), () => Answer(Payment.TrainingPoints), isMain: true);
        (byCoins.Name, byPoints.Name) = ("CoinsButton", "PointsButton");
        (byCoins.IsEnabled, byPoints.IsEnabled) = (coins >= price, trainingPoints >= price);
    }

    public enum Payment
    {
        /// <summary>
        /// Given to the base as the answer that stands when neither way to pay was chosen.
        /// </summary>
        None,
        TrainingPoints,
        Coins,
    }

    public new Task<Payment> Show() => Ask();
}
