/*
 * Asks whether to build the next floor of a house and whether to pay in coins or gems. The
 * constructor works out the level, both prices and the revenues once and lays them beside a
 * picture. The two paying buttons go through Pay, which answers only when the club has enough.
 * Nothing is spent here: the caller of Show gets the chosen Payment and has to act on it.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What another floor of a house costs, takes and brings, and how it is paid.</summary>
public sealed class CityHousePopup : QuestionPopup<CityHousePopup.Payment>
{
    private const double PictureHeight = 250;

    public CityHousePopup(MpCityTeam club, MpCityFacility house)
        : base(Payment.None)
    {
        // The coin price comes from the facility's current state, and the gem price is worked out
        // from that coin price. CityMetadatas must be loaded before the popup is made, as it is
        // used here without a null check.
        int level = club.GetFacilityLevel(house.Type), price = club.GetFacilityNextLevelPrice(house.Type, -1), gems = club.CityMetadatas!.GetHardPrice(price);
        // Only the court has a name of its own.
        (Title, DialogWidth) = (house.Type == MpCityFacility.FacilityType.Stadium ? club.StadiumName : GetString(house.Name), 620);
        Color color = TeamUiUtils.ParseColor(club.MainColor);
        // Level and revenue each show now → next, so a house at level 2 reads 2 → 3. The building
        // time is multiplied by 1000 because it comes in seconds: 90 is passed on as 90000.
        StackPanel facts = new()
        {
            Spacing = 14,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "body", "second" }, Text = GetString(house.Description), TextWrapping = TextWrapping.Wrap },
                CreateFact("city_house_level", $"{Figures.Whole(level)} → {Figures.Whole(level + 1)}"),
                CreateFact(house.Type == MpCityFacility.FacilityType.Training ? "city_house_trains" : "city_house_brings", $"{Figures.Grouped(club.GetFacilityRevenues(house.Type, level))} → {Figures.Grouped(club.GetFacilityRevenues(house.Type, level + 1))}"),
                CreateFact("city_house_takes", TimeUtils.GetFormattedDuration(club.CityMetadatas.GetTimeUpgradingInSeconds(price) * 1000)),
            },
        };
        // Without this the facts would land in column 0, on top of the picture.
        Grid.SetColumn(facts, 1);
        Content = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,*"),
            ColumnSpacing = 24,
            Children =
            {
                new PictureView
                {
                    Source = new BlockHousePicture(ScenePicture.Of("block.works", CoachedTeam.Find()) with { Second = color, Clothes = color }, house.Icon, level, HasWorkers: true),
                    Height = PictureHeight,
                    MaxWidth = 200,
                },
                facts,
            },
        };
        AddButton(GetString("city_not_now"));
        // The balance is read when the button is clicked, while the price stays as it was when the
        // popup was made.
        Button byGems = AddButton(GetString("city_pay_gems", Figures.Grouped(gems)), () => Pay(club.HardCurrency >= gems, Payment.Gems, "mp_city_facilities_upgrade_price_error_hard"));
        Button byCoins = AddButton(GetString("city_pay_coins", Figures.Grouped(price)), () => Pay(club.SoftCurrency >= price, Payment.Coins, "mp_city_facilities_upgrade_price_error_soft"), isMain: true);
        (byGems.Name, byCoins.Name) = ("GemsButton", "CoinsButton");
        Look.SetIcon(byGems, MpCityCurrencyView.GetIcon(MpCityCurrencyView.CurrencyType.Hard));
        Look.SetIcon(byCoins, MpCityCurrencyView.GetIcon(MpCityCurrencyView.CurrencyType.Soft));
    }

    public enum Payment
    {
        None,
        Coins,
        Gems,
    }

    public new Task<Payment> Show() => Ask();

    /// <summary>Who can't pay is told so, and may choose again.</summary>
    private void Pay(bool isEnough, Payment payment, string error)
    {
        // Without enough money no answer is given, so the question stays open for the other
        // currency.
        if (isEnough)
        {
            Answer(payment);
        }
        else
        {
            ToastWithTranslation(error);
        }
    }

    private DockPanel CreateFact(string name, string value)
    {
        TextBlock figure = new() { Classes = { "body", "strong", "number" }, Text = value };
        // The figure is docked and added first; the label comes last and fills the width that
        // remains.
        DockPanel.SetDock(figure, Dock.Right);
        return new DockPanel { HorizontalSpacing = 12, Children = { figure, new TextBlock { Classes = { "body", "second" }, Text = GetString(name) } } };
    }
}
