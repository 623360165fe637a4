/*
 * Shows the token balance and the games left in one bar. The constructor lays out the row once
 * around two text blocks, which stay empty until Show fills them. Show fetches the tokens itself
 * but takes the games from its caller, so it has to be called again after either has changed. The
 * tokens sit inside a button that raises ShopOpened, which leaves the navigation to the owner.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The tokens of the road trip, which lead to its shop, and the games that are left today.</summary>
public sealed class SagaPurse : Border
{
    private readonly TextBlock tokens = CreateFigure();
    private readonly TextBlock games = CreateFigure();
    private readonly TextBlock gamesWord = CreateWord("saga_games_left");

    public SagaPurse()
    {
        Classes.AddRange(["panel", "over-arena"]);
        Padding = new Avalonia.Thickness(6, 4, 16, 4);
        Button shop = new() { Name = "ShopButton", Classes = { "bare" }, Content = CreateRow(MaterialIconKind.TicketConfirmationOutline, tokens, CreateWord("saga_tokens_word")) };
        ToolTip.SetTip(shop, TranslationService.Instance.GetString("saga_shop"));
        shop.Click += (_, _) => ShopOpened?.Invoke();
        Child = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 10, Children = { shop, CreateRow(MaterialIconKind.Flash, games, gamesWord) } };
    }

    /// <summary>The player wants to buy something.</summary>
    public event Action? ShopOpened;

    /// <summary>
    /// Styles match on this key, so without it those written for Border would pass over the
    /// subclass.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Border);

    public void Show(int gamesLeft)
    {
        tokens.Text = Figures.Grouped((int)EconomicsEngine.GetInstance().GetCurrencyAmount(EconomicsEngine.SagaTokens));
        games.Text = Figures.Whole(gamesLeft);
    }

    /// <summary>
    /// Figure and word are put into the row as they are. A control can have only one parent, so
    /// each call needs blocks of its own.
    /// </summary>
    private static StackPanel CreateRow(MaterialIconKind icon, TextBlock figure, TextBlock word) => new()
    {
        Orientation = Orientation.Horizontal,
        Spacing = 6,
        Children = { new Icon { Kind = icon, Size = 20, VerticalAlignment = VerticalAlignment.Center }, figure, word },
    };

    private static TextBlock CreateFigure() => new() { Classes = { "body", "strong" }, VerticalAlignment = VerticalAlignment.Center };

    private static TextBlock CreateWord(string key) => new() { Classes = { "body", "small", "second" }, Text = TranslationService.Instance.GetString(key), VerticalAlignment = VerticalAlignment.Center };
}
