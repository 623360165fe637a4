/*
 * Shows what a won game has brought: the score in the title, one large figure for the tower level
 * or the league points, and a row of currency gains. All of it is built once from the CityPrize,
 * whose gains are already differences. There is only one button, so the boolean answer carries no
 * meaning and Show merely lets the caller wait for the end.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Currency = Vexa.Desktop.Screens.Online.MpCityCurrencyView.CurrencyType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A game in the street was won.</summary>
public sealed class CityPrizePopup : QuestionPopup<bool>
{
    public CityPrizePopup(CityPrize prize)
        : base(false)
    {
        Title = GetString("city_won", prize.Score);
        StackPanel gains = new() { Orientation = Orientation.Horizontal, Spacing = 28, HorizontalAlignment = HorizontalAlignment.Center };
        // The order here is the order on screen. Gains of zero or less are left out: 120 coins, 0
        // training and 1 gem make two entries, coins and then gems.
        foreach ((Currency currency, int gain) in new[] { (Currency.Soft, prize.Coins), (Currency.TrainingPoints, prize.Training), (Currency.Hard, prize.Gems) })
        {
            if (gain > 0)
            {
                gains.Children.Add(CreateGain(currency, gain));
            }
        }

        Content = new StackPanel
        {
            Spacing = 18,
            Children =
            {
                new StackPanel
                {
                    // A tower level, if there is one, is shown as it stands; without one the
                    // league points appear with a plus, so 3 points read +3. For the caption the
                    // top floor goes before both other cases.
                    HorizontalAlignment = HorizontalAlignment.Center,
                    Children =
                    {
                        new TextBlock { Classes = { "score" }, Text = prize.TowerLevel is { } level ? Figures.Whole(level) : "+" + Figures.Whole(prize.Points), HorizontalAlignment = HorizontalAlignment.Center },
                        new TextBlock { Classes = { "body", "second" }, Text = GetString(prize.IsTop ? "city_top_floor" : prize.TowerLevel is null ? "player_career_high_pts" : "mp_city_activities_tower_level"), HorizontalAlignment = HorizontalAlignment.Center },
                    },
                },
                gains,
            },
        };
        AddButton(GetString("city_prize_take"), isMain: true);
    }

    /// <summary>
    /// Hides the inherited Show and drops the type of the result, as callers only need to know when
    /// the popup is done.
    /// </summary>
    public new Task Show() => Ask();

    /// <summary>
    /// The icon's colour is bound to the "text" resource instead of being set once, so it follows
    /// when that resource changes.
    /// </summary>
    private StackPanel CreateGain(Currency currency, int gain) => new()
    {
        Orientation = Orientation.Horizontal,
        Spacing = 8,
        Children =
        {
            new Icon { Kind = MpCityCurrencyView.GetIcon(currency), Size = 22, VerticalAlignment = VerticalAlignment.Center, [!Icon.ForegroundProperty] = new DynamicResourceExtension("text") },
            new StackPanel
            {
                Children =
                {
                    new TextBlock { Classes = { "panel-title" }, Text = "+" + Figures.Grouped(gain) },
                    new TextBlock { Classes = { "caption" }, Text = MpCityCurrencyView.GetWord(currency) },
                },
            },
        },
    };
}
