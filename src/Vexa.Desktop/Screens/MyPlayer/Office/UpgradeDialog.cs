/*
 * Asks how many levels of one rating to buy and answers with that number. The constructor picks a
 * first quantity, builds the content and lets UpdateUpgradePriceUi fill in price, levels and
 * button; each change of the selection sets upgradeQuantity and calls it again. Nothing is paid or
 * raised here, so the caller has to act on the answer.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>How many levels of one rating the franchise player learns, and for how much. Answers their number, or 0.</summary>
internal sealed class UpgradeDialog : QuestionPopup<int>
{
    /// <summary>
    /// Must ascend, because the constructor takes the last step that can be paid: if 5 can be paid
    /// and 10 can't, it starts with 5, and if none can, with 1.
    /// </summary>
    private static readonly int[] Quantities = [1, 5, 10];

    private readonly MyFranchisePlayer own;
    private readonly int index;
    private readonly TextBlock currentLevel = new() { Classes = { "score" }, Margin = default };
    private readonly TextBlock nextLevel = new() { Classes = { "score" }, Margin = default };
    private readonly TextBlock hint = new() { Classes = { "body" }, TextAlignment = TextAlignment.Center };
    private readonly Button confirmButton;
    private int upgradeQuantity;

    public UpgradeDialog(MyFranchisePlayer own, int index, string rating)
        : base(0)
    {
        (this.own, this.index) = (own, index);
        Title = rating;
        // Who has saved for half a season isn't asked for every level.
        upgradeQuantity = Quantities.LastOrDefault(CanPay, 1);
        ListBox quantities = new() { Classes = { "segments" }, ItemsSource = Quantities.Select(quantity => $"+{quantity}").ToArray(), SelectedIndex = Array.IndexOf(Quantities, upgradeQuantity), HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center };
        Avalonia.Automation.AutomationProperties.SetName(quantities, GetString("my_player_upgrade_quantity"));
        quantities.SelectionChanged += (_, _) =>
        {
            // SelectedIndex is -1 while nothing is selected; Max turns that into the first step
            // instead of an index out of range.
            upgradeQuantity = Quantities[Math.Max(0, quantities.SelectedIndex)];
            UpdateUpgradePriceUi();
        };
        nextLevel[!TextBlock.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("text");
        Content = new StackPanel
        {
            Spacing = 18,
            Margin = new Thickness(0, 8),
            Children =
            {
                new StackPanel
                {
                    Orientation = Avalonia.Layout.Orientation.Horizontal,
                    Spacing = 22,
                    HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center,
                    Children = { currentLevel, new Icon { Kind = Material.Icons.MaterialIconKind.ArrowRight, Size = 36, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center }, nextLevel },
                },
                quantities,
                hint,
            },
        };
        AddButton(GetString("cancel"));
        // The quantity is read at the click, so the answer is the one UpdateUpgradePriceUi last
        // capped and priced.
        confirmButton = AddButton(GetString("my_player_upgrade_confirm"), () => Answer(upgradeQuantity), isMain: true);
        // Needs confirmButton, so it can't come before the buttons are added.
        UpdateUpgradePriceUi();
    }

    public new Task<int> Show() => Ask();

    private int GetPrice(int quantity) => own.GetUpgradePrice(index, quantity, MyPlayerEngine.GetInstance().MyPlayerMetadata);

    /// <summary>
    /// Both limits must hold. With a rating of 93 and a maximum of 99, +5 fits if the points
    /// suffice, but +10 doesn't, whatever he has saved.
    /// </summary>
    private bool CanPay(int quantity) => own.GetRatingByIndex(index) + quantity <= own.GetMaxRating() && GetPrice(quantity) <= own.FranchisePoints;

    /// <summary>The price that is shown is the one that is taken.</summary>
    private void UpdateUpgradePriceUi()
    {
        int rating = own.GetRatingByIndex(index);
        // Caps the step at what is left to learn: +10 at 93 of 99 becomes 6, and price, hint, next
        // level and answer all go by 6.
        upgradeQuantity = Math.Min(upgradeQuantity, own.GetMaxRating() - rating);
        int price = GetPrice(upgradeQuantity);
        confirmButton.IsEnabled = own.FranchisePoints >= price;
        hint.Text = GetString("my_player_upgrade_hint", upgradeQuantity, price, own.FranchisePoints);
        (currentLevel.Text, nextLevel.Text) = (Figures.Whole(rating), Figures.Whole(rating + upgradeQuantity));
    }
}
