using Avalonia.Controls;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>Asks how the franchise player pays, with a button for each purse. Answers nothing when he doesn't buy.</summary>
public abstract class PaymentPopup : QuestionPopup<Purse?>
{
    protected PaymentPopup()
        : base(null) => DialogWidth = 600;

    public new Task<Purse?> Show() => Ask();

    /// <param name="prices">One button for each.</param>
    /// <param name="refuse">What to say of a purse that is too light.</param>
    protected void AddWays(IEnumerable<Price> prices, Func<Purse, string> refuse)
    {
        foreach (Price price in prices)
        {
            Button button = AddButton(price.Purse.Describe(price.Amount), () => Answer(price.Purse), isMain: price is { IsAffordable: true } && price.Purse == Purse.FranchisePoints);
            Look.SetIcon(button, price.Purse.Icon);
            button.IsEnabled = price.IsAffordable;
            ToolTip.SetShowOnDisabled(button, true);
            ToolTip.SetTip(button, price.IsAffordable ? null : refuse(price.Purse));
        }
    }
}
