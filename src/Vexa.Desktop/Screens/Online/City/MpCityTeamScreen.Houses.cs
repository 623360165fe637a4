/*
 * Drives the building of a city club's houses from a click on one of them. OnHouseClick reads the
 * club's state and picks one of four ways: offer an upgrade, say that the workers are elsewhere,
 * collect a finished level, or sell a quicker end. Starting and finishing both ask the studio
 * first, and cityTeam is changed and saved only after an answer. While the crane brings a new
 * floor, isRaising shuts out further clicks.
 */
using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Its houses: one grows at a time, also while the program is closed.</summary>
public sealed partial class MpCityTeamScreen
{
    /// <summary>A new floor hangs on the crane.</summary>
    private bool isRaising;

    private void OnHouseClick(MpCityFacility facility)
    {
        if (isRaising)
        {
            return;
        }

        // The order matters: CurrentBuilding is looked at only while something is being built, and
        // the clock only for the house that was clicked.
        if (!cityTeam.IsCurrentlyBuilding)
        {
            OnUpgradeFacilityClick(facility).Watch();
        }
        else if (cityTeam.CurrentBuilding != facility.Type)
        {
            ToastWithTranslation("city_workers_busy");
        }
        else if (cityTeam.IsBuildingDone(TimeUtils.GetCurrentTimestamp()))
        {
            FinishBuilding(facility, useHardCurrency: false).Watch();
        }
        else
        {
            OnAccelerateClick(facility).Watch();
        }
    }

    private async Task OnUpgradeFacilityClick(MpCityFacility facility)
    {
        if (cityTeam.GetFacilityLevel(facility.Type) >= facility.MaxLevel)
        {
            ToastWithTranslation("city_house_highest");
            return;
        }

        // Nobody knows the prices before the studio was asked.
        if (cityTeam.CityMetadatas is null)
        {
            DisplayNetworkError();
            return;
        }

        CityHousePopup.Payment payment = await new CityHousePopup(cityTeam, facility).Show();
        if (payment != CityHousePopup.Payment.None)
        {
            await StartFacilityUpgrade(facility.Type, payment == CityHousePopup.Payment.Gems);
        }
    }

    private async Task StartFacilityUpgrade(FacilityType type, bool useHardCurrency)
    {
        // The time follows from the price of the next level. OnUpgradeFacilityClick has already
        // turned back when CityMetadatas is null, so it can be relied on here.
        int seconds = cityTeam.CityMetadatas!.GetTimeUpgradingInSeconds(cityTeam.GetFacilityNextLevelPrice(type, -1));
        int newLevel = cityTeam.GetFacilityLevel(type) + 1;
        if (await Ask(GetString("city_building_loading"), () => StudioApi.CityStartBuilding(GetSessionId(), (int)type, newLevel, seconds, useHardCurrency ? "hard" : "soft")) is not { } answer)
        {
            return;
        }

        (cityTeam.SoftCurrency, cityTeam.HardCurrency) = (answer.SoftCurrency, answer.HardCurrency);
        // Counts the same seconds that the studio was told, from the same clock that OnHouseClick
        // later hands to IsBuildingDone.
        cityTeam.BeginBuilding(type, TimeUtils.GetCurrentTimestamp(), seconds);
        Studio.SaveCityTeam();
        UpdateUi();
    }

    private async Task OnAccelerateClick(MpCityFacility facility)
    {
        int price = cityTeam.GetAccelerationPrice(facility.Type);
        if (!await new ConfirmPopup(GetString(facility.Name), GetString("city_accelerate_text", price, cityTeam.HardCurrency), GetString("city_wait"), GetString("city_accelerate", price)).Show())
        {
            return;
        }

        // Checked only after the question, so a player who is short still learns the price.
        // Exactly enough will do: 5 in hand pay for a price of 5.
        if (cityTeam.HardCurrency < price)
        {
            ToastWithTranslation("mp_city_facilities_upgrade_price_error_hard");
            return;
        }

        await FinishBuilding(facility, useHardCurrency: true);
    }

    /// <summary>The new level comes from the studio.</summary>
    private async Task FinishBuilding(MpCityFacility facility, bool useHardCurrency)
    {
        int newLevel = cityTeam.GetFacilityLevel(facility.Type) + 1;
        if (await Ask(
            GetString("city_building_loading"),
            () => StudioApi.CityFinishBuilding(GetSessionId(), (int)facility.Type, newLevel, cityTeam.CurrentBuildingStartTs, useHardCurrency)) is not { } answer)
        {
            return;
        }

        (cityTeam.HardCurrency, cityTeam.IsCurrentlyBuilding) = (answer.HardCurrency, false);
        Studio.SaveCityTeam();
        SendAnalyticsEvent("EVENT_MP_CITY_FINISH_BUILDING");
        // IsCurrentlyBuilding is false by now and the level is still the old one, so a click
        // during the animation would otherwise offer an upgrade.
        isRaising = true;
        await Block.BringFloor(facility);
        isRaising = false;
        await LoadCityUserInfo();
        // The player may have left during the animation or the reload; the result is saved, but
        // nothing is announced on a covered page.
        if (IsOnTop)
        {
            ToastWithTranslation("mp_city_facilities_upgrade_finish_success");
            UpdateUi();
        }
    }
}
