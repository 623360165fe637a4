using System.Globalization;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>Asks around the league what others would give up for one of the coach's players.</summary>
internal static class TradeAround
{
    private const int MostIdeas = 5;

    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>The trade that the coach has chosen among the ideas. Nothing when there are none, or none that he likes.</summary>
    public static async Task<TradeOffer?> Choose(BasketballSeason season, BasketballTeam team, BasketballPlayer player)
    {
        Career.Analytics.SendEvent("EVENT_TRADE_SEARCH_AROUND");
        if (BasketballTrader.GetSearchRefusal(player, season) is { } refusal)
        {
            ToastService.Instance.Toast(string.Format(CultureInfo.CurrentCulture, Texts.GetString(refusal.Key), refusal.First));
            return null;
        }

        List<BasketballPlayer> ideas = await BusyOverlay.Instance.Read(
            Texts.GetString("busy_working"), () => BasketballTrader.TradeAroundGivenPlayer(season.GetSeasonConfig(), team, player, season, MostIdeas));
        List<PlayerPickerRow> rows = [.. ideas.Select(idea => (Player: idea, Club: season.GetPlayerTeamById(idea.Id))).Where(idea => idea.Club is not null)
            .Select(idea => PlayerPickerRow.Of(idea.Player, idea.Club!, $"{idea.Club!.CityOrName()}, {LineupRow.DescribeContract(idea.Player)}"))];
        if (rows.Count == 0)
        {
            ToastService.Instance.Toast(Texts.GetString("trade_trade_around_empty"));
            return null;
        }

        return await new PlayerPickerPopup().Show(Texts.GetString("trade_trade_around_title"), rows) is { } chosen && season.GetPlayerTeamById(chosen.Id) is { } partner
            ? new TradeOffer(team.Id, partner.Id, [player.Id], [chosen.Id], false, false)
            : null;
    }
}
