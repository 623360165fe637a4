using System.Globalization;
using Vexa.Desktop.Widgets;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>What a player is known for, in the order in which his card says it.</summary>
public static class PlayerTitles
{
    public static List<string> List(BasketballPlayer player, bool isHof)
    {
        TranslationService texts = TranslationService.Instance;
        List<string> titles = [];
        Add(player.IsLegendary(), "legendary_player_title");
        Add(player.IsLegendary() && player.IsShiny, "legendary_player_shiny_title");
        Add(MyPlayerEngine.GetInstance().GetPlayer()?.PlayerId == player.id, "settings_game_mode_my_player");
        Add(!string.IsNullOrEmpty(player.EventId), "event_player_title");
        Add(isHof, "hof_title");
        if (player.draftRound > 0)
        {
            titles.Add(texts.GetString("player_draft_pick_badge", Figures.Place(player.draftRound)));
        }

        titles.AddRange(ListAwards(player, texts));
        Add(player.IsLqCoverAthlete && !player.listTitles.Contains(BasketballPlayer.TITLE_COVER_ATHLETE), "lq_cover_athlete");
        Add(player.IsProdigy, "prodigy_title");
        Add(PlayerGoalsEngine.GetInstance().GetPlayerCurrentLevel(player) > 0, "favorite_player_award");
        return titles;

        void Add(bool isTrue, string key)
        {
            if (isTrue)
            {
                titles.Add(texts.GetString(key));
            }
        }
    }

    /// <summary>Equal awards count as one with a number.</summary>
    private static IEnumerable<string> ListAwards(BasketballPlayer player, TranslationService texts)
    {
        string[] names = texts.GetStringArray("player_titles");
        string position = PlayerUiHelper.GetPlayerPositionLabel(texts, player);
        return player.listTitles.Where(title => title > 0 && title <= names.Length).GroupBy(title => title).OrderBy(group => group.Key).Select(group =>
        {
            string name = names[group.Key - 1].Replace("Position", position, StringComparison.Ordinal);
            return group.Count() == 1 ? name : string.Create(CultureInfo.CurrentCulture, $"{name} ×{group.Count()}");
        });
    }
}
