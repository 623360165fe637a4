/*
 * Plays league and tower games of the city club and keeps the result until it can be told.
 * PlayGame fetches an opponent, lets the coach set his plays, plays the match here and reports the
 * score to the studio. The answer becomes a CityPrize in untold before the club takes over the new
 * balances. TellPrize later shows it once, as a popup or a toast.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Games in the street, in the league and up the tower.</summary>
public sealed partial class MpCityTeamScreen
{
    /// <summary>Waits until the player has read how the game went.</summary>
    private CityPrize? untold;

    private void OnPlayGameClick(object? sender, RoutedEventArgs e) => PlayGame(isTowerMode: false).Watch();

    private void OnPlayTowerModeClick(object? sender, RoutedEventArgs e) => PlayGame(isTowerMode: true).Watch();

    private async Task PlayGame(bool isTowerMode)
    {
        // League and tower have separate energy, and a game needs at least 1 of its own kind.
        if ((isTowerMode ? cityTeam.TowerEnergy : cityTeam.LeagueEnergy) < 1)
        {
            ToastWithTranslation("mp_energy_error");
            return;
        }

        string loading = GetString("mp_play_loading", cityTeam.TeamName), eventName = isTowerMode ? "EVENT_MP_CITY_GAME_TOWER" : "EVENT_MP_CITY_GAME";
        if (await Ask(loading, () => StudioApi.PlayCityModeGame(GetSessionId(), isTowerMode)) is not { } opponent)
        {
            return;
        }

        BasketballTeam own = CityMatch.GenerateBasketballTeamFromCityTeam(cityTeam, isOwn: true);
        bool isWanted = await new PlansPopup(own, CityMatch.GenerateBasketballTeamFromCityTeam(opponent)).Show();
        // This comes before the check of isWanted, so plays changed in the popup are kept even if
        // the game is called off.
        if (cityTeam.TakePlays(own))
        {
            await SendPlays();
        }

        if (!isWanted)
        {
            return;
        }

        SendAnalyticsEvent(eventName);
        // Filled inside the call below. A non-null answer means that the match was played first,
        // so it is set wherever it is read afterwards.
        OnlineMatch match = null!;
        MpCityGamePlayedResponse? answer = await Ask(loading, async () =>
        {
            match = await CityMatch.Play(cityTeam, opponent);
            return await StudioApi.OnCityGamePlayed(GetSessionId(), opponent.GamerTag, match.HomeScore, match.VisitorScore, isTowerMode);
        });
        if (answer is null)
        {
            return;
        }

        // Must come before CopyProfileFromGameResult, as the gains are the answer minus the old
        // balances: 130 coins after 100 make 30. Once copied, the difference would be 0.
        untold = CityPrize.Of(cityTeam, answer, match, isTowerMode);
        cityTeam.CopyProfileFromGameResult(answer);
        Studio.SaveCityTeam();
        SendEvent(eventName + (match.HasWon ? "_WIN" : "_LOSS"));
        await Follow(match);
        ShowBoxScore(match, opponent.GamerTag);
    }

    /// <summary>What a win has brought is worth a moment; a defeat leaves something, too, and says so in passing.</summary>
    private async Task TellPrize()
    {
        if (untold is not { } prize)
        {
            return;
        }

        // Cleared before the popup is awaited, so another call in the meantime doesn't tell the
        // same prize twice.
        untold = null;
        if (prize.HasWon)
        {
            await new CityPrizePopup(prize).Show();
        }
        else
        {
            Toast(GetString("city_lost", prize.Coins, prize.Training));
        }
    }
}
