namespace Vexa.Desktop.Widgets;

/// <summary>A screen from which the daily bonus can be collected.</summary>
public interface IDailyBonusHost
{
    void OnDailyBonusClick();
}
