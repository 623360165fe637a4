/*
 * Offers a car for skill points, franchise points or both, and leaves the answer to PaymentPopup.
 * ListPrices drops a purse whose price is 0 and marks the others by whether the balance covers
 * them; exactly 300 points are enough for a price of 300. The car screen uses the same list for
 * its price tags, so tags and popup can't disagree.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>Asks how the franchise player pays for a car. Answers nothing when he keeps walking.</summary>
public sealed class CarPopup : PaymentPopup
{
    private const double CarWidth = 260;

    public CarPopup(MyPlayerCar car, MyFranchisePlayer player, BasketballTeam team)
    {
        Title = car.Name;
        TextBlock words = new() { Text = GetString("my_player_my_car_buy_hint", player.FranchisePoints, team.SkillPoints), Classes = { "body", "second" } };
        Content = PictureGround.Beside(words, new PictureView { Key = car.Sprite, Width = CarWidth });
        AddButton(GetString("my_player_my_car_leave"));
        // The callback picks the error text for a purse, so each way of paying can name its own
        // kind of points.
        AddWays(ListPrices(car, player, team), purse => GetString(purse == Purse.SkillPoints ? "my_player_my_car_buy_sp_error" : "my_player_my_car_buy_fp_error", car.Name));
    }

    /// <summary>The ways in which the car is sold.</summary>
    public static IEnumerable<Price> ListPrices(MyPlayerCar car, MyFranchisePlayer player, BasketballTeam team) =>
        new Price[]
        {
            new(Purse.SkillPoints, car.SkillsPointsPrice, team.SkillPoints >= car.SkillsPointsPrice),
            new(Purse.FranchisePoints, car.FranchisePointsPrice, player.FranchisePoints >= car.FranchisePointsPrice),
        }.Where(price => price.Amount > 0);
}
