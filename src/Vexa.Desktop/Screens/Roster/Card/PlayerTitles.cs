/*
 * Gathers the short titles, each a text with an icon, that describe a player. List asks a row of
 * yes-or-no questions about him and appends a title for each yes, so the order of its statements
 * is the order on the card. His awards come from ListAwards, which can also be called alone with a
 * selection of them, and which pairs the translated award names with AwardIcons by number.
 */
using System.Globalization;
using Material.Icons;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>What a player is known for, in the order in which his card says it.</summary>
public static class PlayerTitles
{
    /// <summary>In the order of the awards' names.</summary>
    private static readonly MaterialIconKind[] AwardIcons =
    [
        MaterialIconKind.CalendarStar, MaterialIconKind.CalendarStar, MaterialIconKind.TrendingUp, MaterialIconKind.Bullseye, MaterialIconKind.Trophy,
        MaterialIconKind.StarCircle, MaterialIconKind.Medal, MaterialIconKind.Fire, MaterialIconKind.Magnet, MaterialIconKind.Sprout,
        MaterialIconKind.Shield, MaterialIconKind.Vote, MaterialIconKind.Handshake, MaterialIconKind.Seat, MaterialIconKind.Trophy,
        MaterialIconKind.BasketballHoop, MaterialIconKind.BookOpenPageVariant, MaterialIconKind.ShieldStar, MaterialIconKind.School, MaterialIconKind.SwordCross,
    ];

    /// <summary>
    /// The local function Add, written below the return, appends to the list made here and looks
    /// its key up without arguments.
    /// </summary>
    public static List<PlayerTitle> List(BasketballPlayer player, bool isHof)
    {
        TranslationService texts = TranslationService.Instance;
        List<PlayerTitle> titles = [];
        Add(player.IsLegendary(), "legendary_player_title", MaterialIconKind.Crown);
        Add(player.IsLegendary() && player.IsShiny, "legendary_player_shiny_title", MaterialIconKind.Creation);
        Add(MyPlayerEngine.GetInstance().GetPlayer()?.PlayerId == player.Id, "settings_game_mode_my_player", MaterialIconKind.AccountStar);
        Add(!string.IsNullOrEmpty(player.EventId), "event_player_title", MaterialIconKind.Ticket);
        Add(isHof, "hof_title", MaterialIconKind.Bank);
        // The round goes into the text as an argument, which Add can't pass on. A round of 0 gives
        // no title.
        if (player.DraftRound > 0)
        {
            titles.Add(new PlayerTitle(texts.GetString("player_draft_pick_badge", player.DraftRound), MaterialIconKind.ClipboardAccount));
        }

        titles.AddRange(ListAwards(player, player.ListTitles));
        // The same honour can already stand among his awards, so it is added here only when
        // ListAwards had no number for it. Otherwise the card would say it twice.
        Add(player.IsCoverAthlete && !player.ListTitles.Contains(BasketballPlayer.TitleCoverAthlete), "cover_athlete", MaterialIconKind.BookOpenPageVariant);
        Add(player.IsProdigy, "prodigy_title", MaterialIconKind.Sprout);
        Add(PlayerGoalsEngine.GetInstance().GetPlayerCurrentLevel(player) > 0, "favorite_player_award", MaterialIconKind.Heart);
        return titles;

        void Add(bool isTrue, string key, MaterialIconKind icon)
        {
            if (isTrue)
            {
                titles.Add(new PlayerTitle(texts.GetString(key), icon));
            }
        }
    }

    /// <summary>Equal awards count as one with a number.</summary>
    /// <param name="player">The winner.</param>
    /// <param name="won">Those of his awards that are asked for.</param>
    public static IEnumerable<PlayerTitle> ListAwards(BasketballPlayer player, IEnumerable<int> won)
    {
        TranslationService texts = TranslationService.Instance;
        string[] names = texts.GetStringArray("player_titles");
        string position = PlayerUiHelper.GetPlayerPositionLabel(texts, player);
        // Award numbers begin at 1, so number 1 reads names[0] and AwardIcons[0], and AwardIcons
        // needs an icon for every name. Numbers outside the names are dropped. For example 3, 1,
        // 3, 0 gives award 1, then award 3 with "×2". The query runs when it is enumerated, not
        // when the method returns.
        return won.Where(title => title > 0 && title <= names.Length).GroupBy(title => title).OrderBy(group => group.Key).Select(group =>
        {
            // Some names may hold the word "Position" as a placeholder. The match is
            // case-sensitive, and names without it stay unchanged.
            string name = names[group.Key - 1].Replace("Position", position, StringComparison.Ordinal);
            string text = group.Count() == 1 ? name : string.Create(CultureInfo.CurrentCulture, $"{name} ×{group.Count()}");
            return new PlayerTitle(text, AwardIcons[group.Key - 1]);
        });
    }
}
